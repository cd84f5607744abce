namespace CoreGame;

/// <summary>Rays that turn slowly behind good news. To paint them in every frame costs far less than to turn a picture of them.</summary>
public static class Rays
{
    private const int Count = 12;
    private const float Size = 490;
    private static readonly string[] rings = [Ring(Size), Ring(420), Ring(350)];

    public static void Paint(Painter painter, Vector2 middle, float radius, Color color, float degreesASecond)
    {
        painter.Push(middle, radius / Size);
        painter.Turn((float)(App.Time.Seconds * degreesASecond % 360));
        foreach (var ring in rings) painter.Path(ring, color.Fade(0.24f));
        painter.Pop();
    }

    /// <summary>The path of all rays of one length. They are as wide as the gaps between them.</summary>
    private static string Ring(float length) => string.Concat(Enumerable.Range(0, Count).Select(ray =>
    {
        var (from, to) = (Tip(ray), Tip(ray + 0.5f));
        return FormattableString.Invariant($"M0 0L{from.X} {from.Y}A{length} {length} 0 0 1 {to.X} {to.Y}Z");

        Vector2 Tip(float place)
        {
            var (sin, cos) = MathF.SinCos(place * MathF.Tau / Count);
            return new Vector2(cos, sin) * length;
        }
    }));
}
