namespace CoreGame;

/// A window that shows the bag. Whatever is dragged or laid into a place of the window stays in the bag until somebody takes
/// it, so nothing is lost when the window goes away.
public abstract class InventoryPopup : menuBase
{
    /// The bag's places in a row; each window puts them where it likes.
    protected readonly Row itemParent = new(10) { Name = "bag" };
    protected readonly ItemSlot[] itemSlots;
    private BagSlot[]? shownBag;
    private BagSlot? dragged;

    protected InventoryPopup(float slotWidth = ItemSlot.UsualWidth) =>
        itemSlots = [.. Enumerable.Range(0, GameData.MAX_BACKPACK_SLOT).Select(_ => itemParent.Add(new ItemSlot(this, slotWidth)))];

    public InventoryItemBase? draggedItem => itemLibrary.getBackpackItem(inventoryDragIndex);
    /// Where in the bag the dragged item lies, even when the bag has changed meanwhile; -1 while nothing is dragged.
    public int inventoryDragIndex => PlaceOf(dragged);

    /// With how full it is.
    protected static string BagTitle =>
        $"{TextDisplayHelper.DisplayUIText(UITextDisplay.BAG)} {itemLibrary.countBackpackItem()}/{GameData.BACKPACK_SLOT}";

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
        shownBag = [.. GameData.Backpack];
        var reserved = Tree().OfType<nonMovableItemSlot>().Select(place => place.inventoryArrayIndex).ToHashSet();
        var places = Enumerable.Range(0, itemLibrary.countBackpackItem())
            .Where(place => !reserved.Contains(place))
            .Where(place => !ShowsOnlyFood || itemLibrary.getBackpackItem(place)?.type == itemTypeEnum.consumable).ToArray();
        for (var i = 0; i < itemSlots.Length; i++)
        {
            itemSlots[i].Visible = i < GameData.BACKPACK_SLOT;
            if (i < places.Length) itemSlots[i].displayInventorySlot(itemLibrary.getBackpackItem(places[i]), places[i]);
            else itemSlots[i].displayInventorySlot(null, -1);
        }
    }

    public virtual void registerDragItem(InventoryItemBase item, int num) => dragged = GameData.Backpack[num];

    public virtual void removeDragItem()
    {
        clearData();
        updateInventory();
    }

    public bool dragItemExist() => inventoryDragIndex >= 0;

    public virtual void clearData() => dragged = null;

    /// What the player has chosen with a tap, for the targets beside the bag; -1 for nothing.
    public virtual int chosenIndex => -1;
    /// Says what something is for.
    public virtual void Explain(string text) { }
    /// A short word about what a target has done.
    public virtual void Tell(Widget target, string text) => effectGenerator.generateEffectFromPlayer(text);

    /// The item was let go outside the interface; windows that lie over the world look who stands there.
    public virtual void detectDragObjectCollision() { }

    /// A tapped item of the bag.
    public virtual void onIconClick(InventoryItemBase item, int inventoryIndex, int amount)
    {
        if (!IsQuickBelt || tutorialManager.IsRunning(tutorialEnum.jualInstant)) return;
        var name = $"{TextLibrary.showText(item.itemName)} {GenerateExpiredText(item, inventoryIndex).Trim()}";
        _gamebase.startConversation(
            [$"{name}\n{TextLibrary.showText(item.descriptionArray)}", TextLibrary.showText("tX_inventoryInfo")],
            ["Anonim", "Anonim"], ["Normal", "Normal"], "Anonim", null);
    }

    /// A tapped free place.
    public virtual void onEmptyClick() { }

    /// The dragged item changes places with another one, or goes behind the last one.
    public virtual void swapInventory(int targetIndex)
    {
        if (BagLessons.WantsAGift || inventoryDragIndex is not (>= 0 and var from)) return;
        MoveItem(from, targetIndex);
        clearData();
        soundLibrary.playSound(soundEnum.itemDrop);
        updateInventory();
    }

    /// Empty for what never spoils.
    public static string GenerateExpiredText(InventoryItemBase item, int inventoryIndex) =>
        Freshness.Text(item, GameData.Backpack[inventoryIndex].DaysLeft);

    /// The item that the player drags or points at.
    protected static ItemTile? Pointed(Widget within)
    {
        if (App.Scenes.Current?.Interface.Dragged is ItemTile { Item: not null } held) return held;
        if (within is ItemTile { Item: not null, IsPointedAt: true } tile) return tile;
        for (var i = 0; i < within.Children.Count; i++)
            if (within.Children[i].Visible && Pointed(within.Children[i]) is { } found) return found;
        return null;
    }

    /// Follows the bag, whoever has changed it.
    protected override void Update()
    {
        base.Update();
        if (shownBag != null && !shownBag.AsSpan().SequenceEqual(GameData.Backpack)) updateInventory();
    }

    /// Where a thing lies now; each thing in the bag is a record of its own.
    internal static int PlaceOf(BagSlot? thing)
    {
        for (var place = 0; place < GameData.Backpack.Length; place++)
            if (ReferenceEquals(GameData.Backpack[place], thing)) return place;
        return -1;
    }

    private static void MoveItem(int from, int to)
    {
        var bag = GameData.Backpack;
        var moved = bag[from];
        if (to >= 0) (bag[from], bag[to]) = (bag[to], moved);
        else
        {
            var last = itemLibrary.countBackpackItem() - 1;
            Array.Copy(bag, from + 1, bag, from, last - from);
            bag[last] = moved;
        }
    }
}
