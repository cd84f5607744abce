namespace CoreGame;

/// <summary>Stars that twinkle around the widget that they are added to.</summary>
public sealed class Sparkles : Widget
{
    private const int Count = 7;
    private const float Drawn = 32;
    private static readonly Picture star = Picture.Record(Rect.Around(Vector2.Zero, new(Drawn * 2)), static painter =>
    {
        painter.Path("M0 -32Q5 -5 32 0Q5 5 0 32Q-5 5 -32 0Q-5 -5 0 -32Z", Palette.Get("sun2"));
        painter.Path("M0 -21Q3 -3 21 0Q3 3 0 21Q-3 3 -21 0Q-3 -3 0 -21Z", Style.White);
    });

    /// <summary>Paints a star, in the interface or in the world, also in the dark.
    /// It grows and fades as its age goes from 0 to 1.</summary>
    public static void Star(Painter painter, Vector2 at, float radius, float age)
    {
        painter.Push(at, Math.Max(0.01f, MathF.Sin(age * MathF.PI)), animated: true);
        painter.Draw(star, Vector2.Zero, radius / Drawn);
        painter.Pop();
    }

    protected override void Paint(Painter painter)
    {
        for (var i = 0; i < Count; i++)
        {
            var age = (float)((App.Time.Seconds * 0.9 + i * 0.43) % 1);
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Count);
            Star(painter, new Vector2(cos, sin) * Parent!.Size * (0.4f + age * 0.16f), 30, age);
        }
    }
}
