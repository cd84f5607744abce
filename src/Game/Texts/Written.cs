using System.Globalization;

namespace CoreGame;

/// <summary>How the player's language writes what is put together while the game runs.</summary>
public static class Written
{
    private const string Unbreakable = "\u00A0", Currency = "Rv ";
    private static readonly NumberFormatInfo comma = GroupedBy(","), point = GroupedBy("."), blank = GroupedBy(Unbreakable);

    private static languageCode Language => (languageCode)GameData.language;

    public static string Number(int number) => number.ToString("N0", Language switch
    {
        languageCode.English or languageCode.Tagalog or languageCode.Thai => comma,
        languageCode.French or languageCode.Spanish => blank,
        _ => point,
    });

    public static string Money(int amount) => Currency + Number(amount);

    /// <summary>"Yes!", "Oui !", "¡Sí!"</summary>
    public static string Call(string word) => Language switch
    {
        languageCode.French => $"{word}{Unbreakable}!",
        languageCode.Spanish => $"¡{word}!",
        _ => $"{word}!",
    };

    /// <summary>"Coupons: 5", "Coupons : 5"</summary>
    public static string Entry(string name, string value) => $"{name}{(Language == languageCode.French ? Unbreakable : "")}: {value}";

    /// <summary>The text as it stands at the beginning of a line: some languages write days and months small.</summary>
    public static string Heading(string text) => text.Length == 0 ? "" : char.ToUpperInvariant(text[0]) + text[1..];

    /// <summary>The text without places where a line may end.</summary>
    public static string InOneLine(string text) => text.Replace("\u200B", "", StringComparison.Ordinal).Replace(" ", Unbreakable);

    /// <summary>What replaces a word such as VAR1. A number after the currency is written like all amounts of money.</summary>
    internal static string Filling(ReadOnlySpan<char> before, string word) =>
        before.EndsWith(Currency) && int.TryParse(word, NumberStyles.None, CultureInfo.InvariantCulture, out var amount) ? Number(amount) : word;

    private static NumberFormatInfo GroupedBy(string sign) => new() { NumberGroupSeparator = sign, NumberGroupSizes = [3] };
}
