namespace CoreGame;

/// <summary>The hour, the day and the date, beside a dial that shows the sky at this hour.</summary>
public sealed class ClockPill : Widget
{
    private const float Height = 76, Dial = 112, Gap = 18;
    private readonly Row texts;
    private readonly Label timeText, dayText, weekText;
    private readonly Func<int> clock;
    private (int Minute, int Day, int Week, int Language) shown = (-1, 0, 0, 0);

    public ClockPill(Func<int>? clock = null)
    {
        (Name, this.clock) = ("clock", clock ?? (static () => GameData.currentTime));
        texts = Add(new Row(Gap));
        // A box of fixed width, so that the day does not move with every minute
        timeText = texts.Add(new Label("", Style.Name.Centered with { Size = 44, MaxLines = 1 }) { Size = new(116, 60) });
        dayText = texts.Add(new Label("", Style.Text with { Color = Palette.Get("indigo3") }));
        weekText = texts.Add(new Label("", Style.Note with { Size = 30 }));
        Add(new SkyDial(Dial) { Name = "sky", Clock = this.clock });
    }

    protected override void Update()
    {
        var now = (clock(), GameData.DAY, GameData.CURRENT_WEEK, GameData.language);
        if (now == shown) return;
        shown = now;
        (timeText.Text, dayText.Text, weekText.Text) = (timeTool.showClock(shown.Minute), Written.Heading(timeTool.showDay()), timeTool.showWeek());
        texts.Arrange();
        Size = new(MathF.Ceiling((texts.Size.X + Dial + 4) / 12) * 12, Height);
        texts.Position = new(Dial / 2 + 16 + Gap + (texts.Size.X - Size.X) / 2, 2);
        Children[1].Position = new(16 - Size.X / 2, 2);
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Pill(Size), Vector2.Zero);
}
