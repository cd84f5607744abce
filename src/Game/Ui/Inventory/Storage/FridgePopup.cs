namespace CoreGame;

/// <summary>A fridge above, and below it the food in the bag or, on the other tab, in the cupboard.
/// Food moves to and from the cupboard in whole stacks.</summary>
public abstract class FridgePopup : StoragePopup
{
    private readonly PushButton bagItemBtn, invCupItemBtn;
    private readonly PageGrid cupboard;

    protected FridgePopup(ItemStore fridge)
    {
        Store = fridge;
        frame.Heading.Visible = false;
        // Without the number of things in the bag, since only the food is shown
        bagItemBtn = frame.Choice("bag tab", TextDisplayHelper.DisplayUIText(UITextDisplay.BAG), showBagsItem);
        invCupItemBtn = frame.Choice("cupboard tab", TextDisplayHelper.DisplayUIText(UITextDisplay.STORAGE), showCupboardItem);
        cupboard = frame.Tray.Add(new PageGrid(12, 1, new(StoredItem.Width), 12) { Name = "cupboard", ShowsDots = false });
        frame.Tray.Add(new PageArrows(cupboard, 790));
    }

    /// <summary>The open tab: 0 for the bag, 1 for the cupboard.</summary>
    public int selectedTabIndex { get; private set; }

    protected override ItemStore Store { get; }
    protected override bool ShowsOnlyFood => true;

    public void showBagsItem() => Open(0);
    public void showCupboardItem() => Open(1);

    public override void updateInventory()
    {
        base.updateInventory();
        StoredItem.Fill(cupboard, ItemStore.Cupboard, [.. ItemStore.Cupboard.Items.Where(Store.Takes)], PutInAll);
        (itemParent.Visible, cupboard.Visible) = (selectedTabIndex == 0, selectedTabIndex == 1);
        frame.Mark(selectedTabIndex == 0 ? bagItemBtn : invCupItemBtn);
    }

    protected override bool TakeOut(InventoryItemBase item) =>
        selectedTabIndex == 0 ? base.TakeOut(item) : Store.MoveAll(item, ItemStore.Cupboard);

    private bool PutInAll(InventoryItemBase food)
    {
        if (Shown(ItemStore.Cupboard.MoveAll(food, Store))) return true;
        TellFull();
        return false;
    }

    private void Open(int tab)
    {
        selectedTabIndex = tab;
        updateInventory();
    }
}

/// <summary>The player's own fridge.</summary>
[Popup(popupName.refrigatorPopUp, Caption = "tX_kulkasTitle")]
public sealed class refrigatorPopUp() : FridgePopup(ItemStore.HomeFridge);

/// <summary>The fridge in Bu Noer's warung, which the player may use.</summary>
[Popup(popupName.refrigatorWarungPopUp, Caption = "tX_kulkasTitle")]
public sealed class refrigatorWarungPopUp() : FridgePopup(ItemStore.ShopFridge);
