/*
 * Draws a points bar that glides towards Points, with evenly spaced marks and a prize rung above
 * each. The owner sets Points at any time and calls Show once the prizes are known, or Refuse to
 * put a message in place of the loading text. Update moves the shown value, and Paint turns it
 * into a length through ReachedAt.
 */
namespace CoreGame;

/// <summary>The week's points on a bar, with a prize over every mark that they can reach.</summary>
public sealed class PrizeLadder : Widget
{
    private const float Width = 1260, BarHeight = 48, RungHeight = 138, CounterWidth = 132, Start = -540, Step = 226, FillSpeed = 5;
    private static readonly TextStyle markStyle = Style.Name.Centered with { Size = 34 };
    private readonly Label status, counter;
    private readonly List<PrizeRung> rungs = [];
    private IReadOnlyList<MiniGameRewardItem> prizes = [];
    private float shown;
    private int written = -1;

    public PrizeLadder()
    {
        (Name, Size) = ("ladder", new(Width, 360));
        status = Add(new Label(TextLibrary.showText("tX_loadLoading"), Style.Text.Centered) { Size = new(1000, 120), Position = new(0, 110) });
        counter = Add(new Label("", Style.Name.Centered with { Size = 46, MaxLines = 1 })
        {
            Size = new(CounterWidth - 24, 70), Position = new(Start, 0),
        });
    }

    public IReadOnlyList<PrizeRung> Rungs => rungs;
    public int Points { get; set; }

    public void Refuse(string text) => status.Text = text;

    /// <summary>
    /// Rungs are only ever added, so a single call keeps the index in Rungs equal to the index in
    /// the table, which callers and the taken callback rely on.
    /// </summary>
    public void Show(IReadOnlyList<MiniGameRewardItem> table, Action<int> taken)
    {
        (prizes, status.Visible) = (table, false);
        foreach (var (i, prize) in table.Index())
        {
            rungs.Add(Add(new PrizeRung(prize, $"prize {i + 1}", () => taken(i)) { Position = new(MarkAt(i), RungHeight) }));
            Add(new Label($"{prize.maxScore}", markStyle) { Size = new(140, 50), Position = new(MarkAt(i), -62) });
        }
    }

    protected override void Update()
    {
        // Covers a share of the remaining distance in each frame. The share is capped at 1, so a
        // long frame cannot overshoot.
        shown += (Points - shown) * Math.Min(1, App.Time.Delta * FillSpeed);
        // The approach alone would never quite arrive, so the last half point is skipped.
        if (Math.Abs(Points - shown) < 0.5f) shown = Points;
        // The text is set only when the whole number changes; -1 at the start makes even 0 get
        // written.
        if ((int)shown != written) counter.Text = $"{written = (int)shown}";
    }

    protected override void Paint(Painter painter)
    {
        var bar = new Rect(Start, -BarHeight / 2, MarkAt(4) + 70, BarHeight / 2);
        Shapes.Bar(painter, bar, (ReachedAt() - Start) / bar.Width, "sun");
        for (var i = 0; i < prizes.Count; i++)
            if (shown < prizes[i].maxScore)
                painter.Line(new(MarkAt(i), 6 - BarHeight / 2), new(MarkAt(i), BarHeight / 2 - 6), Palette.Get("indigo", 1), 5);
        painter.Draw(Shapes.Disc(CounterWidth), new(Start, 0));
    }

    /// <summary>
    /// Rung 0 stands at -314, and -1 gives Start, the empty end of the bar.
    /// </summary>
    private static float MarkAt(int rung) => Start + (rung + 1) * Step;

    /// <summary>Where the full part of the bar ends. The marks stand evenly, however far apart their scores are.</summary>
    private float ReachedAt()
    {
        var last = 0;
        for (var i = 0; i < prizes.Count; i++)
        {
            var next = prizes[i].maxScore;
            // With marks at 10 and 30 and 20 points shown, the bar ends halfway between -314 and
            // -88, at -201. The prizes must come in rising order of maxScore, as the first mark
            // above the points ends the search.
            if (shown < next) return MarkAt(i - 1) + Step * (shown - last) / (next - last);
            last = next;
        }
        // Beyond the last mark the bar runs one more step; without prizes it stays empty.
        return prizes.Count == 0 ? Start : MarkAt(prizes.Count);
    }
}
