namespace CoreGame;

/// <summary>The number of pieces, on the lower corner of a picture.</summary>
public sealed class CountTag : Widget
{
    private static readonly TextStyle style = new(28, FontWeight.ExtraBold, Style.Ink, TextAlign.Center);
    private readonly Label label;
    private readonly Vector2 corner;

    /// <summary>`corner` is the corner of the widget on which the tag lies.</summary>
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

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Count(Size), Vector2.Zero);
}
