namespace CoreGame;

/// The bag, what can be done with the things in it, and the player's tools.
[Popup(popupName.bagPopup)]
public sealed partial class bagPopUp : InventoryPopup
{
    private const float SlotWidth = 124, Gap = 14, Half = (SlotWidth + Gap) * SlotsInRow - Gap;
    private const float TargetWidth = 104;
    private const int SlotsInRow = 5;
    private const float Left = -Half / 2 - 22, Right = Half / 2 + 22, Upper = 66, Lower = -228;
    private readonly PanelFrame frame;
    private readonly ItemCard card;
    private readonly Row actions;
    private readonly CardButton lockedRows;
    private readonly IconButton swapButton;
    private (Widget? Pointed, BagSlot? Chosen, BagSlot[] Bag)? told;
    private BagSlot? chosen;
    private bool swaps;

    public bagPopUp() : base(SlotWidth)
    {
        frame = Add(new PanelFrame(TextDisplayHelper.DisplayUIText(UITextDisplay.BAG), new(1520, 748)));
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        foreach (var (row, slots) in itemSlots.Chunk(SlotsInRow).Index())
        {
            var places = frame.Add(new Widget { Position = new(Left, Upper + (1 - row) * (SlotWidth + Gap)) });
            foreach (var (column, slot) in slots.Index()) places.Add(slot).Position = new((column - 2) * (SlotWidth + Gap), 0);
        }
        lockedRows = frame.Add(new CardButton(Vector2.Zero));
        card = frame.Add(new ItemCard(new(Half, SlotWidth * 3 + Gap * 2)) { Position = new(Right, Upper) });
        actions = frame.Add(new Row(40) { Position = new(Left, Lower) });
        actions.Add(new useButton(this, TargetWidth));
        actions.Add(new sellButton(this, TargetWidth));
        actions.Add(new trashUnsortedButton(this, TargetWidth));
        swapButton = actions.Add(new IconButton("swap", showSwapInfo, TargetWidth));
        AddTools();
    }

    public override int chosenIndex => PlaceOf(chosen);

    public override void Start()
    {
        base.Start();
        showLockedRows();
        showTools();
    }

    /// A tap chooses an item; after a tap on the arrows the next tap says where it shall go.
    public override void onIconClick(InventoryItemBase item, int inventoryIndex, int amount)
    {
        if (!swaps) chosen = inventoryIndex == chosenIndex ? null : GameData.Backpack[inventoryIndex];
        else MoveChosen(inventoryIndex);
    }

    public override void onEmptyClick()
    {
        if (swaps) MoveChosen(-1);
    }

    public override void Tell(Widget target, string text) => effectGenerator.generateEffectFromCanvas(target.ToCanvas(new(0, 80)), text);

    protected override void Update()
    {
        base.Update();
        if (chosenIndex < 0) (chosen, swaps) = (null, false);
        swapButton.Chosen = swaps;
        foreach (var slot in itemSlots) slot.Chosen = slot.Item != null && slot.inventoryArrayIndex == chosenIndex;
        var now = (Pointed(), chosen, GameData.Backpack);
        if (told == now) return;
        told = now;
        Describe(now.Item1);
    }

    /// What is dragged comes first, then what the pointer or the keyboard is at.
    private Widget? Pointed()
    {
        var place = inventoryDragIndex;
        foreach (var slot in itemSlots)
            if (slot.Item != null && (place < 0 ? slot.IsHovered || slot.IsFocused : slot.inventoryArrayIndex == place)) return slot;
        foreach (var target in actions.Children)
            if (target.IsHovered || target.IsFocused) return target;
        foreach (var tool in tools.Children)
            if (tool.IsHovered || tool.IsFocused) return tool;
        return null;
    }

    private void Describe(Widget? widget)
    {
        if (widget is ToolSlot tool) card.Show(tool.Picture, tool.Title, "", tool.Text);
        else if (widget is ItemSlot { Item: { } item } slot) card.Show(item, GenerateExpiredText(item, slot.inventoryArrayIndex));
        else if (itemLibrary.getBackpackItem(chosenIndex) is { } mine) card.Show(mine, GenerateExpiredText(mine, chosenIndex));
        else card.Show(null, "", "", widget is BagTarget target ? target.Hint
            : TextLibrary.showText(widget == swapButton ? "tX_dragSwap" : "tX_generalInventoryInfo"));
    }

    private void MoveChosen(int to)
    {
        registerDragItem(itemLibrary.getBackpackItem(chosenIndex)!, chosenIndex);
        swapInventory(to);
        swaps = false;
    }

    private void showSwapInfo()
    {
        soundLibrary.playSound(soundEnum.click02);
        swaps = !swaps && chosen != null;
    }

    /// Pockets that can still be had.
    private void showLockedRows()
    {
        var rows = (GameData.MAX_BACKPACK_SLOT - GameData.BACKPACK_SLOT) / SlotsInRow;
        lockedRows.Visible = rows > 0;
        lockedRows.Size = new(Half, rows * (SlotWidth + Gap) - Gap);
        lockedRows.Position = new(Left, Upper - (SlotWidth * 3 + Gap * 2 - lockedRows.Size.Y) / 2);
        var hint = lockedRows.Add(new Row(16));
        hint.Add(new Image(Icons.Get("lock")) { Size = new(48) });
        hint.Add(new Label(TextLibrary.showText("tX_extraSlot"), Style.Note));
    }
}
