/*
 * Shows the bag together with one store at a time, picked by two values: the open tab and the
 * selected fridge. Opened turns them into an ItemStore that both the redraw and Store read, so a
 * change to either value has to end in updateInventory, or the window would show one store and
 * fill another. A tap and a drop both reach Store with an index into the bag, and a successful Put
 * draws bag and store again.
 */
namespace CoreGame;

/// The cupboard and the fridges from anywhere, on two tabs.
[Popup(popupName.CupboardInstant)]
public sealed class CupboardInstantPopup : InventoryPopup
{
    private readonly StorageFrame frame;
    private readonly TabButton invCupItemBtn, fridgeItemBtn;
    private readonly PushButton rumahBtn, warungBtn;
    private readonly Row tabs, fridges;

    public CupboardInstantPopup()
    {
        frame = Add(new StorageFrame(TextDisplayHelper.DisplayUIText(UITextDisplay.STORAGE), itemParent));
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        frame.Shelf.Accepts = widget => widget is ItemSlot && dragItemExist();
        // The slot's DragEnded handler, which forgets the dragged item, runs after this one, so
        // the index still points at the item here.
        frame.Shelf.Received += _ => Store(inventoryDragIndex);

        tabs = frame.Add(new Row(14) { Position = new(250, 510) });
        invCupItemBtn = tabs.Add(new TabButton(TextDisplayHelper.DisplayUIText(UITextDisplay.STORAGE), showCupboardItem) { Open = true });
        fridgeItemBtn = tabs.Add(new TabButton(TextLibrary.showText("tX_kulkasTitle"), showRefrigeratorItem));
        if (!HasFridge) fridgeItemBtn.Add(new Image(Icons.Get("lock")) { Size = new(44), Position = new(76, 14) });

        fridges = frame.Add(new Row(16) { Position = new(-560, -250), Visible = false });
        rumahBtn = fridges.Add(Fridge("home", "tX_fridgeHome", 0));
        warungBtn = fridges.Add(Fridge("shop", "tX_fridgeShop", 1));
    }

    /// 0 the cupboard, 1 a fridge.
    public int selectedTabIndex { get; private set; }
    /// 0 at home, 1 in the shop.
    public int selectedFridge { get; private set; }

    private static bool HasHomeFridge => GameData.KOSAN > 1;
    private static bool HasFridge => HasHomeFridge || GameData.GET_FRIDGE_ACCESS;
    /// <summary>
    /// The selected fridge counts only on tab 1: tab 0 with fridge 1 still gives the cupboard, tab
    /// 1 with fridge 1 gives ShopFridge.
    /// </summary>
    private ItemStore Opened =>
        selectedTabIndex == 0 ? ItemStore.Cupboard : selectedFridge == 0 ? ItemStore.HomeFridge : ItemStore.ShopFridge;

    public void showCupboardItem() => activateCurrentTab(0);

    public void showRefrigeratorItem()
    {
        if (!HasFridge) return;
        // Chosen anew each time the tab opens, and the home fridge wins when both are allowed.
        // With KOSAN at 1 and GET_FRIDGE_ACCESS set, the result is 1, the shop.
        selectedFridge = HasHomeFridge ? 0 : 1;
        activateCurrentTab(1);
    }

    /// Only a fridge that the player may use can be chosen.
    public void SetCurrentFridge(int fridgeIndex)
    {
        if (fridgeIndex == 0 ? !HasHomeFridge : !GameData.GET_FRIDGE_ACCESS) return;
        selectedFridge = fridgeIndex;
        updateInventory();
    }

    public override void updateInventory()
    {
        base.updateInventory();
        frame.Grid.Clear();
        foreach (var item in Opened.Items) frame.Grid.Add(new StoredItem(Opened, item, updateInventory));
        // The grid holds the food of the opened store alone, so a fridge's count may be written
        // only while that fridge is the one shown.
        if (Opened == ItemStore.HomeFridge) GameData.CURRENT_CAPACITY_FRIDGE = frame.Grid.Children.Count;
        if (Opened == ItemStore.ShopFridge) GameData.CURRENT_CAPACITY_FRIDGE_WARUNG = frame.Grid.Children.Count;
        (rumahBtn.Visible, warungBtn.Visible) = (HasHomeFridge, GameData.GET_FRIDGE_ACCESS);
        (rumahBtn.Kind, warungBtn.Kind) = selectedFridge == 0 ? (ButtonKind.Main, ButtonKind.Other) : (ButtonKind.Other, ButtonKind.Main);
    }

    public override void onIconClick(InventoryItemBase item, int inventoryIndex, int amount) => Store(inventoryIndex);

    private void activateCurrentTab(int tabIndex)
    {
        selectedTabIndex = tabIndex;
        (invCupItemBtn.Open, fridgeItemBtn.Open, fridges.Visible) = (tabIndex == 0, tabIndex == 1, tabIndex == 1);
        frame.Grid.GoTo(0);
        updateInventory();
    }

    private void Store(int place)
    {
        // An item that the opened store does not take stays in the bag without a word; the notice
        // below is for a Put that returns false.
        if (itemLibrary.getBackpackItem(place) is not { } item || !Opened.Takes(item)) return;
        if (Opened.Put(place)) updateInventory();
        else
            _gamebase._noticeManager.instantiateNotice("selfnotice",
                TextLibrary.showText("tX_insufficientRefrigator", $"{Opened.MostKinds}"));
    }

    private PushButton Fridge(string name, string text, int index) =>
        new(TextLibrary.showText(text), () => SetCurrentFridge(index), ButtonKind.Other) { Name = name, Size = new(220, 72) };
}
