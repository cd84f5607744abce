namespace CoreGame;

/// Changes to one kind of thing, wherever the player keeps it.
public static partial class DataLoader
{
    /// Every piece becomes another thing, which keeps as long.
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
