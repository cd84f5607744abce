namespace CoreGame;

/// <summary>The key that presses the button on which this lies.</summary>
public sealed class KeyCap : Widget
{
    public KeyCap(string key)
    {
        var letter = App.Input.NameOf(key);
        Size = new(20 + 14 * letter.Length, 34);
        Add(new Label(letter, Style.Button with { Size = 26, Color = Style.White }));
    }

    protected override void Paint(Painter painter) => painter.Fill(Box, Palette.Get("indigo", 3), 10);
}
