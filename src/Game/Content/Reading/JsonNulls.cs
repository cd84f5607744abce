using System.Text.Json;

namespace CoreGame;

/// <summary>Refuses null in JSON files. The framework's reader accepts it in every list and text; the game would then fail much
/// later, without naming the place.</summary>
internal static class JsonNulls
{
    /// <summary>Throws when there is a null, and names its path. In our files a field without a value is left out.</summary>
    public static void Refuse(ReadOnlySpan<byte> json)
    {
        if (json.IndexOf("null"u8) >= 0) Refuse(JsonElement.Parse(json), "$");
    }

    public static void Refuse(JsonElement value, string path = "$")
    {
        if (value.ValueKind == JsonValueKind.Null) throw new FormatException($"{path}: null is no value");
        if (value.ValueKind == JsonValueKind.Object)
            foreach (var field in value.EnumerateObject()) Refuse(field.Value, $"{path}.{field.Name}");
        if (value.ValueKind == JsonValueKind.Array)
            foreach (var (i, entry) in value.EnumerateArray().Index()) Refuse(entry, $"{path}[{i}]");
    }
}
