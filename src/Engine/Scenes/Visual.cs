namespace Tirovan.Engine;

/// <summary>A component that can be seen in the world. Whoever stands lower on the screen is drawn later.</summary>
public abstract class Visual : Component
{
    /// <summary>Added to the height at which the entity stands when the order is decided.</summary>
    public float Lift { get; set; }
    public float Depth => Position.Y - Lift;
    /// <summary>Gives light itself, so that the night does not darken it.</summary>
    public bool Shines { get; set; }
    /// <summary>Nothing that stands still reaches before it.</summary>
    public bool NeverHidden { get; set; }
    /// <summary>Can be made out faintly behind houses and trees.</summary>
    public bool ShowsThrough { get; set; }

    /// <summary>What the visual covers, in world units; nothing is drawn outside it.</summary>
    public abstract Rect Bounds { get; }
    public abstract void Draw(Painter painter);
}
