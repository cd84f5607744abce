namespace CoreGame;

/// <summary>A square with an item on it. While the item is dragged, its picture hangs at the pointer.</summary>
public abstract class ItemTile : Button
{
    private readonly Image icon;
    private readonly CountTag amount;
    private Image? dragged;

    protected ItemTile(float width)
    {
        (Size, Sink) = (new(width), 3);
        icon = Add(new Image(null) { Size = new(width * 0.76f) });
        // On a small tile a large number would hide the item
        var small = Math.Min(1, width / StoredItem.Width);
        amount = Add(new Widget { Scale = small }).Add(new CountTag("", new Vector2(width, -width) / 2 / small) { Visible = false });
        DragStarted += Lift;
        DragEnded += _ => PutDown();
    }

    public InventoryItemBase? Item
    {
        get;
        protected set
        {
            (field, Draggable) = (value, value != null);
            (icon.Picture, Name) = value == null ? (null, "empty") : Looks(value);
        }
    }

    /// <summary>The number of pieces; null shows none.</summary>
    protected int? Amount { set => (amount.Visible, amount.Text) = (value != null, $"{value}x"); }

    public Picture? Picture => icon.Picture;
    public int DaysLeft { get; protected set; }
    public bool Chosen { get; set; }
    /// <summary>True in a fridge, where food does not get older.</summary>
    public virtual bool IsCold => false;

    /// <summary>Shows with a short movement that the item has just come here.</summary>
    public void Land() => App.Tweens.Run(icon, 0.4f, 1, 0.3f, size => icon.Scale = size, Ease.OutBack);

    /// <summary>Shows the item that lies in a place of the bag.</summary>
    protected void Show(InventoryItemBase? item, BagSlot thing) =>
        (Item, DaysLeft, Amount) = (item, thing.DaysLeft, thing.Pieces > 1 ? thing.Pieces : null);

    protected virtual (Picture?, string) Looks(InventoryItemBase item) =>
        (Icons.Item(item), itemLibrary.GetItemName((ItemEnum)item.libraryIndex));

    protected override void Update() => dragged?.Position = App.Input.Pointer;

    protected override void Paint(Painter painter)
    {
        painter.Draw(Shapes.Slot(Size, IsHovered && Item != null, empty: Item == null, Chosen), Vector2.Zero);
        Freshness.Paint(painter, Box, Item, DaysLeft, IsCold);
    }

    protected override void Removed() => PutDown();

    private void Lift()
    {
        soundLibrary.playSound(soundEnum.itemPickup);
        var picture = new Image(icon.Picture) { Size = icon.Size * 1.15f, Position = App.Input.Pointer };
        (dragged, icon.Opacity) = (App.Scenes.Current!.Interface.Notices.Add(picture), 0.3f);
    }

    private void PutDown()
    {
        dragged?.Remove();
        (dragged, icon.Opacity) = (null, 1);
    }
}
