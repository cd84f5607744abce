/*
 * Sells bag sizes above the present one, up to the maximum. A click on a row asks for
 * confirmation, and `Buy` then takes the money, enlarges the bag and rebuilds the rows. Sizes and
 * prices are all reckoned from `GameData.BACKPACK_SLOT`, so the list must be rebuilt whenever that
 * changes.
 */
namespace CoreGame;

/// <summary>Pak Tatang sews more pockets onto the bag.</summary>
[Popup(popupName.UpgradeBagPopup)]
public sealed class UpgradeBagPopup : menuBase
{
    private const int Step = 5, PricePerStep = 1000;
    private readonly ShopFrame frame;

    public UpgradeBagPopup()
    {
        frame = AddClosable(new ShopFrame(TextDisplayHelper.DisplayUIText(UITextDisplay.UPGRADEBAG)));
        frame.Keeper.Add(new PortraitView(NPCPortraitLibrary.LookOf(nameof(NPCAlias.PakTatang)), expressionOption.Happy));
    }

    public override void Start()
    {
        base.Start();
        TatangPopup.AddTabs(frame, popupName.UpgradeBagPopup);
        if (GameData.localApartments.Count > 0)
            frame.Button(TextLibrary.showText("tX_apartmenteditor_furniture"), callSellFurniture, ButtonKind.Other);
        refreshPopup();
    }

    public void refreshPopup()
    {
        frame.Rows.Clear();
        frame.Greeting =
            TextLibrary.showText(GameData.BACKPACK_SLOT < GameData.MAX_BACKPACK_SLOT ? "tX_tatangPockets" : "tX_tatangNoPockets");
        // The price grows by 1000 for each 5 places added. With 10 places and a maximum of 20, the
        // rows offer 15 for 1000 and 20 for 2000. At the maximum, the loop adds no row and only
        // the greeting is left.
        for (var size = GameData.BACKPACK_SLOT + Step; size <= GameData.MAX_BACKPACK_SLOT; size += Step)
        {
            var (places, price) = (size, (size - GameData.BACKPACK_SLOT) / Step * PricePerStep);
            var row = frame.Rows.Add(new ShopRow(frame.Rows.RowWidth, Icons.Get("bag"), TextLibrary.showText("tX_upgradeBag", $"{places}"),
                TextLibrary.showText("tX_morePlaces", $"{places - GameData.BACKPACK_SLOT}"), () => inventorySelected(price, places)));
            row.Show(new Amount("coin", price) { Color = GameData.money < price ? Style.Loss : null });
        }
    }

    private void inventorySelected(int price, int upgradeToSlot)
    {
        var panel = Add(new ConfirmationPanel(TextLibrary.showText("tX_areYouSureUpgrade", $"{upgradeToSlot}", $"{price}"),
            () => Buy(price, upgradeToSlot)));
        // A row that is too expensive can still be clicked; the refusal appears in the panel.
        if (GameData.money < price) panel.Refuse(TextLibrary.showText("tX_noMoneyUpgrade"));
    }

    private void Buy(int price, int upgradeToSlot)
    {
        soundLibrary.playSound(soundEnum.money);
        GameData.Spend(price);
        // The new size must be set before the two calls below, because `refreshPopup` reads it to
        // work out the next offers.
        GameData.BACKPACK_SLOT = upgradeToSlot;
        itemLibrary.arrangeBackpack();
        refreshPopup();
    }

    private void callSellFurniture() => _popupmanager.InstantiatePopup(popupName.sell, apartmentItemType.Furniture);
}
