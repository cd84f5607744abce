/*
 * Draws smoke from the clock alone: no puff is stored, and its age sets its place, radius and
 * opacity.
 */
namespace CoreGame;

/// <summary>Puffs that rise from a chimney or a grill and disappear in the wind.</summary>
public sealed class Smoke(float size) : Visual
{
    private const int Puffs = 6;
    private const float Seconds = 4.2f;

    public override Rect Bounds => new Rect(-0.6f, -0.2f, 2.2f, 2.8f).Move(Position);

    public override void Created() => Lift = 20;

    public override void Draw(Painter painter)
    {
        var color = Palette.Get("stone1").Times(painter.Light);
        for (var i = 0; i < Puffs; i++)
        {
            // Ages run from 0 to 1 and wrap; neighbours are 4.2 / 6 = 0.7 seconds apart.
            var age = (float)((App.Time.Seconds / Seconds + i / (double)Puffs) % 1);
            var at = Position + new Vector2(age * age * 1.5f + MathF.Sin(age * 8 + i) * 0.08f, age * 2.2f) * size;
            // Opacity is 0 at both ends of the age, which hides the jump back to the start.
            painter.Circle(at, (0.1f + age * 0.28f) * size, color.Fade(0.5f * (1 - age) * Math.Min(1, age * 8)));
        }
    }
}
