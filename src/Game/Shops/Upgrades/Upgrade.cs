namespace CoreGame;

/// <summary>Something that is bought once and for good.</summary>
public sealed record Upgrade(string Name, string Description, Picture Picture, Price Price, Action Deliver)
{
    public bool IsOwned { get; init; }
    /// <summary>Why the player cannot buy it yet, even with enough money; null when he can.</summary>
    public string? Hindrance { get; init; }
}
