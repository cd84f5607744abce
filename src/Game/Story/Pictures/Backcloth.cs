namespace CoreGame;

/// <summary>The picture behind the people, stretched over a window of any shape. The height `still` keeps its place, and so does the ground
/// under the people of a wide shot, who are children of this widget.</summary>
internal sealed class Backcloth(Picture picture, Color tint, float still) : Widget
{
    public bool IsMemory { get; set; }

    protected override void Update()
    {
        var (screen, bounds) = (App.Screen.Visible, picture.Bounds);
        Scale = Math.Max(screen.Width / bounds.Width, screen.Height / bounds.Height);
        Position = new(0, still * (1 - Scale));
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(picture, -picture.Bounds.Center, tint: tint);
        if (IsMemory) painter.Fill(picture.Bounds.Move(-picture.Bounds.Center), Palette.Get("paper1").Fade(0.2f));
    }
}
