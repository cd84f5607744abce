using System.Text.Json;

namespace CoreGame;

/// <summary>What a record must keep to beyond the kinds of its fields.
/// A breach is told with file, record and field, and the reading goes on.</summary>
internal static class RecordRules
{
    /// <summary>For fields that no default can stand in for.</summary>
    public static void Needs(this ContentRecord record, params ReadOnlySpan<string> fields)
    {
        foreach (var field in fields)
            if (!record.Has(field)) record.Complain(field, "the field is missing");
    }

    /// <summary>Of two records with one name the later counts.</summary>
    public static T Enter<TKey, T>(this ContentRecord record, Dictionary<TKey, T> index, TKey key, T made) where TKey : notnull
    {
        if (index.ContainsKey(key)) record.Complain(record.Fields.FirstOrDefault(""), "another record has this name");
        return index[key] = made;
    }

    /// <summary>The lists inside a list, none of them empty.</summary>
    public static IEnumerable<JsonElement[]> Rows(this ContentRecord record, string field)
    {
        foreach (var row in record.List(field))
            if (row.ValueKind == JsonValueKind.Array && row.GetArrayLength() > 0) yield return [.. row.EnumerateArray()];
            else record.Complain(field, $"{row.GetRawText()} is not a list with something in it", row);
    }

    /// <summary>Conditions of which one must hold, parted by bars.</summary>
    public static string Conditions(this ContentRecord record, string field)
    {
        var words = record.Text(field);
        foreach (var word in words.Split('|', StringSplitOptions.RemoveEmptyEntries))
            if (ConditionOf(word) == null) record.Complain(field, $"there is no condition {word}");
        return words;
    }

    /// <summary>Files write `news/leader` for `news_leader`.</summary>
    public static Condition? ConditionOf(string word) => Enum.TryParse<Condition>(word.Replace('/', '_'), out var found) ? found : null;

    /// <summary>An item that is named among other words.</summary>
    public static ItemEnum Item(this ContentRecord record, string field, string name)
    {
        if (Enum.TryParse<ItemEnum>(name, out var item) && item.ToString() == name) return item;
        record.Complain(field, $"there is no item {name}");
        return ItemEnum.none;
    }
}
