/*
 * Shows the cupboard or one of two fridges in a single popup opened from the phone. The tab and
 * the chosen fridge together decide Store, which the base class reads whenever it fills the grid
 * or moves an item. The tab and fridge buttons change these two values through Open, which then
 * refreshes everything. Access to each fridge comes from GameData, and the buttons follow it.
 */
namespace CoreGame;

/// <summary>The cupboard and the fridges from anywhere, on two tabs.</summary>
[Popup(popupName.CupboardInstant)]
public sealed class CupboardInstantPopup : StoragePopup
{
    private const int LessonInTheApp = 2;
    private readonly TabButton invCupItemBtn, fridgeItemBtn;
    private readonly PushButton rumahBtn, warungBtn;

    public CupboardInstantPopup()
    {
        invCupItemBtn = frame.Tab(TextDisplayHelper.DisplayUIText(UITextDisplay.STORAGE), showCupboardItem);
        fridgeItemBtn = frame.Tab(TextLibrary.showText("tX_kulkasTitle"), showRefrigeratorItem);
        // Without any fridge the tab stays visible but disabled, with a lock on it.
        fridgeItemBtn.Enabled = HasFridge;
        if (!HasFridge) fridgeItemBtn.Add(new Image(Icons.Get("lock")) { Size = new(44), Position = new(fridgeItemBtn.Size.X / 2, 20) });
        rumahBtn = frame.Choice("home", TextLibrary.showText("tX_fridgeHome"), () => SetCurrentFridge(0));
        warungBtn = frame.Choice("shop", TextLibrary.showText("tX_fridgeShop"), () => SetCurrentFridge(1));
    }

    /// <summary>The open tab: 0 for the cupboard, 1 for a fridge.</summary>
    public int selectedTabIndex { get; private set; }
    /// <summary>The chosen fridge: 0 at home, 1 in the shop.</summary>
    public int selectedFridge { get; private set; }

    internal override bool IsGlance => true;

    /// <summary>
    /// Worked out anew at each read, so a change of tab or fridge reaches the base class without
    /// further wiring, but the grid shows it only after updateInventory.
    /// </summary>
    protected override ItemStore Store =>
        selectedTabIndex == 0 ? ItemStore.Cupboard : selectedFridge == 0 ? ItemStore.HomeFridge : ItemStore.ShopFridge;

    private static bool HasFridge => GameData.HasSpaciousHome || GameData.GET_FRIDGE_ACCESS;

    public override void Start()
    {
        base.Start();
        if (!tutorialManager.IsRunning(tutorialEnum.CupboardInstant)) return;
        tutorialManager.startTutorial(tutorialEnum.CupboardInstant, LessonInTheApp);
    }

    /// <summary>Goes back to the phone, as every app does, except in tutorials.</summary>
    protected override void GoBack()
    {
        if (_gamebase.tutorialIsRunning || TutorialManagerGlobal.isRunning) base.GoBack();
        else backToCellphone();
    }

    public void showCupboardItem() => Open(0, selectedFridge);

    /// <summary>
    /// Opens the home fridge if there is one, otherwise the shop's. Does nothing when the tab is
    /// already open, so pressing it again keeps the shop fridge chosen instead of jumping back to
    /// the home one.
    /// </summary>
    public void showRefrigeratorItem()
    {
        if (HasFridge && selectedTabIndex != 1) Open(1, GameData.HasSpaciousHome ? 0 : 1);
    }

    /// <summary>Only a fridge that the player may use can be chosen.</summary>
    public void SetCurrentFridge(int fridgeIndex)
    {
        if (fridgeIndex == 0 ? GameData.HasSpaciousHome : GameData.GET_FRIDGE_ACCESS) Open(selectedTabIndex, fridgeIndex);
    }

    public override void updateInventory()
    {
        base.updateInventory();
        var isFridge = selectedTabIndex == 1;
        frame.Open(isFridge ? fridgeItemBtn : invCupItemBtn);
        (rumahBtn.Visible, warungBtn.Visible) = (isFridge && GameData.HasSpaciousHome, isFridge && GameData.GET_FRIDGE_ACCESS);
        // Runs on the cupboard tab too, where both buttons are hidden.
        frame.Mark(selectedFridge == 0 ? rumahBtn : warungBtn);
    }

    private void Open(int tab, int fridge)
    {
        (selectedTabIndex, selectedFridge) = (tab, fridge);
        // Starts on the first page, since the page reached in one store may not exist in another.
        frame.Grid.GoTo(0);
        updateInventory();
    }
}
