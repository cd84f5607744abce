namespace CoreGame;

/// How many there are, on the lower corner of a picture.
public sealed class CountTag : Widget
{
    private static readonly TextStyle style = new(28, FontWeight.ExtraBold, Style.Ink, TextAlign.Center);
    private readonly Label label;
    private readonly Vector2 corner;

    /// The corner is that of the widget it lies on.
    public CountTag(string text, Vector2 corner)
    {
        (label, this.corner) = (Add(new Label("", style)), corner);
        Text = text;
    }

    public string Text
    {
        set
        {
            label.Text = value;
            Size = new(label.Layout.Size.X + 18, 34);
            Position = corner - new Vector2(Size.X / 2 - 6, -Size.Y / 2 + 4);
        }
    }

    protected override void Paint(Painter painter)
    {
        painter.Fill(Box, Palette.Get("paper", 3), 14);
        painter.Fill(Box with { Bottom = Box.Bottom + 3 }, Style.White, 14);
    }
}
