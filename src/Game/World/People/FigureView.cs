namespace CoreGame;

/// Somebody in the interface, as he looks in the streets. The feet stand on the lower edge.
public sealed class FigureView(string look, float scale, string pose = "stand") : Widget
{
    public string Look { get; set; } = look;
    public string Pose { get; set; } = pose;

    protected override void Paint(Painter painter)
    {
        var clip = FigureArt.Clip(Look, Pose, Direction.front);
        var frame = clip.Seconds > 0 ? (int)(App.Time.Seconds / clip.Seconds) % clip.Length : 0;
        painter.Draw(clip[frame], new(0, -Size.Y / 2), scale);
    }
}
