/*
 * Offers furniture, fridges and, when the shop is ready for it, a rental deal, each through a
 * popup of its own.
 */
namespace CoreGame;

/// <summary>The furniture shop's counter. If the player's home has no room for a fridge, opens the list of furniture at once.</summary>
[Popup(popupName.openingMebelPopUp, Caption = "UIX_BUY")]
public sealed class openingMebelPopUp() : CounterMenu(
    TextDisplayHelper.DisplaySceneName(nameof(sceneName.inside_tokoMebel)), TextLibrary.showText("tX_extraNPCRentalShop"))
{
    protected override string Keeper => Shopkeepers.LookOf(nameof(sceneName.inside_tokoMebel));

    public override void Start()
    {
        // Returns before base.Start, so neither the counter's own start nor the offers run in this
        // case.
        if (!GameData.HasSpaciousHome)
        {
            _popupmanager.InstantiatePopup(popupName.UpgradeFurniturePopup);
            return;
        }
        base.Start();
        Offer(Picture.Load("art/indoor/upgrades/study-3.svg"), TextLibrary.showText("tx_buyFurniture"), popupName.UpgradeFurniturePopup);
        Offer(Picture.Load("art/indoor/furniture/fridge-2.svg"), TextLibrary.showText("tx_buyKulkas"), popupName.upgradeKulkasPopUp);
        // The same name goes to the check and into the packet, so the notice concerns the shop
        // that was found ready.
        var shop = _gamebase.GetSceneName();
        if (gameBase.IsRentalShopReady(shop))
            Offer(Icons.Get("coin"), TextLibrary.showText("tX_buttonRentalShop"), popupName.generalNotice, new RentalShopPacket(shop));
    }
}
