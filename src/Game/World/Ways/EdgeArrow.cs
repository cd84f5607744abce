namespace CoreGame;

/// <summary>The round sign at the edge of the screen that points to something out of sight.</summary>
public static class EdgeArrow
{
    private const float Disc = 104, Bob = 8, Edge = 84, Display = 250;
    private static readonly Picture pointer = Icons.Get("pointer");

    /// <summary>The area in which the sign may stand: clear of the clock and the energy, if they are shown.</summary>
    public static Rect Room => App.Screen.Visible is var all && tutorialManager.Shows(HudPart.Left)
        ? all.Grow(-Edge) with { Top = all.Top - Display } : all.Grow(-Edge);

    public static void Paint(Painter painter, Vector2 towards)
    {
        var way = Vector2.Normalize(towards);
        var at = way * Bob * (float)Math.Sin(App.Time.Seconds * Math.Tau);
        var wave = (float)(App.Time.Seconds % 1);
        painter.Ring(at, Disc / 2 + wave * 30, Palette.Get("sun", 1).Fade(1 - wave), 8 - wave * 6);
        painter.Circle(at - new Vector2(0, 6), Disc / 2, Style.Shadow.Fade(0.3f));
        painter.Circle(at, Disc / 2, Palette.Get("sun", 1));
        painter.Circle(at, Disc / 2 - 6, Palette.Get("indigo", 3));
        PaintArrow(painter, at, way, 0.72f);
    }

    public static void PaintArrow(Painter painter, Vector2 at, Vector2 way, float size)
    {
        painter.Push(at);
        painter.Turn(float.RadiansToDegrees(MathF.Atan2(way.X, -way.Y)));
        painter.Draw(pointer, -pointer.Bounds.Center * size, size);
        painter.Pop();
    }
}
