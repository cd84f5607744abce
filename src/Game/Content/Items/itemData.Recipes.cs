namespace CoreGame;

/// What the stations and the stove can make. The first recipe that fits is taken.
public static partial class itemData
{
    private static readonly ILookup<string, craftingRecipe> recipes = ContentFile.Read("tables/recipes.json", Recipe)
        .ToLookup(recipe => recipe.Station, recipe => recipe.Recipe);

    public static readonly craftingRecipe[]
        craftingRecipesWorkbench = [.. recipes["workbench"]], craftingRecipesSmelter = [.. recipes["smelter"]],
        craftingRecipesSeedbed = [.. recipes["seedbed"]], cookingRecipes = [.. recipes["stove"]];

    public static readonly ItemEnum[] sampahKayuItems = Items(), sampahMetalItems = Items(), sampahKacaItems = Items();

    public static bool validateItemGroup(int itemID, int itemGroup) => (ItemGroupEnum)itemGroup switch
    {
        ItemGroupEnum.sampahKayu => sampahKayuItems,
        ItemGroupEnum.sampahMetal => sampahMetalItems,
        ItemGroupEnum.sampahKaca => sampahKacaItems,
        _ => [],
    } is var members && members.Contains((ItemEnum)itemID);

    private static (string Station, craftingRecipe Recipe) Recipe(ContentRecord record) => (record.Text("station"), new(
        record.Number("level"), Things(record, "results"), Things(record, "ingredients"), record.Number("minutes"), record.Number("energy")));

    private static int[] Things(ContentRecord record, string field) => [.. record.Words(field).Select(name => Thing(record, field, name))];

    private static int Thing(ContentRecord record, string field, string name)
    {
        if (Enum.TryParse<ItemGroupEnum>(name, out var group)) return (int)group;
        if (Enum.TryParse<ItemEnum>(name, out var item)) return (int)item;
        record.Complain(field, $"there is no item {name}");
        return (int)ItemEnum.none;
    }
}
