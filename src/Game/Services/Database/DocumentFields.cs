using System.Globalization;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Reads the values in a document. A number may also be written as a text. When a value is missing that must be there, the
/// whole document is refused.</summary>
internal static class DocumentFields
{
    /// <summary>Reads a document; null, with a line in the log, when something is missing.</summary>
    public static T? Read<T>(JsonNode? document, Func<JsonObject, T> read) where T : class
    {
        if (document is not JsonObject { Count: > 0 } members) return null;
        try
        {
            return read(members);
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            Log.Warn($"Deserialize json error : {e.Message}");
            return null;
        }
    }

    public static string Text(JsonNode? node, string name, string? otherwise = null) =>
        (node as JsonObject)?[name] is JsonValue value ? value.ToString() : otherwise ?? throw Missing(name);

    public static int Whole(JsonNode? node, string name) => int.Parse(Text(node, name), CultureInfo.InvariantCulture);
    public static bool Yes(JsonNode? node, string name) => bool.Parse(Text(node, name));

    /// <summary>The number of a room; anything else is refused.</summary>
    public static string Room(JsonNode? node, string name) =>
        Text(node, name) is var room && ulong.TryParse(room, NumberStyles.None, CultureInfo.InvariantCulture, out _)
            ? room
            : throw new FormatException($"\"{name}\" is no room");

    /// <summary>Month, day and year, then the time of day: "3/7/2024 09:05:00".</summary>
    public static string DateText(DateTime date) =>
        string.Create(CultureInfo.InvariantCulture, $"{date.Month}/{date.Day}/{date.Year} {date.TimeOfDay:c}");

    public static FormatException Missing(string name) => new($"\"{name}\" is missing");
}
