namespace CoreGame;

/// <summary>One place on the belt of an investigation.</summary>
public sealed class HO_ItemSlot : ItemTile
{
    private readonly HO_Manager game;
    private readonly int place;
    private readonly KeyCap number;

    public HO_ItemSlot(HO_Manager game, int place) : base(104)
    {
        (this.game, this.place) = (game, place);
        number = Add(new KeyCap($"{place + 1}") { Position = new(-42, -42) });
        Accepts = widget => widget is HO_ItemSlot && widget != this && Item != null;
        Received += dragged => game.CombineItem(Clue, ((HO_ItemSlot)dragged).Clue);
        Clicked += Tell;
        DragEnded += detectDragObjectCollision;
    }

    public HO_ItemID Clue => place < game.Backpack.Count ? game.Backpack[place] : HO_ItemID.None;

    protected override (Picture?, string) Looks(InventoryItemBase item) => (Picture.Load(item.icon), ((HO_InventoryItem)item).Name);

    protected override void Update()
    {
        base.Update();
        var item = Clue == HO_ItemID.None ? null : HO_Library.GetItemData(Clue);
        if (item != Item) Item = item;
        number.Visible = item != null;
    }

    private void Tell()
    {
        if (Item is not HO_InventoryItem item) return;
        soundLibrary.playSound(soundEnum.click02);
        if (item.ClickDialogues is []) game.Popup.ShowConversation([item.Name]);
        else game.Popup.Say(item.ClickDialogues);
    }

    /// <summary>Uses the clue on the thing under the pointer. If the button is still down, the drag was interrupted and nothing
    /// happens.</summary>
    private void detectDragObjectCollision(Widget? target)
    {
        if (target != null || App.Input.PointerDown || !game.IsInPlay) return;
        // The hint's hand may lie over the thing, so it does not count as a target
        if (game.Scene.Interface.At(App.Input.Pointer) is not (null or tapIndicator)) return;
        if (game.Stage.Aim.ThingAt(game.Scene.Camera.ToWorld(App.Input.Pointer)) is HO_Interactive thing) thing.DropItem(Clue);
        else soundLibrary.playSound(soundEnum.itemDrop);
    }
}
