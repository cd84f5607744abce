/*
 * Joins two parallel lists in the game's data, items and amounts, into one stock per shop. Left
 * fills an empty stock when it is read, and Take lowers an amount.
 */
namespace CoreGame;

/// <summary>What a shop has only today.</summary>
public sealed class DayStock(Func<(List<int> Items, List<int> Amounts)> stock, Action fill)
{
    public static readonly DayStock Tatang =
        new(() => (GameData.PakTatangExtraInventory, GameData.PakTatangExtraInventoryAmount), DataLoader.generatePakTatangInventory);
    public static readonly DayStock Warung =
        new(() => (GameData.BuNoerExtraInventory, GameData.BuNoerExtraInventoryAmount), DataLoader.generateBuNoerInventory);
    public static readonly DayStock Books =
        new(() => (GameData.BookstoreExtraInventory, GameData.BookstoreExtraInventoryAmount), DataLoader.generateBookstoreInventory);

    public IEnumerable<ItemEnum> Left
    {
        get
        {
            // Sold-out goods stay in the list with amount 0, so a stock that has been bought up is
            // not filled again here.
            if (stock().Items.Count == 0) fill();
            // Fetched again, because filling may have put new lists in place.
            var (items, amounts) = stock();
            return items.Zip(amounts).Where(good => good.Second > 0).Select(good => (ItemEnum)good.First);
        }
    }

    /// <summary>Removes one piece from the stock. Does nothing for usual goods.</summary>
    public void Take(InventoryItemBase item)
    {
        var (items, amounts) = stock();
        if (items.IndexOf(item.libraryIndex) is >= 0 and var place && place < amounts.Count) amounts[place]--;
    }
}
