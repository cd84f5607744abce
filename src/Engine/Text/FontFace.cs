using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Tirovan.Engine;

/// One font file, ready to shape and draw.
internal sealed class FontFace
{
    private const int Units = 2048;
    private readonly Font? shaper;
    private readonly SKFont probe;

    public FontFace(SKTypeface typeface)
    {
        Typeface = typeface;
        probe = new(typeface);
        using var data = typeface.OpenStream(out var index);
        if (data == null) return;
        using var blob = data.ToHarfBuzzBlob();
        using var face = new Face(blob, index) { UnitsPerEm = typeface.UnitsPerEm };
        shaper = new(face);
        shaper.SetScale(Units, Units);
        shaper.SetFunctionsOpenType();
    }

    public SKTypeface Typeface { get; }

    public bool Has(ReadOnlySpan<char> text)
    {
        foreach (var rune in text.EnumerateRunes())
            if (!probe.ContainsGlyph(rune.Value)) return false;
        return true;
    }

    public SKFont At(float size) =>
        new(Typeface, size) { Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    /// Adds the glyphs of a text, measured in parts of the font's size.
    public void Shape(ReadOnlySpan<char> text, int start, List<Glyph> to)
    {
        if (shaper == null || text.IsEmpty) return;
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer);
        var (infos, positions) = (buffer.GlyphInfos, buffer.GlyphPositions);
        for (var i = 0; i < infos.Length; i++)
            to.Add(new(this, (ushort)infos[i].Codepoint, start + (int)infos[i].Cluster, positions[i].XAdvance / (float)Units,
                positions[i].XOffset / (float)Units, positions[i].YOffset / (float)Units));
    }
}

/// Cluster is where its letters begin in the text; they are never torn apart.
internal readonly record struct Glyph(FontFace Face, ushort Id, int Cluster, float Advance, float X, float Y);
