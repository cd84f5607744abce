namespace CoreGame;

/// Asks for coupons inside an open popup, takes them and tells the asker.
public sealed class couponPanelConfirmation : Window
{
    private readonly QuestionFrame frame;
    private readonly PushButton yesButton;

    /// The asker adds the panel to its popup.
    public couponPanelConfirmation()
    {
        (Name, Size, Blocks) = ("coupons", App.Screen.Visible.Size * 2, true);
        frame = Add(new QuestionFrame("") { Picture = Icons.Get("coupon"), PictureSize = new(120) });
        frame.CloseButton.Visible = true;
        frame.CloseButton.OnClick(closeConfirmationFunction);
        yesButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), null);
        yesButton.Name = "yes";
        frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), closeConfirmationFunction, ButtonKind.Leave).Name = "no";
        Back += closeConfirmationFunction;
    }

    /// The popup that the panel belongs to.
    public popupName current { get; private set; }

    /// `description` is the key of the question, whose VAR1 becomes the price.
    public void initializeCouponPanelConfirmation<T>(T menuName, int couponPrice, Action<T> buySuccesfull, popupName current,
        string description)
    {
        this.current = current;
        if (GameData.coupon >= couponPrice)
        {
            frame.Text = TextLibrary.showText(description, $"{couponPrice}");
            yesButton.OnClick(() => yesBuyButtonFunction(menuName, couponPrice, buySuccesfull));
        }
        else Refuse();
    }

    private void yesBuyButtonFunction<T>(T menuName, int price, Action<T> buySuccesfull)
    {
        if (!IsAlive) return;
        // Coupons may have gone elsewhere since the question was asked
        if (GameData.coupon < price)
        {
            Refuse();
            return;
        }
        soundLibrary.playSound(soundEnum.money);
        GameData.coupon -= price;
        buySuccesfull(menuName);
        closeConfirmationFunction();
    }

    private void Refuse()
    {
        frame.Text = TextLibrary.showText("tX_noCouponItem");
        yesButton.OnClick(closeConfirmationFunction);
    }

    private void closeConfirmationFunction()
    {
        soundLibrary.playSound(soundEnum.close);
        Remove();
    }

    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Style.Shadow.Fade(0.42f));
}
