namespace CoreGame;

/// <summary>Shops that pay rent to the town's leader, who collects it on Sundays.</summary>
internal static class RentalShops
{
    public static bool Owes(string shopName) => GameData.DAY == (int)dayEnum.Sunday
        && NumberOf(shopName) is >= 0 and var shop && GameData.RENTAL_SHOP_DAY[shop] > 0;

    public static void AddDay()
    {
        for (var shop = 0; shop < GameData.RENTAL_SHOP_DAY.Length; shop++) GameData.RENTAL_SHOP_DAY[shop]++;
    }

    /// <summary>Pays out what a shop owes for its days; the amount is 0 when it owes nothing.</summary>
    public static int Collect(string shopName)
    {
        var shop = NumberOf(shopName);
        if (shop < 0)
        {
            Log.Warn($"\"{shopName}\" is no rental shop");
            return 0;
        }
        var amount = GameData.RENTAL_SHOP_NAME[shop].Rent * GameData.RENTAL_SHOP_DAY[shop];
        GameData.Earn(amount);
        (GameData.RENTAL_SHOP_DAY[shop], GameData.RENTAL_SHOP_QUEST_STATUS[shop]) = (0, 1);
        return amount;
    }

    private static int NumberOf(string shopName) => Array.FindIndex(GameData.RENTAL_SHOP_NAME, rental => rental.Shop == shopName);
}
