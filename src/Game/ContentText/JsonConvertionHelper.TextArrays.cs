using System.Text.Json;

namespace CoreGame;

public static partial class JsonConvertionHelper
{
    private static readonly int languageCount = Enum.GetValues<languageCode>().Length;
    private static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    /// The entry of the current language: the one rule for all texts that records carry by language.
    public static string GetTextArrayOffsetHandler(string[]? text) => PickText(text, GameData.language);

    internal static string PickText(string[]? texts, int language) =>
        texts is not { Length: > 0 } ? "" : texts[language >= 0 && language < texts.Length ? language : 0] ?? "";

    public static string[] GetAllStringByLanguage(string sentence)
    {
        var texts = reMakeStringArray([]);
        texts[GameData.language] = sentence;
        return texts;
    }

    /// Widens an array of English and Indonesian texts to all languages.
    public static string[] reMakeStringArray(string[] currentStrings) =>
        [.. Enumerable.Range(0, languageCount).Select(i => i < 2 ? currentStrings.ElementAtOrDefault(i) ?? "" : "")];

    /// The records of one kind in a combined list of content texts.
    public static List<T> GetJsonResourceClass<T>(string resourceName, List<JsonAssetResource>? resources)
    {
        try
        {
            return resources?.Find(resource => resource.ResourceName == resourceName) is { AssetJson: { } json }
                ? JsonSerializer.Deserialize<List<T>>(json, withFields) ?? []
                : [];
        }
        catch (JsonException e)
        {
            Note($"Error initialize GetResourceClass ! , {e.Message}");
            return [];
        }
    }
}

/// All records of one kind, as a JSON text inside the combined content texts.
public sealed record JsonAssetResource(string ResourceName, string AssetJson);
