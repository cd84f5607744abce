namespace CoreGame;

/// <summary>What somebody says, above their head.</summary>
public class Bubble : Widget
{
    private readonly Label label;

    public Bubble(Vector2 size, string text = "")
    {
        Size = size;
        label = Add(new Label(text, Style.Text.Centered with { LineHeight = 1.2f }) { Size = size - new Vector2(44, 20) });
    }

    public string Text { get => label.Text; set => label.Text = value; }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Bubble(Size), Vector2.Zero);
}
