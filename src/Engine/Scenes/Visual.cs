using System.Numerics;

namespace Tirovan.Engine;

/// A component that can be seen in the world. Whoever stands lower on the screen is drawn later.
public abstract class Visual : Component
{
    /// Added to the height at which the entity stands when the order is decided.
    public float Lift { get; set; }
    public float Depth => Position.Y - Lift;
    /// Gives light itself, so that the night does not darken it.
    public bool Shines { get; set; }
    /// Nothing that stands still reaches before it.
    public bool NeverHidden { get; set; }
    /// Can be made out faintly behind houses and trees.
    public bool ShowsThrough { get; set; }

    /// What the visual covers, in world units; nothing is drawn outside it.
    public abstract Rect Bounds { get; }
    public abstract void Draw(Painter painter);
}
