/*
 * Checks which recipe RecipeBook takes for a set of things, and how clothes and tools change a
 * WorkCost. The rows of Tables run against one list of six recipes built by Makes. A recipe's
 * result number is also its place in that list, so the expected number tells which one was taken.
 */
using CoreGame;

namespace Tirovan.Tests.Activities;

public sealed class RecipeTests
{
    private const int wood = (int)ItemGroupEnum.sampahKayu;
    private static readonly int scrap = (int)itemData.sampahKayuItems[0];

    /// <summary>Scraps stand for a whole group; of two recipes that fit the first is taken.</summary>
    public static TheoryData<int[], int, bool> Tables => new()
    {
        { [scrap, 7], 1, true }, { [7, scrap], 1, true }, { [7, 8], 2, true }, { [8, 7], 2, true }, { [9], 4, true },
        { [], -1, true }, { [7], -1, true }, { [7, 8, 9], -1, false }, { [7, 7], -1, false }, { [6], -1, false }, { [5], -1, true },
    };

    [Theory]
    [MemberData(nameof(Tables))]
    public void Things_make_the_first_recipe_that_uses_all_of_them(int[] things, int expected, bool isBeginning)
    {
        // Recipe 0 names the scrap but asks for level 2, so at level 1 the scrap goes to recipe 1
        // as wood. [5] finds nothing for the same reason, yet is a beginning, as
        // CanBecomeSomething is given no level.
        craftingRecipe[] recipes =
        [
            Makes(0, level: 2, scrap, 7), Makes(1, level: 1, wood, 7), Makes(2, level: 1, 8, 7),
            Makes(3, level: 1, 7, 8), Makes(4, level: 1, 9), Makes(5, level: 2, 5),
        ];
        Assert.Equal(expected, RecipeBook.Find(recipes, things, 1)?.recipeResults[0] ?? -1);
        Assert.Equal(isBeginning, RecipeBook.CanBecomeSomething(recipes, things));
    }

    [Theory]
    [InlineData(costume.normal, 0, 10, 5), InlineData(costume.Koki, 0, 10, 3)]
    [InlineData(costume.normal, 1, 8, 5), InlineData(costume.normal, 2, 5, 2)]
    [InlineData(costume.Koki, 2, 5, 2)]
    public void Clothes_and_tools_make_work_lighter(costume clothes, int tool, int minutes, int energy)
    {
        GameData.CURRENT_COSTUME = (int)clothes;
        // Koki here is the costume that helps, while the one worn is read from GameData.
        Assert.Equal(new(minutes, energy), new WorkCost(10, 5).With(costume.Koki, tool));
    }

    private static craftingRecipe Makes(int result, int level, params int[] ingredients) => new(level, [result], ingredients, 10, 5);
}
