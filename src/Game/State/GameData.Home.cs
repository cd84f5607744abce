namespace CoreGame;

/// <summary>Where the player lives and what is built there and in the village.</summary>
public static partial class GameData
{
    /// <summary>The home: a storeroom, two rented rooms, at last a house. The tables below are in this order.</summary>
    [Saved("KOSAN", Least = 0, Most = 3)] public static int KOSAN;
    public static readonly sceneName[] HOME_SCENE_NAME =
        [sceneName.inside_gudangPakRT, sceneName.inside_kosan01, sceneName.inside_kosan02, sceneName.inside_rumah];
    public static bool OwnsHouse => KOSAN == HOME_SCENE_NAME.Length - 1;
    /// <summary>True in the second room and in the house, which have a kitchen with place for a fridge, and a yard with a
    /// workbench.</summary>
    public static bool HasSpaciousHome => KOSAN > 1;
    /// <summary>A week's rent.</summary>
    public static readonly int[] kosanRent = [0, 100, 200, 0];
    public static readonly int[] kosanBuy = [0, 0, 0, 12000];
    /// <summary>Two pieces of furniture for each home; the house comes furnished.</summary>
    [Saved("FURNITURE_LEVEL", Least = 0, Most = 4)] public static int[,] FURNITURE_LEVEL = { { 0, 0 }, { 0, 0 }, { 0, 0 }, { 4, 4 } };

    public const int CRAFTING_PLACE_length = 3;
    /// <summary>The levels of workbench, smelter and seedbed.</summary>
    [Saved("CRAFTING_PLACE", Least = 0, Most = 2)] public static int[] CRAFTING_PLACE = new int[CRAFTING_PLACE_length];
    public static readonly int[] CRAFTING_PLACE_maxLevel = [2, 2, 2];
    [Saved("COOKING_LEVEL", Least = 0)] public static int COOKING_LEVEL;

    public const int unlockedVillageBuildingsAmount = 5;
    [Saved("UNLOCKEDVILLAGEBUILDINGS", Least = 0)] public static int[] unlockedVillageBuildings = new int[unlockedVillageBuildingsAmount];
    [Saved("ALLOWEDINTOVILLAGEHALL")] public static bool allowedIntoVillageHall;

    /// <summary>The two stages of the parents' new house.</summary>
    [Saved("PARENT_HOUSE_COMPLETE")] public static bool[] PARENT_HOUSE_COMPLETE = [false, false];
    [Saved("PARENT_MEAT_DAILY_REWARDS")] public static bool PARENT_MEAT_DAILY_REWARDS;
    [Saved("MOTHER_HAS_GIVING_FOOD_TODAY")] public static bool motherHasGivingFoodToday;
}
