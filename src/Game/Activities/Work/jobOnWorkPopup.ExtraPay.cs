/*
 * Offers a daily bonus on the work popup, paid for either with a commercial or with coupons.
 * ShowOffers disables both buttons once GameData.haveRewardedAdWorkToday is set. The commercial
 * leaves for the break scene with a packet that carries the prize and the minutes, while the
 * coupons keep the player in the popup and pay him in couponBought.
 */
namespace CoreGame;

/// Once a day there are four hours' pay on top, for a commercial or for coupons.
public sealed partial class jobOnWorkPopup
{
    private const int CouponPrice = 5, AdMinutes = 60;
    private readonly int rewardedAdPrize;
    private couponPanelConfirmation? panelConfirmation;

    private void ShowOffers(bool canWork)
    {
        var (prize, isOffered) = ($"{rewardedAdPrize}", canWork && !GameData.haveRewardedAdWorkToday);
        var hasAds = adTool.CheckForInternetConnection();
        var offer = TextLibrary.showText("tX_getRewardedAdMoney1", prize);
        // Empty means not taken today, and the buttons then show their price or terms instead.
        var taken = GameData.haveRewardedAdWorkToday ? TextLibrary.showText("tX_getRewardedAdMoney2b", prize) : "";
        if (hasAds)
            rewardedAdButton.Show(offer, taken.Length > 0 ? taken : TextLibrary.showText("tX_getRewardedAdMoney2a", prize), isOffered);
        else rewardedAdButton.Show(TextLibrary.showText("tX_noAds"), "", false);
        rewardedCouponButton.Show(offer, taken.Length > 0 ? taken : $"{CouponPrice} {TextLibrary.showText("tX_coupon")}", isOffered);
    }

    private void clickRewardedAdButton()
    {
        // Asked again here, because the connection may have gone since ShowOffers last ran.
        if (!adTool.CheckForInternetConnection())
        {
            _gamebase._noticeManager.instantiateNotice("selfnotice", TextLibrary.showText("tX_cannotLoadRewardedAd"));
            return;
        }
        string[] news = [$"Rv {rewardedAdPrize}", $"{AdMinutes} {TextLibrary.showText("tX_minute")}"];
        GameData.passedData = new rewardedAdPacket(
            RewardAdType.RewardAd_Job, _gamebase.GetSceneName(), _gamebase.playerObject?.WorldPosition ?? Vector2.Zero,
            Direction.front, type: 2, rewardedAdPrize, AdMinutes, news, TextLibrary.showText("tX_workExtra"))
        {
            jobIndex = GameData.selectedJob,
        };
        _gamebase.instantlyGoToScene(nameof(sceneName.breakScene), Vector2.Zero, Direction.front);
    }

    private void clickRewardedCouponButton()
    {
        // A second click does nothing while the panel is open. A panel that is gone is replaced by
        // a new one.
        if (panelConfirmation is { IsAlive: true }) return;
        panelConfirmation = Add(new couponPanelConfirmation());
        panelConfirmation.initializeCouponPanelConfirmation("Job Work", CouponPrice, couponBought, popupName.work, "tX_buyJobRewardCoupon");
    }

    private void couponBought(string what)
    {
        // The flag and the money come before changeUI, which reads the state again to refresh the
        // popup.
        GameData.haveRewardedAdWorkToday = true;
        GameData.money += rewardedAdPrize;
        changeUI();
    }
}
