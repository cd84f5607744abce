namespace CoreGame;

/// <summary>Stars that fly out in all directions where something has gone well.</summary>
public sealed class StarBurst : Widget
{
    private const int Stars = 9;
    private const float Seconds = 0.55f, Reach = 150;
    private readonly double start = App.Time.Seconds;
    private float Age => (float)(App.Time.Seconds - start) / Seconds;

    public StarBurst(Vector2 at) => Position = at;

    protected override void Update()
    {
        if (Age >= 1) Remove();
    }

    protected override void Paint(Painter painter)
    {
        var age = Math.Min(Age, 1);
        for (var i = 0; i < Stars; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Stars);
            // Every second star flies less far
            Sparkles.Star(painter, new Vector2(cos, sin) * (Reach * Ease.OutQuad(age) * (1 - i % 2 * 0.4f)), 46, 0.3f + age * 0.7f);
        }
    }
}
