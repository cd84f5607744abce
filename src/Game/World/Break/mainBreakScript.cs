/*
 * Runs the break between two scenes. Start lets Read turn the packets in GameData into a break
 * mode, a next scene and a line of text. With a line, FixedStep counts the break down behind a
 * cover that clears and darkens again; without one the countdown is skipped. AdsOrNextScene then
 * opens the next scene directly or shows an ad first, and closing the ad's popup leads to
 * goToNextScene, which acts once. Created must have run before, as it makes the popup manager and
 * the cover.
 */
using CoreGame;

namespace breakScene;

/// <summary>The scene between two others while time passes or work is done:
/// a short look at the town, and a line about what is going on.</summary>
public sealed class mainBreakScript : Component
{
    private const int SkippedDay = 180;
    private const float FadeSeconds = 0.25f;
    /// <summary>
    /// Both count fixed steps, so the break lasts one second unless About sets countDownAmount to
    /// SkippedDay.
    /// </summary>
    private int count, countDownAmount = App.StepsPerSecond;
    private LoadingText? text;
    private BlackOverlay cover = null!;
    private bool isHasGotoNextScene, isShowAds;

    public string sceneToMoveTo { get; private set; } = gameBase.HomeScene;
    public breakEnum breakMode { get; private set; } = breakEnum.undefined;
    public PopUpManagerBreak _popupmanager { get; private set; } = null!;
    /// <summary>
    /// Is null until Read has set the mode, and in breaks without a reward packet, so nothing is
    /// paid there.
    /// </summary>
    private rewardedAdPacket? Asked => breakMode == breakEnum.rewardedAd ? GameData.passedData as rewardedAdPacket : null;
    private static string Text(string key) => TextLibrary.showText(key);

    protected override bool IsVital => true;

    public override void Created()
    {
        Scene.View.Visible = false;
        _popupmanager = new(this);
        cover = Scene.Interface.Cover.Add(new BlackOverlay { Darkness = 1 });
    }

    public override void Start()
    {
        // Null skips the countdown: text stays null and FixedStep does nothing. An empty string is
        // not null and shows a ribbon without words.
        if (Read() is not { } words)
        {
            AdsOrNextScene();
            return;
        }
        if (breakMode == breakEnum.sleeping) Entity.Get<DayLight>()?.Shown = dayPart.midnight;
        if (breakMode == breakEnum.skipingDayInfo) Entity.Get<DayLight>()?.Shown = dayPart.night;
        Scene.View.Visible = true;
        text = Scene.Interface.Notices.Add(new LoadingText(words));
    }

    public override void FixedStep()
    {
        if (text == null || isHasGotoNextScene || isShowAds) return;
        count++;
        // Whole-number division splits the break into thirds: of 180 steps, 1 to 59 give one dot,
        // 60 to 119 two, the rest three.
        text.Dots = Math.Min(count * 3 / countDownAmount + 1, 3);
        var left = (countDownAmount - count) / (float)App.StepsPerSecond;
        // Takes the nearer of start and end: fully dark at both, half dark 0.125 seconds away from
        // them, and clear from 0.25 on.
        cover.Darkness = 1 - Math.Min(count / (float)App.StepsPerSecond, left) / FadeSeconds;
        if (count >= countDownAmount) AdsOrNextScene();
    }

    /// <summary>Shows the commercial that the player asked for, or one in some breaks when the last was long ago.
    /// Otherwise opens the next scene.</summary>
    private void AdsOrNextScene()
    {
        // Commercials that nobody asked for come only in these breaks and earn nothing.
        var isPause = breakMode == breakEnum.menuPopup || GameData.minigameData is gardeningPacket;
        if (Asked is { } ad) Run(cancel => showRewardedAd(ad, cancel));
        else if (isPause && adTool.enoughTimespanSinceLastAd()) runLocalAd(popupName.commercialOffline, isRewarded: false);
        else goToNextScene();
    }

    /// <summary>Shows a network ad, or one of the game's own commercials when the network has none or fails.
    /// A player who leaves a network ad early gets no reward.</summary>
    private async Task showRewardedAd(rewardedAdPacket ad, CancellationToken cancel)
    {
        // Stays Failed when the network has no ad ready, which leads to the town's own commercial
        // below.
        var outcome = AdOutcome.Failed;
        if (adTool.IsRewardedAdReady(ad.RewardAdType))
        {
            ClearForAds();
            _popupmanager.queuePopup(new(popupName.waitingOnlineAds));
            outcome = await adTool.Rewarded.Show(ad.RewardAdType);
            // If the break was cancelled during the ad, this stops before anything is paid or
            // opened.
            cancel.ThrowIfCancellationRequested();
            _popupmanager.CloseCurrentPopup(false);
        }
        // Watched pays here and goes on. After Failed the commercial pays when it is closed, and
        // another outcome goes on unpaid.
        if (outcome == AdOutcome.Watched) giveRewardforAd();
        if (outcome == AdOutcome.Failed) showOfflineAds(isRewarded: true);
        else goToNextScene();
    }

    public void showOfflineAds(bool isRewarded) => runLocalAd(CommercialScreen.Draw(), isRewarded);

    public void runLocalAd(popupName commercial, bool isRewarded)
    {
        ClearForAds();
        adTool.resetInterstitialTimer();
        GameData.commercialCount = 0;
        _popupmanager.queuePopup(new(commercial, isRewarded));
    }

    private void ClearForAds()
    {
        (isShowAds, Scene.View.Visible) = (true, true);
        text?.Visible = false;
        adTool.disableBanner();
        soundLibrary.pauseThemeSong();
        App.Tweens.Run(cover, 1, 0, FadeSeconds, darkness => cover.Darkness = darkness);
    }

    public void giveRewardforAd()
    {
        if (Asked is { } ad) Rewards.Pay(ad);
    }

    /// <summary>Sets the break mode and the next scene. Returns the text to show meanwhile; null when the scene opens at once.</summary>
    private string? Read()
    {
        var (passed, game) = (GameData.passedData, GameData.minigameData);
        // A PlayPacket or gardeningPacket goes before passedData; other minigame packets count
        // only in the default case, when passedData fits nothing.
        switch (game is PlayPacket or gardeningPacket ? game : passed)
        {
            case PlayPacket or gardeningPacket:
                return Go(breakEnum.fromMinigame, ((ReturnPacket)game!).sceneToMoveTo, null);
            case gardeningResultPacket harvest:
                soundLibrary.playSound(soundEnum.pullHarvest);
                return Go(breakEnum.harvestingPlant, harvest.sceneToMoveTo, Text("tX_loadHarvest"));
            case craftingResultPacket work:
                return Go(breakEnum.crafting, work.sceneToMoveTo, Text("tX_loadItem"));
            case trainingPacket training:
                var gain = JsonConvertionHelper.GetTextArrayOffsetHandler(training.thingsToAnnounce);
                return Go(breakEnum.training, training.sceneToMoveTo, gain);
            case rewardedAdPacket ad:
                return Go(breakEnum.rewardedAd, ad.sceneToMoveTo, ad.loadingText);
            case generalBreakPacket pause:
                return Go(pause.breakMode, pause.sceneToMoveTo, About(pause));
            case wakingUpPacket:
                return Go(breakEnum.sleeping, gameBase.HomeScene, AboutTheNight());
            case travelingPacket journey:
                // Adds the time while reading, so Read may run only once per break.
                GameData.currentTime += journey.travelTime;
                return Go(breakEnum.loadingArea, journey.sceneToMoveTo, Text("tX_loadLoading"));
            default:
                // Without a fitting packet the mode stays undefined and the next scene stays
                // HomeScene.
                return game is MinigamePacket minigame ? Go(breakEnum.fromMinigame, minigame.backToScene, null) : Text("tX_loadReset");
        }
    }

    private string? Go(breakEnum mode, string scene, string? words)
    {
        (breakMode, sceneToMoveTo) = (mode, scene);
        return words;
    }

    private string? About(generalBreakPacket pause)
    {
        if (pause.breakMode == breakEnum.building) soundLibrary.playSound(soundEnum.construction);
        if (pause is { breakMode: breakEnum.skipingDayInfo, passedData: string[] lines })
        {
            // An empty array also gets the long break, with the text from the switch below.
            countDownAmount = SkippedDay;
            if (lines is [var line, ..]) return line;
        }
        return pause.breakMode switch
        {
            breakEnum.loadingArea => null,
            breakEnum.building => Text("tX_loadConstructing"),
            breakEnum.praying => Text("tX_loadPraying"),
            breakEnum.homeworkHelp => Text("tX_loadHelpHomeWork"),
            breakEnum.skipingDayInfo => Text("tX_loadLoading"),
            breakEnum.bathing => Text("tX_bathLoadingText"),
            breakEnum.toilet => Text("tX_toiletLoadingText"),
            _ => "",
        };
    }

    private static string AboutTheNight()
    {
        if (!GameData.changingDay) return Text("tX_loadLoadingScene");
        return GameData.AutoSaveEnabled <= 0 ? Text("tX_loadSleeping")
            : $"{Text("tX_loadSleeping")}\n{Text("tX_loadLoading").ToLowerInvariant()} {Text("tX_optionAutoSave")}";
    }

    /// <summary>The next scene reads the packet; only a training is credited here already.</summary>
    public void goToNextScene()
    {
        // A second call would credit the training again and load the scene twice.
        if (isHasGotoNextScene) return;
        isHasGotoNextScene = true;
        if (GameData.passedData is trainingPacket training && breakMode == breakEnum.training) Training.Finish(training);
        if (breakMode == breakEnum.sleeping) Wait.Run(adTool.Rewarded.LoadRewarAd);
        // Without an ad the cover is black already, so the scene loads at once. After one it is
        // clear and has to darken first.
        if (!isShowAds) App.Scenes.Load(sceneToMoveTo);
        else App.Tweens.Run(cover, 0, 1, FadeSeconds, darkness => cover.Darkness = darkness).Then(() => App.Scenes.Load(sceneToMoveTo));
    }
}
