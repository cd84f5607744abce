using System.Globalization;

namespace CoreGame;

/// <summary>One line of a layout: a piece with its numbers and options. After them there may be a curve, which begins with M, or
/// names, which follow sign=.</summary>
public sealed class SceneLine
{
    private readonly string[] words;

    private SceneLine(string text)
    {
        Text = text;
        (text, var signs) = Cut(text, " sign=");
        Signs = signs.Split('|', StringSplitOptions.RemoveEmptyEntries);
        (text, var curve) = Cut(text, " M");
        Curve = curve.Length > 0 ? "M" + curve : "";
        words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Numbers = [.. words.Skip(1).Where(IsNumber).Select(Parse)];
    }

    public string Text { get; }
    public string Piece => words is [var first, ..] ? first : "";
    public bool IsBuilding => Piece.StartsWith("buildings/", StringComparison.Ordinal);
    public float[] Numbers { get; }
    public string Curve { get; }
    /// <summary>What is written on the boards: text keys or the names themselves.</summary>
    public string[] Signs { get; }
    public IReadOnlyList<string> Words => words;

    /// <summary>All lines except empty ones and notes, which begin with #.</summary>
    public static IEnumerable<SceneLine> All(IEnumerable<string> texts) =>
        texts.Where(t => t.Length > 0 && t[0] != '#').Select(t => new SceneLine(t));

    public bool Has(string word) => words.Contains(word);
    public string? Option(string key) => Array.Find(words, w => w.StartsWith(key + "=", StringComparison.Ordinal))?[(key.Length + 1)..];

    public float Number(string key, float otherwise = 0) => Option(key) is { } text
        ? IsNumber(text) ? Parse(text) : throw new FormatException($"{key}={text} is no number")
        : otherwise;

    public Vector2? Point(string key) => Option(key) switch
    {
        null => null,
        var text when text.Split(',') is [var x, var y] && IsNumber(x) && IsNumber(y) => new(Parse(x), Parse(y)),
        var text => throw new FormatException($"{key}={text} is no x,y"),
    };

    private static float Parse(string word) => float.Parse(word, CultureInfo.InvariantCulture);
    private static bool IsNumber(string word) => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out _);

    private static (string Before, string After) Cut(string text, string mark) =>
        text.IndexOf(mark, StringComparison.Ordinal) is >= 0 and var i ? (text[..i], text[(i + mark.Length)..]) : (text, "");
}
