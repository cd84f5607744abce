namespace CoreGame;

/// <summary>Finds the recipe for some things.</summary>
public static class RecipeBook
{
    /// <summary>The first recipe that uses all of the things, in any order; null when there is none.</summary>
    public static craftingRecipe? Find(IEnumerable<craftingRecipe> recipes, int[] things, int level) =>
        recipes.FirstOrDefault(recipe => recipe.recipeRequiredLevel <= level
            && recipe.recipeIngredients.Length == things.Length && HasUseFor(recipe, things));

    /// <summary>True when these things are a recipe or a part of one, be it at a better station.</summary>
    public static bool CanBecomeSomething(IEnumerable<craftingRecipe> recipes, int[] things) =>
        recipes.Any(recipe => HasUseFor(recipe, things));

    /// <summary>True when the recipe has a use for each of the things. Each ingredient takes the last thing that fits it, and no
    /// thing is used twice.</summary>
    private static bool HasUseFor(craftingRecipe recipe, int[] things)
    {
        var left = things.ToList();
        foreach (var ingredient in recipe.recipeIngredients)
        {
            var fitting = left.FindLastIndex(
                thing => ingredient >= 0 ? thing == ingredient : itemData.validateItemGroup(thing, ingredient));
            if (fitting >= 0) left.RemoveAt(fitting);
        }
        return left.Count == 0;
    }
}
