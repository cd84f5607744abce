using System.Collections;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace CoreGame;

/// <summary>The texts of values in files: plain numbers, "True" and "False", lists with commas, rows of a grid with dashes,
/// and records as JSON. They are the same in every language of the computer.</summary>
internal static class ValueText
{
    private static readonly JsonSerializerOptions records = new()
    {
        IncludeFields = true, TypeInfoResolver = new DefaultJsonTypeInfoResolver().WithAddedModifier(NameCoordinates),
    };

    public static string Write(object? value, bool asRecords = false) => value switch
    {
        null => "",
        _ when asRecords => WriteRecords((IEnumerable)value),
        string text => text,
        bool flag => flag ? "True" : "False",
        Enum number => number.ToString("D"),
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        int[,] grid => WriteGrid(grid),
        IEnumerable<int> or IEnumerable<bool> => string.Join(',', ((IEnumerable)value).Cast<object>().Select(item => Write(item))),
        IEnumerable<string> texts => string.Join(',', texts.Select(Escape)),
        IEnumerable list => WriteRecords(list),
        _ => throw new NotSupportedException($"{value.GetType().Name} has no form in files"),
    };

    /// <summary>Reads a value. A table keeps the size of `present`: when the stored one is shorter, the last entries stay as they
    /// are.</summary>
    public static bool TryRead(string text, Type type, object? present, bool asRecords, out object? value)
    {
        value = null;
        if (type == typeof(string)) value = text;
        else if (type.IsEnum) value = ReadInt(text) is { } number && Enum.IsDefined(type, number) ? Enum.ToObject(type, number) : null;
        else if (type == typeof(int)) value = ReadInt(text);
        else if (type == typeof(bool)) value = text is not ("False" or "false" or "0");
        else if (type == typeof(int[,])) value = ReadGrid(text, (int[,])present!);
        else if (type == typeof(int[]) && !asRecords) value = Fill(ReadNumbers(text).ToArray(), (int[])present!);
        else if (type == typeof(bool[])) value = Fill(ReadFlags(text).ToArray(), (bool[])present!);
        else if (type == typeof(IReadOnlyList<int>) || type == typeof(List<int>)) value = ReadNumbers(text);
        else if (type == typeof(List<bool>)) value = ReadFlags(text);
        else if (type == typeof(List<string>)) value = ReadTexts(text);
        else value = ReadRecords(text, type, present);
        return value != null;
    }

    private static int? ReadInt(string text) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : null;

    /// <summary>An entry that is no number counts as 0, so that the rest of the list can still be read.</summary>
    public static List<int> ReadNumbers(string text) => text.Length == 0 ? [] : [.. text.Split(',').Select(part => ReadInt(part) ?? 0)];

    private static List<bool> ReadFlags(string text) =>
        text.Length == 0 ? [] : [.. text.Split(',').Select(part => part is "True" or "true")];

    private static Array Fill(Array stored, Array present)
    {
        var filled = (Array)present.Clone();
        Array.Copy(stored, filled, Math.Min(stored.Length, filled.Length));
        return filled;
    }

    private static string WriteGrid(int[,] grid) =>
        string.Join('-', Enumerable.Range(0, grid.GetLength(0))
            .Select(row => string.Join(',', Enumerable.Range(0, grid.GetLength(1)).Select(column => Write(grid[row, column])))));

    private static int[,] ReadGrid(string text, int[,] present)
    {
        var grid = (int[,])present.Clone();
        var rows = text.Split('-');
        for (var row = 0; row < Math.Min(rows.Length, grid.GetLength(0)); row++)
        {
            var values = ReadNumbers(rows[row]);
            for (var column = 0; column < Math.Min(values.Count, grid.GetLength(1)); column++)
                grid[row, column] = values[column];
        }
        return grid;
    }

    /// <summary>A comma inside a text must not split it in two.</summary>
    private static string Escape(string text) => text.Replace(@"\", @"\\").Replace(",", @"\,");

    private static List<string> ReadTexts(string text)
    {
        if (text.Length == 0) return [];
        var texts = new List<string>();
        var current = new System.Text.StringBuilder();
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '\\' && i + 1 < text.Length) current.Append(text[++i]);
            else if (text[i] != ',') current.Append(text[i]);
            else
            {
                texts.Add(current.ToString());
                current.Clear();
            }
        }
        texts.Add(current.ToString());
        return texts;
    }

    /// <summary>In files, the coordinates are called "x" and "y".</summary>
    private static void NameCoordinates(JsonTypeInfo info)
    {
        if (info.Type != typeof(Vector2)) return;
        foreach (var part in info.Properties) part.Name = part.Name.ToLowerInvariant();
    }

    /// <summary>Uses the list's own type, so that even an empty list prepares the writer for its records.</summary>
    private static string WriteRecords(IEnumerable list) => $$"""{"array":{{JsonSerializer.Serialize(list, list.GetType(), records)}}}""";

    private static object? ReadRecords(string text, Type type, object? present)
    {
        try
        {
            using var document = JsonDocument.Parse(text);
            var value = document.RootElement.GetProperty("array").Deserialize(type, records);
            return value is Array stored && present is Array live ? Fill(stored, live) : value;
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            return null;
        }
    }
}
