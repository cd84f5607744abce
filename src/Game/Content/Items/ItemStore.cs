namespace CoreGame;

/// <summary>A place that counts what lies in it: the cupboard or one of the fridges.</summary>
public sealed class ItemStore
{
    private readonly Func<int[]> counts, days;
    private readonly Func<int> mostKinds;
    private readonly bool onlyFood;

    private ItemStore(Func<int[]> counts, Func<int[]> days, Func<int> mostKinds, bool onlyFood) =>
        (this.counts, this.days, this.mostKinds, this.onlyFood) = (counts, days, mostKinds, onlyFood);

    public static readonly ItemStore Cupboard =
        new(() => GameData.INVENTORY_ITEM, () => GameData.INVENTORY_ITEM_EXPIRED, () => int.MaxValue, false);
    public static readonly ItemStore HomeFridge =
        new(() => GameData.REFRIGATOR_ITEM, () => GameData.REFRIGATOR_ITEM_EXPIRED, () => GameData.MAX_REFRIGATOR_SLOT, true);
    public static readonly ItemStore ShopFridge = new(() => GameData.REFRIGATOR_ITEM_WARUNG,
        () => GameData.REFRIGATOR_ITEM_WARUNG_EXPIRED, () => GameData.MAX_REFRIGATOR_SLOT_WARUNG, true);

    /// <summary>True for a fridge, where food does not age.</summary>
    public bool KeepsFresh => onlyFood;
    /// <summary>How many different items fit in.</summary>
    public int MostKinds => mostKinds();

    public int Count(InventoryItemBase item) => counts()[item.libraryIndex];
    /// <summary>How many days the item stays fresh. All its pieces have the same number.</summary>
    public int DaysLeft(InventoryItemBase item) => days()[item.libraryIndex];

    public IEnumerable<InventoryItemBase> Items => itemLibrary.instance.ReferenceItemList.Where(item => Count(item) > 0).Take(MostKinds);

    public bool Takes(InventoryItemBase item) => !onlyFood || item.type == itemTypeEnum.consumable;
    public bool HasRoomFor(InventoryItemBase item) => Count(item) > 0 || MostKinds == int.MaxValue || Items.Count() < MostKinds;

    /// <summary>Moves what lies in a place of the bag into this store; false when that is not possible.</summary>
    public bool Put(int bagPlace)
    {
        if (itemLibrary.getBackpackItem(bagPlace) is not { } item || !Takes(item) || !HasRoomFor(item)) return false;
        Add(item, GameData.Backpack[bagPlace].DaysLeft, GameData.Backpack[bagPlace].Pieces);
        itemLibrary.EmptyBagPlace(bagPlace);
        return true;
    }

    /// <summary>Adds pieces of an item. Fresh and old food together get the average of the days they have left.</summary>
    public void Add(InventoryItemBase item, int daysLeft, int pieces = 1)
    {
        var (index, stored) = (item.libraryIndex, Count(item));
        if (item.type == itemTypeEnum.consumable) days()[index] = (daysLeft * pieces + days()[index] * stored) / (stored + pieces);
        counts()[index] += pieces;
    }

    /// <summary>Moves all pieces of an item to another store; false when there is no room. For the average of the days they count as
    /// one piece.</summary>
    public bool MoveAll(InventoryItemBase item, ItemStore to)
    {
        if (!to.Takes(item) || !to.HasRoomFor(item)) return false;
        var (index, pieces) = (item.libraryIndex, Count(item));
        to.Add(item, DaysLeft(item));
        to.counts()[index] += pieces - 1;
        counts()[index] = days()[index] = 0;
        return true;
    }

    /// <summary>Moves one piece, or all letters at once, into the bag; false when the bag is full.</summary>
    public bool Take(InventoryItemBase item)
    {
        var index = item.libraryIndex;
        if (!itemLibrary.HasBagRoomFor(index) || Count(item) < 1) return false;
        var pieces = itemLibrary.LiesInHeap(index) ? Count(item) : 1;
        var keeps = item.type != itemTypeEnum.consumable ? 0 : days()[index] > 0 ? days()[index] : item.expiredDay;
        itemLibrary.PutInBag(new(index, keeps, pieces));
        if ((counts()[index] -= pieces) == 0) days()[index] = 0;
        return true;
    }
}
