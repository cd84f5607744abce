namespace CoreGame;

/// <summary>The sky at this hour on a round dial: the sun climbs and sinks, then the moon follows.</summary>
public sealed class SkyDial : Widget
{
    private const int Dawn = timeTool.DayBegins, Dusk = 18 * 60, End = timeTool.DayEnds;
    private static readonly Picture sun = Icons.Get("sun"), moon = Icons.Get("moon");
    private static readonly (int Minute, Color Sky)[] day =
    [
        (Dawn, Palette.Get("rose1")), (450, Palette.Get("water1")), (720, Palette.Get("water2")), (960, Palette.Get("water1")),
        (1050, Palette.Get("clay1")), (1095, Palette.Get("pink2")), (1150, Palette.Get("indigo2")), (1320, Palette.Get("indigo4")),
        (int.MaxValue, Palette.Get("indigo4")),
    ];

    public SkyDial(float width) => Size = new(width);

    /// <summary>The minute that the dial shows. It can run ahead of the game's clock, as when the player watches the time pass.</summary>
    public Func<int> Clock { get; init; } = static () => GameData.currentTime;

    protected override void Paint(Painter painter)
    {
        var now = Math.Clamp(Clock(), Dawn, End);
        painter.Draw(Shapes.Disc(Size.X), Vector2.Zero);
        painter.Circle(Vector2.Zero, Size.X * 0.38f, SkyAt(now));
        var (light, rise, set) = now < Dusk ? (sun, Dawn, Dusk) : (moon, Dusk, End);
        var (height, way) = MathF.SinCos(MathF.PI * (1 - (now - rise) / (float)(set - rise)));
        var scale = Size.X * 0.0045f;
        var place = new Vector2(way * 0.14f, height * 0.18f - 0.1f) * Size.X;
        painter.Draw(light, place - light.Bounds.Center * scale, scale);
    }

    public static Color SkyAt(int now)
    {
        var next = 1;
        while (day[next].Minute <= now) next++;
        var (from, to) = (day[next - 1], day[next]);
        return from.Sky.Mix(to.Sky, (now - from.Minute) / (float)(to.Minute - from.Minute));
    }
}
