using System.Numerics;

namespace Tirovan.Engine;

/// <summary>Looks at a place of the world, follows its target softly and never leaves its bounds.</summary>
public sealed class Camera
{
    /// <summary>Canvas units per world unit. A person is about 1 x 1.75 world units.</summary>
    public const float UnitSize = 1920f / 18;

    public Vector2 Position { get; set; }
    public float Zoom { get; set; } = 1;
    public Rect? Bounds { get; set; }
    /// <summary>How far the view may pass the bounds sideways and below, in canvas units,
    /// as when a panel covers what would be seen there.</summary>
    public Vector2 Leeway { get; set; }
    public Entity? Target { get; set; }
    /// <summary>Where the target stands in the picture: a little below the middle shows more of what is ahead.</summary>
    public Vector2 TargetOffset { get; set; } = new(0, 0.8f);
    /// <summary>The size of a view that does not fill the window, in canvas units; null when it does.</summary>
    public Vector2? Opening { get; set; }
    public Vector2 Size => Opening ?? App.Screen.Visible.Size;
    /// <summary>Seconds in which half of the way to the target is made; 0 follows at once.</summary>
    public float Softness { get; set; } = 0.12f;

    public float Scale => UnitSize * Zoom;
    public Rect View => Rect.Around(Position, Size / Scale);

    public Vector2 ToWorld(Vector2 canvas) => Position + canvas / Scale;
    public Vector2 ToCanvas(Vector2 world) => (world - Position) * Scale;

    /// <summary>Goes to the target at once, as when a scene opens.</summary>
    public void Jump()
    {
        if (Target is { IsAlive: true }) Position = Target.WorldPosition + TargetOffset;
        Position = Keep(Position);
    }

    /// <summary>The position at which the world lies on whole pixels. It is rounded so that the target does not tremble.</summary>
    internal Vector2 OnWholePixels(float density)
    {
        static Vector2 Round(Vector2 v) => new(MathF.Round(v.X), MathF.Round(v.Y));
        if (Target is not { IsAlive: true } target) return Round(Position * density) / density;
        var stand = target.WorldPosition;
        return (Round(stand * density) - Round((stand - Position) * density)) / density;
    }

    internal void Follow()
    {
        if (Target is { IsAlive: true } target)
        {
            var goal = Keep(target.WorldPosition + TargetOffset);
            var stay = Softness <= 0 ? 0 : MathF.Pow(0.5f, App.Time.Delta / Softness);
            Position = Vector2.DistanceSquared(goal, Position) < 1e-6f ? goal : Vector2.Lerp(goal, Position, stay);
        }
        Position = Keep(Position);
    }

    /// <summary>The nearest position from which nothing beyond the bounds is seen.</summary>
    public Vector2 InBounds(Vector2 at) => Keep(at, Vector2.Zero);

    private Vector2 Keep(Vector2 at) => Keep(at, Leeway);

    private Vector2 Keep(Vector2 at, Vector2 leeway)
    {
        if (Bounds is not { } b) return at;
        var half = Size / Scale / 2;
        (float Low, float High) Range(float low, float high, float room) =>
            high - low <= room * 2 ? ((low + high) / 2, (low + high) / 2) : (low + room, high - room);
        var (x, y, more) = (Range(b.Left, b.Right, half.X), Range(b.Bottom, b.Top, half.Y), leeway / Scale);
        return new(Math.Clamp(at.X, x.Low - more.X, x.High + more.X), Math.Clamp(at.Y, y.Low - more.Y, y.High));
    }
}
