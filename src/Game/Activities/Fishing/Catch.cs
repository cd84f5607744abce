using static CoreGame.ItemEnum;

namespace CoreGame;

/// <summary>Chooses what is on the hook. It depends on the water, the hour, luck, the rod and what people have asked for.</summary>
public static class Catch
{
    private const int Lucky = 5, MostDraws = 200;

    private static readonly Dictionary<fishingLocation, ItemEnum[]> questFish = new()
    {
        [fishingLocation.river] = [IkanTutut, IkanTawes],
        [fishingLocation.sewer] = [IkanGupi, Yuyu],
        [fishingLocation.hole] = [IkanLele, IkanWader, IkanSepat],
        [fishingLocation.pond] = [IkanMujaer, IkanCupang],
        [fishingLocation.lake] = [kecebong, ikanBilis],
    };

    private static readonly int[][] byDayPart =
        [GameData.morningFish, GameData.dayFish, GameData.afternoonFish, GameData.nightFish, GameData.midnightFish];

    /// <summary>True when the catch is rubbish: half of the time for a beginner, and a tenth less often with each level of luck.</summary>
    public static bool isGettingGarbage(fishingLocation water) =>
        Rods.InHand != Rod.Net && water != fishingLocation.fishery && App.Random.NextSingle() < (Lucky - GameData.LUCK) / 10f;

    public static InventoryItemBase? Garbage() => Item(itemLibrary.GetRandomItem(
        GameData.LUCK, GameData.MAX_STAT_LEVEL, itemData.fishProbSampah, ignoreRarity: true, ignoreLevel: false));

    /// <summary>The fish of one catch: a single one, or two or three common ones with the net.</summary>
    public static List<InventoryItemBase> Fishes(fishingLocation water)
    {
        var (luck, count) = Rods.InHand == Rod.Net ? (0, App.Random.NextSingle() > 0.5f ? 3 : 2) : (GameData.LUCK, 1);
        return [.. Enumerable.Range(0, count).Select(_ => generateFish(water, luck)).OfType<InventoryItemBase>()];
    }

    public static InventoryItemBase? generateFish(fishingLocation water, int luckLvl)
    {
        if (forceQuestFishes(water) is >= 0 and var wanted) return Item(wanted);
        var isFarm = water == fishingLocation.fishery;
        var table = isFarm ? [.. FishFarm.Stocked] : itemData.FishIn(water);
        var anyStocked = isFarm && Rods.InHand != Rod.Net;
        int Draw() => itemLibrary.GetRandomItem(luckLvl, GameData.MAX_STAT_LEVEL, table, ignoreRarity: false, ignoreLevel: anyStocked);

        var fish = Draw();
        if (anyStocked || water == fishingLocation.bojonglima) return Item(fish);
        // When all fish of the farm are asleep at this hour, the net takes one of them all the same
        for (var draws = 0; draws < MostDraws && isTheFishBanned(fish); draws++) fish = Draw();
        return Item(fish);
    }

    /// <summary>For a lucky player every third fish is one that somebody has asked for, if it lives in this water. Otherwise -1.</summary>
    public static int forceQuestFishes(fishingLocation location)
    {
        if (GameData.LUCK < Lucky || App.Random.Next(3) != 2 || !questFish.TryGetValue(location, out var here)) return -1;
        int[] wanted =
        [
            .. from quest in QuestManager.takenDailyQuest.Concat(QuestManager.takenNgidamQuest)
               from part in quest.requirement
               where part.item.countActive < part.item.countMax && here.Contains((ItemEnum)part.item.itemID)
               select part.item.itemID,
        ];
        return wanted.Length == 0 ? -1 : wanted[App.Random.Next(wanted.Length)];
    }

    /// <summary>True when this fish does not bite now. Some fish bite only at their time of day.</summary>
    public static bool isTheFishBanned(int fishIndex)
    {
        GameData.fishBanList ??= [.. byDayPart.SelectMany(fish => fish).Distinct()];
        var awake = byDayPart.ElementAtOrDefault(GameData.daypart - dayPart.morning) ?? [];
        return GameData.fishBanList.Contains(fishIndex) && !awake.Contains(fishIndex);
    }

    /// <summary>The parts of the day in which this fish bites; empty when it bites at any time, as all fish do in the home
    /// village.</summary>
    public static dayPart[] HoursOf(int fish, fishingLocation water) => water == fishingLocation.bojonglima ? []
        : [.. byDayPart.Index().Where(part => part.Item.Contains(fish)).Select(part => dayPart.morning + part.Index)];

    public static InventoryItemBase? Item(int index) => itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(index);
}
