namespace CoreGame;

/// <summary>Texts that a record carries in all languages, in the order of `languageCode`.</summary>
public static class TextsByLanguage
{
    /// <summary>The one rule for all of them: the first text stands in for a language that is missing.</summary>
    public static string In(int language, string[]? texts) =>
        texts is not { Length: > 0 } ? "" : texts[language >= 0 && language < texts.Length ? language : 0] ?? "";

    /// <summary>The text that the player reads.</summary>
    public static string Current(string[]? texts) => In(GameData.language, texts);
}
