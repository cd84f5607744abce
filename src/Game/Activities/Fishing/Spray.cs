/*
 * Simulates short-lived drops and bubbles in one fixed pool of 64 slots. Splash and Bubbles write
 * new specks into it through Add, Frame moves them and runs down their time, and Draw paints those
 * with time left. A speck is never removed: SecondsLeft at zero or below marks its slot as empty.
 */
namespace CoreGame;

/// <summary>Drops that fly up and fall back, and bubbles that rise.</summary>
public sealed class Spray : Visual
{
    private const float Gravity = 11, Buoyancy = 2.2f;
    /// <summary>Pictures of bubbles, by their radius in hundredths of a unit. They are recorded once, because thin rings are slow to
    /// paint in every frame.</summary>
    private static readonly Picture[] bubbles = [.. Enumerable.Range(0, 13).Select(radius => Picture.Record(
        Rect.Around(Vector2.Zero, new(radius * 2 + 4)), painter => painter.Ring(Vector2.Zero, radius, Style.White, 2.5f)))];
    private readonly Speck[] specks = new Speck[64];
    private int next;

    private record struct Speck(Vector2 At, Vector2 Speed, float Radius, float SecondsLeft, bool IsBubble);

    /// <summary>The height at which bubbles burst.</summary>
    public float Surface { get; init; }
    public override Rect Bounds => Scene.Camera.View;

    public override void Created() => (Lift, NeverHidden, Shines) = (100, true, true);

    public void Splash(Vector2 at, int drops, float strength)
    {
        // The lifetime roughly matches the flight. With strength 5 a drop lives 0.8 seconds, and
        // Gravity brings it back to its starting height after 0.55 to 1 second.
        for (var i = 0; i < drops; i++)
            Add(new(at, new Vector2(Any(-0.5f, 0.5f), Any(0.6f, 1.1f)) * strength, Any(0.035f, 0.08f), strength * 0.16f, false));
    }

    public void Bubbles(Vector2 at, int count)
    {
        for (var i = 0; i < count; i++) Add(new(at, new(Any(-0.7f, 0.7f), Any(-0.6f, 0.6f)), Any(0.04f, 0.12f), Any(0.7f, 1.5f), true));
    }

    public override void Frame()
    {
        var passed = App.Time.Delta;
        // Speck is a struct, so without ref the changes would go to a copy.
        foreach (ref var speck in specks.AsSpan())
        {
            if (speck.SecondsLeft <= 0) continue;
            speck.Speed += new Vector2(0, speck.IsBubble ? Buoyancy : -Gravity) * passed;
            speck.At += speck.Speed * passed;
            speck.SecondsLeft = speck.IsBubble && speck.At.Y > Surface ? 0 : speck.SecondsLeft - passed;
        }
    }

    public override void Draw(Painter painter)
    {
        foreach (var speck in specks)
        {
            if (speck.SecondsLeft <= 0) continue;
            // A speck keeps 0.85 until about 0.21 seconds are left, then fades evenly to nothing.
            var opacity = Math.Min(0.85f, speck.SecondsLeft * 4);
            if (!speck.IsBubble) painter.Circle(speck.At, speck.Radius, Style.White.Fade(opacity));
            else painter.Draw(bubbles[(int)(speck.Radius * Painter.DrawingUnits)], speck.At, 1 / Painter.DrawingUnits, opacity: opacity);
        }
    }

    /// <summary>
    /// The index wraps round, so the 65th speck takes the slot of the first, even if that one is
    /// still visible.
    /// </summary>
    private void Add(Speck speck) => specks[next++ % specks.Length] = speck;
    private static float Any(float least, float most) => Randomizer.GetRandomBetween(least, most);
}
