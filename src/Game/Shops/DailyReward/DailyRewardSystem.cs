namespace CoreGame;

/// Reminds the player of the daily reward.
public sealed class DailyRewardSystem : GameSystem
{
    public override void DayBegan() => Wait.Run(DailyRewardManager.QueueWhenDue);
    public override void EveningBegan() => DailyRewardManager.RemindOfPresent();
}
