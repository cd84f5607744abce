using System.Text.Json;

namespace CoreGame;

/// <summary>One record of a content file. A field that is missing or does not fit gets its default; one that does not fit is also
/// reported.</summary>
public sealed class ContentRecord
{
    private static readonly int languages = Enum.GetValues<languageCode>().Length;

    private readonly string file;
    private readonly JsonElement json;
    private readonly HashSet<string> read = ["note"];

    internal ContentRecord(string file, JsonElement json, string? owner = null)
    {
        if (json.ValueKind != JsonValueKind.Object)
            throw new InvalidDataException($"{ContentFile.PlaceOf(file, json)}: {json.GetRawText()} is not a record");
        (this.file, this.json) = (file, json);
        var first = json.EnumerateObject().FirstOrDefault();
        var name = first.Value.ValueKind is JsonValueKind.Undefined ? ""
            : first.Value.ValueKind is JsonValueKind.Array or JsonValueKind.Object ? first.Name
            : first.Value.ToString();
        Name = owner == null ? name : $"{owner}/{name}";
    }

    public string Name { get; }

    public bool Has(string field) => json.TryGetProperty(field, out _);

    /// <summary>A field in any form; the caller reads it by itself and complains when it does not fit.</summary>
    public JsonElement? Value(string field) => Find(field);

    /// <summary>Marks fields that other code reads, so that they are not reported as unknown.</summary>
    public void Skip(params ReadOnlySpan<string> fields)
    {
        foreach (var field in fields) read.Add(field);
    }

    public string Text(string field, string otherwise = "") =>
        Find(field) is { } value ? AsText(field, value) ?? otherwise : otherwise;

    public int Number(string field, int otherwise = 0) =>
        Find(field) is { } value ? AsNumber(field, value) ?? otherwise : otherwise;

    public float Fraction(string field, float otherwise = 0) => Find(field) is not { } value ? otherwise
        : value.ValueKind == JsonValueKind.Number ? value.GetSingle()
        : Misfit(field, value, "a number", otherwise);

    public bool Flag(string field) => Find(field) is { } value
        && (value.ValueKind is JsonValueKind.True or JsonValueKind.False
            ? value.GetBoolean()
            : Misfit(field, value, "true or false", false));

    /// <summary>A value of an enumeration, written by its name.</summary>
    public T One<T>(string field, T otherwise = default) where T : struct, Enum =>
        Find(field) is { } value ? AsName<T>(field, value) ?? otherwise : otherwise;

    public T[] Many<T>(string field) where T : struct, Enum =>
        [.. List(field).Select(value => AsName<T>(field, value)).OfType<T>()];

    public int[] Numbers(string field) => [.. List(field).Select(value => AsNumber(field, value)).OfType<int>()];

    public string[] Words(string field) => [.. List(field).Select(value => AsText(field, value)).OfType<string>()];

    /// <summary>A time of the day, written as "7:30". After midnight the hours go on with 24.</summary>
    public (hourEnum Hour, minuteEnum Minute) Time(string field)
    {
        if (Text(field).Split(':') is [var hour, var minute] && Enum.TryParse<hourEnum>(hour, out var h) && Enum.IsDefined(h)
            && Enum.TryParse<minuteEnum>(minute, out var m) && Enum.IsDefined(m)) return (h, m);
        Complain(field, $"\"{Text(field)}\" is no time from 6:00 to 26:45 in steps of a quarter of an hour");
        return (hourEnum.six, minuteEnum.oClock);
    }

    /// <summary>A point, written as [x, y].</summary>
    public Vector2 Point(string field) => Find(field) is not { } value ? default
        : value.ValueKind == JsonValueKind.Array
            && value.EnumerateArray().ToArray() is [{ ValueKind: JsonValueKind.Number } x, { ValueKind: JsonValueKind.Number } y]
            ? new(x.GetSingle(), y.GetSingle())
        : Misfit(field, value, "a point", default(Vector2));

    /// <summary>One text for each language. English stands in for a language that has none.</summary>
    public string[] Texts(string field)
    {
        var texts = Words(field);
        if (texts.Length == 0) Complain(field, "the text is missing");
        var english = texts.FirstOrDefault("");
        return [.. Enumerable.Range(0, languages).Select(i => i < texts.Length && texts[i] != "" ? texts[i] : english)];
    }

    /// <summary>The records inside a field.</summary>
    public IEnumerable<ContentRecord> Records(string field)
    {
        foreach (var value in List(field))
        {
            if (value.ValueKind != JsonValueKind.Object)
            {
                Complain(field, $"{value.GetRawText()} is not a record", value);
                continue;
            }
            var record = new ContentRecord(file, value, Name);
            yield return record;
            record.ReportUnread();
        }
    }

    /// <summary>The record that a field holds.</summary>
    public T? Inner<T>(string field, Func<ContentRecord, T> make)
    {
        if (Find(field) is not { } value) return default;
        if (value.ValueKind != JsonValueKind.Object) return Misfit(field, value, "a record", default(T));
        var record = new ContentRecord(file, value, $"{Name}/{field}");
        var made = make(record);
        record.ReportUnread();
        return made;
    }

    /// <summary>The names of all fields, for records that are lists by name. Where a name stands twice, the later field counts.</summary>
    public IEnumerable<string> Fields => json.EnumerateObject().Select(one => one.Name).Distinct();

    public IEnumerable<JsonElement> List(string field) => Find(field) is not { } value ? []
        : value.ValueKind == JsonValueKind.Array ? value.EnumerateArray()
        : Misfit(field, value, "a list", Enumerable.Empty<JsonElement>());

    public T? AsName<T>(string field, JsonElement value) where T : struct, Enum =>
        value.ValueKind == JsonValueKind.String && value.GetString() is { Length: > 0 } text && !char.IsAsciiDigit(text[0])
            && Enum.TryParse<T>(text, out var found)
            ? found
            : Misfit(field, value, typeof(T).Name, default(T?));

    /// <summary>Reports a problem. The message names the line of `where`, or that of the record.</summary>
    public void Complain(string field, string problem, JsonElement? where = null) =>
        ContentProblems.Add(ContentFile.PlaceOf(file, where ?? json), Name, field, problem);

    /// <summary>Reports fields that no code has read, which are most likely misspelt, and fields that are there twice.</summary>
    internal void ReportUnread()
    {
        foreach (var (field, times) in json.EnumerateObject().CountBy(field => field.Name))
            if (!read.Contains(field)) Complain(field, "nothing knows this field");
            else if (times > 1) Complain(field, "another field has this name");
    }

    private JsonElement? Find(string field)
    {
        read.Add(field);
        return json.TryGetProperty(field, out var value) && value.ValueKind != JsonValueKind.Null ? value : null;
    }

    private string? AsText(string field, JsonElement value) =>
        value.ValueKind == JsonValueKind.String ? value.GetString() : Misfit(field, value, "a text", default(string));

    private int? AsNumber(string field, JsonElement value) =>
        value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number)
            ? number
            : Misfit(field, value, "a whole number", default(int?));

    private T Misfit<T>(string field, JsonElement value, string wanted, T otherwise)
    {
        Complain(field, $"{value.GetRawText()} is not {wanted}", value);
        return otherwise;
    }
}
