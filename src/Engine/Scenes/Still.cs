using System.Numerics;

namespace Tirovan.Engine;

/// From below to above: floors in the order in which they are laid, flat things, what hangs on walls, and all that stands.
public enum Layer { Floor, Flat, Wall, Standing }

/// A piece of the world that never moves. To change one, take it out of the scenery and put another in.
public sealed class Still(Vector2 position, params Picture[] frames)
{
    private Rect? bounds;

    public Vector2 Position { get; } = position;
    /// More than one follow each other, as in moving water.
    public IReadOnlyList<Picture> Frames { get; } = frames;
    /// Takes the place of the first frame when the lamps are on.
    public Picture? AfterDark { get; init; }
    public float Scale { get; init; } = 1;
    public bool Mirrored { get; init; }
    public Layer Layer { get; init; } = Layer.Standing;
    /// Added to the height at which the piece stands when the order is decided.
    public float Lift { get; init; }
    public IReadOnlyList<Lamp> Lamps { get; init; } = [];

    public float Depth => Position.Y - Lift;

    public Rect Bounds => bounds ??= Frames.Count == 0 ? new Rect(0, 0, 0, 0).Move(Position) : Area(Frames[0]);

    private Rect Area(Picture picture)
    {
        var (b, size) = (picture.Bounds, Scale / Painter.DrawingUnits);
        var box = new Rect(b.Left * size, b.Bottom * size, b.Right * size, b.Top * size);
        return (Mirrored ? box with { Left = -box.Right, Right = -box.Left } : box).Move(Position);
    }
}

/// A warm circle after dark, seen from the piece's own place; Foot is how far the ground lies below the piece.
public readonly record struct Lamp(Vector2 Offset, float Radius, float Foot = 0);

/// In what light a scene is seen. White is plain day.
public sealed record SceneLight(Color Sky)
{
    public bool LampsOn { get; init; }
    public Color Lamp { get; init; } = new(0xFF, 0xDD, 0xA0);
    /// The glow in the air around a lamp; nothing when transparent.
    public Color Halo { get; init; } = new(0xFF, 0xB8, 0x4E, 56);
}
