namespace CoreGame;

/// Texts that a record carries in all languages, in the order of `languageCode`.
public static class TextsByLanguage
{
    /// The one rule for all of them: the first text stands in for a language that is missing.
    public static string In(int language, string[]? texts) =>
        texts is not { Length: > 0 } ? "" : texts[language >= 0 && language < texts.Length ? language : 0] ?? "";

    /// The text that the player reads.
    public static string Current(string[]? texts) => In(GameData.language, texts);
}
