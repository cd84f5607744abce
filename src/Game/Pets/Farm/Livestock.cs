namespace CoreGame;

/// <summary>Hens or cows: what they cost, how many the player has, and when each gives something again.</summary>
public sealed class Livestock
{
    private readonly int index;
    private readonly string nameKey;

    public static readonly Livestock Chickens = new(0, "chicken", "tX_chicken", "tX_buyChicken", soundEnum.chicken);
    public static readonly Livestock Cows = new(1, "cow", "tX_cow", "tX_buyCow", soundEnum.cow);

    private Livestock(int index, string kind, string nameKey, string buyKey, soundEnum voice) =>
        (this.index, this.nameKey, Kind, BuyKey, Voice) = (index, nameKey, kind, buyKey, voice);

    /// <summary>The look of the animal, and the word in the names of its texts, groups and points.</summary>
    public string Kind { get; }
    public string BuyKey { get; }
    public soundEnum Voice { get; }
    public string Name => TextLibrary.showText(nameKey);
    public string HouseName => TextLibrary.showText($"tX_{Kind}House");

    public int Price => GameData.FARM_PRICE[index];
    public int Most => GameData.FARM_MAX_AMMOUNT[index];
    public int Days => GameData.FARM_REWARDS_DAYS[index];
    public InventoryItemBase Product => itemLibrary.instance.ReferenceItemList[GameData.FARM_ITEM_REWARDS[index]];

    public ref int Count => ref this == Chickens ? ref GameData.CHICKEN_AMMOUNT : ref GameData.COW_AMMOUNT;
    public bool HasHouse => this == Chickens ? GameData.CHICKEN_HOUSE_COMPLETE : GameData.COW_HOUSE_COMPLETE;
    /// <summary>True when the parents' house is large enough for this kind. Each step of the house makes room for one more kind.</summary>
    public bool MayBeHoused => GameData.PARENT_HOUSE_COMPLETE[index];

    private int[] LastDay => this == Chickens ? GameData.CHICKEN_LAST_REWARDS_DAY : GameData.COW_LAST_REWARDS_DAY;
    private int[] LastWeek => this == Chickens ? GameData.CHICKEN_LAST_REWARDS_WEEK : GameData.COW_LAST_REWARDS_WEEK;

    public static Livestock Of(SceneThing thing) => SceneThing.Count(thing.Index) == Cows.index ? Cows : Chickens;

    public bool IsReady(int animal) => LastDay[animal] >= 0 && timeTool.DaysSince(LastDay[animal], LastWeek[animal]) >= Days;

    /// <summary>Counts the days of an animal from today, until it gives something again.</summary>
    public void BeginAnew(int animal) => (LastDay[animal], LastWeek[animal]) = (GameData.DAY, GameData.CURRENT_WEEK);

    public void Buy()
    {
        GameData.Spend(Price);
        BeginAnew(Count++);
    }
}
