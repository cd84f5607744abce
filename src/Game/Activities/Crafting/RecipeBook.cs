namespace CoreGame;

/// <summary>Finds what a handful of things makes.</summary>
public static class RecipeBook
{
    /// <summary>The first recipe that uses up all of them, in whatever order they lie.</summary>
    public static craftingRecipe? Find(IEnumerable<craftingRecipe> recipes, int[] things, int level) =>
        recipes.FirstOrDefault(recipe => recipe.recipeIngredients.Length == things.Length && HasUseFor(recipe, things, level));

    /// <summary>Whether these things are a recipe or a part of one.</summary>
    public static bool CanBecomeSomething(IEnumerable<craftingRecipe> recipes, int[] things, int level) =>
        recipes.Any(recipe => HasUseFor(recipe, things, level));

    /// <summary>Each ingredient takes the last thing that fits it, and what is taken stays taken.</summary>
    private static bool HasUseFor(craftingRecipe recipe, int[] things, int level)
    {
        if (level < recipe.recipeRequiredLevel) return false;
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
