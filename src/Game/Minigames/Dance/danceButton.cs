namespace CoreGame;

/// <summary>One column of the dance.
/// Its arrow waits at the top, falls through the ring at the bottom, and is pressed by a click or a key.</summary>
public sealed class danceButton : Widget
{
    public const float Width = 136, Height = 880, RingY = -285;
    private const float StartY = 350, Reach = 118, Bottom = RingY - Reach - 24, ArrowSize = 112;
    /// <summary>The outline of an arrow that points up.</summary>
    private const string Shape = "M0 -44L44 2H19V42H-19V2H-44Z";
    private static readonly string[] families = ["rose", "teal", "sun", "leaf"];
    private readonly jogetDasterController parentScript;
    private readonly Picture arrow, ring, litRing;
    private float height, flash;

    public danceButton(jogetDasterController parentScript, int direction)
    {
        (this.parentScript, this.direction, Size, Blocks, Name) = (parentScript, direction, new(Width, Height), true, $"dance{direction}");
        arrow = Arrow(direction, families[direction]);
        (ring, litRing) = (Ring(isLit: false), Ring(isLit: true));
    }

    /// <summary>0 left, 1 down, 2 up, 3 right.</summary>
    public int direction { get; }
    /// <summary>World units a second.</summary>
    public float moveSpeed { get; private set; }
    public bool isMove { get; private set; }
    /// <summary>True when the next arrow will fall in this column.</summary>
    public bool IsNext { get; set; }
    /// <summary>True while the arrow is in the ring, which is the time to press it.</summary>
    public bool IsLit => isMove && MathF.Abs(height - RingY) <= Reach;
    /// <summary>Where points are shown.</summary>
    public Vector2 Target => ToCanvas(new(0, RingY));

    public void initializeDanceButton(float speed) => (moveSpeed, height, isMove, IsNext) = (speed, StartY, true, false);

    /// <summary>Stops the arrow, which was pressed or missed.</summary>
    public void buttonGetTap() => isMove = false;

    public void Flash() => App.Tweens.Run(this, 1, 0, 0.35f, light => flash = light);

    public void Fall()
    {
        if (!isMove) return;
        height -= moveSpeed * Camera.UnitSize / App.StepsPerSecond;
        if (height < Bottom) parentScript.arrowFail(direction);
    }

    /// <summary>Reacts when the button goes down, not when it comes up again: that would be too late in a dance.</summary>
    protected override void PressedAt(Vector2 at) => parentScript.onDanceClick(direction);

    protected override void Paint(Painter painter)
    {
        if (flash > 0) painter.Fill(Box, Palette.Get(families[direction], 1).Fade(flash * 0.5f), 24);
        painter.Push(new(0, RingY), IsLit ? 1.12f : 1, animated: true);
        painter.Draw(IsLit ? litRing : ring, Vector2.Zero);
        painter.Pop();
        if (isMove)
        {
            var between = moveSpeed * Camera.UnitSize / App.StepsPerSecond * App.Time.BetweenSteps;
            painter.Draw(arrow, new(0, height - between));
        }
        else if (IsNext) painter.Draw(arrow, new(0, StartY + MathF.Sin((float)App.Time.Seconds * 14) * 7), opacity: 0.75f);
    }

    private Picture Ring(bool isLit) => Picture.Record(Rect.Around(Vector2.Zero, new(160)), painter =>
    {
        var family = families[direction];
        painter.Circle(Vector2.Zero, 62, isLit ? Palette.Get(family, 2) : Palette.Get("indigo4").Mix(Palette.Get(family, 4), 0.5f));
        painter.Ring(Vector2.Zero, 62, isLit ? Style.White : Palette.Get(family, 2), 8);
        painter.DottedOutline(Rect.Around(Vector2.Zero, new(100)), Palette.Get("sun1"), 5, 15, 50);
        painter.Turn(Turns(direction));
        painter.Path(Shape, Style.White.Fade(0.3f));
    });

    private static float Turns(int direction) => direction switch { 0 => 90, 1 => 180, 2 => 0, _ => -90 };

    private static Picture Arrow(int direction, string family) => Picture.Record(Rect.Around(Vector2.Zero, new(ArrowSize + 20)), painter =>
    {
        painter.Turn(Turns(direction));
        painter.Path(Shape, Palette.Get("indigo4"), 22);
        painter.Path(Shape, Style.White, 9);
        painter.Path(Shape, Palette.Get(family, 2));
        painter.Path("M0 -44L44 2H19V42H0Z", Palette.Get(family, 3));
    });
}
