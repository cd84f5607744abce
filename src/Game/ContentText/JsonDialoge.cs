using System.Reflection;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>A spoken line in the content server's lists.</summary>
public record JsonDialoge(string?[]? TextByLanguage, string?[]? NameByLanguage)
{
    public static JsonDialoge Of(Dialogue line) => new(line.TextByLanguage, line.NameByLanguage);
    public static JsonDialoge[] AllOf(Dialogue[] lines) => [.. lines.Select(Of)];
}

/// <summary>A line that tells the translator who says it and how; only its texts come back.</summary>
public sealed record JsonActedLine(
    portraitOption portrait, expressionOption expression, string?[]? TextByLanguage, string?[]? NameByLanguage)
    : JsonDialoge(TextByLanguage, NameByLanguage)
{
    public static new JsonActedLine Of(Dialogue line) => new(line.portrait, line.expression, line.TextByLanguage, line.NameByLanguage);
    public static new JsonActedLine[] AllOf(Dialogue[] lines) => [.. lines.Select(Of)];
}

/// <summary>A resident or a pet. Each of their own lines stands under the name of its field, and none may be missing.</summary>
public abstract record JsonSpeaker
{
    [JsonExtensionData] public Dictionary<string, JsonElement>? Lines { get; set; }

    public static Dictionary<string, JsonElement> LinesOf(object speaker) =>
        Fields(speaker).ToDictionary(field => field.Name, field => ContentJson.Element(JsonDialoge.Of((Dialogue)field.GetValue(speaker)!)));

    public void MatchLines(object speaker, Corrections corrections)
    {
        foreach (var field in Fields(speaker))
            corrections.Line((Dialogue)field.GetValue(speaker)!, ContentJson.Needed(ContentJson.Read<JsonDialoge>(Lines, field.Name)));
    }

    private static IEnumerable<FieldInfo> Fields(object speaker) =>
        speaker.GetType().GetFields().Where(field => field.FieldType == typeof(Dialogue));
}
