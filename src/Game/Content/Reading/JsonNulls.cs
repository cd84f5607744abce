using System.Text.Json;

namespace CoreGame;

/// <summary>The framework's reader lets null into every list and text, where it would fail much later and without a place.</summary>
internal static class JsonNulls
{
    /// <summary>Names the first null by its path. What has no value is left out of our files.</summary>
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
