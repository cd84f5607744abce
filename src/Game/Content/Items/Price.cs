namespace CoreGame;

public enum CurrencyType
{
    normal, rewardAd, Rv = 3, Coupon, Ticket,
}

/// <summary>What something costs, and in which currency.</summary>
public readonly record struct Price(CurrencyType Currency, int Amount)
{
    public const ItemEnum Ticket = ItemEnum.tiketKurban;
    private const int LongestHistory = 30;

    public static Price Money(int amount) => new(CurrencyType.Rv, amount);
    public static Price Coupons(int amount) => new(CurrencyType.Coupon, amount);

    public bool CanPay => Currency switch
    {
        CurrencyType.Coupon => GameData.coupon >= Amount,
        CurrencyType.Ticket => itemLibrary.getTotalItemCount(Ticket) >= Amount,
        _ => GameData.money >= Amount,
    };

    /// <summary>The drawing that stands for the currency.</summary>
    public Picture Sign => Currency switch
    {
        CurrencyType.Coupon => Icons.Get("coupon"),
        CurrencyType.Ticket => Picture.Load($"art/items/{Ticket}.svg"),
        _ => Icons.Get("coin"),
    };

    /// <summary>The price as it stands in a sentence: "Rv 18", "5 coupons".</summary>
    public string Text => Currency switch
    {
        CurrencyType.Coupon => $"{Amount} {TextLibrary.showText(Amount == 1 ? "tX_oneCoupon" : "tX_coupon")}",
        CurrencyType.Ticket => $"{Amount} {TextLibrary.showText(Amount == 1 ? "tX_oneTicket" : "tX_ticket")}",
        _ => Written.Money(Amount),
    };

    public void Pay(string what = "")
    {
        soundLibrary.playSound(soundEnum.money);
        Take(what);
    }

    /// <summary>Pays without a sound. Coupons are remembered with what they were spent on.</summary>
    public void Take(string what = "")
    {
        switch (Currency)
        {
            case CurrencyType.Coupon:
                GameData.coupon -= Amount;
                if (Amount > 0) usingCouponTracking(Amount, Currency, what);
                break;
            case CurrencyType.Ticket:
                itemLibrary.removeFirstItems(Ticket, Amount);
                break;
            default:
                GameData.Spend(Amount);
                break;
        }
    }

    /// <summary>Notes what coupons were spent on, the newest entry first.</summary>
    private static void usingCouponTracking(int qty, CurrencyType currency, string details) =>
        GameData.USING_COUPON_HISTORY = [$"{qty}|||{currency}|||{details}", .. GameData.USING_COUPON_HISTORY.Take(LongestHistory - 1)];
}
