using System.Buffers;
using System.Security.Cryptography;
using System.Text.Json;

namespace CoreGame;

/// One value of a saved game; everything is written as text.
public readonly record struct saveObject(string key, string value);

/// The inside of a slot file: a JSON list of all values, then a line with its checksum.
internal static class SlotFormat
{
    public static byte[] Encode(IEnumerable<saveObject> values)
    {
        var text = new ArrayBufferWriter<byte>(1 << 16);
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
        var checksum = Checksum(text.WrittenSpan);
        text.Write("\n"u8);
        text.Write(checksum);
        return MorluDataFormat.Encode(text.WrittenSpan.ToArray())!;
    }

    /// Nothing for a file that is damaged. One without a checksum comes from an early version and only has to be readable.
    public static List<saveObject>? Decode(byte[] file)
    {
        try
        {
            if (MorluDataFormat.Decode(file) is not { } text) return null;
            var end = Array.LastIndexOf(text, (byte)'\n');
            if (end >= 0 && !text.AsSpan(end + 1).SequenceEqual(Checksum(text.AsSpan(0, end)))) return null;
            using var json = JsonDocument.Parse(text.AsMemory(0, end < 0 ? text.Length : end));
            return [.. json.RootElement.EnumerateArray().Select(Read)];
        }
        catch (Exception e) when (e is CryptographicException or JsonException or InvalidOperationException or KeyNotFoundException)
        {
            return null;
        }
    }

    private static saveObject Read(JsonElement entry) =>
        new(entry.GetProperty("key").GetString() ?? throw new JsonException(), entry.GetProperty("value").GetString() ?? "");

    private static byte[] Checksum(ReadOnlySpan<byte> text) =>
        System.Text.Encoding.ASCII.GetBytes(Convert.ToHexString(SHA256.HashData(text)));
}
