namespace CoreGame;

/// How a part of a piece moves by itself. The part is a group of its drawing: "moves", for the second in the list "moves2", and so on.
public sealed record Motion
{
    public MotionKind How { get; set; }
    /// Around what it turns or grows, from the piece's own origin.
    public Vector2 At { get; set; }
    /// How long it takes until it begins anew.
    public float Seconds { get; set; } = 1;
    /// How far it goes to either side: degrees for what turns, otherwise units.
    public float Reach { get; set; }
    /// A wheel looks the same so many times in a turn; so many cabins go round a hub.
    public int Alike { get; set; } = 1;

    /// All that the part covers in the course of its way, where it covers so much at rest; in units of the drawing.
    public Rect Sweep(Rect part)
    {
        var (hub, reach) = (At * Painter.DrawingUnits, Reach * Painter.DrawingUnits);
        Vector2[] corners = [new(part.Left, part.Bottom), new(part.Left, part.Top), new(part.Right, part.Bottom), new(part.Right, part.Top)];
        return How switch
        {
            MotionKind.drift => part with { Left = part.Left - MathF.Abs(reach), Right = part.Right + MathF.Abs(reach) },
            MotionKind.bob or MotionKind.rise => part with { Bottom = part.Bottom - MathF.Abs(reach), Top = part.Top + MathF.Abs(reach) },
            MotionKind.flicker => part.Grow(Reach * Math.Max(part.Width, part.Height)),
            MotionKind.swing => Around([.. corners, .. Turned(-Reach), .. Turned(Reach)]),
            _ => Rect.Around(hub, new(2 * corners.Max(corner => Vector2.Distance(corner, hub)))),
        };

        IEnumerable<Vector2> Turned(float degrees) =>
            corners.Select(corner => Vector2.Transform(corner, Matrix3x2.CreateRotation(degrees * MathF.PI / 180, hub)));
    }

    private static Rect Around(Vector2[] points) =>
        new(points.Min(p => p.X), points.Min(p => p.Y), points.Max(p => p.X), points.Max(p => p.Y));
}

public enum MotionKind
{
    /// Fans and drums.
    spin,
    /// The cabins of a Ferris wheel, which stay upright; the drawing shows one of them.
    orbit,
    /// The hands of a clock; the drawing shows noon.
    second, minute, hour,
    /// Pendulums, flags and tails.
    swing,
    /// Swims to and fro, and turns round.
    drift,
    /// Goes up and down.
    bob,
    /// Bubbles, steam and notes.
    rise,
    /// Flames and screens.
    flicker,
}
