/*
 * Draws a coloured bar with a title and, if there is one, a sign before it.
 */
namespace CoreGame;

/// <summary>A heading on the page of a hint.</summary>
public sealed class HintHeading : Widget
{
    public HintHeading(float width, string text, Picture? sign)
    {
        (Name, Size) = (text, new(width, 64));
        // The distance from the left edge to the text. A sign takes up 20 to 68, so the text then
        // begins at 80; its right end stays 20 from the edge in both cases.
        var start = sign == null ? 28 : 80;
        if (sign != null) Add(new Image(sign) { Size = new(48), Position = new(44 - width / 2, 0) });
        Add(new Label(text, Style.Name with { Size = 34, MaxLines = 1 })
        {
            Size = new(width - start - 20, 56), Position = new(start / 2 - 10, 0),
        });
    }

    protected override void Paint(Painter painter) => painter.Fill(Box, Palette.Get("sun1"), 20);
}
