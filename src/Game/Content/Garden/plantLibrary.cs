namespace CoreGame;

/// <summary>The plants and pots of the garden, and what grows in it now.</summary>
public sealed partial class plantLibrary : ContentLibrary
{
    /// <summary>Plants with rules of their own, by their `plantID`.</summary>
    public const int Banana = 13, MoneyTree = 14, SugarCane = 15;

    private plantLibrary() { }

    public static plantLibrary instance { get; } = new();

    /// <summary>All plants, in the order of their `plantID`.</summary>
    public plantData[] ReferencePlantList { get; private set; } = [];
    /// <summary>All seeds, in the order in which they are offered.</summary>
    public ItemEnum[] Seeds { get; private set; } = [];
    public planter[] planterList { get; private set; } = [];
    /// <summary>What grows in the garden, by the number of the place. A place past the end of the list is empty.</summary>
    public List<plantSlot> plantSlotList { get; set; } = [];

    public static void resetGarden() => instance.plantSlotList = [];

    /// <summary>The `plantID` that grows from a seed. An item that is no seed grows broccoli.</summary>
    public static int GetPlantIndex(int itemIndex) =>
        Math.Max(0, Array.FindIndex(instance.ReferencePlantList, plant => (int)plant.seed == itemIndex));

    /// <summary>The `plantID` that grows from a seed. Mixed seeds grow any plant that fits the pot; with luck it is a rare one.</summary>
    public static int getPlantIDFromSeedIndex(int seedIndex, int potSize)
    {
        if (seedIndex != (int)ItemEnum.biji_random) return GetPlantIndex(seedIndex);
        var table = potSize switch
        {
            0 => itemData.plantProbPotKecil,
            1 => itemData.plantProbPotBesar,
            2 => itemData.plantProbLandpatch,
            _ => [],
        };
        return table.Length == 0 ? 0 : itemLibrary.GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL, table, false, false);
    }

    public static int getPlantCountFromGarden(int plantID) => instance.plantSlotList.Count(slot => slot.plantID == plantID);

    /// <summary>Redraws one garden place of the open scene by its number, or all of them for -1.</summary>
    public static void updateScenePlants(int slotNumber) => NumberedThings.Redraw("/gardenSlots", slotNumber);
}
