using System.Globalization;
using System.Text;

namespace CoreGame;

/// <summary>What other players have written, made fit to be shown: plain words of a limited length, with the rude ones masked.</summary>
public static class ForeignText
{
    public const int LongestName = 24;
    private const int MostAccents = 3;

    /// <summary>A name, in one line.</summary>
    public static string Name(string? text, int longest = LongestName) => WordFilterHelper.Mask(Plain(text, longest));

    /// <summary>A letter. The line breaks of the writer are kept.</summary>
    public static string Letter(string? text, int longest) =>
        string.Join('\n', Plain(text, longest, keepLines: true).Split('\n').Select(WordFilterHelper.Mask)).Trim();

    /// <summary>Removes characters that change colours or the direction of writing, and accents that pile up over the lines
    /// above.</summary>
    private static string Plain(string? text, int longest, bool keepLines = false)
    {
        var plain = new StringBuilder();
        var accents = 0;
        foreach (var rune in ColorTags.Strip(text ?? "").EnumerateRunes())
        {
            var kind = Rune.GetUnicodeCategory(rune);
            accents = kind is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark ? accents + 1 : 0;
            var shown = keepLines && (rune.Value == '\n' || IsThaiBreak(rune, plain)) ? rune.ToString() : ShownAs(rune, kind);
            if (accents > MostAccents || shown.Length == 0) continue;
            if (plain.Length + shown.Length > longest) break;
            plain.Append(shown);
        }
        // Only now, since a tag may have had something in it that is gone
        return ColorTags.Disarm(plain.ToString().Trim());
    }

    /// <summary>True for an invisible break between Thai letters. Thai has no spaces, and its lines end at such marks.</summary>
    private static bool IsThaiBreak(Rune rune, StringBuilder before) =>
        rune.Value == 0x200B && before.Length > 0 && before[^1] is >= '\u0E00' and <= '\u0E7F';

    private static string ShownAs(Rune rune, UnicodeCategory kind) => kind switch
    {
        UnicodeCategory.Control or UnicodeCategory.SpaceSeparator
            or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator => " ",
        UnicodeCategory.Format or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned => "",
        _ => rune.Value == 0xFFFD ? "" : rune.ToString(),
    };
}
