/*
 * Moves food between one fridge, fixed for the life of the window by the subclass, and either the
 * bag or the cupboard. The fridge stays visible on both tabs; Open swaps only what lies below it.
 * Food from the bag goes in through Store, by tap or by drop, while food from the cupboard goes
 * through the action given to its StoredItem. Both ways end in Refuse when the fridge does not
 * accept the food, and updateInventory rebuilds both grids from the stores.
 */
namespace CoreGame;

/// A fridge above, and below it the food in the bag or, on the other tab, in the cupboard.
public abstract class FridgePopup : InventoryPopup
{
    private readonly ItemStore fridge;
    private readonly StorageFrame frame;
    private readonly PushButton bagItemBtn, invCupItemBtn;
    private readonly PageGrid cupboard;

    protected FridgePopup(ItemStore fridge)
    {
        this.fridge = fridge;
        frame = Add(new StorageFrame(TextLibrary.showText("tX_kulkasTitle"), itemParent));
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        frame.Shelf.Accepts = widget => widget is ItemSlot && dragItemExist();
        frame.Shelf.Received += _ => Store(inventoryDragIndex);

        frame.Heading.Visible = false;
        var tabs = frame.Add(new Row(16) { Position = new(0, -224) });
        bagItemBtn = tabs.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.BAG), showBagsItem) { Size = new(240, 68) });
        invCupItemBtn = tabs.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.STORAGE), showCupboardItem, ButtonKind.Other) { Size = new(240, 68) });
        // Hidden at first to match selectedTabIndex 0, because the constructor does not call Open.
        cupboard = frame.Add(new PageGrid(11, 1, new(StoredItem.Width), 12) { Name = "cupboard", Position = new(0, -334), Visible = false });
        frame.Add(new PageArrows(cupboard, 770) { Position = cupboard.Position });
    }

    /// 0 the bag, 1 the cupboard.
    public int selectedTabIndex { get; private set; }

    /// <summary>
    /// Makes the base class leave out everything but consumables. Slots then close up but keep the
    /// real bag index: with food at places 1 and 4, the second slot passes 4 to Store, not 1.
    /// </summary>
    protected override bool ShowsOnlyFood => true;

    public void showBagsItem() => Open(0);
    public void showCupboardItem() => Open(1);

    public override void updateInventory()
    {
        base.updateInventory();
        frame.Grid.Clear();
        cupboard.Clear();
        // The tab is read while the tiles are built, so a tab change needs a redraw to give them
        // the right action: none on the bag tab, a move to the cupboard on the other.
        foreach (var item in fridge.Items)
            frame.Grid.Add(new StoredItem(fridge, item, updateInventory, selectedTabIndex == 0 ? null : food => fridge.MoveAll(food, ItemStore.Cupboard)));
        // Refuse returns false, so a failed move shows the notice and still reports failure to the
        // tile.
        foreach (var item in ItemStore.Cupboard.Items.Where(fridge.Takes))
            cupboard.Add(new StoredItem(ItemStore.Cupboard, item, updateInventory, food => ItemStore.Cupboard.MoveAll(food, fridge) || Refuse()));
        // Any store other than HomeFridge is counted as the shop's, so a subclass with a third
        // store would overwrite that number.
        if (fridge == ItemStore.HomeFridge) GameData.CURRENT_CAPACITY_FRIDGE = frame.Grid.Children.Count;
        else GameData.CURRENT_CAPACITY_FRIDGE_WARUNG = frame.Grid.Children.Count;
    }

    public override void onIconClick(InventoryItemBase item, int inventoryIndex, int amount) => Store(inventoryIndex);

    private void Open(int tab)
    {
        selectedTabIndex = tab;
        (bagItemBtn.Kind, invCupItemBtn.Kind) = tab == 0 ? (ButtonKind.Main, ButtonKind.Other) : (ButtonKind.Other, ButtonKind.Main);
        (itemParent.Visible, cupboard.Visible) = (tab == 0, tab == 1);
        frame.Below = tab == 0 ? itemParent : cupboard;
        updateInventory();
    }

    private void Store(int place)
    {
        if (itemLibrary.getBackpackItem(place) is not { } item || !fridge.Takes(item)) return;
        if (fridge.Put(place)) updateInventory();
        else Refuse();
    }

    private bool Refuse()
    {
        _gamebase._noticeManager.instantiateNotice("selfnotice", TextLibrary.showText("tX_insufficientRefrigator", $"{fridge.MostKinds}"));
        return false;
    }
}

/// The player's own.
[Popup(popupName.refrigatorPopUp)]
public sealed class refrigatorPopUp() : FridgePopup(ItemStore.HomeFridge);

/// The one in Bu Noer's warung, which the player may use.
[Popup(popupName.refrigatorWarungPopUp)]
public sealed class refrigatorWarungPopUp() : FridgePopup(ItemStore.ShopFridge);
