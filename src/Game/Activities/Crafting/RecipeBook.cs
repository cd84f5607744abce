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

    /// <summary>True when the bag, in which these things still are, holds all for a recipe that takes more than them.</summary>
    public static bool CanBecomeMore(IEnumerable<craftingRecipe> recipes, int[] things, int[] bag, int level) =>
        recipes.Any(recipe => recipe.recipeRequiredLevel <= level && recipe.recipeIngredients.Length > things.Length
            && HasUseFor(recipe, things) && CountUnused(recipe, bag) == bag.Length - recipe.recipeIngredients.Length);

    private static bool HasUseFor(craftingRecipe recipe, int[] things) => CountUnused(recipe, things) == 0;

    /// <summary>The number of things that the recipe has no use for. Each ingredient takes the last thing that fits it, and no
    /// thing is used twice.</summary>
    private static int CountUnused(craftingRecipe recipe, int[] things)
    {
        var left = things.ToList();
        foreach (var ingredient in recipe.recipeIngredients)
        {
            var fitting = left.FindLastIndex(
                thing => ingredient >= 0 ? thing == ingredient : itemData.validateItemGroup(thing, ingredient));
            if (fitting >= 0) left.RemoveAt(fitting);
        }
        return left.Count;
    }
}
