namespace CoreGame;

/// <summary>One day's reward. Its index in the cycle tells the day; `day` is not used.</summary>
public sealed record LoginRewards(int day, string identifier, int amount) : PublishedReward(identifier, amount)
{
    public LoginRewards Times(int factor) => this with { amount = amount * factor };
}
