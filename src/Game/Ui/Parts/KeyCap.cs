namespace CoreGame;

/// The key that presses the button on which this lies.
public sealed class KeyCap : Widget
{
    public KeyCap(string letter) => Add(new Label(letter, Style.Button with { Size = 26, Color = Style.White }));

    protected override void Paint(Painter painter) => painter.Fill(Rect.Around(Vector2.Zero, new(34)), Palette.Get("indigo", 3), 10);
}
