using System.Text.Json;

namespace CoreGame;

/// <summary>Checks that a content record can need beyond the type of each field. A problem is reported with file, record and field,
/// and reading goes on.</summary>
internal static class RecordRules
{
    /// <summary>Reports each of these fields that is missing, because no default value would make sense for it.</summary>
    public static void Needs(this ContentRecord record, params ReadOnlySpan<string> fields)
    {
        foreach (var field in fields)
            if (!record.Has(field)) record.Complain(field, "the field is missing");
    }

    /// <summary>Adds `made` to the index. When two records have the same key, the problem is reported and the later one counts.</summary>
    public static T Enter<TKey, T>(this ContentRecord record, Dictionary<TKey, T> index, TKey key, T made) where TKey : notnull
    {
        if (index.ContainsKey(key)) record.Complain(record.Fields.FirstOrDefault(""), "another record has this name");
        return index[key] = made;
    }

    /// <summary>The lists inside a list. Anything else, and an empty list, is reported and left out.</summary>
    public static IEnumerable<JsonElement[]> Rows(this ContentRecord record, string field)
    {
        foreach (var row in record.List(field))
            if (row.ValueKind == JsonValueKind.Array && row.GetArrayLength() > 0) yield return [.. row.EnumerateArray()];
            else record.Complain(field, $"{row.GetRawText()} is not a list with something in it", row);
    }

    /// <summary>Conditions of which one must hold, separated by `|`. A name that is no condition is reported.</summary>
    public static string Conditions(this ContentRecord record, string field)
    {
        var words = record.Text(field);
        foreach (var word in words.Split('|', StringSplitOptions.RemoveEmptyEntries))
            if (ConditionOf(word) == null) record.Complain(field, $"there is no condition {word}");
        return words;
    }

    /// <summary>The condition with this name; null when there is none. Files write `news/leader` for `news_leader`.</summary>
    public static Condition? ConditionOf(string word) => Enum.TryParse<Condition>(word.Replace('/', '_'), out var found) ? found : null;

    /// <summary>The item with this name. When there is none, this is reported and the result is `none`.</summary>
    public static ItemEnum Item(this ContentRecord record, string field, string name)
    {
        if (Enum.TryParse<ItemEnum>(name, out var item) && item.ToString() == name) return item;
        record.Complain(field, $"there is no item {name}");
        return ItemEnum.none;
    }
}
