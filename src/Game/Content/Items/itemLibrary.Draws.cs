using ProbItem = CoreGame.Randomizer.ProbItem<int>;

namespace CoreGame;

/// <summary>Random draws: what is found, caught, wished for and won.</summary>
public sealed partial class itemLibrary
{
    private const float common = 99, rareForTheLuckiest = 0.1f;

    /// <summary>Draws one entry of a table by its weight, unless rarity is ignored. Luck decides which rows can be drawn at all.</summary>
    public static int GetRandomItem(float skillLevel, float maxLevel, ProbItem[] map, bool ignoreRarity, bool ignoreLevel)
    {
        if (map.Length == 0) return (int)ItemEnum.none;
        var rows = ignoreLevel ? map : WithinReach(map, skillLevel);
        return ignoreRarity ? Any(rows).objValue : Randomizer.GetRandomBetween(0, Randomizer.GetTotalProbabilityValue(rows), rows);
    }

    /// <summary>Draws one entry by its weight. The same seed draws the same entry; -1 stands for any seed.</summary>
    public static int getSeededRandomItem(ProbItem[] map, int seedNumber)
    {
        var seed = seedNumber == -1 ? App.Random.Next() : seedNumber;
        var left = Randomizer.GetTotalProbabilityValue(map) * new Random(seed).NextDouble();
        foreach (var row in map.OrderByDescending(row => row.probScore))
            if ((left -= row.probScore) <= 0) return row.objValue;
        return -1;
    }

    public static int getNextRandomSeed(int source) => source < 0 ? App.Random.Next() : source == int.MaxValue ? 0 : source + 1;

    /// <summary>The rows that can be drawn with this luck. Beginners find only common things; with more luck rare things are added,
    /// and at the highest level the most common ones become rare.</summary>
    public static ProbItem[] WithinReach(ProbItem[] map, float luck)
    {
        var least = luck switch { 0 => 90, 1 => 50, 2 => 25, 3 => 15, _ => 0 };
        ProbItem[] rows = [.. map.Where(row => row.probScore >= least)];
        if (luck >= GameData.MAX_STAT_LEVEL)
            return [.. rows.Select(row => row.probScore < common ? row : row with { probScore = row.probScore * rareForTheLuckiest })];
        return rows.Length > 0 ? rows : Commonest(map);
    }

    private static ProbItem[] Commonest(ProbItem[] map)
    {
        var most = map.Max(row => row.probScore);
        return [.. map.Where(row => row.probScore == most)];
    }

    private static T Any<T>(IReadOnlyList<T> choices) => choices[App.Random.Next(choices.Count)];
}
