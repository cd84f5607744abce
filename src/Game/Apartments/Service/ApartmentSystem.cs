namespace CoreGame;

/// <summary>Sends the room once more when the other players do not have it as it is.</summary>
public sealed class ApartmentSystem : GameSystem
{
    public override void DayBegan() => ApartmentManager.SendWhatIsLeft();
    public override void GameSaved() => GameData.HasFurnished = false;
}
