namespace CoreGame;

/// <summary>The bag: filled places first, then free ones, then those not bought yet.</summary>
public sealed partial class itemLibrary
{
    /// <summary>Moves all items to the front of the bag. Food keeps the days it has left.</summary>
    public static void arrangeBackpack() => GameData.Backpack = Pack(GameData.Backpack, GameData.BACKPACK_SLOT);

    public static void EmptyBagPlace(int place)
    {
        GameData.Backpack[place] = BagSlot.Free;
        arrangeBackpack();
    }

    /// <summary>Takes one piece out of a place; the other pieces stay.</summary>
    public static void TakeFromBag(int place)
    {
        TakeOne(GameData.Backpack, place);
        arrangeBackpack();
    }

    /// <summary>True for the citizens' letters, which share one place, however many there are.</summary>
    public static bool LiesInHeap(int item) => item == (int)ItemEnum.SuratWarga;

    /// <summary>True when one more piece of this item fits into the bag.</summary>
    public static bool HasBagRoomFor(int item) =>
        getAvailableBackpackSlotIndex() >= 0 || (LiesInHeap(item) && checkBackpackItem((ItemEnum)item));

    /// <summary>Puts a thing into the bag. The caller must know that there is room.</summary>
    internal static void PutInBag(BagSlot thing)
    {
        var heap = LiesInHeap(thing.Item) ? GetIndexBackpack((ItemEnum)thing.Item) : -1;
        if (heap < 0) GameData.Backpack[getAvailableBackpackSlotIndex()] = thing;
        else GameData.Backpack[heap] = thing with { Pieces = GameData.Backpack[heap].Pieces + thing.Pieces };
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

    public static int getTotalBackPackItem(ItemEnum item) => GameData.Backpack.Sum(slot => slot.Count((int)item));

    public static int GetIndexBackpack(ItemEnum target)
    {
        for (var place = 0; place < GameData.Backpack.Length; place++)
            if (GameData.Backpack[place].Item == (int)target) return place;
        return -1;
    }

    public static bool IsBackpackEmpty() => !GameData.Backpack.Any(slot => slot.HasItem);

    /// <summary>Adds the missing places to a bag from an earlier version, which was shorter.</summary>
    public static void CheckAndFixLenghtBackpack()
    {
        var missing = GameData.MAX_BACKPACK_SLOT - GameData.Backpack.Length;
        if (missing > 0) GameData.Backpack = [.. GameData.Backpack, .. Enumerable.Repeat(BagSlot.Free, missing)];
    }

    private static BagSlot[] Pack(BagSlot[] bag, int open)
    {
        var filled = Gathered([.. bag.Where(IsFilled)]);
        return [.. bag.Select((_, i) => i < filled.Length ? filled[i] : i < open ? BagSlot.Free : BagSlot.Locked)];
    }

    /// <summary>Joins letters that lie in several places in the first of these places.</summary>
    private static BagSlot[] Gathered(BagSlot[] things)
    {
        var first = Array.FindIndex(things, thing => LiesInHeap(thing.Item));
        if (first < 0 || first == Array.FindLastIndex(things, thing => LiesInHeap(thing.Item))) return things;
        things[first] = things[first] with { Pieces = things.Sum(thing => thing.Count(things[first].Item)) };
        return [.. things.Where((thing, place) => place == first || !LiesInHeap(thing.Item))];
    }

    private static void TakeOne(BagSlot[] bag, int place) =>
        bag[place] = bag[place].Pieces > 1 ? bag[place] with { Pieces = bag[place].Pieces - 1 } : BagSlot.Free;

    private static bool IsFilled(BagSlot slot) => Find(slot.Item) != null;
}
