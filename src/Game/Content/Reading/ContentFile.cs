using System.Text.Json;

namespace CoreGame;

/// <summary>Reads the content files in assets: lists of records, each named by its first field.</summary>
public static class ContentFile
{
    private static readonly JsonDocumentOptions options = new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    /// <summary>Calls `make` for every record of a file.</summary>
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

    /// <summary>Calls `make` for every record of all files in a folder, in the order of their names.</summary>
    public static List<T> ReadFolder<T>(string folder, Func<ContentRecord, T> make) =>
        [.. Assets.List(folder, "*.json").SelectMany(file => Read(file, make))];

    /// <summary>Calls `make` for a file that holds a single record; null when the file cannot be read.</summary>
    public static T? ReadOne<T>(string file, Func<ContentRecord, T> make) where T : class
    {
        try
        {
            var record = new ContentRecord(file, Parse(file));
            var made = make(record);
            record.ReportUnread();
            return made;
        }
        catch (InvalidDataException e)
        {
            Log.Error(e.Message);
            return null;
        }
    }

    public static IEnumerable<ContentRecord> Records(string file)
    {
        var json = Parse(file);
        if (json.ValueKind != JsonValueKind.Array) throw new InvalidDataException($"{file}: this is no list of records");
        return json.EnumerateArray().Select(record => new ContentRecord(file, record));
    }

    /// <summary>The file and line of a value, for messages about faults. It reads the file again, which is slow.</summary>
    internal static string PlaceOf(string file, JsonElement value)
    {
        if (!Assets.Exists(file)) return file;
        var text = Assets.ReadText(file);
        return $"{file}, line {text.AsSpan(0, Math.Max(0, text.IndexOf(value.GetRawText(), StringComparison.Ordinal))).Count('\n') + 1}";
    }

    private static JsonElement Parse(string file)
    {
        try
        {
            return JsonElement.Parse(Assets.Read(file), options);
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"{file}, line {e.LineNumber + 1}: {e.Message}", e);
        }
    }
}
