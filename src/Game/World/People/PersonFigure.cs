namespace CoreGame;

/// A person or an animal in the world. Whoever moves it says how it faces and whether it walks.
public class PersonFigure : Visual
{
    private Picture[] frames = [];
    private (string Look, string Pose, Direction Facing) shown;
    private Vector2 last;
    private float turn;

    public PersonFigure(string look, Direction facing = Direction.front) => (Look, Facing) = (look, facing);

    /// A name from looks.json, with the outfit behind a slash.
    public string Look { get; set; }
    public Direction Facing { get; set; }
    public bool IsWalking { get; set; }
    /// One of poses.json, such as "sit"; empty for standing and walking.
    public string Pose { get; set; } = "";
    /// Units a second; 0 sets the feet as fast as the person really moves.
    public float Speed { get; set; }
    public float Alpha { get; set; } = 1;
    public float Scale { get; set; } = 1;
    public bool Visible { get; set; } = true;

    public override Rect Bounds
    {
        get
        {
            if (!Visible) return new Rect(0, 0, 0, 0).Move(Position);
            var size = Scale / Painter.DrawingUnits;
            var b = Current.Bounds;
            return new Rect(b.Left * size, b.Bottom * size, b.Right * size, b.Top * size).Move(Position);
        }
    }

    private Picture Current => Clip()[(int)turn % frames.Length];

    public override void Created()
    {
        last = Position;
        Wait.Run(() => FigureArt.Prepare(Look));
    }

    public override void Frame()
    {
        var moved = Vector2.Distance(last, Position);
        last = Position;
        var count = Clip().Length;
        if (count < 2) turn = 0;
        else if (shown.Pose == "walk")
            turn += (Speed > 0 ? Speed * App.Time.Delta : moved) / (Looks.Find(Look).Stride * Scale) * count;
        else
            turn += App.Time.Delta / Looks.Pose(shown.Pose).Seconds;
        turn %= count;
    }

    public override void Draw(Painter painter)
    {
        if (Visible) painter.DrawInWorld(Current, Position, Scale, opacity: Alpha * Looks.Find(Look).Alpha);
    }

    private Picture[] Clip()
    {
        var wanted = (Look, Pose.Length > 0 ? Pose : IsWalking ? "walk" : "stand", Facing);
        if (wanted == shown) return frames;
        if (wanted.Item2 != shown.Pose) turn = 0;
        shown = wanted;
        return frames = FigureArt.Clip(shown.Look, shown.Pose, shown.Facing);
    }
}
