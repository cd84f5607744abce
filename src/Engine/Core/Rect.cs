/*
 * Does plain arithmetic on boxes given by their four edges; each operation returns a new value,
 * and none checks that the edges are in order.
 */
using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A box with y upwards: Bottom is smaller than Top.</summary>
public readonly record struct Rect(float Left, float Bottom, float Right, float Top)
{
    /// <summary>Holds and touches nothing.</summary>
    public static readonly Rect None = new(float.MaxValue, float.MaxValue, float.MinValue, float.MinValue);

    public float Width => Right - Left;
    public float Height => Top - Bottom;
    public Vector2 Center => new((Left + Right) / 2, (Bottom + Top) / 2);
    public Vector2 Size => new(Width, Height);

    public static Rect Around(Vector2 center, Vector2 size) =>
        new(center.X - size.X / 2, center.Y - size.Y / 2, center.X + size.X / 2, center.Y + size.Y / 2);

    public bool Contains(Vector2 p) => p.X >= Left && p.X <= Right && p.Y >= Bottom && p.Y <= Top;
    /// <summary>
    /// The comparisons are strict, so boxes that only share an edge do not overlap, though Contains
    /// counts points on an edge as inside.
    /// </summary>
    public bool Overlaps(Rect o) => Left < o.Right && o.Left < Right && Bottom < o.Top && o.Bottom < Top;
    public Rect Grow(float by) => new(Left - by, Bottom - by, Right + by, Top + by);
    public Rect Move(Vector2 by) => new(Left + by.X, Bottom + by.Y, Right + by.X, Top + by.Y);
    /// <summary>
    /// None is neutral here: its edges lose to finite ones, so a union over many boxes can start
    /// from it.
    /// </summary>
    public Rect Union(Rect o) => new(Math.Min(Left, o.Left), Math.Min(Bottom, o.Bottom), Math.Max(Right, o.Right), Math.Max(Top, o.Top));
    public Vector2 Clamp(Vector2 p) => Vector2.Clamp(p, new(Left, Bottom), new(Right, Top));
}
