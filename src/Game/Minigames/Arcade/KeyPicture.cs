namespace CoreGame;

/// <summary>A key of the keyboard, or the mouse, that presses itself now and then to show how a game is played.</summary>
public sealed class KeyPicture : Widget
{
    /// <summary>Keys that are shown with a drawing instead of a letter.</summary>
    public const string Left = "←", Down = "↓", Up = "↑", Right = "→", Space = "space", Mouse = "mouse";
    private const float Side = 88, Sink = 8, TurnSeconds = 0.5f, HeldSeconds = 0.28f;
    private static readonly Picture arrow = Picture.Record(Rect.Around(Vector2.Zero, new(60)), static painter =>
        painter.Path("M0 18V-16M-15 -2L0 -18L15 -2", Style.White, 9));
    private static readonly Picture bar = Picture.Record(Rect.Around(Vector2.Zero, new(120, 60)), static painter =>
        painter.Path("M-44 -6V10H44V-6", Style.White, 8));
    private static readonly Picture mouse = Mice(pressed: false), clickedMouse = Mice(pressed: true);

    private readonly string key;
    private readonly int turn, turns;
    private readonly Label letter;

    /// <summary>One of `turns` keys that are pressed one after another.</summary>
    public KeyPicture(string key, int turn, int turns)
    {
        (this.key, this.turn, this.turns) = (key, turn, turns);
        Size = new(key == Space ? 230 : Side, Side);
        letter = Add(new Label(IsDrawn ? "" : App.Input.NameOf(key), Style.Name.Centered with { Color = Style.White, Size = 42 }));
    }

    private bool IsDrawn => key is Left or Down or Up or Right or Space or Mouse;
    /// <summary>True while the key is shown as pressed. All keys have their turn, then all rest for one.</summary>
    private bool IsHeld
    {
        get
        {
            var now = App.Time.Seconds / TurnSeconds % (turns + 1) - turn;
            return now is >= 0 and < HeldSeconds / TurnSeconds;
        }
    }

    protected override void Update() => letter.Position = new(0, IsHeld ? 4 - Sink : 4);

    protected override void Paint(Painter painter)
    {
        if (key == Mouse)
        {
            painter.Draw(IsHeld ? clickedMouse : mouse, Vector2.Zero);
            return;
        }
        painter.Draw(IsHeld ? Shapes.ButtonDown(Size, "indigo") : Shapes.Button(Size, "indigo"), Vector2.Zero);
        if (!IsDrawn) return;
        painter.Push(new Vector2(0, IsHeld ? 4 - Sink : 4));
        painter.Turn(key switch { Left => 90, Down => 180, Right => -90, _ => 0 });
        painter.Draw(key == Space ? bar : arrow, Vector2.Zero);
        painter.Pop();
    }

    private static Picture Mice(bool pressed) => Picture.Record(Rect.Around(Vector2.Zero, new(80, 110)), painter =>
    {
        var body = Rect.Around(Vector2.Zero, new(62, 88));
        painter.Fill(body with { Bottom = body.Bottom - 7 }, Palette.Get("indigo3"), 31);
        painter.Fill(body, Palette.Get("paper1"), 31);
        painter.Path("M-31 -4V-13A31 31 0 0 1 0 -44V-4Z", Palette.Get(pressed ? "rose2" : "sun2"));
        painter.Path("M0 -44V-4M-31 -4H31", Palette.Get("indigo2"), 5);
        painter.Outline(body, Palette.Get("indigo2"), 6, 31);
    });
}
