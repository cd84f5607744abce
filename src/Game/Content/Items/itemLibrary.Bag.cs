namespace CoreGame;

/// <summary>The bag: filled places first, then free ones, then those not bought yet.</summary>
public sealed partial class itemLibrary
{
    /// <summary>Closes the gaps. Food keeps its days, since they belong to its place.</summary>
    public static void arrangeBackpack() => GameData.Backpack = Pack(GameData.Backpack, GameData.BACKPACK_SLOT);

    public static void EmptyBagPlace(int place)
    {
        GameData.Backpack[place] = BagSlot.Free;
        arrangeBackpack();
    }

    public static int countBackpackItem() => GameData.Backpack.Count(IsFilled);

    public static int getAvailableBackpackSlotIndex() =>
        Array.FindIndex(GameData.Backpack, 0, Math.Min(GameData.BACKPACK_SLOT, GameData.Backpack.Length), slot => !slot.HasItem);

    public static InventoryItemBase? getBackpackItem(int backpackIndex) =>
        backpackIndex >= 0 && backpackIndex < Math.Min(GameData.BACKPACK_SLOT, GameData.Backpack.Length)
            ? Find(GameData.Backpack[backpackIndex].Item)
            : null;

    public static bool checkBackpackItem(ItemEnum item) => GetIndexBackpack(item) >= 0;

    public static int getTotalBackPackItem(ItemEnum item) => GameData.Backpack.Count(slot => slot.Item == (int)item);

    public static int GetIndexBackpack(ItemEnum target)
    {
        for (var place = 0; place < GameData.Backpack.Length; place++)
            if (GameData.Backpack[place].Item == (int)target) return place;
        return -1;
    }

    public static bool IsBackpackEmpty() => !GameData.Backpack.Any(slot => slot.HasItem);

    /// <summary>Bags of earlier versions were shorter.</summary>
    public static void CheckAndFixLenghtBackpack()
    {
        var missing = GameData.MAX_BACKPACK_SLOT - GameData.Backpack.Length;
        if (missing > 0) GameData.Backpack = [.. GameData.Backpack, .. Enumerable.Repeat(BagSlot.Free, missing)];
    }

    private static BagSlot[] Pack(BagSlot[] bag, int open)
    {
        var filled = bag.Where(IsFilled).ToArray();
        return [.. bag.Select((_, i) => i < filled.Length ? filled[i] : i < open ? BagSlot.Free : BagSlot.Locked)];
    }

    private static bool IsFilled(BagSlot slot) => Find(slot.Item) != null;
}
