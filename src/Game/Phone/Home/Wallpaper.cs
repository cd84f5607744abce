/*
 * Paints the phone's background as a recorded picture, one for each day part. Paint looks up the
 * current part and calls Compose only when that part has no picture yet. Compose lays the sky, the
 * glow, the sun or moon and three hills over each other, from back to front.
 */
namespace CoreGame;

/// <summary>The town's hills behind the apps, with the sky of the day part.</summary>
public sealed class Wallpaper : Widget
{
    private static readonly Vector2 size = new(1244, 935);
    private static readonly Picture moon = Icons.Get("moon");
    /// <summary>
    /// Being static, the pictures outlive a single wallpaper, so opening the phone again in the
    /// same day part composes nothing.
    /// </summary>
    private static readonly Dictionary<dayPart, Picture> pictures = [];

    public Wallpaper() => (Size, Position) = (size, new(0, 4.5f));

    protected override void Paint(Painter painter)
    {
        if (!pictures.TryGetValue(DayLight.Part, out var picture))
            pictures[DayLight.Part] = picture = Picture.Record(Box, p => Compose(p, DayLight.Part));
        painter.Draw(picture, Vector2.Zero);
    }

    /// <summary>Deep colours, so that white letters can be read on them at every hour.</summary>
    private static void Compose(Painter painter, dayPart part)
    {
        // A part not named here gets the night colours, but the moon is drawn for night and
        // midnight only.
        var (sky, glow, hill) = part switch
        {
            dayPart.morning => ("pink4", "rose2", "teal4"),
            dayPart.day => ("water4", "water2", "leaf4"),
            dayPart.afternoon => ("rose4", "sun3", "indigo4"),
            _ => ("indigo4", "indigo2", "indigo4"),
        };
        var (deep, light, ground) = (Palette.Get(sky), Palette.Get(glow), Palette.Get(hill));
        var isNight = part is dayPart.night or dayPart.midnight;
        painter.Clip(Rect.Around(Vector2.Zero, size), 46);
        painter.Fill(Rect.Around(Vector2.Zero, size), deep);
        Vector2 sun = new(-440, isNight ? 370 : 350);
        // The radii are 620, 470, 320 and 170. The faint discs overlap, so the glow grows stronger
        // towards the middle.
        for (var ring = 0; ring < 4; ring++) painter.Circle(sun, 620 - ring * 150, light.Fade(0.12f));
        // Taking away the scaled centre of the picture puts the moon's middle on the spot,
        // wherever its bounds begin.
        if (isNight) painter.Draw(moon, sun - moon.Bounds.Center * 1.2f, 1.2f);
        else painter.Circle(sun, 80, Palette.Get("sun1").Fade(0.55f));
        Hill(painter, deep.Mix(ground, 0.45f), -20, 150, 0.9f);
        Hill(painter, deep.Mix(ground, 0.75f), -170, 90, 2.6f);
        Hill(painter, ground.Mix(Style.Shadow, 0.25f), -330, 60, 4.4f);
    }

    /// <summary>A ridge with a row of dots along it, as on cloth.</summary>
    private static void Hill(Painter painter, Color color, float height, float swing, float start)
    {
        const int steps = 48;
        var ridge = Enumerable.Range(0, steps + 1).Select(i => i / (float)steps)
            .Select(way => new Vector2((way - 0.5f) * size.X, height + swing * MathF.Sin(way * 4.4f + start))).ToArray();
        var line = string.Concat(ridge.Select(FormattableStringOf));
        // Path text counts y downwards, so plus half the height is the bottom edge, where the
        // shape closes.
        painter.Path($"M{-size.X / 2} {size.Y / 2}{line}L{size.X / 2} {size.Y / 2}Z", color);
        for (var i = 0; i < ridge.Length; i++) painter.Circle(ridge[i] - new Vector2(0, 16), 3, Palette.Get("sun1").Fade(0.4f));
    }

    private static string FormattableStringOf(Vector2 at) => FormattableString.Invariant($"L{at.X} {-at.Y}");
}
