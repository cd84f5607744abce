using System.Runtime.InteropServices;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Reads what strangers have written. A member that stands twice, or a text that ends within a letter, would only be found when
/// somebody looks at it, and then stop him.</summary>
public static class WholeJson
{
    private static readonly JsonDocumentOptions strict = new() { AllowDuplicateProperties = false };

    public static JsonNode? Parse(ReadOnlySpan<byte> text)
    {
        try
        {
            var node = JsonNode.Parse(text, documentOptions: strict);
            node?.ToJsonString();
            return node;
        }
        catch (InvalidOperationException e)
        {
            throw new JsonException(e.Message, e);
        }
    }

    /// <summary>Nothing, and a line in the log, for what is not whole.</summary>
    public static JsonNode? ParseOrSkip(ReadOnlySpan<byte> text)
    {
        try
        {
            return Parse(text);
        }
        catch (JsonException e)
        {
            Log.Warn($"A document is left out: {e.Message}");
            return null;
        }
    }

    /// <summary>An object with this list, whose entries are read one by one; one that is not whole leaves its place empty.</summary>
    public static JsonObject? ParseEach(ReadOnlyMemory<byte> text, string list)
    {
        using var json = JsonDocument.Parse(text);
        if (!json.RootElement.TryGetProperty(list, out var entries)) return null;
        return new()
        {
            [list] = entries.ValueKind == JsonValueKind.Null ? null
                : new JsonArray([.. entries.EnumerateArray().Select(entry => ParseOrSkip(JsonMarshal.GetRawUtf8Value(entry)))]),
        };
    }
}
