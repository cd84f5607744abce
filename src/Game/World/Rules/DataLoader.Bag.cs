namespace CoreGame;

/// <summary>What comes into the bag and leaves it.</summary>
public static partial class DataLoader
{
    /// <summary>Puts an item into the bag or, when that is full, into the cupboard.
    /// Food keeps its full time unless days are given.</summary>
    public static void addItem(InventoryItemBase item, int expiredDay = -1)
    {
        if (item.type is itemTypeEnum.nonInteractable or itemTypeEnum.unused) return;
        itemLibrary.CheckAndFixLenghtBackpack();
        itemLibrary.arrangeBackpack();
        var daysLeft = item.type != itemTypeEnum.consumable ? 0 : expiredDay > 0 ? expiredDay : item.expiredDay;
        if (itemLibrary.HasBagRoomFor(item.libraryIndex))
        {
            itemLibrary.PutInBag(new(item.libraryIndex, daysLeft));
            return;
        }
        ItemStore.Cupboard.Add(item, daysLeft);
        gameBase.instance?._noticeManager.instantiateNotice("inventoryfull", item);
    }

    public static void removeBackpackItemFromIndex(int index) => itemLibrary.TakeFromBag(index);

    /// <summary>Replaces every piece of one item by another item, which keeps as long.</summary>
    public static void swapItem(ItemEnum originalItemIndex, ItemEnum swappedItemIndex)
    {
        var (before, after) = ((int)originalItemIndex, (int)swappedItemIndex);
        foreach (var bag in (BagSlot[][])[GameData.Backpack, GameData.PetBackpack])
            for (var i = 0; i < bag.Length; i++)
                if (bag[i].Item == before) bag[i] = bag[i] with { Item = after };
        foreach (var (pieces, days) in itemLibrary.Stores.Where(store => store.Items[before] > 0))
        {
            var all = pieces[before] + pieces[after];
            days[after] = (days[before] * pieces[before] + days[after] * pieces[after]) / all;
            (pieces[before], days[before], pieces[after]) = (0, 0, all);
        }
        itemLibrary.arrangeBackpack();
    }
}
