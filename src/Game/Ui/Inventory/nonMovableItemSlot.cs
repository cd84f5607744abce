namespace CoreGame;

/// <summary>A fixed place for one thing, such as a pot. A thing from the bag is only reserved here: it leaves the bag when the work
/// takes it, so nothing is lost when the window closes before.</summary>
public sealed class nonMovableItemSlot : Button
{
    private readonly Image iconGraphic;
    private readonly Action<nonMovableItemSlot> tapped;
    private BagSlot? reserved;

    /// <summary>`tapped` runs after the thing has been given back to the bag.</summary>
    public nonMovableItemSlot(Action<nonMovableItemSlot> tapped, float width = ItemSlot.UsualWidth)
    {
        (this.tapped, Size, Sink) = (tapped, new(width), 3);
        iconGraphic = Add(new Image(null) { Size = new(width * 0.8f), Position = new(0, 3) });
    }

    public InventoryItemBase? item { get; private set; }
    public Picture? Picture => iconGraphic.Picture;
    /// <summary>The index of the thing in the bag; -1 for none.</summary>
    public int inventoryArrayIndex => InventoryPopup.PlaceOf(reserved);

    /// <summary>Reserves a thing of the bag, or shows an empty place.</summary>
    public void displayInventorySlot(InventoryItemBase? item, int arrayNumber)
    {
        Show(item, item == null ? null : Icons.Item(item));
        reserved = item == null ? null : GameData.Backpack[arrayNumber];
        OnClick(onItemClick);
    }

    /// <summary>Shows a bare picture, such as what the work will bring.</summary>
    public void displaySprite(Picture image)
    {
        Show(null, image);
        OnClick(null);
    }

    /// <summary>Takes the thing out of the bag, because the work uses it up.</summary>
    public void Take()
    {
        if (reserved != null && inventoryArrayIndex is >= 0 and var place) itemLibrary.TakeFromBag(place);
        displayInventorySlot(null, -1);
    }

    private void onItemClick()
    {
        soundLibrary.playSound(soundEnum.click01);
        displayInventorySlot(null, -1);
        tapped(this);
    }

    private void Show(InventoryItemBase? item, Picture? image)
    {
        (this.item, iconGraphic.Picture, reserved) = (item, image, null);
        Name = item == null ? "empty" : itemLibrary.GetItemName((ItemEnum)item.libraryIndex);
    }

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Slot(Size, IsHovered && item != null, empty: iconGraphic.Picture == null), Vector2.Zero);
        if (reserved != null) Freshness.Paint(painter, Box, item, reserved.DaysLeft);
    }
}
