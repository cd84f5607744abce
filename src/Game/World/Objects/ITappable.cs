namespace CoreGame;

/// <summary>Something in the world that the player can walk up to and use. Its entity needs a zone to point at.</summary>
public interface ITappable
{
    Entity Entity { get; }
    /// <summary>What the player reads there; nothing is offered for an empty one.</summary>
    string Caption { get; }
    /// <summary>Where the caption's tip points; a caption without a tip stands to the right of this place.</summary>
    Vector2 Top { get; }
    bool HasTip => true;
    Vector2 GetEntryPoint();
    /// <summary>Whether the player stands near enough.</summary>
    bool testInteraction();
    /// <summary>The player is there and does it.</summary>
    void Use();
}
