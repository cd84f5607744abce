namespace CoreGame;

/// <summary>Reckons up the nights that lie behind the player as he enters a scene.</summary>
public sealed class DaySystem : GameSystem
{
    public override void NightEnded() => DataLoader.dayStartCheck();
    public override void EveningBegan() => HouseholdMoney.RemindOfRent();
    public override void CameHome() => NewDay.MakeUpForLeap();
}
