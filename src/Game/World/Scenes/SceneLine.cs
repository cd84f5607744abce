/*
 * Splits one line of a scene layout into its piece, bare numbers, key=value options, curve and
 * sign names, so that those who call All need not parse the text themselves.
 */
using System.Globalization;

namespace CoreGame;

/// One line of a layout: a piece, its numbers and options, then perhaps a curve from the first M on, or names behind sign=.
public sealed class SceneLine
{
    private readonly string[] words;

    private SceneLine(string text)
    {
        // Text keeps the whole line, since the local is cut down next. The sign is cut first, so
        // that " M" inside a name starts no curve: "house 3 4 M0 0 L5 0 sign=Toko Mawar" gives the
        // sign "Toko Mawar", the curve "M0 0 L5 0" and the words house, 3 and 4.
        Text = text;
        (text, Sign) = Cut(text, " sign=");
        (text, var curve) = Cut(text, " M");
        Curve = curve.Length > 0 ? "M" + curve : "";
        words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Numbers = [.. words.Skip(1).Where(IsNumber).Select(w => float.Parse(w, CultureInfo.InvariantCulture))];
    }

    public string Text { get; }
    public string Piece => words[0];
    public float[] Numbers { get; }
    public string Curve { get; }
    public string Sign { get; }
    public IReadOnlyList<string> Words => words;

    /// The lines that say something; those with # are notes.
    public static IEnumerable<SceneLine> All(IEnumerable<string> texts) => texts.Where(t => t.Length > 0 && t[0] != '#').Select(t => new SceneLine(t));

    public bool Has(string word) => words.Contains(word);
    /// <summary>
    /// An option without a value, such as "wide=", gives an empty string, not null, so Number
    /// throws instead of taking its default.
    /// </summary>
    public string? Option(string key) => Array.Find(words, w => w.StartsWith(key + "=", StringComparison.Ordinal))?[(key.Length + 1)..];

    public float Number(string key, float otherwise = 0) => Option(key) is { } text
        ? IsNumber(text) ? float.Parse(text, CultureInfo.InvariantCulture) : throw new FormatException($"{key}={text} is no number")
        : otherwise;

    private static bool IsNumber(string word) => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out _);

    private static (string Before, string After) Cut(string text, string mark) =>
        text.IndexOf(mark, StringComparison.Ordinal) is >= 0 and var i ? (text[..i], text[(i + mark.Length)..]) : (text, "");
}
