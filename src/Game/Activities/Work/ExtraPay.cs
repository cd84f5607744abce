/*
 * Provides two buttons that a popup places where it likes, and keeps their texts and state up to
 * date through `Show`. Both pay the same prize and share `GameData.haveRewardedAdWorkToday`, so
 * taking one closes the other for the day. The commercial leaves for the break scene with a packet
 * that says what to pay and where to return; the coupons are confirmed in a panel and paid out at
 * once in `couponBought`.
 */
namespace CoreGame;

/// <summary>Offers four hours' extra pay for a commercial or for coupons, once a day, in any job.</summary>
internal sealed class ExtraPay
{
    private const int CouponPrice = 5, AdMinutes = 60;
    private readonly menuBase popup;
    private readonly int rewardedAdPrize;
    /// <summary>
    /// Kept so that a second click does not open another panel over one that is still alive.
    /// </summary>
    private couponPanelConfirmation? panelConfirmation;
    private bool canWork;

    /// <summary>
    /// The prize is fixed here from the job: 50 an hour gives 200. The popup's name must be a value
    /// of popupName, because the click handlers parse it and would throw otherwise.
    /// </summary>
    public ExtraPay(menuBase popup, jobBase job, float width = 600)
    {
        (this.popup, rewardedAdPrize) = (popup, job.paymentPerHour * 4);
        rewardedAdButton = new("sun", clickRewardedAdButton, width) { Name = "extra hour" };
        rewardedCouponButton = new("coupon", clickRewardedCouponButton, width) { Name = "extra pay" };
    }

    public OfferButton rewardedAdButton { get; }
    public OfferButton rewardedCouponButton { get; }

    public void Show(bool canWork)
    {
        this.canWork = canWork;
        // While the lesson about work is running, both offers are hidden.
        rewardedAdButton.Visible = rewardedCouponButton.Visible = !tutorialManager.IsRunning(tutorialEnum.jobTutorial);
        var (prize, isOffered) = ($"{rewardedAdPrize}", canWork && !GameData.haveRewardedAdWorkToday);
        var hasAds = adTool.CheckForInternetConnection();
        var offer = TextLibrary.showText("tX_getRewardedAdMoney1", prize);
        // Doubles as a flag: when it has text, that text replaces the price or the details on the
        // buttons.
        var taken = GameData.haveRewardedAdWorkToday ? TextLibrary.showText("tX_getRewardedAdMoney2b") : "";
        if (hasAds)
            rewardedAdButton.Show(offer, taken.Length > 0 ? taken : TextLibrary.showText("tX_getRewardedAdMoney2a", prize), isOffered);
        else rewardedAdButton.Show(TextLibrary.showText("tX_noAds"), "", false);
        var price = Price.Coupons(CouponPrice);
        // Needs one condition more than the commercial: the player must have the coupons. If he
        // has not, the price is shown in red.
        rewardedCouponButton.Show(offer, taken.Length > 0 ? taken : price.CanPay ? price.Text : ColorText.ToRed(price.Text),
            isOffered && price.CanPay);
    }

    private void clickRewardedAdButton()
    {
        var scene = gameBase.instance!;
        // Asked again at the click, as the connection may have been lost since `Show`.
        if (!adTool.CheckForInternetConnection())
        {
            scene._noticeManager.instantiateNotice("selfnotice", TextLibrary.showText("tX_cannotLoadRewardedAd"));
            return;
        }
        string[] news = [Written.Money(rewardedAdPrize), $"{AdMinutes} {TextLibrary.showText("tX_minute")}"];
        // The packet must be in place before the change of scene, which leaves this popup behind.
        GameData.passedData = new rewardedAdPacket(
            RewardAdType.RewardAd_Job, scene.GetSceneName(), scene.PlayerPlace, Direction.front,
            rewardedAdPacket.Money, rewardedAdPrize, AdMinutes, news, TextLibrary.showText("tX_workExtra"))
        {
            jobIndex = GameData.selectedJob, backTo = Enum.Parse<popupName>(popup.Name),
        };
        scene.instantlyGoToScene(nameof(sceneName.breakScene));
    }

    private void clickRewardedCouponButton()
    {
        if (panelConfirmation is { IsAlive: true }) return;
        panelConfirmation = popup.Add(new couponPanelConfirmation());
        panelConfirmation.initializeCouponPanelConfirmation(
            "Job Work", CouponPrice, couponBought, Enum.Parse<popupName>(popup.Name), "tX_buyJobRewardCoupon");
    }

    private void couponBought(string what)
    {
        // Set before `Show`, which reads it to disable both buttons. `canWork` is the value from
        // the last call.
        GameData.haveRewardedAdWorkToday = true;
        GameData.Earn(rewardedAdPrize);
        Show(canWork);
    }
}
