/*
 * Paints a pill with the name of the new part of the day and a round window in which one light
 * rises out and the next rises in. Update and Paint both work from the seconds since construction,
 * while a separate wait in Start closes the popup after the same Lasts seconds. The popup does not
 * stop time.
 */
namespace CoreGame;

/// <summary>Shows that a new part of the day begins: its light takes the place of the last one. The player can walk on meanwhile.</summary>
[Popup(popupName.daychange)]
public sealed class DayPartChange : menuBase
{
    /// <summary>
    /// In seconds: the old light leaves from 0.55 to 1.05, the new one comes from 1.05 to 1.55, and
    /// the popup closes at 1.6.
    /// </summary>
    private const float Leaves = 0.55f, Comes = 1.05f, Moves = 0.5f, Lasts = 1.6f, Fades = 0.12f, Disc = 132, Way = 190;
    private static readonly Picture sun = Icons.Get("sun"), moon = Icons.Get("moon");
    /// <summary>
    /// Read once, so text and sky stay the same even if the day moves on while this is shown.
    /// </summary>
    private readonly dayPart now = GameData.daypart;
    private readonly Label name;
    private readonly double start = App.Time.Seconds;

    public DayPartChange()
    {
        type = menuType.nonTimeStopping;
        name = Add(new Label(TextLibrary.showText($"tX_begins_{now}"), Style.Name.Centered with { Size = 50 }));
    }

    public override void Start()
    {
        base.Start();
        Run(async cancel =>
        {
            await Wait.Seconds(Lasts, cancel);
            closeMenu();
        });
    }

    protected override void Appear() => App.Tweens.Run(this, 0, 1, 0.2f, share => Opacity = share);

    protected override void Update()
    {
        base.Update();
        var size = PillSize;
        (Position, name.Position) = (new(0, 260), new(Disc / 2 - 20, 0));
        // Fades out over the last 0.12 seconds: at 1.54 the opacity is 0.06 / 0.12 = 0.5.
        if (size.X > 0 && App.Time.Seconds - start > Lasts - Fades) Opacity = (float)(start + Lasts - App.Time.Seconds) / Fades;
    }

    /// <summary>
    /// The width is rounded up to a multiple of 20: a name 133 wide gives 345, which becomes 360.
    /// </summary>
    private Vector2 PillSize => new(MathF.Ceiling((name.Layout.Size.X + Disc + 80) / 20) * 20, 104);

    protected override void Paint(Painter painter)
    {
        var (size, time) = (PillSize, (float)(App.Time.Seconds - start));
        painter.Draw(Shapes.Pill(size), Vector2.Zero);
        var place = new Vector2(Disc / 2 - size.X / 2 - 10, 0);
        painter.Draw(Shapes.Disc(Disc), place);
        painter.Push();
        painter.Clip(Rect.Around(place, new(Disc - 34)), (Disc - 34) / 2);
        var (leaves, comes) = (Math.Clamp((time - Leaves) / Moves, 0, 1), Math.Clamp((time - Comes) / Moves, 0, 1));
        // The old light climbs from 0 to 190, and the new one from -190 to 0. The window's clip
        // hides what is outside.
        PaintSky(painter, now - 1, place, leaves, Ease.InCubic(leaves) * Way);
        if (comes > 0) PaintSky(painter, now, place, comes, (Ease.OutCubic(comes) - 1) * Way);
        painter.Pop();
    }

    private static void PaintSky(Painter painter, dayPart part, Vector2 place, float share, float height)
    {
        // For morning, the part before it lies below the first value used here, and the first arm
        // catches it too.
        var sky = Palette.Get(part switch
        {
            <= dayPart.morning => "rose1",
            dayPart.day => "water2",
            dayPart.afternoon => "clay1",
            dayPart.night => "indigo2",
            _ => "indigo4",
        });
        // Only the arriving sky has a negative height, so it fades in over the old one, which
        // stays opaque.
        painter.Fill(Rect.Around(place, new(Disc)), sky.Fade(share > 0 && height < 0 ? share : 1));
        var light = part >= dayPart.night ? moon : sun;
        painter.Draw(light, place + new Vector2(0, height) - light.Bounds.Center * 0.72f, 0.72f);
    }
}
