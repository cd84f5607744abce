/*
 * Looks up named tables in two JSON files and turns their rows into typed arrays for the game's
 * static data. Both files are opened once, when the class is initialised, and kept as records by
 * name. Each public method goes through `Read`, which finds the record and lets a converter build
 * the array. `itemData` passes the name of the field being filled, so renaming such a field means
 * renaming its table too.
 */
using System.Text.Json;
using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// <summary>Hands the tables of the content files to itemData. A table that is missing is reported and stays empty.</summary>
internal static class ItemTables
{
    private const string findsFile = "tables/finds.json", listsFile = "tables/lists.json";
    private static readonly Dictionary<string, ContentRecord> finds = Open(findsFile), lists = Open(listsFile);

    /// <summary>
    /// "same" is followed for one step only: the inner `Read` converts rows and does not look for
    /// another "same".
    /// </summary>
    public static ProbItem[] Finds(string name) => Read(findsFile, finds, name, table =>
        table.Has("same") ? Read(findsFile, finds, table.Text("same"), Finds) : Finds(table));

    public static ItemEnum[] Items(string name) => Read(listsFile, lists, name, table => table.Many<ItemEnum>("items"));

    public static ItemEnum[][] Lists(string name) => Rows(name, Items);

    /// <summary>Rows of a key and the items that belong to it.</summary>
    public static Dictionary<TKey, ItemEnum[]> Lists<TKey>(string name) where TKey : struct, Enum =>
        Rows(name, (table, row) => (Key: table.AsName<TKey>("rows", row[0]) ?? default, Items(table, row[1..])))
            .DistinctBy(row => row.Key).ToDictionary();

    /// <summary>Rows of an item and the resident who gives it.</summary>
    public static (ItemEnum Item, NPCAlias Resident)[] Givers(string name) =>
        Rows(name, (table, row) => (Item(table, row[0]), table.AsName<NPCAlias>("rows", row[^1]) ?? NPCAlias.none));

    /// <summary>Rows of a weight and what can be found with it: items by name, plants by number.</summary>
    internal static ProbItem[] Finds(ContentRecord table)
    {
        // Each find in a row gets the full weight, not a share: [20, "a", 14] gives two entries of
        // weight 20. A row whose weight is 0, 101, 2.5 or text is reported and skipped.
        var found = new List<ProbItem>();
        foreach (var row in table.Rows("rows"))
            if (Whole(row[0]) is >= 1 and <= 100 and var weight)
                found.AddRange(row[1..].Select(find => new ProbItem(Whole(find) ?? (int)Item(table, find), weight)));
            else table.Complain("rows", $"{row[0].GetRawText()} is no weight from 1 to 100");
        return [.. found];
    }

    private static int? Whole(JsonElement value) =>
        value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out var number) ? number : null;

    private static T[] Rows<T>(string name, Func<ContentRecord, JsonElement[], T> make) =>
        Read<T>(listsFile, lists, name, table => [.. table.Rows("rows").Select(row => make(table, row))]);

    private static ItemEnum[] Items(ContentRecord table, JsonElement[] row) => [.. row.Select(item => Item(table, item))];

    /// <summary>
    /// An unknown name becomes `none` instead of being dropped, so the later items of a row keep
    /// their positions.
    /// </summary>
    private static ItemEnum Item(ContentRecord table, JsonElement item) => table.AsName<ItemEnum>("rows", item) ?? ItemEnum.none;

    private static T[] Read<T>(string file, Dictionary<string, ContentRecord> tables, string name, Func<ContentRecord, T[]> make)
    {
        if (!tables.TryGetValue(name, out var table))
        {
            ContentProblems.Add(file, name, "name", "there is no such table");
            return [];
        }
        var made = make(table);
        if (made.Length == 0) table.Complain(table.Fields.Last(), "the table is empty");
        // Must follow `make`, since fields count as read only once the converter has asked for
        // them.
        table.ReportUnread();
        return made;
    }

    private static Dictionary<string, ContentRecord> Open(string file)
    {
        var tables = new Dictionary<string, ContentRecord>();
        foreach (var table in ContentFile.Records(file)) table.Enter(tables, table.Text("name"), table);
        return tables;
    }
}
