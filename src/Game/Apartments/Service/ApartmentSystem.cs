namespace CoreGame;

/// <summary>Sends the player's room again when the database does not have its latest state.</summary>
public sealed class ApartmentSystem : GameSystem
{
    public override void DayBegan() => ApartmentManager.SendWhatIsLeft();
    public override void GameSaved() => GameData.HasFurnished = false;
}
