namespace CoreGame;

/// <summary>Finds what a handful of things makes.</summary>
public static class RecipeBook
{
    /// <summary>The first recipe that uses up all of them, in whatever order they lie.</summary>
    public static craftingRecipe? Find(IEnumerable<craftingRecipe> recipes, int[] things, int level) =>
        recipes.FirstOrDefault(recipe => recipe.recipeIngredients.Length == things.Length && findMatch(recipe, things, level));

    /// <summary>Each ingredient takes the last thing that fits it, and what is taken stays taken.</summary>
    private static bool findMatch(craftingRecipe recipe, int[] things, int level)
    {
        if (level < recipe.recipeRequiredLevel) return false;
        var left = things.ToList();
        foreach (var ingredient in recipe.recipeIngredients)
        {
            var fitting = left.FindLastIndex(
                thing => ingredient >= 0 ? thing == ingredient : itemData.validateItemGroup(thing, ingredient));
            if (fitting < 0) return false;
            left.RemoveAt(fitting);
        }
        return true;
    }
}
