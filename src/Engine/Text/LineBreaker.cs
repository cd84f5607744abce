namespace Tirovan.Engine;

/// <summary>Lays words into lines of a width, both in parts of the font's size.</summary>
internal static class LineBreaker
{
    public readonly record struct Line(int Start, int End, float Width);

    /// <summary>Fills the list with the lines. Returns true when a word had to be broken because it is longer than a line.</summary>
    public static bool Break(ShapedText text, float width, List<Line> lines)
    {
        lines.Clear();
        var torn = false;
        int start = 0, end = 0;
        float used = 0, blanks = 0;
        void EndLine(int next)
        {
            lines.Add(new(start, end, used));
            (start, end, used, blanks) = (next, next, 0, 0);
        }

        foreach (var word in text.Words)
        {
            var letters = text.Width(word.Start, word.Blank);
            if (end > start && used + blanks + letters > width) EndLine(word.Start);
            if (letters > width)
            {
                torn = true;
                for (var i = word.Start; i < word.Blank;)
                {
                    var next = i + 1;
                    while (next < word.Blank && text.Glyphs[next].Cluster == text.Glyphs[i].Cluster) next++;
                    var cluster = text.Width(i, next);
                    if (end > start && used + cluster > width) EndLine(i);
                    (end, used, i) = (next, used + cluster, next);
                }
            }
            else (end, used) = (word.Blank, used + blanks + letters);
            blanks = text.Width(word.Blank, word.End);
            if (word.EndsLine) EndLine(word.End);
        }
        if (end > start || lines.Count == 0 || text.Plain.EndsWith('\n')) EndLine(end);
        return torn;
    }

    /// <summary>The narrowest width that needs no more lines: a centred text looks calmer when its lines are about equal.</summary>
    public static void Balance(ShapedText text, float width, List<Line> lines)
    {
        var count = lines.Count;
        float low = width / 2, high = width;
        for (var i = 0; i < 6; i++)
        {
            var middle = (low + high) / 2;
            if (!Break(text, middle, lines) && lines.Count <= count) high = middle;
            else low = middle;
        }
        Break(text, high, lines);
    }

    /// <summary>The last word does not stand alone: the one before comes along, as long as the line above stays the longer one.</summary>
    public static void JoinLastWord(ShapedText text, List<Line> lines)
    {
        if (lines.Count < 2 || text.Words is not [.., var stays, var joins, var last]) return;
        var (above, alone) = (lines[^2], lines[^1]);
        if (alone.Start != last.Start || joins.EndsLine || stays.Start < above.Start || stays.EndsLine) return;
        var shorter = above with { End = stays.Blank, Width = text.Width(above.Start, stays.Blank) };
        var longer = alone with { Start = joins.Start, Width = text.Width(joins.Start, alone.End) };
        if (shorter.Width > longer.Width) (lines[^2], lines[^1]) = (shorter, longer);
    }
}
