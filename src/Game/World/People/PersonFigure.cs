namespace CoreGame;

/// <summary>Draws a person in the world. The component that moves the person sets `Facing` and `IsWalking`.</summary>
public class PersonFigure : Visual
{
    private const float BlinkSeconds = 0.13f;
    private Clip? clip;
    private (string Look, string Pose, Direction Facing, bool Blink) shown;
    private Look look = CoreGame.Look.Plain;
    private string worn = "";
    private float turn;
    private Vector2 last;
    private double nextBlink;
    private (string Look, Color Light) prepared;

    public PersonFigure(string look, Direction facing = Direction.front) => (Look, Facing) = (look, facing);

    /// <summary>A name from looks.json, with the outfit after a slash.</summary>
    public string Look { get; set; }
    public Direction Facing { get; set; }
    public bool IsWalking { get; set; }
    /// <summary>A pose from poses.json, such as "sit"; empty for standing and walking.</summary>
    public string Pose { get; set; } = "";
    /// <summary>True when the person rides, so that pedals or hooves stop while he stands still.</summary>
    public bool Rides { get; set; }
    /// <summary>The pose of a person who stands and has no other pose; empty for plain standing.</summary>
    protected string Idle { get; set; } = "";
    /// <summary>The speed of the feet, in units a second; 0 means as fast as the person really moves.</summary>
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

    internal Picture Current
    {
        get
        {
            var clip = Dress();
            return clip[(int)turn % clip.Length];
        }
    }

    public override void Created()
    {
        last = Position;
        // Neighbours neither breathe nor blink together
        turn = App.Random.NextSingle() * 2;
        nextBlink = App.Time.Seconds + App.Random.NextSingle() * 5;
    }

    public override void Frame()
    {
        if (App.Time.Seconds > nextBlink + BlinkSeconds) nextBlink = App.Time.Seconds + 1.5 + App.Random.NextSingle() * 5;
        var moved = Vector2.Distance(last, Position);
        last = Position;
        var clip = Dress();
        if (Rides && !IsWalking) return;
        turn += clip.Seconds > 0 ? App.Time.Delta / clip.Seconds
            : (Speed > 0 ? Speed * App.Time.Delta : moved) / (look.Stride * look.Size * Scale) * clip.Length;
        turn %= clip.Length;
    }

    public override void Draw(Painter painter)
    {
        if (!Visible) return;
        painter.DrawInWorld(Current, Position, Scale, opacity: Alpha * look.Alpha);
        if (prepared != (Look, painter.Light)) Prepare(painter);
    }

    /// <summary>Prepares all other frames in the background, so that the game does not stop at the person's first steps.</summary>
    private void Prepare(Painter painter)
    {
        prepared = (Look, painter.Light);
        var (name, density, light) = (worn, painter.Density * (Scale / Painter.DrawingUnits), painter.Light);
        Wait.Run(() => Background.Run(() => FigureArt.Prepare(name, density, light)));
    }

    /// <summary>Returns the frames for the present pose. They are looked up again only when something has changed.</summary>
    private Clip Dress()
    {
        var pose = (Pose, IsWalking) switch
        {
            ("", true) => "walk",
            ("", false) => Idle.Length > 0 ? Idle : "stand",
            ("carry", true) => "carry-walk",
            _ => Pose,
        };
        var wanted = (Look, pose, Facing, !IsWalking && App.Time.Seconds > nextBlink);
        if (clip != null && wanted == shown) return clip;
        if (pose != shown.Pose) turn %= 1;
        if (Look != shown.Look) look = Looks.Find(worn = Looks.At(Scene.Name, Look));
        shown = wanted;
        return clip = FigureArt.Clip(worn, pose, Facing, shown.Blink);
    }
}
