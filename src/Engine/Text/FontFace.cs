using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Tirovan.Engine;

/// <summary>One font file, ready to shape and draw.</summary>
internal sealed class FontFace
{
    private const int Units = 2048;
    /// <summary>The height of an "x" as a share of the font size.
    /// Fonts differ in it, so they are scaled to look equally large side by side.</summary>
    private const float SmallLetters = 0.48f;
    private readonly Font? shaper;
    private readonly SKFont probe;
    private readonly float scale = 1;
    private readonly bool thicken;

    public FontFace(SKTypeface typeface, bool thicken)
    {
        (Typeface, this.thicken) = (typeface, thicken);
        probe = new(typeface, Units);
        if (probe.Metrics.XHeight > 0) scale = Math.Clamp(SmallLetters * Units / probe.Metrics.XHeight, 0.8f, 1.2f);
        // The blob reads from the stream and closes it
        if (typeface.OpenStream(out var index) is not { } data) return;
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
        new(Typeface, size * scale)
        {
            Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias, Embolden = thicken,
        };

    /// <summary>Adds the glyphs of a text, measured in parts of the font's size.</summary>
    public void Shape(ReadOnlySpan<char> text, int start, List<Glyph> to)
    {
        if (shaper == null || text.IsEmpty) return;
        using var buffer = new HarfBuzzSharp.Buffer();
        buffer.AddUtf16(text);
        buffer.GuessSegmentProperties();
        shaper.Shape(buffer);
        var (infos, positions) = (buffer.GlyphInfos, buffer.GlyphPositions);
        var unit = scale / Units;
        for (var i = 0; i < infos.Length; i++)
            to.Add(new(this, (ushort)infos[i].Codepoint, start + (int)infos[i].Cluster,
                positions[i].XAdvance * unit, positions[i].XOffset * unit, positions[i].YOffset * unit));
    }
}

/// <summary>`Cluster` is the place in the text where the glyph's letters begin. Letters of one cluster are never separated.</summary>
internal readonly record struct Glyph(FontFace Face, ushort Id, int Cluster, float Advance, float X, float Y);
