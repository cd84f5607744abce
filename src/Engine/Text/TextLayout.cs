using System.Numerics;
using SkiaSharp;

namespace Tirovan.Engine;

/// <summary>A text in its final lines and size. Layouts are kept, so that the same text is laid out only once.</summary>
public sealed class TextLayout
{
    private const int MostKept = 1000;
    /// <summary>The distance from the middle of a line down to the feet of its letters, as a share of the font size.</summary>
    private const float BaseLine = 0.345f;
    private static readonly Recent<(string, TextStyle, Vector2), TextLayout> kept = new(MostKept);

    private readonly List<Piece> pieces = [];
    private readonly List<LineBreaker.Line> lines = [];
    private readonly ShapedText text;
    private readonly TextStyle style;
    private readonly Vector2 box;

    /// <summary>A run of letters with the same line, font and colour.</summary>
    private readonly record struct Piece(SKTextBlob Blob, Color? Color, int Line);

    private TextLayout(string source, TextStyle style, Vector2 box)
    {
        (text, this.style, this.box) = (new(source, style.Weight), style, box);
        Fit();
        Size = new(lines.Max(line => line.Width) * FontSize, lines.Count * LineHeight);
        for (var i = 0; i < lines.Count; i++) AddPieces(i);
    }

    /// <summary>The text without its colour tags.</summary>
    public string Plain => text.Plain;
    public float FontSize { get; private set; }
    public Vector2 Size { get; }
    public int LineCount => lines.Count;
    /// <summary>True when the whole text can be read and stays inside its box.</summary>
    public bool Fits { get; private set; }
    private float LineHeight => FontSize * style.LineHeight;

    /// <summary>A width or height of 0 sets no limit.</summary>
    public static TextLayout Of(string text, TextStyle style, Vector2 box = default)
    {
        // One text at a time: the fonts are shared
        lock (kept) return kept.TryGet((text, style, box), out var layout) ? layout : kept.Keep((text, style, box), new(text, style, box));
    }

    internal static void ForgetAll() => kept.Clear();

    private void Fit()
    {
        var smallest = Math.Min(style.Size, style.SmallestSize);
        for (FontSize = style.Size; ; FontSize = Math.Max(smallest, FontSize - 1))
        {
            var width = box.X > 0 ? box.X / FontSize + 0.001f : float.MaxValue;
            var torn = LineBreaker.Break(text, width, lines);
            Fits = !torn && lines.Count <= MostLines;
            if (Fits && lines.Count > 1 && box.X > 0 && style.Align == TextAlign.Center) LineBreaker.Balance(text, width, lines);
            if (Fits || FontSize <= smallest) break;
        }
        if (lines.Count > MostLines) Shorten();
        else if (!style.IsTyped) LineBreaker.JoinLastWord(text, lines);
    }

    private int MostLines =>
        Math.Min(style.MaxLines, box.Y > 0 ? Math.Max(1, (int)(box.Y / LineHeight + 0.15f)) : int.MaxValue);

    private void Shorten()
    {
        lines.RemoveRange(MostLines, lines.Count - MostLines);
        var (start, end, width) = lines[^1];
        var dots = new ShapedText("…", style.Weight);
        var room = box.X > 0 ? box.X / FontSize - dots.Width(0, dots.Glyphs.Count) : float.MaxValue;
        while (end > start && (width > room || Cluster(end - 1) == Cluster(end) || text.Plain[Cluster(end - 1)] == ' '))
            width -= text.Glyphs[--end].Advance;
        text.Glyphs.RemoveRange(end, text.Glyphs.Count - end);
        text.Glyphs.AddRange(dots.Glyphs.Select(glyph => glyph with { Cluster = text.Plain.Length }));
        lines[^1] = new(start, text.Glyphs.Count, width + dots.Width(0, dots.Glyphs.Count));
    }

    private int Cluster(int glyph) => glyph < text.Glyphs.Count ? text.Glyphs[glyph].Cluster : -1;

    private void AddPieces(int number)
    {
        var line = lines[number];
        var x = Left(line) / FontSize;
        for (var i = line.Start; i < line.End;)
        {
            var (face, color) = (text.Glyphs[i].Face, text.ColorAt(text.Glyphs[i].Cluster));
            var end = i;
            while (end < line.End && text.Glyphs[end].Face == face && text.ColorAt(text.Glyphs[end].Cluster) == color) end++;
            var (ids, points) = (new ushort[end - i], new SKPoint[end - i]);
            for (var k = 0; i < end; i++, k++)
            {
                var glyph = text.Glyphs[i];
                (ids[k], points[k]) = (glyph.Id, new((x + glyph.X) * FontSize, Feet(number) - glyph.Y * FontSize));
                x += glyph.Advance;
            }
            using var font = face.At(FontSize);
            using var builder = new SKTextBlobBuilder();
            builder.AddPositionedRun(ids, font, points);
            if (builder.Build() is { } blob) pieces.Add(new(blob, color, number));
        }
    }

    private float Left(LineBreaker.Line line) => style.Align switch
    {
        TextAlign.Left => -box.X / 2,
        TextAlign.Center => -line.Width * FontSize / 2,
        _ => box.X / 2 - line.Width * FontSize,
    };

    /// <summary>The height at which the letters of a line stand, measured downwards from the middle of the text.</summary>
    private float Feet(int line) => (line + 0.5f - lines.Count / 2f) * LineHeight + BaseLine * FontSize;

    /// <summary>Draws the text around the middle of its box. `letters` shows only the beginning, as if the text was being typed.</summary>
    internal void Draw(SKCanvas canvas, SKPaint paint, Func<Color, SKColor> tone, Vector2 at, Color color, int letters)
    {
        foreach (var piece in pieces)
        {
            var line = lines[piece.Line];
            paint.Color = tone(piece.Color ?? color);
            if (letters >= LastLetter(line)) canvas.DrawText(piece.Blob, at.X, -at.Y, paint);
            else if (line.Start < line.End && letters > text.Glyphs[line.Start].Cluster)
            {
                canvas.Save();
                var (left, feet) = (at.X + Left(line), -at.Y + Feet(piece.Line));
                canvas.ClipRect(new(left - FontSize, feet - FontSize * 2, left + Typed(line, letters), feet + FontSize));
                canvas.DrawText(piece.Blob, at.X, -at.Y, paint);
                canvas.Restore();
            }
        }
    }

    /// <summary>The place of the caret before a letter: at the middle of the line's height, measured from the middle of the box.</summary>
    internal Vector2 Before(int letter)
    {
        var i = Math.Max(0, lines.FindLastIndex(line => Cluster(line.Start) is >= 0 and var first && first <= letter));
        // A line ends before its last blanks, but the caret can also stand behind them
        var line = lines[i] with { End = i + 1 < lines.Count ? lines[i + 1].Start : text.Glyphs.Count };
        return new(Left(lines[i]) + Typed(line, letter), (lines.Count / 2f - i - 0.5f) * LineHeight);
    }

    private int LastLetter(LineBreaker.Line line) => line.End > line.Start ? text.Glyphs[line.End - 1].Cluster + 1 : 0;

    private float Typed(LineBreaker.Line line, int letters)
    {
        var width = 0f;
        for (var i = line.Start; i < line.End && text.Glyphs[i].Cluster < letters; i++) width += text.Glyphs[i].Advance;
        return width * FontSize;
    }
}
