namespace CoreGame;

/// A window that shows the bag. What is dragged lies here until a target has dealt with it.
public abstract class InventoryPopup : menuBase
{
    /// The bag's places in a row; each window puts them where it likes.
    protected readonly Row itemParent = new(10) { Name = "bag" };
    protected readonly ItemSlot[] itemSlots;

    protected InventoryPopup() =>
        itemSlots = [.. Enumerable.Range(0, GameData.MAX_BACKPACK_SLOT).Select(_ => itemParent.Add(new ItemSlot(this)))];

    public InventoryItemBase? draggedItem { get; private set; }
    /// Where in the bag the dragged item lies; -1 while nothing is dragged.
    public int inventoryDragIndex { get; private set; } = -1;

    /// Fridges have no use for anything else.
    protected virtual bool ShowsOnlyFood => false;

    public override void Start()
    {
        base.Start();
        updateInventory();
    }

    public virtual void updateInventory()
    {
        itemLibrary.arrangeBackpack();
        var places = Enumerable.Range(0, itemLibrary.countBackpackItem())
            .Where(place => !ShowsOnlyFood || itemLibrary.getBackpackItem(place)?.type == itemTypeEnum.consumable).ToArray();
        for (var i = 0; i < itemSlots.Length; i++)
        {
            itemSlots[i].Visible = i < GameData.BACKPACK_SLOT;
            if (i < places.Length) itemSlots[i].displayInventorySlot(itemLibrary.getBackpackItem(places[i]), places[i]);
            else itemSlots[i].displayInventorySlot(null, -1);
        }
    }

    public virtual void registerDragItem(InventoryItemBase item, int num) => (draggedItem, inventoryDragIndex) = (item, num);

    public virtual void removeDragItem()
    {
        clearData();
        updateInventory();
    }

    public bool dragItemExist() => draggedItem != null && inventoryDragIndex >= 0;

    public virtual void clearData() => (draggedItem, inventoryDragIndex) = (null, -1);

    /// The item was let go; windows that lie over the world look who stands there.
    public virtual void detectDragObjectCollision() { }

    /// A tapped item of the bag.
    public virtual void onIconClick(InventoryItemBase item, int inventoryIndex, int amount)
    {
        if (!IsQuickBelt) return;
        var name = $"{TextLibrary.showText(item.itemName)} {GenerateExpiredText(item, inventoryIndex)}";
        _gamebase.startConversation(
            [$"{name}\n{TextLibrary.showText(item.descriptionArray)}", TextLibrary.showText("tX_inventoryInfo")],
            ["Anonim", "Anonim"], ["Normal", "Normal"], "Anonim", null);
    }

    /// The dragged item changes places with another one, or goes behind the last one.
    public virtual void swapInventory(int targetIndex)
    {
        if (inventoryDragIndex < 0) return;
        var bag = GameData.Backpack;
        var moved = bag[inventoryDragIndex];
        if (targetIndex >= 0) (bag[inventoryDragIndex], bag[targetIndex]) = (bag[targetIndex], moved);
        else
        {
            var last = itemLibrary.countBackpackItem() - 1;
            Array.Copy(bag, inventoryDragIndex + 1, bag, inventoryDragIndex, last - inventoryDragIndex);
            bag[last] = moved;
        }
        clearData();
        soundLibrary.playSound(soundEnum.itemDrop);
        updateInventory();
    }

    /// Empty for what never spoils.
    public string GenerateExpiredText(InventoryItemBase item, int inventoryIndex) =>
        item.type == itemTypeEnum.consumable ? TextLibrary.showText("tX_expireDetails", $"{DaysLeft(item, inventoryIndex)}") : "";

    protected virtual int DaysLeft(InventoryItemBase item, int inventoryIndex) => GameData.Backpack[inventoryIndex].DaysLeft;
}
