/*
 * Lays out the bag as a grid of item slots beside a card, with a row of actions and the tools, and
 * remembers which item the player has chosen. Taps on items set or clear the choice or, while the
 * arrows are on, name the place to move it to. Update then drops a choice that has left the bag,
 * marks the slots, and rewrites the card when the thing pointed at, the choice or the moving state
 * has changed. updateInventory forgets what the card last told, so the next Update writes it anew.
 */
namespace CoreGame;

/// <summary>The bag, what can be done with the things in it, and the player's tools.</summary>
[Popup(popupName.bagPopup)]
public sealed partial class bagPopUp : InventoryPopup
{
    /// <summary>
    /// Half is the width of five slots with the gaps between them: (124 + 14) * 5 - 14 = 676. The
    /// last gap is taken off because no slot follows it.
    /// </summary>
    private const float SlotWidth = 124, Gap = 14, Half = (SlotWidth + Gap) * SlotsInRow - Gap;
    private const float TargetWidth = 104;
    private const int SlotsInRow = 5;
    /// <summary>
    /// The grid and the card are centred at -360 and 360 (676 / 2 + 22), which leaves 44 between
    /// them.
    /// </summary>
    private const float Left = -Half / 2 - 22, Right = Half / 2 + 22, Upper = 86, Lower = -200;
    private static readonly TextStyle captionStyle = Style.Note.Centered with { Weight = FontWeight.Bold, MaxLines = 1 };
    private readonly PanelFrame frame;
    private readonly ItemCard card;
    private readonly Row actions;
    private readonly CardButton lockedRows;
    private readonly IconButton useTarget, swapButton;
    private (Widget? Pointed, BagSlot? Chosen, bool Swaps)? told;
    /// <summary>
    /// Holds the slot and not its index: chosenIndex looks the place up afresh, so a sale or a move
    /// cannot leave an old index behind.
    /// </summary>
    private BagSlot? chosen;
    private bool swaps;

    public bagPopUp() : base(SlotWidth)
    {
        frame = AddClosable(new PanelFrame("", new(1520, 748)));
        foreach (var (row, slots) in itemSlots.Chunk(SlotsInRow).Index())
        {
            // Row 0 is the highest, at 86 + 138 = 224; row 1 lies at 86 and row 2 at -52. Column 2
            // is the middle one, so the offsets below fit five slots in a row.
            var places = frame.Add(new Widget { Position = new(Left, Upper + (1 - row) * (SlotWidth + Gap)) });
            foreach (var (column, slot) in slots.Index()) places.Add(slot).Position = new((column - 2) * (SlotWidth + Gap), 0);
        }
        lockedRows = frame.Add(new CardButton(Vector2.Zero));
        card = frame.Add(new ItemCard(new(Half, SlotWidth * 3 + Gap * 2)) { Position = new(Right, Upper) });
        actions = frame.Add(new Row(68) { Position = new(Left, Lower) });
        useTarget = AddAction(new useButton(this, TargetWidth), "UIX_USE");
        AddAction(new sellButton(this, TargetWidth), "UIX_SELL");
        AddAction(new trashUnsortedButton(this, TargetWidth), "tX_discardItem");
        swapButton = AddAction(new IconButton("swap", showSwapInfo, TargetWidth), "tX_moveItem");
        AddTools();
    }

    internal override bool IsGlance => true;
    public override int chosenIndex => PlaceOf(chosen);

    public override void Start()
    {
        base.Start();
        showLockedRows();
        showTools();
        StartLesson();
    }

    public override void updateInventory()
    {
        base.updateInventory();
        (frame.Title, told) = (BagTitle, null);
    }

    /// <summary>A tap chooses an item; after a tap on the arrows the next tap says where it shall go.</summary>
    public override void onIconClick(InventoryItemBase item, int inventoryIndex, int amount)
    {
        if (!swaps) chosen = inventoryIndex == chosenIndex ? null : GameData.Backpack[inventoryIndex];
        else MoveChosen(inventoryIndex);
    }

    public override void onEmptyClick()
    {
        // No item lies at the target, so -1 goes on as its index. Outside a move, the tap changes
        // nothing.
        if (swaps) MoveChosen(-1);
    }

    internal override Vector2? NewsPlace => Above(useTarget);

    public override void Tell(Widget target, string text) => effectGenerator.generateEffectFromCanvas(Above(target), text);

    private static Vector2 Above(Widget target) => target.ToCanvas(new(0, 80));

    protected override void Update()
    {
        base.Update();
        // Comes before the marks and the card, which need a valid choice. Without a chosen item
        // there is nothing to move, so the arrows go off too.
        if (chosenIndex < 0) (chosen, swaps) = (null, false);
        swapButton.Chosen = swaps;
        foreach (var slot in itemSlots) slot.Chosen = slot.Item != null && slot.inventoryArrayIndex == chosenIndex;
        var now = (Pointed(frame) ?? PointedIn(actions) ?? PointedIn(tools), chosen, swaps);
        if (told == now) return;
        told = now;
        Describe(now.Item1);
    }

    private IconButton AddAction(IconButton button, string caption)
    {
        button.Add(new IconTextLanguage(caption, captionStyle) { Size = new(166, 40), Position = new(0, -82) });
        return actions.Add(button);
    }

    private static Widget? PointedIn(Row buttons)
    {
        for (var i = 0; i < buttons.Children.Count; i++)
            if (buttons.Children[i].IsPointedAt) return buttons.Children[i];
        return null;
    }

    /// <summary>Shows on the card what the player points at. A chosen item stays there while he looks for what to do with it.</summary>
    private void Describe(Widget? widget)
    {
        // The order decides: a pointed tool or item comes before the chosen item, and the chosen
        // item before a button's hint.
        if (swaps) card.Explain(swapButton.Icon, TextLibrary.showText("tX_chooseSwapPlace"));
        else if (widget is ToolSlot tool) card.Show(tool.Picture, tool.Title, "", tool.Text);
        else if (widget is ItemTile tile) card.Show(tile.Item!, tile.DaysLeft);
        else if (itemLibrary.getBackpackItem(chosenIndex) is { } mine) card.Show(mine, chosen!.DaysLeft);
        else if (widget is IconButton button) card.Explain(button.Icon, (button as BagTarget)?.Hint ?? TextLibrary.showText("tX_dragSwap"));
        else card.Explain(Icons.Get("bag"), TextLibrary.showText(lesson?.Request ?? "tX_generalInventoryInfo"));
    }

    private void MoveChosen(int to)
    {
        // Poses as a drag, so the item must be registered before the swap. It is not null here,
        // because the arrows stay on only with a choice.
        registerDragItem(itemLibrary.getBackpackItem(chosenIndex)!, chosenIndex);
        swapInventory(to);
        swaps = false;
    }

    private void showSwapInfo()
    {
        soundLibrary.playSound(soundEnum.click02);
        // A second press cancels the move, and a press without a chosen item leaves it off.
        swaps = !swaps && chosen != null;
    }

    /// <summary>Shows a locked area in place of the rows that the player can still get.</summary>
    private void showLockedRows()
    {
        var rows = (GameData.MAX_BACKPACK_SLOT - GameData.BACKPACK_SLOT) / SlotsInRow;
        lockedRows.Visible = rows > 0;
        lockedRows.Size = new(Half, rows * (SlotWidth + Gap) - Gap);
        // Centres the area on the lowest rows. With one row left to get, its height is 124 and its
        // y is 86 - (400 - 124) / 2 = -52, just over row 2.
        lockedRows.Position = new(Left, Upper - (SlotWidth * 3 + Gap * 2 - lockedRows.Size.Y) / 2);
        var hint = lockedRows.Add(new Row(16));
        hint.Add(new Image(Icons.Get("lock")) { Size = new(48) });
        hint.Add(new Label(TextLibrary.showText("tX_extraSlot"), Style.Note));
    }
}
