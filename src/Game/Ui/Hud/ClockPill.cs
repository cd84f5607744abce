namespace CoreGame;

/// The hour, the day and the date, beside the sky that belongs to them.
public sealed class ClockPill : Widget
{
    private const float Height = 76, Dial = 112;
    private static readonly TextStyle dateStyle = Style.Note with { Size = 26, LineHeight = 1 };
    private readonly Row texts;
    private readonly Label timeText, dayText, weekText;
    private readonly Func<int> clock;
    private (int Minute, int Day, int Week, int Language) shown = (-1, 0, 0, 0);

    public ClockPill(Func<int>? clock = null)
    {
        (Name, this.clock) = ("clock", clock ?? (static () => GameData.currentTime));
        texts = Add(new Row(18));
        timeText = texts.Add(new Label("", Style.Name with { Size = 44 }));
        var date = texts.Add(new Column(0) { Side = -1 });
        dayText = date.Add(new Label("", Style.Text with { Size = 30, Color = Palette.Get("indigo3"), LineHeight = 1 }));
        weekText = date.Add(new Label("", dateStyle));
        Add(new SkyDial(Dial) { Name = "sky", Clock = this.clock });
    }

    protected override void Update()
    {
        var now = (clock(), GameData.DAY, GameData.CURRENT_WEEK, GameData.language);
        if (now == shown) return;
        shown = now;
        (timeText.Text, dayText.Text, weekText.Text) = (timeTool.showClock(shown.Minute), timeTool.showDay(), timeTool.showWeek());
        texts.Arrange();
        Size = new(MathF.Ceiling((texts.Size.X + Dial + 16) / 20) * 20, Height);
        texts.Position = new((Dial - 32) / 2, 1);
        Children[1].Position = new(16 - Size.X / 2, 2);
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Pill(Size), Vector2.Zero);
}
