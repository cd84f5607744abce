using System.Text.Json;

namespace CoreGame;

/// <summary>The texts that come with the game: files in assets/texts, where each key has its text by language tag.</summary>
internal static class BuiltInTexts
{
    /// <summary>In the order of `languageCode`.</summary>
    public static readonly string[] LanguageTags = ["en", "id", "tl", "th", "vi", "pt", "es", "fr"];

    public static List<JsonTextLibraryModel> Read() =>
        [.. from file in Assets.List("texts", "*.json")
            from entry in ReadFile(file)
            select new JsonTextLibraryModel(entry.Key, [.. LanguageTags.Select(entry.Value.GetValueOrDefault)])];

    private static Dictionary<string, Dictionary<string, string>> ReadFile(string file)
    {
        try
        {
            return JsonSerializer.Deserialize(Assets.Read(file), TextJson.Default.DictionaryStringDictionaryStringString) ?? [];
        }
        catch (Exception e) when (e is JsonException or IOException)
        {
            Log.Error($"{file} cannot be read: {e.Message}");
            return [];
        }
    }
}
