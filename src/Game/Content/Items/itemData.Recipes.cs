/*
 * Reads the recipe table once, when the class is initialised, and shares its records out among the
 * stations. Each array keeps the order of the file, which decides the recipe taken when several
 * fit.
 */
namespace CoreGame;

/// <summary>What the stations and the stove can make. The first recipe that fits is taken.</summary>
public static partial class itemData
{
    internal enum Station { workbench, smelter, seedbed, stove }

    /// <summary>
    /// Must stand above the arrays below, since static fields are filled in textual order. A
    /// station without recipes gives an empty array.
    /// </summary>
    private static readonly ILookup<Station, craftingRecipe> recipes = ContentFile.Read("tables/recipes.json", Recipe)
        .ToLookup(recipe => recipe.Station, recipe => recipe.Recipe);

    public static readonly craftingRecipe[]
        craftingRecipesWorkbench = [.. recipes[Station.workbench]], craftingRecipesSmelter = [.. recipes[Station.smelter]],
        craftingRecipesSeedbed = [.. recipes[Station.seedbed]], cookingRecipes = [.. recipes[Station.stove]];

    public static readonly ItemEnum[] sampahKayuItems = Items(), sampahMetalItems = Items(), sampahKacaItems = Items();

    /// <summary>
    /// A number outside the three groups has no members, so the answer is false.
    /// </summary>
    public static bool validateItemGroup(int itemID, int itemGroup) => (ItemGroupEnum)itemGroup switch
    {
        ItemGroupEnum.sampahKayu => sampahKayuItems,
        ItemGroupEnum.sampahMetal => sampahMetalItems,
        ItemGroupEnum.sampahKaca => sampahKacaItems,
        _ => [],
    } is var members && members.Contains((ItemEnum)itemID);

    internal static (Station Station, craftingRecipe Recipe) Recipe(ContentRecord record)
    {
        record.Needs("station", "ingredients", "results", "minutes", "energy");
        return (record.One<Station>("station"), new(record.Number("level"),
            [.. record.Many<ItemEnum>("results").Select(item => (int)item)], [.. record.Words("ingredients").Select(Ingredient)],
            record.Number("minutes"), record.Number("energy")));

        // Groups are tried before items, so a name found in both enums means the group. Case
        // matters here.
        int Ingredient(string name) =>
            Enum.TryParse<ItemGroupEnum>(name, out var group) ? (int)group : (int)record.Item("ingredients", name);
    }
}
