using System.Globalization;

namespace Tirovan.Engine;

/// <summary>A text as glyphs and words, before its size and the width of its lines are known.</summary>
internal sealed class ShapedText
{
    private const char ZeroWidthSpace = '\u200B';
    private readonly List<ColorTags.Span> colors = [];

    /// <summary>Glyphs from Start to End; the blanks after them begin at Blank and vanish at the end of a line.</summary>
    public readonly record struct Word(int Start, int Blank, int End, bool EndsLine);

    public ShapedText(string text, FontWeight weight)
    {
        // Few fonts have the narrow blank that French puts before "!", all have the wider one
        Plain = ColorTags.Read(text, colors).Replace('\u202F', '\u00A0');
        var start = 0;
        while (start < Plain.Length)
        {
            var blank = start;
            while (blank < Plain.Length && !IsBreak(blank)) blank++;
            var end = blank;
            while (end < Plain.Length && Plain[end] is ' ' or ZeroWidthSpace) end++;
            var first = Glyphs.Count;
            Shape(start, blank, weight);
            var letters = Glyphs.Count;
            for (var i = blank; i < end; i++)
                if (Plain[i] == ' ') Shape(i, i + 1, weight);
            var endsLine = end < Plain.Length && Plain[end] == '\n';
            Words.Add(new(first, letters, Glyphs.Count, endsLine));
            start = endsLine ? end + 1 : end;
        }
        if (Plain.EndsWith('\n')) Words.Add(new(Glyphs.Count, Glyphs.Count, Glyphs.Count, false));
    }

    public string Plain { get; }
    public List<Glyph> Glyphs { get; } = [];
    public List<Word> Words { get; } = [];

    public float Width(int from, int to)
    {
        var width = 0f;
        for (var i = from; i < to; i++) width += Glyphs[i].Advance;
        return width;
    }

    public Color? ColorAt(int letter)
    {
        Color? color = null;
        foreach (var span in colors)
            if (span.Start <= letter) color = span.Color;
        return color;
    }

    /// <summary>No line begins with a comma or a question mark, even where a blank stands before it, nor with what the number before
    /// it counts.</summary>
    private bool IsBreak(int at) => Plain[at] is '\n' or ZeroWidthSpace
        || (Plain[at] == ' ' && (at + 1 == Plain.Length || !(Plain[at + 1] is ',' or ';' or ':' or '!' or '?' or '»'
            || (at > 0 && char.IsDigit(Plain[at - 1]) && char.IsLetter(Plain[at + 1])))));

    private void Shape(int from, int to, FontWeight weight)
    {
        var text = Plain.AsSpan(from, to - from);
        if (text.IsEmpty) return;
        if (Fonts.ForWord(text, weight) is { } face)
        {
            face.Shape(text, from, Glyphs);
            return;
        }
        // No font has the whole word, so neighbouring letters with the same font are shaped together
        FontFace? current = null;
        var run = from;
        for (var i = from; i < to;)
        {
            var length = StringInfo.GetNextTextElementLength(Plain.AsSpan(i, to - i));
            var next = Fonts.ForCluster(Plain.AsSpan(i, length), weight);
            if (next != current)
            {
                current?.Shape(Plain.AsSpan(run, i - run), run, Glyphs);
                (current, run) = (next, i);
            }
            i += length;
        }
        current?.Shape(Plain.AsSpan(run, to - run), run, Glyphs);
    }
}
