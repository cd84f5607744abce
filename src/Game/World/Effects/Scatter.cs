/*
 * Throws up a handful of crumbs on an entity made just for them, which is destroyed after 0.7
 * seconds. Every position is computed from the age alone, so no crumb keeps a state.
 */
namespace CoreGame;

/// <summary>Crumbs that are thrown up from the ground, fall back and are gone.</summary>
public sealed class Scatter : Visual
{
    private const int Crumbs = 14;
    private const float Seconds = 0.7f;
    private readonly Color[] colours;
    private readonly double start = App.Time.Seconds;

    private Scatter(string[] colours) => (this.colours, Lift) = ([.. colours.Select(name => Palette.Get(name))], 0.3f);

    /// <summary>
    /// Needs at least one colour name, because Draw picks colours by the remainder of their count.
    /// </summary>
    public static void From(Scene scene, Vector2 place, params string[] colours) => scene.Add("crumbs", place).Add(new Scatter(colours));

    public override Rect Bounds => new Rect(-1.2f, -0.2f, 1.2f, 1.6f).Move(Position);
    private float Age => (float)(App.Time.Seconds - start) / Seconds;

    public override void Frame()
    {
        if (Age >= 1) Entity.Destroy();
    }

    public override void Draw(Painter painter)
    {
        var age = Math.Min(1, Age);
        for (var i = 0; i < Crumbs; i++)
        {
            // Fixed by the index instead of by chance, so that a crumb keeps its path from one
            // drawing to the next.
            var (across, height) = (MathF.Sin(i * 2.4f), 0.6f + i % 4 * 0.22f);
            // The arc is 0 at both ends and reaches the full height at half the age.
            var at = Position + new Vector2(across * age, 0.1f + height * 4 * age * (1 - age));
            // Full colour until three quarters of the time, then fading to nothing.
            painter.Circle(at, 0.05f + i % 3 * 0.015f, colours[i % colours.Length].Times(painter.Light).Fade(Math.Min(1, 4 - age * 4)));
        }
    }
}
