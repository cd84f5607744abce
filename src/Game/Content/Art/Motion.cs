namespace CoreGame;

/// <summary>How a part of a piece moves by itself. The part is a group in its drawing: "moves" for the first in the list, "moves2"
/// for the second, and so on.</summary>
public sealed record Motion
{
    public MotionKind How { get; set; }
    /// <summary>The point around which the part turns or grows, seen from the piece's own origin.</summary>
    public Vector2 At { get; set; }
    /// <summary>The length of one round of the movement.</summary>
    public float Seconds { get; set; } = 1;
    /// <summary>How far it goes to either side: degrees for what turns, otherwise units.</summary>
    public float Reach { get; set; }
    /// <summary>How many times a wheel looks the same in one turn, or how many cabins go round the hub.</summary>
    public int Alike { get; set; } = 1;

    /// <summary>The whole area that the part covers while it moves. `part` is what it covers at rest. Both are in units of the
    /// drawing.</summary>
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
    /// <summary>Fans and drums.</summary>
    spin,
    /// <summary>The cabins of a Ferris wheel, which stay upright; the drawing shows one of them.</summary>
    orbit,
    /// <summary>The hands of a clock; the drawing shows noon.</summary>
    second, minute, hour,
    /// <summary>Pendulums, flags and tails.</summary>
    swing,
    /// <summary>Swims to and fro, and turns round.</summary>
    drift,
    /// <summary>Goes up and down.</summary>
    bob,
    /// <summary>Bubbles, steam and notes.</summary>
    rise,
    /// <summary>Flames and screens.</summary>
    flicker,
}
