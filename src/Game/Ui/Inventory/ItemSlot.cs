namespace CoreGame;

/// One place of the bag in an open window. Its item can be tapped, and dragged to wherever the window allows.
public class ItemSlot : Button
{
    public const float UsualWidth = 92;
    private readonly InventoryPopup window;
    private readonly Image icon;
    private Image? dragged;

    public ItemSlot(InventoryPopup window, float width = UsualWidth)
    {
        (this.window, Size, Sink) = (window, new(width), 3);
        icon = Add(new Image(null) { Size = new(width * 0.8f), Position = new(0, 3) });
        Accepts = widget => widget is ItemSlot && window.dragItemExist();
        Clicked += OnPointerClick;
        DragStarted += OnBeginDrag;
        Received += _ => window.swapInventory(inventoryArrayIndex);
        DragEnded += OnEndDrag;
    }

    public InventoryItemBase? Item { get; private set; }
    /// -1 while the slot shows nothing.
    public int inventoryArrayIndex { get; private set; } = -1;
    /// Marked, as what the player has chosen.
    public bool Chosen { get; set; }

    public void displayInventorySlot(InventoryItemBase? item, int indexNumber)
    {
        (Item, inventoryArrayIndex) = (item, item == null ? -1 : indexNumber);
        icon.Picture = item == null ? null : Icons.Item(item);
        Name = item == null ? "empty" : itemLibrary.GetItemName((ItemEnum)item.libraryIndex);
        Draggable = item != null;
    }

    protected virtual int DaysLeft => GameData.Backpack[inventoryArrayIndex].DaysLeft;

    protected override void Update()
    {
        icon.Opacity = dragged == null ? 1 : 0.3f;
        if (dragged != null) dragged.Position = App.Input.Pointer;
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Slot(Size, Chosen || (IsHovered && Item != null), empty: Item == null), Vector2.Zero);
        if (inventoryArrayIndex >= 0) Freshness.Paint(painter, Box, Item, DaysLeft);
    }

    protected override void Removed()
    {
        base.Removed();
        dragged?.Remove();
    }

    private void OnPointerClick()
    {
        if (Item == null) window.onEmptyClick();
        else
        {
            soundLibrary.playSound(soundEnum.click02);
            window.onIconClick(Item, inventoryArrayIndex, 1);
        }
    }

    private void OnBeginDrag()
    {
        soundLibrary.playSound(soundEnum.itemPickup);
        dragged = App.Scenes.Current!.Interface.Notices.Add(new Image(icon.Picture) { Size = icon.Size * 1.15f, Position = App.Input.Pointer });
        window.registerDragItem(Item!, inventoryArrayIndex);
    }

    /// Whoever took the item has done so by now. While the pointer is still down nobody let go: the drag was cut off.
    private void OnEndDrag(Widget? target)
    {
        dragged?.Remove();
        dragged = null;
        var isDropped = target == null && !App.Input.PointerDown && App.Scenes.Current!.Interface.At(App.Input.Pointer) == null;
        if (isDropped) window.detectDragObjectCollision();
        window.removeDragItem();
    }
}
