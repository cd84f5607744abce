namespace CoreGame;

/// Something that is bought once and for good.
public sealed record Upgrade(string Name, string Description, Picture Picture, Price Price, Action Deliver)
{
    public bool IsOwned { get; init; }
    /// Why the player cannot have it yet, whatever he could pay.
    public string? Hindrance { get; init; }
}
