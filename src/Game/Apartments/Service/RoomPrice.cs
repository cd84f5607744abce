namespace CoreGame;

/// <summary>What an apartment costs: money, and tokens of friendship.</summary>
public static class RoomPrice
{
    public static int Money => GameData.APARTMENT_BUILT_COST[0];

    public static IEnumerable<(ItemEnum Token, int Count)> Tokens =>
        GameData.APARTMENT_BUILT_COST_ITEM.Zip(GameData.APARTMENT_BUILT_COST).Skip(1).Select(pair => ((ItemEnum)pair.First, pair.Second));

    /// <summary>What the player lacks to pay, in words; empty when he can pay.</summary>
    public static string[] Missing() =>
    [
        .. GameData.money < Money ? [$"{Written.Number(Money)} Rv"] : Array.Empty<string>(),
        .. Tokens.Where(price => itemLibrary.getTotalItemCount(price.Token) < price.Count)
            .Select(price => $"{price.Count} {itemLibrary.GetItemName(price.Token)}"),
    ];

    /// <summary>Pays the whole price, or nothing. False when the player cannot pay.</summary>
    public static bool Pay()
    {
        if (Missing().Length > 0) return false;
        Price.Money(Money).Pay();
        foreach (var (token, count) in Tokens) itemLibrary.removeFirstItems(token, count);
        return true;
    }
}
