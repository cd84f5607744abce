namespace CoreGame;

/// What a station makes of what. An ingredient below 0 stands for any one item of an `ItemGroupEnum`.
public sealed record craftingRecipe(
    int recipeRequiredLevel, int[] recipeResults, int[] recipeIngredients, int timeNeeded, int energyNeeded);

/// Rubbish of one kind, which recipes take for one another.
public enum ItemGroupEnum
{
    sampahKayu = -101, sampahMetal = -102, sampahKaca = -103,
}
