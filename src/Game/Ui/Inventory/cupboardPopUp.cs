/*
 * Shows the bag beside the contents of the cupboard and moves things between them. Taps and drops
 * on the shelf both end in Store, and a successful move redraws both sides through
 * updateInventory.
 */
namespace CoreGame;

/// The cupboard at home: a tap or a drop puts things in, a tap takes them out.
[Popup(popupName.cupboard)]
public sealed class cupboardPopUp : InventoryPopup
{
    private readonly StorageFrame frame;

    public cupboardPopUp()
    {
        frame = Add(new StorageFrame(TextDisplayHelper.DisplayUIText(UITextDisplay.STORAGE), itemParent));
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        // Refuses a slot that is pulled while no item is registered as dragged, since the drop
        // reads inventoryDragIndex.
        frame.Shelf.Accepts = widget => widget is ItemSlot && dragItemExist();
        frame.Shelf.Received += _ => onIconDropOnCupboard();
    }

    public override void updateInventory()
    {
        base.updateInventory();
        refreshCupBoard();
    }

    public void refreshCupBoard()
    {
        frame.Grid.Clear();
        // The stored item gets updateInventory as its callback, so that the bag can be redrawn
        // too.
        foreach (var item in ItemStore.Cupboard.Items) frame.Grid.Add(new StoredItem(ItemStore.Cupboard, item, updateInventory));
    }

    public override void onIconClick(InventoryItemBase item, int inventoryIndex, int amount) => Store(inventoryIndex);

    public void onIconDropOnCupboard() => Store(inventoryDragIndex);

    private void Store(int place)
    {
        if (ItemStore.Cupboard.Put(place)) updateInventory();
    }
}
