namespace CoreGame;

/// <summary>Pak Soleh sells coupons. They cost more than the player gets for them elsewhere, so he cannot make a profit.</summary>
[Popup(popupName.buyCoupon)]
public sealed class BuyCouponMenu() : UpgradeShop(TextLibrary.showText("tX_buyCouponsTxt"), sceneName.none)
{
    private static readonly (int Coupons, int Money)[] offers = [(5, 500), (20, 1950), (50, 4750)];

    protected override string Keeper => NPCPortraitLibrary.LookOf(nameof(NPCAlias.PakSoleh));
    protected override string Greeting => TextLibrary.showText("tX_buyCouponsGreeting");

    protected override IEnumerable<Upgrade> Goods =>
        from offer in offers
        select new Upgrade($"{offer.Coupons} {TextLibrary.showText("tX_coupon")}", TextLibrary.showText($"tX_coupons{offer.Coupons}"),
            Icons.Get("coupon"), Price.Money(offer.Money), () => GameData.coupon += offer.Coupons);
}
