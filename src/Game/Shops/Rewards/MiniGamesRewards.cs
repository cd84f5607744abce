namespace CoreGame;

/// <summary>One prize of a mini-game, for scores from `minScore` to `maxScore`.</summary>
public sealed record MiniGameRewardItem(int minScore, int maxScore, string identifier, int ammount) : PublishedReward(identifier, ammount);

/// <summary>The prizes of one mini-game in the present week.</summary>
public sealed record MiniGamesRewards(string minigameName, DateTime StartWeekDate, IReadOnlyList<MiniGameRewardItem> Rewards)
{
    /// <summary>The date on which the week began. It is saved with a score, to tell in which week it was made.</summary>
    public string Week => $"{StartWeekDate:yyyy-MM-dd}";
}
