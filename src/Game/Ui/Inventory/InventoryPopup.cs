namespace CoreGame;

/// <summary>A window that shows the bag. An item that the player drags or puts into the window stays in the bag until it is really taken,
/// so nothing is lost when the window closes.</summary>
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

    /// <summary>The title of the bag, with the number of its items and places.</summary>
    protected static string BagTitle =>
        $"{TextDisplayHelper.DisplayUIText(UITextDisplay.BAG)} {itemLibrary.countBackpackItem()}/{GameData.BACKPACK_SLOT}";

    /// <summary>True for fridges, which hold nothing but food.</summary>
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

    /// <summary>The index of the item that the player has chosen with a tap; -1 for none.</summary>
    public virtual int chosenIndex => -1;
    /// <summary>Tells the player what a button is for.</summary>
    public virtual void Explain(string text) { }
    /// <summary>Shows a short text about what a button has done.</summary>
    public virtual void Tell(Widget target, string text) => effectGenerator.generateEffectFromPlayer(text);

    /// <summary>Called when an item is dropped outside the interface. Windows that lie over the world look who stands there.</summary>
    public virtual void detectDragObjectCollision() { }

    /// <summary>Called when the player taps an item of the bag.</summary>
    public virtual void onIconClick(InventoryItemBase item, int inventoryIndex, int amount)
    {
        if (!IsQuickBelt || tutorialManager.IsRunning(tutorialEnum.jualInstant)) return;
        var name = $"{TextLibrary.showText(item.itemName)} {GenerateExpiredText(item, inventoryIndex).Trim()}";
        _gamebase.startConversation(
            [$"{name}\n{TextLibrary.showText(item.descriptionArray)}", TextLibrary.showText("tX_inventoryInfo")],
            ["Anonim", "Anonim"], ["Normal", "Normal"], "Anonim", null);
    }

    /// <summary>Called when the player taps a free place.</summary>
    public virtual void onEmptyClick() { }

    /// <summary>Moves the dragged item: it changes places with another one, or goes behind the last one.</summary>
    public virtual void swapInventory(int targetIndex)
    {
        if (BagLessons.WantsAGift || inventoryDragIndex is not (>= 0 and var from)) return;
        MoveItem(from, targetIndex);
        clearData();
        soundLibrary.playSound(soundEnum.itemDrop);
        updateInventory();
    }

    /// <summary>How long the item keeps; empty for items that never spoil.</summary>
    public static string GenerateExpiredText(InventoryItemBase item, int inventoryIndex) =>
        Freshness.Text(item, GameData.Backpack[inventoryIndex].DaysLeft);

    /// <summary>The item that the player drags or points at; null when there is none.</summary>
    protected static ItemTile? Pointed(Widget within)
    {
        if (App.Scenes.Current?.Interface.Dragged is ItemTile { Item: not null } held) return held;
        if (within is ItemTile { Item: not null, IsPointedAt: true } tile) return tile;
        for (var i = 0; i < within.Children.Count; i++)
            if (within.Children[i].Visible && Pointed(within.Children[i]) is { } found) return found;
        return null;
    }

    /// <summary>Shows the bag again when anything has changed it.</summary>
    protected override void Update()
    {
        base.Update();
        if (shownBag != null && !shownBag.AsSpan().SequenceEqual(GameData.Backpack)) updateInventory();
    }

    /// <summary>The index of a thing in the bag, where each thing is a record of its own; -1 when it is not there.</summary>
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
