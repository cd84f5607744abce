using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace CoreGame;

/// The texts of values in files: plain numbers, "True" and "False", lists with commas, rows of a grid with dashes,
/// and records as JSON. They are the same in every language of the computer.
internal static class ValueText
{
    private static readonly JsonSerializerOptions records = new() { IncludeFields = true };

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

    /// The present value gives a table its size: one that was stored shorter keeps its last entries.
    public static bool TryRead(string text, Type type, object? present, bool asRecords, out object? value)
    {
        value = null;
        if (type == typeof(string)) value = text;
        else if (type.IsEnum) value = ReadInt(text) is { } number && Enum.IsDefined(type, number) ? Enum.ToObject(type, number) : null;
        else if (type == typeof(int)) value = ReadInt(text);
        else if (type == typeof(bool)) value = ReadFlag(text);
        else if (type == typeof(int[,])) value = ReadGrid(text, (int[,])present!);
        else if (type == typeof(int[]) && !asRecords) value = Fill(ReadList(text, ReadInt), (int[])present!);
        else if (type == typeof(bool[])) value = Fill(ReadList(text, ReadFlag), (bool[])present!);
        else if (type == typeof(IReadOnlyList<int>) || type == typeof(List<int>)) value = ReadList(text, ReadInt);
        else if (type == typeof(List<bool>)) value = ReadList(text, ReadFlag);
        else if (type == typeof(List<string>)) value = ReadTexts(text);
        else value = ReadRecords(text, type, present);
        return value != null;
    }

    private static int? ReadInt(string text) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : null;

    private static bool? ReadFlag(string text) => text switch
    {
        "True" or "true" or "1" => true,
        "False" or "false" or "0" => false,
        _ => null,
    };

    /// Nothing when an entry is no such value.
    private static List<T>? ReadList<T>(string text, Func<string, T?> read) where T : struct
    {
        if (text.Length == 0) return [];
        var list = new List<T>();
        foreach (var part in text.Split(','))
        {
            if (read(part) is not { } item) return null;
            list.Add(item);
        }
        return list;
    }

    private static T[]? Fill<T>(List<T>? stored, T[] present)
    {
        if (stored == null) return null;
        var filled = (T[])present.Clone();
        for (var i = 0; i < Math.Min(stored.Count, filled.Length); i++)
            filled[i] = stored[i];
        return filled;
    }

    private static string WriteGrid(int[,] grid) =>
        string.Join('-', Enumerable.Range(0, grid.GetLength(0))
            .Select(row => string.Join(',', Enumerable.Range(0, grid.GetLength(1)).Select(column => Write(grid[row, column])))));

    private static int[,]? ReadGrid(string text, int[,] present)
    {
        var grid = (int[,])present.Clone();
        var rows = text.Split('-');
        for (var row = 0; row < Math.Min(rows.Length, grid.GetLength(0)); row++)
        {
            if (ReadList(rows[row], ReadInt) is not { } values) return null;
            for (var column = 0; column < Math.Min(values.Count, grid.GetLength(1)); column++)
                grid[row, column] = values[column];
        }
        return grid;
    }

    /// A comma inside a text must not part it in two.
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

    private static string WriteRecords(IEnumerable list) => JsonSerializer.Serialize(new { array = list }, records);

    private static object? ReadRecords(string text, Type type, object? present)
    {
        try
        {
            using var document = JsonDocument.Parse(text);
            var value = document.RootElement.GetProperty("array").Deserialize(type, records);
            return value is Array stored && present is Array live && stored.Length != live.Length ? null : value;
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or InvalidOperationException)
        {
            return null;
        }
    }
}
