namespace CoreGame;

/// <summary>Rewards to show one after another, or all side by side.</summary>
public sealed class multipleRewardPacket(List<QuestReward>? rewards = null, string[]? thingsToAnnounce = null, object? passedData = null)
{
    public List<QuestReward> rewards = rewards ?? [];
    public string[]? thingsToAnnounce = thingsToAnnounce;
    public object? passedData = passedData;
    public bool IsOneParcel { get; init; }
}
