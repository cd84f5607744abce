namespace CoreGame;

/// <summary>One day's reward. Its place in the cycle counts, not its `day`.</summary>
public sealed record LoginRewards(int day, string identifier, int amount) : PublishedReward(identifier, amount)
{
    public LoginRewards Times(int factor) => this with { amount = amount * factor };
}
