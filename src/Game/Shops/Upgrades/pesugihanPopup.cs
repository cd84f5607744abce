/*
 * Turns each entry of offers into an exchange that goes through couponPanelConfirmation, with
 * buyCallbackSuccessful paying out the money and refreshing the coupon count.
 */
namespace CoreGame;

/// <summary>Changes coupons into money. The player gets a better price for more coupons at once.</summary>
[Popup(popupName.pesugihanPopup)]
public sealed class pesugihanPopup() : CounterMenu(TextLibrary.showText("tX_PesugihanTitle"), TextLibrary.showText("tX_pesugihanGreeting"))
{
    /// <summary>
    /// 3500 / 100 is 35 for a coupon, 7500 / 200 is 37.5 and 12000 / 300 is 40, all below the 50
    /// that buyCouponMenu asks at its lowest.
    /// </summary>
    private static readonly (int Coupons, int Money, ItemEnum Sign)[] offers =
        [(100, 3500, ItemEnum.Kemenyan), (200, 7500, ItemEnum.GelasEmas), (300, 12000, ItemEnum.EmasBatangan)];

    protected override string Keeper => Shopkeepers.LookOf(nameof(sceneName.inside_secretStore));

    public override void Start()
    {
        base.Start();
        foreach (var (coupons, money, sign) in offers)
            Offer(Picture.Load($"art/items/{sign}.svg"), TextLibrary.showText("tX_Pesugihan", $"{money}"), () => useCoupon(coupons, money))
                .Show(TextLibrary.showText("tX_Pesugihan_Description", $"{coupons}"));
        TellCoupons();
    }

    /// <summary>
    /// The panel takes the money first and the coupons second, the reverse of the parameters here;
    /// both are ints, so a swap would compile unnoticed.
    /// </summary>
    private void useCoupon(int coupon, int coinAmount) => Add(new couponPanelConfirmation()).initializeCouponPanelConfirmation(
        coinAmount, coupon, buyCallbackSuccessful, popupName.pesugihanPopup, "tX_pesugihanCouponConfirmation");

    private void buyCallbackSuccessful(int coinAmount)
    {
        GameData.Earn(coinAmount);
        effectGenerator.generateEffectFromCanvas(new(275, 120), $"+{Written.Money(coinAmount)}");
        TellCoupons();
    }

    private void TellCoupons() => Tip = Written.Entry(TextDisplayHelper.DisplayUIText(UITextDisplay.COUPONS), Written.Number(GameData.coupon));
}
