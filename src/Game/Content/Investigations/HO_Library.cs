namespace CoreGame;

/// <summary>The clues, what they make together, and the places in which they are found.</summary>
public sealed class HO_Library : ContentLibrary
{
    private static Dictionary<HO_ItemID, HO_InventoryItem> itemData = [];

    private HO_Library() { }

    public static HO_Library Instance { get; } = new();

    /// <summary>All recipes. When two of them take the same pair, the first one counts.</summary>
    public static HO_Recipe[] RecipeData { get; private set; } = [];
    public static Investigation[] Investigations { get; private set; } = [];

    public static HO_InventoryItem GetItemData(HO_ItemID id) => itemData[id];

    protected override void Load()
    {
        itemData = [];
        ContentFile.Read("investigations/items.json", record =>
            record.Enter(itemData, record.One("name", HO_ItemID.None), new HO_InventoryItem(record)));
        RecipeData = [.. ContentFile.Read("investigations/recipes.json", record =>
            new HO_Recipe(record.One("item", HO_ItemID.None), record.Many<HO_ItemID>("combineItems"), record.Words("dialogues")))];
        Investigations = [.. Assets.List("investigations/places", "*.json")
            .Select(file => ContentFile.ReadOne(file, record => new Investigation(record))).OfType<Investigation>()];
    }
}
