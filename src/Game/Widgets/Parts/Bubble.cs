/*
 * Draws a text in a bubble whose label stays 44 narrower and 20 lower than the bubble itself, also
 * when both grow.
 */
namespace CoreGame;

/// <summary>A speech bubble above a person's head.</summary>
public class Bubble : Widget
{
    private readonly Label label;

    public Bubble(Vector2 size, string text = "")
    {
        Size = size;
        label = Add(new Label(text, Style.Text.Centered with { LineHeight = 1.2f }) { Size = size - new Vector2(44, 20) });
    }

    public string Text { get => label.Text; set => label.Text = value; }

    /// <summary>Grows upwards when the text does not fit.</summary>
    public void GrowIfNeeded(float height)
    {
        if (label.Layout.Fits) return;
        // Moving the middle up by half the growth keeps the lower edge in place: from 140 to 190
        // it rises by 25.
        var more = new Vector2(0, height - Size.Y);
        (Size, label.Size, Position) = (Size + more, label.Size + more, Position + more / 2);
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Bubble(Size), Vector2.Zero);
}
