namespace CoreGame;

/// Shops that pay rent to the town's leader.
public sealed partial class gameBase
{
    /// Pays out what a shop owes for its days; the amount is 0 when it owes nothing.
    public int GetMoneyRentalShop(string shopName)
    {
        var shop = Array.FindIndex(GameData.RENTAL_SHOP_NAME, rental => rental.Shop == shopName);
        if (shop < 0)
        {
            Log.Warn($"\"{shopName}\" is no rental shop");
            return 0;
        }
        var amount = GameData.RENTAL_SHOP_NAME[shop].Rent * GameData.RENTAL_SHOP_DAY[shop];
        GameData.money += amount;
        GameData.RENTAL_SHOP_DAY[shop] = 0;
        GameData.RENTAL_SHOP_QUEST_STATUS[shop] = 1;
        return amount;
    }
}
