namespace CoreGame;

/// <summary>Animals at the parents' house, the fish pond, the money tree. In tables of two, chickens come first, then cows.</summary>
public static partial class GameData
{
    /// <summary>Days from one egg or bucket of milk to the next.</summary>
    public static readonly int[] FARM_REWARDS_DAYS = [2, 2];
    public static readonly int[] FARM_MAX_AMMOUNT = [5, 4];
    public static readonly int[] FARM_ITEM_REWARDS = [(int)ItemEnum.Telur, (int)ItemEnum.susu];
    /// <summary>The prices of a chicken and a cow in money, and of a sacrificial goat in tickets.</summary>
    public static readonly int[] FARM_PRICE = [500, 3000, 6];

    [Saved("CHICKEN_HOUSE_COMPLETE")] public static bool CHICKEN_HOUSE_COMPLETE;
    [Saved("CHICKEN_AMMOUNT", Least = 0, Most = 5)] public static int CHICKEN_AMMOUNT;
    [Saved("CHICKEN_LAST_REWARDS_DAY", Least = -1)] public static int[] CHICKEN_LAST_REWARDS_DAY = [-1, -1, -1, -1, -1];
    [Saved("CHICKEN_LAST_REWARDS_WEEK", Least = -1)] public static int[] CHICKEN_LAST_REWARDS_WEEK = [-1, -1, -1, -1, -1];

    [Saved("COW_HOUSE_COMPLETE")] public static bool COW_HOUSE_COMPLETE;
    [Saved("COW_AMMOUNT", Least = 0, Most = 4)] public static int COW_AMMOUNT;
    [Saved("COW_LAST_REWARDS_DAY", Least = -1)] public static int[] COW_LAST_REWARDS_DAY = [-1, -1, -1, -1];
    [Saved("COW_LAST_REWARDS_WEEK", Least = -1)] public static int[] COW_LAST_REWARDS_WEEK = [-1, -1, -1, -1];

    /// <summary>The six fish in the pond.</summary>
    [Saved("FISHPROBTAMBAK")]
    public static Randomizer.ProbItem<int>[] fishProbTambak =
        [.. Enumerable.Repeat(new Randomizer.ProbItem<int>((int)ItemEnum.none, 0), 6)];

    public const int MONEY_TREE_INCOME = 1000;
}
