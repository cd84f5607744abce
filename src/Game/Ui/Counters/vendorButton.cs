namespace CoreGame;

/// <summary>A thing in a list with its price. A tap tells the popup that owns the list.</summary>
public sealed class vendorButton : ShopRow
{
    private const float PriceWidth = 130;

    /// <summary>`place` is the number by which the owner knows the row. With `isOwnPrice` a tap also tells the owner the price.</summary>
    public vendorButton(
        float width, InventoryItemBase item, menuBase parentMenu, Price? price,
        int place = -1, bool isOwnPrice = false, bool isIncome = false)
        : base(width, Icons.Item(item), TextLibrary.showText(item.itemName), TextLibrary.showText(item.descriptionArray))
    {
        if (item.energyGain > 0) Show(new Amount("energy", item.energyGain, signed: true) { Color = Style.Gain, ColumnWidth = 122 });
        if (price is { } shown)
            Show(isIncome
                ? new Amount(shown.Sign, shown.Amount) { ColumnWidth = PriceWidth }
                : new PriceTag(shown) { ColumnWidth = PriceWidth });
        var (coins, coupons) = !isOwnPrice || price is not { } own ? (0, 0)
            : own.Currency == CurrencyType.Coupon ? (0, own.Amount)
            : (own.Amount, 0);
        Clicked += () =>
        {
            soundLibrary.playSound(soundEnum.click01);
            parentMenu.inventorySelected(item, place, coins, coupons);
        };
    }
}
