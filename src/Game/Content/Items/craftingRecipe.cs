namespace CoreGame;

/// <summary>What a station makes of what. An ingredient below 0 stands for any one item of an `ItemGroupEnum`.</summary>
public sealed record craftingRecipe(
    int recipeRequiredLevel, int[] recipeResults, int[] recipeIngredients, int timeNeeded, int energyNeeded);

/// <summary>Rubbish of one kind, which recipes take for one another.</summary>
public enum ItemGroupEnum
{
    sampahKayu = -101, sampahMetal = -102, sampahKaca = -103,
}
