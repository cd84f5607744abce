namespace CoreGame;

/// <summary>A person in the interface, as he looks in the streets. The feet stand on the lower edge.</summary>
public sealed class FigureView(string look, float scale, string pose = "stand") : Widget
{
    private const double StepSeconds = 0.13;

    public string Look { get; set; } = look;
    public string Pose { get; set; } = pose;

    protected override void Paint(Painter painter)
    {
        var clip = FigureArt.Clip(Look, Pose, Direction.front);
        // A figure that walks on the spot covers no distance, so its steps need a time of their own
        var frame = (int)(App.Time.Seconds / (clip.Seconds > 0 ? clip.Seconds : StepSeconds)) % clip.Length;
        painter.Draw(clip[frame], new(0, -Size.Y / 2), scale);
    }
}
