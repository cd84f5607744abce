/*
 * Scatters fixed homes over the meadow once and then works out each light from the time and its
 * index, so no movement is stored from frame to frame. Bounds is empty until the lamps are on.
 */
namespace CoreGame;

/// <summary>Small lights that wander over a meadow after dark.</summary>
public sealed class Fireflies(Rect meadow) : Visual
{
    /// <summary>
    /// A meadow of 10 by 5 gets 20 lights; the count stays between 1 and 60.
    /// </summary>
    private readonly Vector2[] homes = new Vector2[Math.Clamp((int)(meadow.Width * meadow.Height * 0.4f), 1, 60)];

    public override Rect Bounds => Scene.View.Scenery.Light.LampsOn ? meadow.Grow(0.5f) : Rect.None;

    public override void Created()
    {
        (Shines, Lift) = (true, 100);
        foreach (ref var home in homes.AsSpan())
            home = new(meadow.Left + App.Random.NextSingle() * meadow.Width, meadow.Bottom + App.Random.NextSingle() * meadow.Height);
    }

    public override void Draw(Painter painter)
    {
        var time = (float)App.Time.Seconds;
        var light = new Color(0xF4, 0xFF, 0x9A);
        for (var i = 0; i < homes.Length; i++)
        {
            // Each has its own pace, and all of them go out now and then
            var (wander, pulse) = (time * (0.3f + i % 5 * 0.07f) + i, MathF.Sin(time * 1.3f + i * 2.4f));
            if (pulse < -0.35f) continue;
            var at = homes[i] + new Vector2(MathF.Sin(wander) * 0.6f, MathF.Cos(wander * 1.7f) * 0.35f);
            // Rises from 0 at a pulse of -0.35, where the light comes on, to full strength from
            // 0.65.
            var strength = Math.Min(1, pulse + 0.35f);
            painter.Circle(at, 0.13f, light.Fade(0.14f * strength));
            painter.Circle(at, 0.07f, light.Fade(0.35f * strength));
            painter.Circle(at, 0.03f, light.Fade(strength));
        }
    }
}
