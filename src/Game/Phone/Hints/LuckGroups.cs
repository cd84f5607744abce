using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// <summary>Tells how much luck the player needs for the things of a table. Uses the same rules as the draw.</summary>
public static class LuckGroups
{
    public const int Luckiest = 5;

    /// <summary>The levels at which an item can be drawn, from low to high.</summary>
    public static int[] LevelsOf(int item, ProbItem[] table) =>
        [.. Enumerable.Range(0, Luckiest + 1).Where(luck => itemLibrary.WithinReach(table, luck).Any(row => row.objValue == item))];

    /// <summary>The items of a table, grouped by the least luck that finds them. Items that are almost never drawn are left out.</summary>
    public static IEnumerable<IGrouping<int, int>> Of(ProbItem[] table) =>
        table.Where(row => row.probScore >= 1).Select(row => row.objValue).Distinct().GroupBy(item => LevelsOf(item, table)[0]);

    public static string Name(object level) => $"{TextLibrary.showText("tX_luck")} {level}";
}
