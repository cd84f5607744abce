namespace CoreGame;

/// <summary>The rod in a person's hands and its line. The code that uses it sets how the rod is held and where the line ends.</summary>
public sealed class Tackle(PersonFigure holder) : Visual
{
    public const string Pose = "angle";
    private const int RodPieces = 8, LinePieces = 10;
    private const float Length = 1.75f;
    private static readonly Vector2 hand = new(0.23f, 0.77f);
    private readonly string family = Rods.InHand switch { Rod.Light => "indigo", Rod.Treasure => "sun", Rod.Net => "teal", _ => "wood" };

    /// <summary>Degrees above the level, at the grip; more than 90 is behind the back.</summary>
    public float Raised { get; set; } = 45;
    /// <summary>By how many degrees the tip is pulled down.</summary>
    public float Bent { get; set; }
    public Vector2 LineEnd { get; set; }
    /// <summary>How far the middle of the line hangs down.</summary>
    public float Slack { get; set; }
    public Color LineColor { get; set; } = Style.White;
    public Vector2 Tip => Along(RodPieces);

    public override Rect Bounds => Rect.Around(Position, new(7)).Union(Rect.Around(LineEnd, Vector2.One));
    private float Side => holder.Facing == Direction.left ? -1 : 1;

    public override void Created() => (Lift, NeverHidden, LineEnd) = (0.01f, true, Position);

    public override void Draw(Painter painter)
    {
        var (light, size) = (painter.Light, holder.Scale);
        DrawLine(painter);
        for (var i = 0; i < RodPieces; i++)
            painter.Line(Along(i), Along(i + 1), Palette.Get(family, 3).Times(light), (0.07f - i * 0.005f) * size);
        for (var i = 2; i <= RodPieces; i += 2) painter.Circle(Along(i), (0.04f - i * 0.002f) * size, Palette.Get("sun1").Times(light));
        painter.Line(Along(0), Along(1), Palette.Get("rose2").Times(light), 0.09f * size);
        painter.Circle(Along(1) - new Vector2(0, 0.08f * size), 0.075f * size, Palette.Get("stone2").Times(light));
    }

    private void DrawLine(Painter painter)
    {
        var (tip, from) = (Tip, Tip);
        for (var i = 1; i <= LinePieces; i++)
        {
            var share = i / (float)LinePieces;
            var to = Vector2.Lerp(tip, LineEnd, share) - new Vector2(0, Slack * 4 * share * (1 - share));
            painter.Line(from, to, LineColor, 0.024f);
            from = to;
        }
    }

    /// <summary>The place on the rod after this number of pieces. The thin end bends most.</summary>
    private Vector2 Along(int pieces)
    {
        var at = hand;
        for (var i = 0; i < pieces; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Raised - Bent * i * i / (RodPieces * RodPieces)));
            at += new Vector2(cos, sin) * Length / RodPieces;
        }
        return Position + at * new Vector2(Side, 1) * holder.Scale;
    }
}
