namespace CoreGame;

/// One place of the bag in an open window. Its item can be tapped, and dragged to wherever the window allows.
public class ItemSlot : Button
{
    private const float Width = 92;
    private readonly InventoryPopup window;
    private readonly Image icon;
    private InventoryItemBase? item;
    private Image? dragged;

    public ItemSlot(InventoryPopup window)
    {
        (this.window, Size, Sink) = (window, new(Width), 3);
        icon = Add(new Image(null) { Size = new(Width * 0.8f), Position = new(0, 3) });
        Accepts = widget => widget is ItemSlot && window.dragItemExist();
        Clicked += OnPointerClick;
        DragStarted += OnBeginDrag;
        Received += _ => window.swapInventory(inventoryArrayIndex);
        DragEnded += _ => OnEndDrag();
    }

    /// -1 while the slot shows nothing.
    public int inventoryArrayIndex { get; private set; } = -1;

    public void displayInventorySlot(InventoryItemBase? item, int indexNumber)
    {
        (this.item, inventoryArrayIndex) = (item, item == null ? -1 : indexNumber);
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
        painter.Draw(Shapes.Slot(Size, IsHovered && item != null, empty: item == null), Vector2.Zero);
        if (inventoryArrayIndex >= 0) Freshness.Paint(painter, Box, item, DaysLeft);
    }

    protected override void Removed()
    {
        base.Removed();
        dragged?.Remove();
    }

    private void OnPointerClick()
    {
        if (item == null) return;
        soundLibrary.playSound(soundEnum.click02);
        window.onIconClick(item, inventoryArrayIndex, 1);
    }

    private void OnBeginDrag()
    {
        soundLibrary.playSound(soundEnum.itemPickup);
        dragged = App.Scenes.Current!.Interface.Notices.Add(new Image(icon.Picture) { Size = new(Width), Position = App.Input.Pointer });
        window.registerDragItem(item!, inventoryArrayIndex);
    }

    private void OnEndDrag()
    {
        dragged?.Remove();
        dragged = null;
        if (!IsAlive) return;
        window.detectDragObjectCollision();
        window.removeDragItem();
    }
}
