namespace CoreGame;

/// <summary>A shop: the seller on the left, the goods in rows, and a question before anything is paid.</summary>
public abstract class BuyMenu : menuBase
{
    protected readonly ShopFrame frame;
    protected readonly PortraitView portraitAnimation;
    private BuyConfirmation? asked;

    protected BuyMenu(string title)
    {
        frame = AddClosable(new ShopFrame(title));
        portraitAnimation = frame.Keeper.Add(new PortraitView());
    }

    /// <summary>The look of the person who sells here; empty when nobody is there.</summary>
    protected abstract string Keeper { get; }
    protected virtual string Greeting => Shopkeepers.GreetingOf(Keeper);

    public override void Start()
    {
        base.Start();
        portraitAnimation.Look = Keeper;
        if (portraitAnimation.Look.Length > 0) frame.Greeting = Greeting;
        // Without a seller the goods move into the middle
        else frame.Position = frame.Position with { X = 0 };
    }

    /// <summary>Asks before anything is paid. A player who has too little reads the text of `refusalKey` instead.</summary>
    protected void Ask(string name, string description, Picture? icon, Price price, Action buy, string refusalKey,
        string questionKey = "tX_sureConfirmBuy")
    {
        var question = Confirm(() =>
        {
            price.Pay(name);
            buy();
        });
        if (price.CanPay) question.SetInfo(name, description, icon, price, questionKey);
        else question.Refuse(TextLibrary.showText(refusalKey));
    }

    protected BuyConfirmation Confirm(Action agreed) => asked = Add(new BuyConfirmation(() =>
    {
        portraitAnimation.Expression = expressionOption.Happy;
        agreed();
    }));

    /// <summary>Lets a picture of the goods fly from the question that was just answered to their new place.</summary>
    protected void HandOver(Picture what, Widget to)
    {
        if (asked != null) FlyingItem.Launch(what, asked.frame.PicturePlace.ToCanvas(Vector2.Zero), to);
    }

    protected static string NoMoneyOrCoupons(Price price, string noMoneyKey) => price.Currency switch
    {
        CurrencyType.Coupon => "tX_noCouponItem",
        CurrencyType.Ticket => "tX_noTiketKurban",
        _ => noMoneyKey,
    };
}
