namespace CoreGame;

/// <summary>Lies over a page that waits for the service.</summary>
public sealed class UpdatingCover : Widget
{
    private const float Late = 0.4f;
    private readonly Label label;
    private readonly double since = App.Time.Seconds;

    public UpdatingCover()
    {
        (Name, Blocks) = ("updating", true);
        label = Add(new Label(TextLibrary.showText("tX_referralUpdating"), Style.Name.Centered) { Size = new(900, 80) });
    }

    /// <summary>The text appears only after a short time, because most answers come sooner.</summary>
    protected override void Update() => label.Opacity = Math.Clamp((float)(App.Time.Seconds - since - Late) * 4, 0, 1);

    protected override void Paint(Painter painter) => painter.Fill(Box, Style.Paper.Fade(0.9f * label.Opacity), 26);
}
