using System.Runtime.InteropServices;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Reads JSON that comes from outside and checks all of it at once. Otherwise a name that stands twice, or a text that ends
/// within a letter, would throw an exception only later, when the value is used.</summary>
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

    /// <summary>Reads JSON; null, with a line in the log, when it is not valid.</summary>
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

    /// <summary>Reads an object with this list. The entries are read one by one, and one that is not valid is null in the list.</summary>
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
