/*
 * Draws each heart from its own age, worked out anew from the clock at each paint, so no state has
 * to be kept per heart.
 */
namespace CoreGame;

/// <summary>Hearts that rise one after another beside a face in a talk.</summary>
internal sealed class RisingHearts(int count) : Widget
{
    private const float Life = 1.8f, Between = 0.16f, Width = 96, Drawn = 100;
    private readonly Picture heart = Icons.Get("heart");
    private readonly double began = App.Time.Seconds;

    protected override void Paint(Painter painter)
    {
        for (var i = 0; i < count; i++)
        {
            // Heart 2 starts at 0.32 seconds and ends at 2.12; outside the range 0 to 1 it is not
            // drawn.
            var age = ((float)(App.Time.Seconds - began) - i * Between) / Life;
            if (age is < 0 or > 1) continue;
            var at = new Vector2(230 + i * 3 % 4 * 55 + MathF.Sin(age * 7 + i) * 18, age * 380 - 120);
            // A heart grows to full size in the first sixth of its life and shrinks in the last;
            // the floor of 0.01 keeps the scale above zero.
            painter.Push(at, Math.Max(0.01f, Math.Min(1, Math.Min(age, 1 - age) * 6)), animated: true);
            painter.Draw(heart, Vector2.Zero, Width / Drawn * (1 - i % 3 * 0.18f));
            painter.Pop();
        }
    }
}
