/*
 * Offers today's reward and pays it out. ShowClaim builds the page; its buttons lead through
 * questions, a commercial or coupons to giverewards, with a factor of 1, 2 or 5. That pays, moves
 * the day on, and lets Unwrap replace the page with a box that opens. `paid` then blocks a second
 * payment and tells closeMenu what flies to the bag, and from where.
 */
namespace CoreGame;

/// <summary>The present is taken as it is, twice for a commercial, or five times over for coupons.</summary>
public sealed partial class dailyRewardMenu
{
    private const int AdFactor = 2, CouponFactor = 5;
    private const float GlideSeconds = 0.3f;
    private ClaimPage? claimPage;
    /// <summary>
    /// Null until giverewards has paid.
    /// </summary>
    private (LoginRewards Reward, GiftBox GiftBox)? paid;
    private bool isWatching;

    /// <summary>Raised when the player has taken a reward.</summary>
    public static event Action? OnLogin;

    /// <summary>
    /// Valid only while the day is below the number of rewards, which Load checks before it calls
    /// ShowClaim. After payment it no longer means the reward just taken, because the day has moved
    /// on.
    /// </summary>
    private LoginRewards Today => loginRewards[GameData.loginRewardsDay];
    private static bool HasAd => adTool.CheckForInternetConnection();
    private static bool HasCoupons => GameData.coupon >= GameData.DAILY_REWARD_COUPON_PRICE;

    public override void closeMenu()
    {
        if (!IsAlive) return;
        // Read before the popup closes, while the gift still has its place on the canvas.
        var from = paid?.GiftBox.GiftOnCanvas ?? Vector2.Zero;
        base.closeMenu();
        if (paid?.Reward is { Item: { } item } reward) FlyingItem.ToBag(Enumerable.Repeat(item, reward.amount), from);
    }

    private void ShowClaim()
    {
        var page = claimPage = frame.Page.Add(new ClaimPage(loginRewards));
        page.claimButton.OnClick(OfferToDouble);
        page.claimAdsButton.OnClick(watchAds);
        page.claimCouponButton.OnClick(confirmToBuyWithCoupon);
        page.dailyInfoDetailBtn.OnClick(() => OpenInner(new CyclePage(loginRewards, resetTime, () => TimeSpan.Zero), frame.BackButton));
        (page.claimAdsButton.Enabled, page.claimCouponButton.Enabled) = (HasAd, HasCoupons);
        if (!HasAd) page.claimAdsButton.Text = TextLibrary.showText("tX_noAds");
        TakeFocus(page.claimButton);
        // Has to come before the next line, since giverewards sets this back to false.
        GameData.presentIsWaiting = GameData.daypart < dayPart.night;
        // True on the return from a commercial that was watched to its reward. It comes last
        // because Unwrap needs `claimPage` and clears the page built above.
        if (storedData is rewardedAdPacket { isRewarded: true }) giverewards(AdFactor);
    }

    private void OfferToDouble()
    {
        soundLibrary.playSound(soundEnum.electronicClick);
        var question = Add(new ConfirmationPanel(TextLibrary.showText("tX_watchAdsMob")));
        (question.frame.Picture, question.frame.Heading) = (Today.Picture, Today.Times(AdFactor).Count);
        question.SetAnswers(
            (TextLibrary.showText(HasAd ? "tX_dailyWatch" : "tX_UnAvailable"), HasAd ? watchAds : null),
            (TextLibrary.showText("tX_noNeed"), () => giverewards(1)));
        // No answer has the focus at first, so that a second press of the key does not choose one by mistake
        question.NoFirst();
    }

    /// <summary>Shows a commercial. The game's own ones run in the intermission scene, which then opens this popup again.</summary>
    private void watchAds()
    {
        // Ignores further presses while a commercial is being awaited.
        if (isWatching) return;
        if (adTool.IsRewardedAdReady(RewardAdType.RewardAd_Daily))
        {
            Run(WatchNetworksAd);
            return;
        }
        GameData.passedData = new rewardedAdPacket(
            RewardAdType.RewardAd_Daily, _gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front,
            rewardedAdPacket.DailyReward, amount: 0, timeNeeded: 0, null, "");
        _gamebase.instantlyGoToScene(nameof(sceneName.breakScene));
    }

    private async Task WatchNetworksAd(CancellationToken closed)
    {
        isWatching = true;
        var hasWatched = await adTool.ShowRewardedAd(RewardAdType.RewardAd_Daily);
        // Stops here if the popup was closed during the commercial, so that nothing below touches
        // it.
        closed.ThrowIfCancellationRequested();
        isWatching = false;
        if (hasWatched) giverewards(AdFactor);
        else Tell("tX_AdFailedToLoad").Declined += () => giverewards(1);
    }

    private void confirmToBuyWithCoupon()
    {
        soundLibrary.playSound(soundEnum.electronicClick);
        var price = Price.Coupons(GameData.DAILY_REWARD_COUPON_PRICE);
        var question = Add(new ConfirmationPanel(TextLibrary.showText("tX_claimRewardWithCoupon", price.Text), BuyWithCoupons));
        (question.frame.Picture, question.frame.Heading) = (Today.Picture, Today.Times(CouponFactor).Count);
    }

    private void BuyWithCoupons()
    {
        // Counts the coupons again at the moment of the answer. They are taken only if giverewards
        // has really paid, so a second confirmation costs nothing.
        if (!HasCoupons) Tell("tX_Nocoupon");
        else if (giverewards(CouponFactor)) Price.Coupons(GameData.DAILY_REWARD_COUPON_PRICE).Take(Name);
    }

    private ConfirmationPanel Tell(string key)
    {
        var panel = Add(new ConfirmationPanel());
        panel.Refuse(TextLibrary.showText(key));
        return panel;
    }

    /// <summary>Pays the reward, once for each popup. Pays before the box opens, so that nothing is lost when the player closes the popup
    /// early.</summary>
    private bool giverewards(int factor)
    {
        if (paid != null) return false;
        // Must be worked out before the day goes up, or the next day's reward would be paid.
        var reward = Today.Times(factor);
        reward.Pay();
        GameData.loginRewardsDay++;
        // Uses the server's time, not the device's clock, as ticks in text form.
        GameData.lastLoginRewardDate = $"{currentTime.Ticks}";
        GameData.presentIsWaiting = false;
        paid = (reward, Unwrap(reward));
        OnLogin?.Invoke();
        return true;
    }

    private GiftBox Unwrap(LoginRewards reward)
    {
        // The old box's position is read before the page is cleared, so that the new box starts in
        // the same spot and glides to (0, 96).
        var (from, to) = (claimPage!.GiftBox.Position, new Vector2(0, 96));
        CloseInner();
        frame.Page.Clear();
        var present = frame.Page.Add(new GiftBox { Position = from });
        var words = frame.Page.Add(new Column(10) { Position = new(0, -274), Opacity = 0 });
        // The count is added only for items, and only when the amount is not 1: three eggs show
        // it, one egg does not.
        var thanks = reward.Item == null || reward.amount == 1 ? reward.Thanks : $"{reward.Thanks}  {reward.Count}";
        words.Add(new Label(thanks, Style.Name.Centered with { Size = 48, MaxLines = 1 }) { Size = new(1100, 76) });
        // The button has the focus while the words are still invisible, so the player can close
        // the popup before the box has opened. The reward is already paid by then.
        TakeFocus(words.Add(new PushButton(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), closeMenu) { Name = "ok" }));
        soundLibrary.playSound(soundEnum.treasureShows);
        // The box first glides for 0.3 seconds; only then does it open and do the words fade in.
        App.Tweens.Run(present, 0, 1, GlideSeconds, share => present.Position = Vector2.Lerp(from, to, share), Ease.InOutQuad).Then(() =>
        {
            present.Open(reward.Picture);
            soundLibrary.playSound(soundEnum.success);
            App.Tweens.Run(words, 0, 1, GlideSeconds, share => words.Opacity = share);
        });
        return present;
    }
}
