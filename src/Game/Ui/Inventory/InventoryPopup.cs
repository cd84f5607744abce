namespace CoreGame;

/// <summary>A window that shows the bag. Whatever is dragged or laid into a place of the window stays in the bag until somebody takes
/// it, so nothing is lost when the window goes away.</summary>
public abstract class InventoryPopup : menuBase
{
    /// <summary>The bag's places in a row; each window puts them where it likes.</summary>
    protected readonly Row itemParent = new(10) { Name = "bag" };
    protected readonly ItemSlot[] itemSlots;
    private BagSlot[]? shownBag;
    private BagSlot? dragged;

    protected InventoryPopup(float slotWidth = ItemSlot.UsualWidth) =>
        itemSlots = [.. Enumerable.Range(0, GameData.MAX_BACKPACK_SLOT).Select(_ => itemParent.Add(new ItemSlot(this, slotWidth)))];

    public InventoryItemBase? draggedItem => itemLibrary.getBackpackItem(inventoryDragIndex);
    /// <summary>Where in the bag the dragged item lies, even when the bag has changed meanwhile; -1 while nothing is dragged.</summary>
    public int inventoryDragIndex => PlaceOf(dragged);

    /// <summary>With how full it is.</summary>
    protected static string BagTitle =>
        $"{TextDisplayHelper.DisplayUIText(UITextDisplay.BAG)} {itemLibrary.countBackpackItem()}/{GameData.BACKPACK_SLOT}";

    /// <summary>Fridges have no use for anything else.</summary>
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

    /// <summary>What the player has chosen with a tap, for the targets beside the bag; -1 for nothing.</summary>
    public virtual int chosenIndex => -1;
    /// <summary>Says what something is for.</summary>
    public virtual void Explain(string text) { }
    /// <summary>A short word about what a target has done.</summary>
    public virtual void Tell(Widget target, string text) => effectGenerator.generateEffectFromPlayer(text);

    /// <summary>The item was let go outside the interface; windows that lie over the world look who stands there.</summary>
    public virtual void detectDragObjectCollision() { }

    /// <summary>A tapped item of the bag.</summary>
    public virtual void onIconClick(InventoryItemBase item, int inventoryIndex, int amount)
    {
        if (!IsQuickBelt || tutorialManager.IsRunning(tutorialEnum.jualInstant)) return;
        var name = $"{TextLibrary.showText(item.itemName)} {GenerateExpiredText(item, inventoryIndex).Trim()}";
        _gamebase.startConversation(
            [$"{name}\n{TextLibrary.showText(item.descriptionArray)}", TextLibrary.showText("tX_inventoryInfo")],
            ["Anonim", "Anonim"], ["Normal", "Normal"], "Anonim", null);
    }

    /// <summary>A tapped free place.</summary>
    public virtual void onEmptyClick() { }

    /// <summary>The dragged item changes places with another one, or goes behind the last one.</summary>
    public virtual void swapInventory(int targetIndex)
    {
        if (BagLessons.WantsAGift || inventoryDragIndex is not (>= 0 and var from)) return;
        MoveItem(from, targetIndex);
        clearData();
        soundLibrary.playSound(soundEnum.itemDrop);
        updateInventory();
    }

    /// <summary>Empty for what never spoils.</summary>
    public static string GenerateExpiredText(InventoryItemBase item, int inventoryIndex) =>
        Freshness.Text(item, GameData.Backpack[inventoryIndex].DaysLeft);

    /// <summary>The item that the player drags or points at.</summary>
    protected static ItemTile? Pointed(Widget within)
    {
        if (App.Scenes.Current?.Interface.Dragged is ItemTile { Item: not null } held) return held;
        if (within is ItemTile { Item: not null, IsPointedAt: true } tile) return tile;
        for (var i = 0; i < within.Children.Count; i++)
            if (within.Children[i].Visible && Pointed(within.Children[i]) is { } found) return found;
        return null;
    }

    /// <summary>Follows the bag, whoever has changed it.</summary>
    protected override void Update()
    {
        base.Update();
        if (shownBag != null && !shownBag.AsSpan().SequenceEqual(GameData.Backpack)) updateInventory();
    }

    /// <summary>Where a thing lies now; each thing in the bag is a record of its own.</summary>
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
