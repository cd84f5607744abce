/*
 * Paints moving scenery purely from the clock and an index, so nothing has to be stored or updated
 * between frames.
 */
namespace CoreGame;

/// <summary>Things in the water that have no part in the fight: small fish in the distance, and the glitter on the surface.</summary>
public sealed class Shoal : Visual
{
    private const float Round = 26;
    private static readonly Picture minnow = Picture.Load("art/life/minnow.svg");

    public override Rect Bounds => Scene.Camera.View;

    public override void Created() => NeverHidden = true;

    public override void Draw(Painter painter)
    {
        // Wrapping the time each hour keeps the float precise enough for smooth movement.
        var time = (float)(App.Time.Seconds % 3600);
        for (var i = 0; i < 15; i++)
        {
            var (school, place) = (i / 5, i % 5);
            // Each school of five shares a speed and an offset and wraps after 26 units; at time 0
            // the first leads at 6 - 13 = -7, with the others 0.36 apart behind it.
            var way = (time * (0.5f + school * 0.2f) + school * 7 + 6) % Round - Round / 2 - place * 0.36f;
            var height = 0.9f - school * 1.8f + place * 2 % 5 * 0.15f + MathF.Sin(time * 1.4f + i) * 0.07f;
            var toTheRight = school != 1;
            painter.DrawInWorld(minnow, new(toTheRight ? way : -way, height), 0.8f, toTheRight, 0.4f);
        }
        for (var i = 0; i < 18; i++)
        {
            var shine = MathF.Sin(time * 1.3f + i * 2.4f);
            var at = new Vector2(i * 0.95f - 5 + MathF.Sin(time * 0.6f + i) * 0.2f, Fishing_Arena.Surface + i * 7 % 3 * 0.05f - 0.03f);
            // A glint shows only during the positive half of its sine, growing longer and brighter
            // together.
            if (shine > 0) painter.Line(at, at + new Vector2(shine * 0.35f, 0), Style.White.Times(painter.Light).Fade(shine), 0.04f);
        }
    }
}
