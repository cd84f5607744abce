namespace CoreGame;

/// <summary>Asks for coupons inside an open popup, takes them and tells the asker. The asker adds the panel to its popup.</summary>
public sealed class couponPanelConfirmation : ConfirmationPanel
{
    public couponPanelConfirmation() => (Name, frame.Picture, frame.PictureSize) = ("coupons", Icons.Get("coupon"), new(120));

    /// <summary>The popup that the panel belongs to.</summary>
    public popupName current { get; private set; }

    /// <summary>`description` is the key of the question, whose VAR1 becomes the price.</summary>
    public void initializeCouponPanelConfirmation<T>(T menuName, int couponPrice, Action<T> buySuccesfull, popupName current,
        string description)
    {
        this.current = current;
        if (GameData.coupon >= couponPrice)
        {
            frame.Text = TextLibrary.showText(description, $"{couponPrice}");
            yesButton.OnClick(() => yesBuyButtonFunction(menuName, couponPrice, buySuccesfull));
        }
        else Refuse(TextLibrary.showText("tX_noCouponItem"));
    }

    private void yesBuyButtonFunction<T>(T menuName, int price, Action<T> buySuccesfull)
    {
        if (!IsAlive) return;
        // The player may have spent coupons since the question was asked
        if (GameData.coupon < price)
        {
            Refuse(TextLibrary.showText("tX_noCouponItem"));
            return;
        }
        Price.Coupons(price).Pay($"{current}");
        buySuccesfull(menuName);
        closeConfirmationFunction();
    }
}
