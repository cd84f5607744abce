using System.Text;

namespace Tirovan.Engine;

/// <summary>Reads texts such as "You need &lt;color=red&gt;two eggs&lt;/color&gt;."</summary>
public static class ColorTags
{
    private const string Open = "<color=", Close = "</color>";

    /// <summary>The names that may stand in a tag, and their colours. Anything else is read as #RRGGBB.</summary>
    public static Dictionary<string, Color> Names { get; } = [];

    internal readonly record struct Span(int Start, Color? Color);

    public static string Strip(string text) => Read(text, null);

    /// <summary>Makes the tags in a text harmless. The text looks the same, but its tags change no colours.</summary>
    public static string Disarm(string text) => text.Replace(Open, Open.Insert(1, "\u200B"), StringComparison.Ordinal)
        .Replace(Close, Close.Insert(1, "\u200B"), StringComparison.Ordinal);

    internal static string Read(string text, List<Span>? spans)
    {
        if (!text.Contains(Open, StringComparison.Ordinal)) return text;
        var plain = new StringBuilder(text.Length);
        for (var i = 0; i < text.Length;)
        {
            var rest = text.AsSpan(i);
            if (rest.StartsWith(Open) && rest.IndexOf('>') is > 0 and var end)
            {
                var name = rest[Open.Length..end].ToString();
                Color? color = Names.TryGetValue(name, out var named) ? named : Color.TryHex(name, out var hex) ? hex : null;
                spans?.Add(new(plain.Length, color));
                i += end + 1;
            }
            else if (rest.StartsWith(Close))
            {
                spans?.Add(new(plain.Length, null));
                i += Close.Length;
            }
            else plain.Append(text[i++]);
        }
        return plain.ToString();
    }
}
