/*
 * Paints the close-up of a garden place in the popup and plays short animations of the work over
 * it. Show takes a new look, works out the zoom and ends any work being shown; Water, Weed,
 * Harvest, PullOut and Sow then hand a painting function to Play. Play moves progress from 0 to 1,
 * and Paint calls that function with it on top of the plant. The animations only read the look and
 * never change the plot. Because Show clears the work, an animation has to be started after it.
 */
namespace CoreGame;

/// <summary>A garden place from close by, and the gardener's work on it while it is done.</summary>
public sealed class PlantView : Widget
{
    /// <summary>
    /// Ground is the height in the widget where the pot stands, with zero at the middle. Pixels
    /// turns the world units of a PlotLook into drawing units.
    /// </summary>
    private const float Ground = -190, Pixels = Painter.DrawingUnits;
    /// <summary>How far leaves may reach out of the picture.</summary>
    private const float Leaves = 40;
    /// <summary>The plant moves in the wind in steps of this many degrees. Smaller steps would not be seen, but each step is painted
    /// anew.</summary>
    private const float Nod = 0.15f;
    private static readonly Vector2 size = new(560, 680);
    private static readonly Picture garden = Picture.Record(Rect.Around(Vector2.Zero, size), PaintGarden);
    private readonly Widget crown;
    private readonly Imprint<Nodding> still;
    private PlotLook? look;
    private Action<Painter, float>? work;
    /// <summary>
    /// Progress is the finished share of the current work, perk the scale of the plant (1 at rest),
    /// and shake the strength of the trembling that work adds to the lean.
    /// </summary>
    private float progress, perk = 1, shake, zoom = 2.6f;

    public PlantView()
    {
        (Name, Size, still) = ("plant", size, new(Paint));
        crown = Add(new Widget { Size = new(300) });
        crown.Add(new Sparkles());
    }

    /// <summary>True when the plant is only a preview: it is shown faintly, as it will be one day.</summary>
    private bool IsPromise { get; set; }
    /// <summary>
    /// Soil and Top need a look and the current zoom, so they may be read only once Show has set
    /// both.
    /// </summary>
    private Vector2 Soil => new Vector2(0, Ground) + look!.Soil * Pixels * zoom;
    private float Top => Ground + look!.Height * Pixels * zoom;

    /// <summary>Shows a garden place. The plant makes a small jump, so that the player sees that something has changed.</summary>
    public void Show(plantSlot slot, bool isRipe = false, bool isPromise = false)
    {
        (look, IsPromise, work, shake) = (PlotLook.Of(slot), isPromise, null, 0);
        // Tall plants are shrunk to fit: a height of 2 gives 4.9 / 2 = 2.45, which is used for a
        // pot, while a bed stays at 2.4. The lower limit of 1 keeps a zero or negative height out
        // of the division. The zoom has to be set before the crown is placed, since Soil and Top
        // depend on it.
        zoom = Math.Min(slot.isLandPatch ? 2.4f : 2.9f, 4.9f / Math.Max(1, look.Height));
        (crown.Visible, crown.Position) = (isRipe, new(0, (Soil.Y + Top) / 2 + 20));
        App.Tweens.Cancel(this);
        // The plant swells from 0.7 past its full size and settles at exactly 1, which lets Paint
        // go back to the stored picture.
        App.Tweens.Run(this, 0.7f, 1, 0.45f, share => perk = share, Ease.OutBack);
    }

    /// <summary>The can tilts and rains on the soil.</summary>
    public void Water(Picture can, float seconds) => Play(seconds, 0, (painter, share) =>
    {
        // The can hangs level with the top of the plant, but at least 190 above the soil and never
        // higher than 190. Math.Clamp throws if its limits cross, so the soil must not lie above
        // 0. The can and the rain fade in and out during the first and last seventh of the work.
        var (rose, shown) = (new Vector2(50, Math.Clamp(Top, Soil.Y + 190, 190)), Math.Min(1, Math.Min(share, 1 - share) * 7));
        for (var i = 0; i < 30; i++)
        {
            // Each drop runs through its fall 2.6 times, and the offset per drop spreads them out:
            // at half time drop 1 is at 1.3 + 0.137, so 0.437 of the way down.
            var fall = (share * 2.6f + i * 0.137f) % 1;
            var at = Vector2.Lerp(rose, Soil + new Vector2(MathF.Sin(i * 5.1f) * 56, 0), fall) + new Vector2(0, 50 * fall * (1 - fall));
            painter.Line(at, at + new Vector2(3, 12), Palette.Get("water", 3 + i % 2).Fade(shown), 8);
        }
        painter.Push(rose, opacity: shown);
        painter.Turn(48 * shown);
        painter.Draw(can, new(-16, 58), 1.6f);
        painter.Pop();
    });

    /// <summary>A weed is tugged at, gives way and is thrown aside.</summary>
    public void Weed(float seconds)
    {
        var weed = PieceLibrary.Picture("garden/weeds-1");
        Play(seconds, 0.4f, (painter, share) =>
        {
            // Stays 0 in the first half, while the weed only rocks and rises by 18, and then runs
            // to 1 for the throw. Crumbs paints nothing while it is 0.
            var flight = Math.Max(0, share * 2 - 1);
            painter.Push(Soil + new Vector2(-200 * flight, share * 36 + 800 * flight * (1 - flight)), opacity: 1 - flight * flight);
            painter.Turn(flight > 0 ? flight * -200 : MathF.Sin(share * 50) * 8);
            painter.Draw(weed, Vector2.Zero, zoom);
            painter.Pop();
            Crumbs(painter, flight);
        });
    }

    /// <summary>The plant is shaken, and what it has borne leaps out of it.</summary>
    public void Harvest(Picture crop, float seconds) => Play(seconds, 1, (painter, share) =>
    {
        for (var i = -2; i <= 2; i++)
        {
            // The five pieces start one after another: the first at once, the last at a share of
            // about 0.27. The last one arrives at about 0.93, so all have landed before the work
            // ends.
            var leap = Math.Clamp(share * 1.5f - (i + 2) * 0.1f, 0, 1);
            var at = crown.Position + new Vector2(i * 100 * leap, 400 * leap * (1.15f - leap));
            painter.Draw(crop, at - crop.Bounds.Center, opacity: Math.Min(1, leap * 6));
        }
    });

    public void PullOut(float seconds) => Play(seconds, 2, Crumbs);

    /// <summary>A seed drops into the soil.</summary>
    public void Sow(float seconds) => Play(seconds, 0, (painter, share) =>
    {
        // The seed falls in the first half, faster and faster because of the square. In the second
        // half the crumbs fly; until then their share is negative and they are not painted.
        var fall = Math.Min(1, share * 2);
        if (fall < 1) painter.Circle(Soil + new Vector2(0, 260 * (1 - fall * fall)), 13, Palette.Get("wood", 2));
        Crumbs(painter, share * 2 - 1);
    });

    protected override void Paint(Painter painter)
    {
        painter.Draw(garden, Vector2.Zero);
        if (look == null) return;
        var lean = look.Lean(0) + MathF.Sin(progress * 40) * 4 * shake;
        // During a jump or a piece of work nearly every frame differs, so it is painted directly.
        // At rest the rounded lean lets many frames share one stored picture: a lean of 1.0 is
        // 6.67 steps, becomes 7 and is painted as 1.05.
        if (perk != 1 || work != null) Paint(painter, new(look, IsPromise, lean));
        else still.Draw(painter, Box.Grow(Leaves), new(look, IsPromise, MathF.Round(lean / Nod) * Nod));
        work?.Invoke(painter, progress);
    }

    protected override void Removed() => still.Dispose();

    private void Paint(Painter painter, Nodding plot)
    {
        if (plot.Look.Pot != null) painter.Draw(plot.Look.Pot, new(0, Ground), zoom);
        if (plot.Look.Plant != null)
        {
            painter.Push(Soil, perk, plot.IsPromise ? 0.45f : 1, animated: true);
            painter.Turn(plot.Lean);
            painter.Draw(plot.Look.Plant, Vector2.Zero, zoom * plot.Look.PlantSize);
            painter.Pop();
        }
        if (plot.Look.Weeds != null) painter.Draw(plot.Look.Weeds, Soil, zoom);
    }

    /// <summary>
    /// The painting function stays in place until the time is over; then work and shake are reset
    /// and the view rests again.
    /// </summary>
    private void Play(float seconds, float shaking, Action<Painter, float> paint)
    {
        (work, shake) = (paint, shaking);
        App.Tweens.Run(this, 0, 1, seconds, share => progress = share, Ease.Linear).Then(() => (work, shake) = (null, 0));
    }

    private void Crumbs(Painter painter, float share)
    {
        if (share <= 0) return;
        for (var i = 0; i < 10; i++)
        {
            // Crumbs spread sideways and rise and fall in an arc that is highest at half time.
            // They keep full strength for two thirds of the way and then fade to nothing.
            var at = Soil + new Vector2(MathF.Sin(i * 2.4f) * 130 * share, (240 + i % 4 * 70) * share * (1 - share));
            painter.Circle(at, 6 + i % 3 * 2, Palette.Get("wood", 3 + i % 2).Fade(Math.Min(1, 3 - share * 3)));
        }
    }

    /// <summary>
    /// Recorded once for all views, so nothing here may depend on the plot. The order is from back
    /// to front.
    /// </summary>
    private static void PaintGarden(Painter painter)
    {
        var box = Rect.Around(Vector2.Zero, size);
        painter.Push();
        painter.Clip(box, 22);
        painter.Fill(box, Palette.Get("water1"));
        painter.Circle(new(-190, 250), 50, Palette.Get("sun1"));
        painter.DottedOutline(Rect.Around(new(-190, 250), new(132)), Palette.Get("sun1"), 8, 20, 66);
        painter.Path("M90 -220H230A26 26 0 0 0 204 -256A42 42 0 0 0 122 -254A26 26 0 0 0 90 -220Z", Style.White);
        painter.Path("M-280 70Q-150 0 -10 60T280 30V340H-280Z", Palette.Get("teal1"));
        // The fence comes before the grass, which covers its feet from -120 downwards.
        for (var x = -200; x <= 200; x += 200) painter.Draw(PieceLibrary.Picture("street/fence-bamboo"), new(x, -124), opacity: 0.75f);
        painter.Fill(box with { Top = -120 }, Palette.Get("grass2"));
        painter.Path("M-250 200Q-240 140 0 140T250 200T0 270T-250 200Z", Palette.Get("dirt2"));
        painter.Draw(PieceLibrary.Picture("plants/flowers-marigold"), new(-220, -320), 1.2f);
        painter.Draw(PieceLibrary.Picture("plants/tuft"), new(220, -310), 1.3f);
        painter.Pop();
    }

    /// <summary>
    /// What the stored picture depends on, compared by value. Perk is not part of it, which is why
    /// the stored picture is used only when perk is 1.
    /// </summary>
    private readonly record struct Nodding(PlotLook Look, bool IsPromise, float Lean);
}
