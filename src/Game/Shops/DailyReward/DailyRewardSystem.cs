namespace CoreGame;

/// <summary>Reminds the player of the daily reward.</summary>
public sealed class DailyRewardSystem : GameSystem
{
    public override void DayBegan() => Wait.Run(DailyRewardManager.QueueWhenDue);
    public override void EveningBegan() => DailyRewardManager.RemindOfPresent();
}
