namespace CoreGame;

/// Shops that pay rent to the town's leader.
public sealed partial class gameBase
{
    /// On Sundays the leader collects.
    public static bool IsRentalShopReady(string shopName) =>
        IsPlayerLeader() && GameData.DAY == (int)dayEnum.Sunday && ShopNumber(shopName) is >= 0 and var shop
            && GameData.RENTAL_SHOP_DAY[shop] > 0;

    public static void AddDayToRentalShop()
    {
        for (var shop = 0; shop < GameData.RENTAL_SHOP_DAY.Length; shop++) GameData.RENTAL_SHOP_DAY[shop]++;
    }

    /// Pays out what a shop owes for its days; the amount is 0 when it owes nothing.
    public int GetMoneyRentalShop(string shopName)
    {
        var shop = ShopNumber(shopName);
        if (shop < 0)
        {
            Log.Warn($"\"{shopName}\" is no rental shop");
            return 0;
        }
        var amount = GameData.RENTAL_SHOP_NAME[shop].Rent * GameData.RENTAL_SHOP_DAY[shop];
        GameData.money += amount;
        (GameData.RENTAL_SHOP_DAY[shop], GameData.RENTAL_SHOP_QUEST_STATUS[shop]) = (0, 1);
        return amount;
    }

    private static int ShopNumber(string shopName) => Array.FindIndex(GameData.RENTAL_SHOP_NAME, rental => rental.Shop == shopName);
}
