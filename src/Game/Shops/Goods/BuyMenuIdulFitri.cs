namespace CoreGame;

/// <summary>Candied fruit for the holiday. Each player can buy a few cups on each real day.</summary>
[Popup(popupName.buyIdulFitri)]
public sealed class BuyMenuIdulFitri() : BuyMenuItem("penjualKolak", ItemEnum.Kolak)
{
    protected override string Keeper => "penjualKolak";

    private static bool MayBuy => GameData.PLAYER_GET_CANDIED_FRUITS_BUSINESS
        || GameData.CANDIED_FRUITS_OWNED < GameData.CANDIED_FRUIT_BUY_LIMIT || DataLoader.ResetCandiedFruits();

    /// <summary>The seller has no shop name, so the title is the name of his goods.</summary>
    public override void Start()
    {
        base.Start();
        frame.Title = TextLibrary.showText(itemLibrary.Get(ItemEnum.Kolak).itemName);
    }

    public override void inventorySelected(InventoryItemBase item, int index, int coinOverride, int couponOverride)
    {
        if (!adTool.CheckForInternetConnection()) _gamebase.startConversation(TextLibrary.showText("tX_savegame_noInternetDetected"));
        else if (!MayBuy)
            _gamebase.startConversation(TextLibrary.showText("tX_CandiedFruitBuyLimit", $"{GameData.CANDIED_FRUIT_BUY_LIMIT}"));
        else base.inventorySelected(item, index, coinOverride, couponOverride);
    }

    protected override void Buy(InventoryItemBase item, Price price)
    {
        GameData.CANDIED_FRUITS_OWNED++;
        GameData.LAST_PLAYER_GET_CANDIED_FRUITS_DATE = $"{RealDate.Now.Ticks}";
        base.Buy(item, price);
    }
}
