using System.Text.Json;

namespace CoreGame;

public static partial class JsonConvertionHelper
{
    private static readonly int languageCount = Enum.GetValues<languageCode>().Length;
    private static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    public static string GetTextArrayOffsetHandler(string[]? text) => TextsByLanguage.Current(text);

    public static string[] GetAllStringByLanguage(string sentence)
    {
        var texts = reMakeStringArray([]);
        texts[GameData.language] = sentence;
        return texts;
    }

    /// <summary>Widens an array of English and Indonesian texts to all languages.</summary>
    public static string[] reMakeStringArray(string[] currentStrings) =>
        [.. Enumerable.Range(0, languageCount).Select(i => i < 2 ? currentStrings.ElementAtOrDefault(i) ?? "" : "")];

    /// <summary>The records of one kind in a combined list of content texts.</summary>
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

/// <summary>All records of one kind, as a JSON text inside the combined content texts.</summary>
public sealed record JsonAssetResource(string ResourceName, string AssetJson);
