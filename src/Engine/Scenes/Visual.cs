namespace Tirovan.Engine;

/// <summary>A component that can be seen in the world.
/// One that stands lower on the screen is drawn later, in front of the others.</summary>
public abstract class Visual : Component
{
    /// <summary>Brings the visual forward in the drawing order, as if its entity stood lower by so many world units.</summary>
    public float Lift { get; set; }
    public float Depth => Position.Y - Lift;
    /// <summary>True when the visual gives light itself, so that the night does not darken it.</summary>
    public bool Shines { get; set; }
    /// <summary>True when no piece of scenery is drawn in front of it.</summary>
    public bool NeverHidden { get; set; }
    /// <summary>True when it can be seen faintly through houses and trees.</summary>
    public bool ShowsThrough { get; set; }

    /// <summary>What the visual covers, in world units; nothing is drawn outside it.</summary>
    public abstract Rect Bounds { get; }
    public abstract void Draw(Painter painter);
}
