namespace CoreGame;

/// <summary>Something in the world that the player can walk up to and use. Its entity needs a zone to point at.</summary>
public interface ITappable
{
    Entity Entity { get; }
    /// <summary>The name that the player reads at the object; an empty one is not shown.</summary>
    string Caption { get; }
    /// <summary>Where the caption's tip points; a caption without a tip stands to the right of this place.</summary>
    Vector2 Top { get; }
    bool HasTip => true;
    Vector2 GetEntryPoint();
    /// <summary>True when the player stands near enough to use the object.</summary>
    bool testInteraction();
    /// <summary>Called when the player has reached the object and uses it.</summary>
    void Use();
}
