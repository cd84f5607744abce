using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A text in a box. A box without width or height grows with the text.</summary>
public class Label(string text, TextStyle style) : Widget
{
    private TextLayout? layout;
    private (string, TextStyle, Vector2, int) laidOut;

    public string Text { get; set; } = text;
    public TextStyle Style { get; set; } = style;
    /// <summary>Replaces the style's colour, unless it is null.</summary>
    public Color? Color { get; set; }
    /// <summary>True when the text begins at the top of the box, false when it stands in the middle of the height.</summary>
    public bool AtTop { get; set; }
    /// <summary>How many letters are shown, for texts that are typed out.</summary>
    public int Letters { get; set; } = int.MaxValue;

    /// <summary>Without the zero-width spaces, which only tell where lines may break.</summary>
    public override string? VisibleText => Text.Length == 0 ? null : Layout.Plain.Replace("\u200B", "", StringComparison.Ordinal);

    public TextLayout Layout
    {
        get
        {
            var wanted = (Text, Style, Size, Fonts.Version);
            if (layout != null && laidOut == wanted) return layout;
            laidOut = wanted;
            return layout = TextLayout.Of(Text, Style, Size);
        }
    }

    protected override void Paint(Painter painter)
    {
        if (Text.Length == 0) return;
        var top = AtTop && Size.Y > 0 ? (Size.Y - Layout.Size.Y) / 2 : 0;
        painter.Text(Layout, new(0, top), Color ?? Style.Color, Letters);
    }
}
