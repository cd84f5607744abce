using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace CoreGame;

/// <summary>One value of a saved game; everything is written as text.</summary>
public readonly record struct saveObject(string key, string value);

/// <summary>A saved game is a JSON list of its values.
/// In a file the list is encoded, and its last value is a checksum of the others.</summary>
internal static class SlotFormat
{
    private const string ChecksumKey = "CHECKSUM";

    public static byte[] Encode(IReadOnlyList<saveObject> values) =>
        MorluDataFormat.Encode(ToJson([.. values, new(ChecksumKey, Checksum(values))]))!;

    /// <summary>Null when the file is damaged. Files of early versions have no checksum; they only have to be readable.</summary>
    public static List<saveObject>? Decode(byte[] file)
    {
        try
        {
            if (MorluDataFormat.Decode(file) is not { } text || FromJson(text) is not { } values) return null;
            if (values is not [.. var others, { key: ChecksumKey } sum]) return values;
            return sum.value == Checksum(others) ? others : null;
        }
        catch (CryptographicException)
        {
            return null;
        }
    }

    public static byte[] ToJson(IEnumerable<saveObject> values)
    {
        using var text = new MemoryStream();
        using (var json = new Utf8JsonWriter(text))
        {
            json.WriteStartArray();
            foreach (var (key, value) in values)
            {
                json.WriteStartObject();
                json.WriteString("key", key);
                json.WriteString("value", value);
                json.WriteEndObject();
            }
            json.WriteEndArray();
        }
        return text.ToArray();
    }

    /// <summary>Null when the text is no list of values.</summary>
    public static List<saveObject>? FromJson(byte[] text)
    {
        try
        {
            using var json = JsonDocument.Parse(text);
            return [.. json.RootElement.EnumerateArray().Select(Read)];
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or KeyNotFoundException)
        {
            return null;
        }
    }

    private static saveObject Read(JsonElement entry) =>
        new(entry.GetProperty("key").GetString() ?? throw new JsonException(), entry.GetProperty("value").GetString() ?? "");

    private static string Checksum(IEnumerable<saveObject> values) => Convert.ToHexString(
        SHA256.HashData(Encoding.UTF8.GetBytes(string.Concat(values.Select(one => $"{one.key}\0{one.value}\0")))));
}
