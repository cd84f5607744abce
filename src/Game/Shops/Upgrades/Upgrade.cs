namespace CoreGame;

/// <summary>Something that is bought once and for good.</summary>
public sealed record Upgrade(string Name, string Description, Picture Picture, Price Price, Action Deliver)
{
    public bool IsOwned { get; init; }
    /// <summary>Why the player cannot have it yet, whatever he could pay.</summary>
    public string? Hindrance { get; init; }
}
