namespace CoreGame;

/// <summary>Runs what belongs to a new day, to the evening, and to nights that a story has skipped.</summary>
public sealed class DaySystem : GameSystem
{
    public override void NightEnded() => DataLoader.dayStartCheck();
    public override void EveningBegan() => HouseholdMoney.RemindOfRent();
    public override void CameHome() => NewDay.MakeUpForLeap();
}
