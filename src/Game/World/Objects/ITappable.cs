namespace CoreGame;

/// Something in the world that the player can walk up to and use. Its entity needs a zone to point at.
public interface ITappable
{
    Entity Entity { get; }
    /// What the player reads there; nothing is offered for an empty one.
    string Caption { get; }
    /// Where the caption's tip points; a caption without a tip stands to the right of this place.
    Vector2 Top { get; }
    bool HasTip => true;
    Vector2 GetEntryPoint();
    /// Whether the player stands near enough.
    bool testInteraction();
    /// The player is there and does it.
    void Use();
}
