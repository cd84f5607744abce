namespace CoreGame;

/// <summary>The interface texts of the current language, by key. Texts are looked up whenever they are shown, so that a change of
/// language shows at once.</summary>
public static class TextLibrary
{
    public static Dictionary<string, string> DirTextLibraryJson { get; private set; } = [];

    /// <summary>The `languageCode` of the loaded texts; -1 while there are none.</summary>
    public static int currentLangguage { get; private set; } = -1;

    /// <summary>The text of a key; empty when the key is missing.</summary>
    public static string showText(string stringKey) => Current.GetValueOrDefault(stringKey, "");

    /// <summary>Puts the replacements in the places of the words VAR1, VAR2 and VAR3. An empty one leaves its word as it is.</summary>
    public static string showText(string stringKey, string replace1, string replace2 = "", string replace3 = "") =>
        Current.Count == 0
            ? "Error, text directory not found!"
            : Replace(showText(stringKey), replace1, replace2, replace3);

    public static string showText(string[]? stringArray) => TextsByLanguage.Current(stringArray);

    public static string showText(string[]? stringArray, string replace1, string replace2 = "", string replace3 = "") =>
        showText(GameData.language, stringArray, replace1, replace2, replace3);

    public static string showText(int language, string[]? stringArray, string replace1, string replace2 = "", string replace3 = "") =>
        stringArray is null
            ? "Error, text not found!"
            : Replace(TextsByLanguage.In(language, stringArray), replace1, replace2, replace3);

    public static void LoadTextLibFromJSON(int language)
    {
        if (language == currentLangguage) return;
        DirTextLibraryJson = JsonTextLib.GetDirTextLibrary(language);
        currentLangguage = language;
        UseFontsOf((languageCode)language);
    }

    /// <summary>Vietnamese letters are missing in our first font, and mixed fonts look untidy.</summary>
    internal static void UseFontsOf(languageCode language) =>
        Fonts.Families = language == languageCode.Vietname ? ["Noto Sans"] : ["Dosis", "Noto Sans", "Noto Sans Thai"];

    /// <summary>The text of a key made of two parts, without making the key.</summary>
    internal static string? Find(string prefix, ReadOnlySpan<char> name)
    {
        const int longestKey = 128;
        if (prefix.Length + name.Length > longestKey) return null;
        Span<char> key = stackalloc char[prefix.Length + name.Length];
        prefix.CopyTo(key);
        name.CopyTo(key[prefix.Length..]);
        return Current.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(key, out var text) ? text : null;
    }

    /// <summary>Takes over texts that are newer than the loaded ones.</summary>
    internal static void Update(IEnumerable<JsonTextLibraryModel> records)
    {
        foreach (var record in records)
            if (record.TextIn(GameData.language) is { } text)
                Current[record.TextName!] = text;
    }

    /// <summary>Forgets the loaded texts; the next lookup reads them again.</summary>
    internal static void Unload() => (DirTextLibraryJson, currentLangguage) = ([], -1);

    private static Dictionary<string, string> Current
    {
        get
        {
            LoadTextLibFromJSON(GameData.language);
            return DirTextLibraryJson;
        }
    }

    private static string Replace(string text, string replace1, string replace2, string replace3) =>
        ReplaceWord(ReplaceWord(ReplaceWord(text, "VAR1", replace1), "VAR2", replace2), "VAR3", replace3);

    private static string ReplaceWord(string text, string word, string replacement)
    {
        if (replacement.Length == 0) return text;
        for (var at = text.IndexOf(word, StringComparison.Ordinal); at >= 0; at = text.IndexOf(word, at, StringComparison.Ordinal))
        {
            var end = at + word.Length;
            if (IsPartOfWord(text, at - 1) || IsPartOfWord(text, end))
            {
                at = end;
                continue;
            }
            var filling = Written.Filling(text.AsSpan(0, at), replacement);
            text = string.Concat(text.AsSpan(0, at), filling, text.AsSpan(end));
            at += filling.Length;
        }
        return text;
    }

    private static bool IsPartOfWord(string text, int index) =>
        index >= 0 && index < text.Length && (char.IsLetterOrDigit(text[index]) || text[index] == '_');
}
