using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// <summary>How much luck it takes to find the things of a table, according to the draw itself.</summary>
public static class LuckGroups
{
    public const int Luckiest = 5;

    /// <summary>The levels at which an item can be drawn, from low to high.</summary>
    public static int[] LevelsOf(int item, ProbItem[] table) =>
        [.. Enumerable.Range(0, Luckiest + 1).Where(luck => itemLibrary.WithinReach(table, luck).Any(row => row.objValue == item))];

    /// <summary>Each item once, under the least luck that finds it. What is next to never drawn is not promised.</summary>
    public static IEnumerable<IGrouping<int, int>> Of(ProbItem[] table) =>
        table.Where(row => row.probScore >= 1).Select(row => row.objValue).Distinct().GroupBy(item => LevelsOf(item, table)[0]);

    public static string Name(object level) => $"{TextLibrary.showText("tX_luck")} {level}";
}
