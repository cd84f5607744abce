/*
 * Guards the item tables and recipes against slips in the content. The first test compares weights
 * and counts with fixed numbers, so an intended change of a table must be made here too. The
 * second gives each recipe its own ingredients and demands that the first fitting recipe of its
 * station is that same one, with Fits deciding what fits.
 */
using CoreGame;

namespace Tirovan.Tests;

public class ItemTableTests : ContentTest
{
    [Fact]
    public void Tables_have_their_full_weight()
    {
        Assert.Equal([710f, 357f, 422f, 990f, 360f, 690f], new[]
        {
            itemData.fishProbSungai, itemData.fishProbBojongLima, itemData.treasureBojongLima, itemData.vegetableProbNgidam,
            itemData.plantProbPotKecil, itemData.plantProbLandpatch,
        }.Select(Randomizer.GetTotalProbabilityValue));
        Assert.Equal(980,
            itemData.itemProbKampungHalaman.Where(row => row.objValue == (int)ItemEnum.rumputKering).Sum(row => row.probScore));
        Assert.Equal((68, 22, 17, 28), (itemData.craftingRecipesWorkbench.Length, itemData.craftingRecipesSmelter.Length,
            itemData.craftingRecipesSeedbed.Length, itemData.cookingRecipes.Length));
        Assert.Equal(ItemEnum.TubeLem, itemData.StationaryItemsList[stationaryItems.tubeLem]);
    }

    /// <summary>A station takes the first recipe that fits, so none may hide behind another.</summary>
    [Fact]
    public void Every_recipe_can_be_made()
    {
        // Recipes with a negative ingredient are not tried themselves, but they still count as a
        // possible earlier fit.
        foreach (var recipes in (craftingRecipe[][])[itemData.craftingRecipesWorkbench, itemData.craftingRecipesSmelter,
            itemData.craftingRecipesSeedbed, itemData.cookingRecipes])
            foreach (var recipe in recipes.Where(recipe => recipe.recipeIngredients.All(ingredient => ingredient >= 0)))
                Assert.Same(recipe, recipes.First(other => Fits(other, recipe.recipeIngredients)));
    }

    private static bool Fits(craftingRecipe recipe, int[] items)
    {
        // Each ingredient uses up an item: a recipe for two eggs does not fit an egg and a bread,
        // though both lists have two entries.
        var left = items.ToList();
        return recipe.recipeIngredients.Length == items.Length && recipe.recipeIngredients.All(ingredient =>
        {
            var found = left.FindLastIndex(item => item == ingredient || itemData.validateItemGroup(item, ingredient));
            if (found >= 0) left.RemoveAt(found);
            return found >= 0;
        });
    }
}
