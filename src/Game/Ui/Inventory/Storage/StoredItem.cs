namespace CoreGame;

/// <summary>An item in the cupboard or in a fridge, with how many there are. Dragging it to the other side does what a tap does.</summary>
public sealed class StoredItem : ItemTile
{
    public const float Width = 112;

    /// <summary>`move` takes the item to the other side, and returns false when that is not possible.</summary>
    public StoredItem(ItemStore store, InventoryItemBase item, Func<InventoryItemBase, bool> move) : base(Width)
    {
        (Store, Item) = (store, item);
        Clicked += () => soundLibrary.playSound(move(item) ? soundEnum.click01 : soundEnum.zonk);
        CheckExpired();
    }

    public ItemStore Store { get; }
    public override bool IsCold => Store.KeepsFresh;

    /// <summary>Shows these items of a store in a grid. The tiles stay as they are while the items are the same.</summary>
    public static void Fill(PageGrid grid, ItemStore store, InventoryItemBase[] items, Func<InventoryItemBase, bool> move)
    {
        var tiles = grid.Children.Cast<StoredItem>().ToArray();
        if (tiles.Select(tile => (tile.Store, tile.Item!)).SequenceEqual(items.Select(item => (store, item))))
            foreach (var tile in tiles) tile.CheckExpired();
        else
        {
            grid.Clear();
            foreach (var item in items) grid.Add(new StoredItem(store, item, move));
            grid.Arrange();
        }
    }

    private void CheckExpired() => (Amount, DaysLeft) = (Store.Count(Item!), Store.DaysLeft(Item!));
}
