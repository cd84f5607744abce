using System.Text.Json;

namespace CoreGame;

/// Reads the content files in assets: lists of records, each named by its first field.
public static class ContentFile
{
    private static readonly JsonDocumentOptions options = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// Makes something of every record of a file.
    public static List<T> Read<T>(string file, Func<ContentRecord, T> make)
    {
        var made = new List<T>();
        foreach (var record in Records(file))
        {
            made.Add(make(record));
            record.ReportUnread();
        }
        return made;
    }

    /// The same for all files of a folder, in the order of their names.
    public static List<T> ReadFolder<T>(string folder, Func<ContentRecord, T> make) =>
        [.. Assets.List(folder, "*.json").SelectMany(file => Read(file, make))];

    public static IEnumerable<ContentRecord> Records(string file)
    {
        JsonElement json;
        try
        {
            json = JsonElement.Parse(Assets.Read(file), options);
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"{file}, line {e.LineNumber + 1}: {e.Message}", e);
        }
        if (json.ValueKind != JsonValueKind.Array) throw new InvalidDataException($"{file}: this is no list of records");
        return json.EnumerateArray().Select(record => new ContentRecord(file, record));
    }
}
