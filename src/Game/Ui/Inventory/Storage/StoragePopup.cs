/*
 * Joins one store and the bag in a window where items go both ways. Subclasses name the Store;
 * this class fills the grid from it, wires taps and drops, and keeps the card up to date. PutIn
 * moves from bag to store and TakeOut the other way, and both report success to Shown, which
 * redraws the contents. Subclasses override these two to add rules of their own.
 */
namespace CoreGame;

/// <summary>A store and the bag.
/// A tap or a drag takes an item to the other side, and a card tells about what the player points at.</summary>
public abstract class StoragePopup : InventoryPopup
{
    protected readonly StorageFrame frame;
    private ItemTile? told;

    /// <summary>A small bag has room for larger places.</summary>
    protected StoragePopup() : base(GameData.BACKPACK_SLOT <= 10 ? StoredItem.Width : 100)
    {
        frame = AddClosable(new StorageFrame(itemParent));
        // Store is read when something is dragged, not here, so a subclass may set it after this
        // constructor has run. Tiles of another store are welcome as well, such as those of the
        // cupboard shown under a fridge.
        frame.Shelf.Accepts = widget => widget is ItemSlot ? dragItemExist() : widget is StoredItem tile && tile.Store != Store;
        frame.Shelf.Received += widget =>
        {
            // A stored tile already knows its move, so a click does the work of the drop.
            if (widget is ItemSlot) onIconDropOnCupboard();
            else widget.Click();
        };
        frame.Tray.Accepts = widget => widget is StoredItem tile && tile.Store == Store;
        frame.Tray.Received += widget => widget.Click();
    }

    /// <summary>The store that is open.</summary>
    protected abstract ItemStore Store { get; }

    public override void updateInventory()
    {
        base.updateInventory();
        InventoryItemBase[] items = [.. Store.Items];
        // Fill keeps the old tiles, with their old callbacks, while the items are the same. The
        // callback therefore relies only on the popup's current state and the item it is given.
        StoredItem.Fill(frame.Grid, Store, items, item =>
        {
            // Shown refreshes first, so the slot searched for next already holds the item. The
            // refresh may also replace the very tile whose click is still running.
            if (!Shown(TakeOut(item))) return false;
            Array.FindLast(itemSlots, slot => slot.Item == item)?.Land();
            return true;
        });
        // The saved number counts the entries in the fridge, not the pieces in each stack.
        if (Store == ItemStore.HomeFridge) GameData.CURRENT_CAPACITY_FRIDGE = items.Length;
        if (Store == ItemStore.ShopFridge) GameData.CURRENT_CAPACITY_FRIDGE_WARUNG = items.Length;
        frame.Places = Store.MostKinds;
        frame.Title = Store.KeepsFresh
            ? $"{TextLibrary.showText("tX_kulkasTitle")} {items.Length}/{Store.MostKinds}"
            : TextDisplayHelper.DisplayUIText(UITextDisplay.STORAGE);
        frame.Heading.Text = BagTitle;
        // Done even if the pointer has not moved, because the tile or its days left may have
        // changed; Update reacts only to a different tile.
        Describe(Pointed(frame));
    }

    public override void onIconClick(InventoryItemBase item, int inventoryIndex, int amount) => PutIn(inventoryIndex);

    public virtual void onIconDropOnCupboard() => PutIn(inventoryDragIndex);

    /// <summary>Moves an item into the bag. Returns false when there is no room for it.</summary>
    protected virtual bool TakeOut(InventoryItemBase item)
    {
        if (Store.Take(item)) return true;
        Tell(TextLibrary.showText("tX_noRoomInBag"));
        return false;
    }

    /// <summary>Shows the new contents when something has moved. Returns `hasMoved`.</summary>
    protected bool Shown(bool hasMoved)
    {
        // Callers pass the move itself as the argument, so it has already happened or failed here.
        if (!hasMoved) return false;
        updateInventory();
        LetterGuide.LeadOn();
        return true;
    }

    protected void TellFull() => Tell(TextLibrary.showText("tX_insufficientRefrigator", $"{Store.MostKinds}"));

    private void Tell(string words) => _gamebase._noticeManager.instantiateNotice("selfnotice", words);

    protected override void Update()
    {
        base.Update();
        // `is var` always matches and only names the value; the card is rewritten just when the
        // pointed tile changes.
        if (Pointed(frame) is var now && now != told) Describe(now);
    }

    protected virtual void PutIn(int place)
    {
        // An empty place or an item that this store does not take is ignored without a notice. The
        // notice below is for a Put that fails.
        if (itemLibrary.getBackpackItem(place) is not { } item || !Store.Takes(item)) return;
        if (Shown(Store.Put(place))) frame.Grid.Children.Cast<StoredItem>().FirstOrDefault(tile => tile.Item == item)?.Land();
        else TellFull();
    }

    private void Describe(ItemTile? tile)
    {
        told = tile;
        // Cold tiles pass null in place of their days left.
        if (tile != null) frame.Card.Show(tile.Item!, tile.IsCold ? null : tile.DaysLeft);
        else if (Store.KeepsFresh) frame.Card.Explain(Icons.Get("fridge"), TextLibrary.showText("tX_fridgeInfo"));
        else frame.Card.Explain(Icons.Get("app-cupboard"), TextLibrary.showText("tX_cupboardInfo"));
    }
}
