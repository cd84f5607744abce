using System.Text.Json;

namespace CoreGame;

/// Hands the tables of the content files to itemData. One that is missing is reported and stays empty.
internal static class ItemTables
{
    private static readonly Dictionary<string, ContentRecord> records =
        ContentFile.Records("tables/finds.json").Concat(ContentFile.Records("tables/lists.json")).ToDictionary(record => record.Name);

    /// Rows of a weight and what can be found with it.
    public static Randomizer.ProbItem<int>[] Finds(string name)
    {
        var record = records.GetValueOrDefault(name);
        if (record?.Text("same") is { Length: > 0 } same) return Finds(same);
        return
        [
            .. from row in Rows(name)
               from find in row.Skip(1)
               select new Randomizer.ProbItem<int>(find.ValueKind == JsonValueKind.Number ? find.GetInt32() : (int)Item(name, find),
                   row[0].GetSingle()),
        ];
    }

    public static ItemEnum[] Items(string name) => Get(name)?.Many<ItemEnum>("items") ?? [];

    public static ItemEnum[][] Lists(string name) => [.. Rows(name).Select(row => Items(name, row))];

    /// Rows of a key and the items that belong to it.
    public static Dictionary<TKey, ItemEnum[]> Lists<TKey>(string name) where TKey : struct, Enum =>
        Rows(name).ToDictionary(row => Get(name)!.AsName<TKey>("rows", row[0]) ?? default, row => Items(name, row[1..]));

    /// Rows of an item and the resident who gives it.
    public static (ItemEnum Item, NPCAlias Resident)[] Givers(string name) =>
        [.. Rows(name).Select(row => (Item(name, row[0]), Get(name)!.AsName<NPCAlias>("rows", row[1]) ?? NPCAlias.none))];

    private static IEnumerable<JsonElement[]> Rows(string name) => Get(name)?.List("rows").Select(row => row.EnumerateArray().ToArray()) ?? [];

    private static ItemEnum[] Items(string name, JsonElement[] row) => [.. row.Select(item => Item(name, item))];

    private static ItemEnum Item(string name, JsonElement item) => Get(name)!.AsName<ItemEnum>("rows", item) ?? ItemEnum.none;

    private static ContentRecord? Get(string name)
    {
        if (records.TryGetValue(name, out var record)) return record;
        ContentProblems.Add("tables", name, "name", "there is no such table");
        return null;
    }
}
