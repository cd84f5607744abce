using System.Globalization;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Reads documents of the database, whose members may come as texts or as numbers.</summary>
public static class DocumentReader
{
    /// <summary>Reads the whole reply. When that is not possible, `Found` is null and `Error` says why.</summary>
    public static (T? Found, string Error) Read<T>(NetworkResult<JsonNode> reply, string what, Func<JsonNode, T> read) where T : class
    {
        if (!reply.Success) return (null, reply.ErrorText);
        try
        {
            return (read(reply.Data ?? throw new FormatException("There is no document")), "");
        }
        catch (Exception e) when (e is FormatException or OverflowException or ArgumentException or InvalidOperationException)
        {
            var error = $"The {what} cannot be read: {e.Message}";
            Log.Warn(error);
            return (null, error);
        }
    }

    /// <summary>Reads several documents, each by itself. One that cannot be read is null in the list.</summary>
    public static (T?[]? Found, string Error) ReadEach<T>(NetworkResult<JsonNode> reply, string what, Func<JsonNode, T> read)
        where T : class => Read(reply, what, all => all["documents"]!.AsArray()
            .Select(one => Read(new(one) { Success = true }, what, read).Found).ToArray());

    public static string Text(JsonNode? document, string member) =>
        (document as JsonObject)?[member]?.ToString() ?? throw new FormatException($"\"{member}\" is missing");

    public static int Number(JsonNode? document, string member) => int.Parse(Text(document, member), CultureInfo.InvariantCulture);

    /// <summary>A date that is written in ticks since 1970.</summary>
    public static DateTime Date(JsonNode? document, string member) =>
        DateTime.UnixEpoch.AddTicks(long.Parse(Text(document, member), CultureInfo.InvariantCulture));
}
