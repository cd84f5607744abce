using System.Text.Encodings.Web;
using System.Text.Json;

namespace CoreGame;

/// <summary>The lists of the content server: how they are written, and how their entries find the game's records.</summary>
internal static class ContentJson
{
    // Thai written as escapes would be twice as long, and nobody could correct it
    private static readonly JsonSerializerOptions options = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static byte[] Write<T>(IEnumerable<T> entries) => JsonSerializer.SerializeToUtf8Bytes(entries, options);
    public static JsonElement Element<T>(T? entry) => JsonSerializer.SerializeToElement(entry, options);

    public static T[] Read<T>(ReadOnlySpan<byte> json) => Needed(JsonSerializer.Deserialize<T[]>(json, options));

    /// <summary>Null when there is no such property.</summary>
    public static T? Read<T>(Dictionary<string, JsonElement>? properties, string name) where T : class =>
        properties != null && properties.TryGetValue(name, out var value) ? value.Deserialize<T>(options) : null;

    public static T Needed<T>(T? part) where T : class => part ?? throw new InvalidDataException($"A {typeof(T).Name} is missing");

    /// <summary>Each record with the first entry that is meant for it, if there is one.</summary>
    public static IEnumerable<(TRecord Record, TEntry Entry)> Matched<TRecord, TEntry>(
        this IEnumerable<TRecord> records, IEnumerable<TEntry?>? entries, Func<TRecord, TEntry, bool> fits) where TEntry : class =>
        from record in records
        let entry = Needed(entries).FirstOrDefault(entry => fits(record, Needed(entry)))
        where entry != null
        select (record, entry);

    /// <summary>Each record with the entry in its place, as far as both go.</summary>
    public static IEnumerable<(TRecord Record, TEntry Entry)> ByPosition<TRecord, TEntry>(
        this IEnumerable<TRecord> records, IEnumerable<TEntry?>? entries) where TEntry : class =>
        from pair in records.Zip(Needed(entries)) where pair.Second != null select (pair.First, pair.Second);

    /// <summary>Checks a list that is of no use unless every record has its entry. Throws when it is shorter than `count`.</summary>
    public static TEntry[] AtLeast<TEntry>(this TEntry[]? entries, int count) =>
        Needed(entries).Length >= count ? entries! : throw new InvalidDataException($"A list of {typeof(TEntry).Name} is too short");

    /// <summary>Records that share a name are told apart by a number: "Guard", "Guard_2".</summary>
    public static IEnumerable<(string Name, T Record)> Named<T>(this IEnumerable<T> records, Func<T, string> nameOf)
    {
        var seen = new Dictionary<string, int>();
        foreach (var record in records)
        {
            var name = nameOf(record);
            var number = seen[name] = seen.GetValueOrDefault(name) + 1;
            yield return (number == 1 ? name : $"{name}_{number}", record);
        }
    }
}
