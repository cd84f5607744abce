namespace CoreGame;

/// <summary>One place of the bag in an open window. Its item can be tapped, and dragged to wherever the window allows.</summary>
public class ItemSlot : ItemTile
{
    public const float UsualWidth = 92;
    private readonly InventoryPopup window;

    public ItemSlot(InventoryPopup window, float width = UsualWidth) : base(width)
    {
        this.window = window;
        Accepts = widget => widget is ItemSlot && window.dragItemExist();
        Clicked += OnPointerClick;
        DragStarted += () => window.registerDragItem(Item!, inventoryArrayIndex);
        Received += _ => window.swapInventory(inventoryArrayIndex);
        DragEnded += OnEndDrag;
    }

    /// <summary>The index of the item in the bag; -1 while the slot shows nothing.</summary>
    public int inventoryArrayIndex { get; private set; } = -1;

    public void displayInventorySlot(InventoryItemBase? item, int indexNumber)
    {
        inventoryArrayIndex = item == null ? -1 : indexNumber;
        Show(item, item == null ? BagSlot.Free : GameData.Backpack[indexNumber]);
    }

    private void OnPointerClick()
    {
        if (BagLessons.ForbidsTaps) return;
        if (Item == null) window.onEmptyClick();
        else
        {
            soundLibrary.playSound(soundEnum.click02);
            window.onIconClick(Item, inventoryArrayIndex, 1);
        }
    }

    /// <summary>Runs after a receiver has taken the item.
    /// While the pointer is still down, the drag was cut off and nothing drops.</summary>
    private void OnEndDrag(Widget? target)
    {
        var isDropped = target == null && !App.Input.PointerDown && App.Scenes.Current!.Interface.At(App.Input.Pointer) == null;
        if (isDropped) window.detectDragObjectCollision();
        window.removeDragItem();
    }
}
