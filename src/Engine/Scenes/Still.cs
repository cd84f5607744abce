using System.Numerics;

namespace Tirovan.Engine;

/// <summary>From below to above: floors in the order in which they are laid, flat things,
/// what hangs on walls, and all that stands.</summary>
public enum Layer { Floor, Flat, Wall, Standing }

/// <summary>A piece of the world that never moves. To change one, take it out of the scenery and put another in.</summary>
public sealed class Still
{
    /// <summary>Without a picture it is a mere light, which nobody can stand behind.</summary>
    public Still(Vector2 position, Picture? picture) =>
        (Position, Picture, FrameCount, Layer) = (position, picture, 1, picture == null ? Layer.Flat : Layer.Standing);

    /// <summary>A floor that code paints, in world units. The code runs on any thread, so it may only read.</summary>
    public Still(Rect bounds, int frames, PaintFloor paint) => (area, FrameCount, Paint, Layer) = (bounds, frames, paint, Layer.Floor);

    private Still(Still other, Vector2 by)
    {
        (Name, Position, Picture, AfterDark) = (other.Name, other.Position + by, other.Picture, other.AfterDark);
        (Scale, Mirrored, Layer, Lift, Lamps) = (other.Scale, other.Mirrored, other.Layer, other.Lift, other.Lamps);
        (area, FrameCount) = (other.Bounds.Move(by), other.FrameCount);
        if (other.Paint is { } paint)
            Paint = (painter, frame, dark) =>
            {
                painter.Push(by);
                paint(painter, frame, dark);
                painter.Pop();
            };
    }

    private Rect? area, litBounds;

    /// <summary>The name by which other code finds the piece.</summary>
    public string Name { get; init; } = "";
    public Vector2 Position { get; }
    public Picture? Picture { get; private init; }
    /// <summary>The picture that is shown instead when the lamps are on.</summary>
    public Picture? AfterDark { get; init; }
    /// <summary>The number of frames. Several are shown one after the other, as for moving water.</summary>
    public int FrameCount { get; }
    internal PaintFloor? Paint { get; }
    public float Scale { get; init; } = 1;
    public bool Mirrored { get; init; }
    public Layer Layer { get; init; } = Layer.Standing;
    /// <summary>Brings the piece forward in the drawing order, as if it stood lower by so many world units.</summary>
    public float Lift { get; init; }
    public Lamp[] Lamps { get; init; } = [];

    /// <summary>The same piece again at some other place.</summary>
    public Still Moved(Vector2 by) => new(this, by);

    /// <summary>The same piece without the parts that move by themselves.</summary>
    public Still AtRest => new(this, Vector2.Zero) { Picture = Picture?.Part(""), AfterDark = AfterDark?.Part("") };

    /// <summary>The same piece as it is when its lamps stay off after dark.</summary>
    public Still Unlit => new(this, Vector2.Zero) { AfterDark = null, Lamps = [] };

    public float Depth => Position.Y - Lift;

    public Rect Bounds => area ??= Picture == null ? new Rect(0, 0, 0, 0).Move(Position) : Around(Picture);

    /// <summary>The piece with all the ground that its lamps reach.</summary>
    public Rect LitBounds => litBounds ??= Lamps.Aggregate(Bounds, (all, lamp) =>
        all.Union(Rect.Around(Position + lamp.Offset, new(lamp.Radius * 3.2f, lamp.Radius * 3.2f + 8))));

    private Rect Around(Picture picture)
    {
        var (b, size) = (picture.Bounds, Scale / Painter.DrawingUnits);
        var box = new Rect(b.Left * size, b.Bottom * size, b.Right * size, b.Top * size);
        return (Mirrored ? box with { Left = -box.Right, Right = -box.Left } : box).Move(Position);
    }
}

/// <summary>Paints one of the frames of a floor, by daylight or after dark.</summary>
public delegate void PaintFloor(Painter painter, int frame, bool dark);

/// <summary>A warm circle of light after dark, measured from the piece's own place. `Foot` is how far the ground lies below the piece,
/// and `Bulb` the radius of a smaller, dazzling circle.</summary>
public readonly record struct Lamp(Vector2 Offset, float Radius, float Foot = 0, float Bulb = 0);
