using System.Numerics;

namespace Tirovan.Engine;

/// <summary>A text in a box. A box without width or height grows with the text.</summary>
public class Label(string text, TextStyle style) : Widget
{
    private TextLayout? layout;
    private (string, TextStyle, Vector2, int) laidOut;

    public string Text { get; set; } = text;
    public TextStyle Style { get; set; } = style;
    /// <summary>In place of the style's colour.</summary>
    public Color? Color { get; set; }
    /// <summary>The text stands in the middle of the box's height, or at its top.</summary>
    public bool AtTop { get; set; }
    /// <summary>How many letters are shown, for texts that are typed out.</summary>
    public int Letters { get; set; } = int.MaxValue;

    /// <summary>Zero-width spaces only tell where lines may break, so nobody reads them.</summary>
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
