/*
 * Holds the progress of the fight as one number, fishIndicator, and paints it as a column with the
 * fish on top. Step changes the number and must be called once per fixed step, since its amounts
 * are not scaled by time. The bar does not end the fight itself: Fishing_GameBase reads IsFull and
 * IsEmpty after each step.
 */
namespace CoreGame;

/// <summary>How near the fish is to being landed: it climbs the bar while it is in the ring, and sinks back outside.</summary>
public sealed class FishBar : Widget
{
    private const float Range = 360, Start = 130, Height = 620;
    private readonly Picture fish;
    private readonly Picture frame = Picture.Record(Rect.Around(Vector2.Zero, new(100, Height + 60)), PaintFrame);
    private float fishIndicator = Start;
    private bool rises;

    public FishBar(Picture fish)
    {
        (this.fish, Name) = (fish, "fishBar");
        Add(new Image(Shapes.Disc(104)) { Size = new(112), Position = new(0, Height / 2 + 56) })
            .Add(new Image(Icons.Get("rod")) { Size = new(62) });
    }

    /// <summary>
    /// The indicator itself is not limited and passes both ends, which IsFull and IsEmpty rely on;
    /// only the share is clamped for display.
    /// </summary>
    public float Share => Math.Clamp(fishIndicator / Range, 0, 1);
    public bool IsFull => fishIndicator > Range;
    public bool IsEmpty => fishIndicator < 0;

    /// <summary>Moves the fish up or down the bar by one fixed step. In the tutorial it sinks much more slowly.</summary>
    public void Step(bool hasFish, bool isATutorial)
    {
        var (sinks, climbs) = isATutorial ? (0.05f, 0.35f) : (0.8f, 2);
        // Outside the tutorial the fish gains 1.2 or loses 0.8 a step, so from 130 it takes 192
        // steps in the ring to land it, or 163 outside to lose it.
        fishIndicator += hasFish ? climbs - sinks : -sinks;
        rises = hasFish;
    }

    protected override void Update() => Position = new(Math.Min(App.Screen.Visible.Right - 100, 900), -90);

    protected override void Paint(Painter painter)
    {
        painter.Draw(frame, Vector2.Zero);
        var isSlipping = !rises && Share < 0.25f;
        var family = rises ? "leaf" : isSlipping ? "rose" : "sun";
        // The column is at least as high as it is wide, 38, so that its round ends keep their
        // shape when the bar is almost empty.
        var full = new Rect(-19, -Height / 2, 19, -Height / 2 + Math.Max(38, Height * Share));
        painter.Fill(full, Palette.Get(family, 3), 19);
        painter.Fill(full with { Right = 8 }, Palette.Get(family, 2), 13);
        var mark = new Vector2(isSlipping ? MathF.Sin((float)App.Time.Seconds * 40) * 4 : 0, full.Top - 19);
        painter.Circle(mark, 46, Palette.Get(family, 2));
        painter.Circle(mark, 39, Palette.Get("water1"));
        var scale = 64 / fish.Bounds.Width;
        // Subtracting the scaled centre puts the middle of the picture on the mark, wherever its
        // own origin lies.
        painter.Draw(fish, mark - fish.Bounds.Center * scale, scale);
    }

    private static void PaintFrame(Painter painter)
    {
        var box = Rect.Around(Vector2.Zero, new(84, Height + 46));
        painter.Fill(box.Move(new(0, -6)), Palette.Get("indigo3"), 42);
        painter.Fill(box, Palette.Get("indigo2"), 42);
        painter.DottedOutline(box.Grow(-10), Style.Paper, 6, 17, 32);
        painter.Fill(box.Grow(-19), Palette.Get("indigo4"), 23);
    }
}
