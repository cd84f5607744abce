/*
 * Builds one row for each bundle in offers; a press asks for confirmation, and the purchase adds
 * the coupons to GameData.coupon.
 */
namespace CoreGame;

/// Pak Soleh sells coupons for the neighbourhood's purse. The secret store gives less for them than they cost here.
[Popup(popupName.buyCoupon)]
public sealed class buyCouponMenu() : BuyMenu(TextLibrary.showText("tX_buyCouponsTxt"))
{
    /// <summary>
    /// One coupon costs 60, 55 or 50 as the bundle grows. pesugihanPopup pays at most 40 for one,
    /// so prices here have to stay above that, or buying and changing back would earn money.
    /// </summary>
    private static readonly (int Coupons, int Money)[] offers = [(5, 300), (10, 550), (25, 1250)];

    protected override string Keeper => NPCPortraitLibrary.LookOf(nameof(NPCAlias.PakSoleh));
    protected override string Greeting => TextLibrary.showText("tX_buyCouponsGreeting");

    public override void Start()
    {
        base.Start();
        foreach (var (coupons, money) in offers) Offer(coupons, Price.Money(money));
    }

    private void Offer(int coupons, Price price)
    {
        var (icon, name) = (Icons.Get("coupon"), $"{coupons} {TextLibrary.showText("tX_coupon")}");
        frame.Rows.Add(new ShopRow(frame.Rows.RowWidth, icon, name, "", () =>
        {
            soundLibrary.playSound(soundEnum.click02);
            Ask(name, "", icon, price, () => GameData.coupon += coupons, "tX_noMoneyItem");
        })).Show(new PriceTag(price));
    }
}
