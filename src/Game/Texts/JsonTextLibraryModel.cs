using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>A text in all languages, in the order of `languageCode`. A language that is missing shows the English text.</summary>
public sealed record JsonTextLibraryModel(string? TextName, string?[]? TextByLanguage)
{
    public string? TextIn(int language) =>
        TextName is null || TextByLanguage is not { Length: > 0 } texts
            ? null
            : texts.ElementAtOrDefault(language) ?? texts[0];
}

/// <summary>Readers and writers made at build time, since the texts are wanted early at the start.</summary>
[JsonSerializable(typeof(List<JsonTextLibraryModel>))]
[JsonSerializable(typeof(Dictionary<string, Dictionary<string, string>>))]
[JsonSerializable(typeof(Dictionary<string, string>))]
[JsonSerializable(typeof(Dictionary<string, int>))]
internal sealed partial class TextJson : JsonSerializerContext;
