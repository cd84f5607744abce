namespace CoreGame;

/// One prize of a mini-game, for scores from `minScore` to `maxScore`.
public sealed record MiniGameRewardItem(int minScore, int maxScore, string identifier, int ammount) : PublishedReward(identifier, ammount);

/// The prizes of one mini-game in the present week.
public sealed record MiniGamesRewards(string minigameName, DateTime StartWeekDate, IReadOnlyList<MiniGameRewardItem> Rewards)
{
    /// By which a score remembers when it was made.
    public string Week => $"{StartWeekDate:yyyy-MM-dd}";
}
