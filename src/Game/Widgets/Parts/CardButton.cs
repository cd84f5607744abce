namespace CoreGame;

/// <summary>A row in a list. What it shows is added to it as child widgets.</summary>
public class CardButton : Button
{
    public CardButton(Vector2 size, Action? pressed = null)
    {
        (Size, Sink) = (size, 3);
        if (pressed != null) Clicked += pressed;
    }

    public bool Chosen { get; set; }
    protected override int Emphasis => Chosen ? 1 : 0;

    /// <summary>A chosen row is yellow; a row under the pointer has a yellow edge.</summary>
    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Card(Size, Chosen), ContentOffset);
        if (CanClick && IsHovered) painter.Outline(Box.Grow(-2.5f).Move(ContentOffset), Palette.Get("sun2"), 5, 16);
    }

    /// <summary>The frame lies inside the row, because lists cut off what lies beside it.</summary>
    protected override void PaintFocus(Painter painter) => PaintFocus(painter, Box.Grow(-5), 14);
}
