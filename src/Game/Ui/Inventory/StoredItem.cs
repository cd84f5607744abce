namespace CoreGame;

/// An item in the cupboard or in a fridge, with how many there are. A tap takes one out.
public class StoredItem : Button
{
    public const float Width = 112;
    private readonly ItemStore store;
    private readonly InventoryItemBase item;

    /// In place of going into the bag, `move` decides what a tap does; it is false when that cannot be.
    public StoredItem(ItemStore store, InventoryItemBase item, Action taken, Func<InventoryItemBase, bool>? move = null)
    {
        (this.store, this.item, Size, Sink) = (store, item, new(Width), 3);
        Name = itemLibrary.GetItemName((ItemEnum)item.libraryIndex);
        Add(new Image(Icons.Item(item)) { Size = new(Width * 0.72f), Position = new(0, 10) });
        Add(new CountTag($"{store.Count(item)}x", new(Width / 2, -Width / 2)));
        Clicked += () =>
        {
            soundLibrary.playSound((move ?? store.Take)(item) ? soundEnum.click01 : soundEnum.zonk);
            taken();
        };
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Slot(Size, IsHovered), Vector2.Zero);
        Freshness.Paint(painter, Box, item, store.DaysLeft(item), store.KeepsFresh);
    }
}
