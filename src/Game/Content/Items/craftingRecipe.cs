namespace CoreGame;

/// <summary>What a station makes from which ingredients. An ingredient below 0 stands for any one item of an `ItemGroupEnum`.</summary>
public sealed record craftingRecipe(
    int recipeRequiredLevel, int[] recipeResults, int[] recipeIngredients, int timeNeeded, int energyNeeded);

/// <summary>Kinds of rubbish. Where a recipe names a kind, any item of it will do.</summary>
public enum ItemGroupEnum
{
    sampahKayu = -101, sampahMetal = -102, sampahKaca = -103,
}
