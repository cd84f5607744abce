/*
 * Checks commercials and banners: when they show, when they may be left, and what they pay. A
 * rewarded film runs in breakScene, which takes its orders from GameData.passedData and leads back
 * to the scene named there, so the packet must be set before the scene is loaded. House films and
 * banners are drawn by the game itself, while those of a network come from settings.json and a
 * local server that answers in its place. The tests drive time by hand with Host.Run and look at
 * what is really on the screen.
 */
using breakScene;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests;

public sealed class CommercialTests : SceneTest
{
    /// <summary>Seconds in which the name of a place is shown, before the banner comes.</summary>
    private const float NameSeconds = 5;
    private readonly PlayedServer server = new();

    /// <summary>
    /// Null until the break scene is loaded and its script is there, so waits can poll it from the
    /// start.
    /// </summary>
    private static PopUpManagerBreak? Break => App.Scenes.Current!.First<mainBreakScript>()?._popupmanager;
    /// <summary>
    /// Widgets that exist but are hidden do not count, which lets a test tell a banner that is held
    /// back from one that is shown.
    /// </summary>
    private static IEnumerable<T> Shown<T>() where T : Widget => App.Scenes.Current!.Interface.All.OfType<T>().Where(one => one.IsOnScreen);

    public override void Dispose()
    {
        (adTool.offlineInternet, GameData.currentAdProfile) = (false, adProfileEnum.allAds);
        server.Dispose();
        base.Dispose();
    }

    private void Press(Key key)
    {
        App.Input.KeyDown(key);
        App.Input.KeyUp(key);
        Host.Frame();
    }

    private void AskForFiveCoupons()
    {
        GameData.coupon = 0;
        // A television reward of 5 coupons that takes 60 minutes and leads back to area01. Coupons
        // start at zero, so the balance afterwards is the reward itself.
        GameData.passedData = new rewardedAdPacket(RewardAdType.RewardAd_Tv, "area01", default, default, 0, 5, 60, ["5 coupons"], "");
        App.Scenes.Load("breakScene");
        Host.Frame();
        // The commercial opens some time after the scene has loaded, so the caller gets control
        // only when there is a window to work with.
        Until(() => Break?.PopUpObject != null);
    }

    private void Shot(string name)
    {
        // Pictures are taken only when a folder for them is set; the checks do not depend on them.
        if (ShotFolder != null) Host.Shot(Path.Combine(ShotFolder, $"{name}.png"));
    }

    [Fact]
    public void Extra_pay_leads_back_to_the_work_that_it_interrupted()
    {
        Open("area01");
        (GameData.selectedJob, GameData.currentTime, GameData.energy) = ((int)jobType.PenjagaWarnet, 600, 100);
        (GameData.OPENING, GameData.INTRO_CUTSCENE_BRIDGE_STATE) = (OpeningStep.FirstShift, IntroBridge.AtTheBoard);
        Controller.InstantiatePopup(CoreGame.popupName.work);
        Host.Run(0.3f);
        Shown<Button>().First(button => button.Name == "extra hour").Press();
        Until(() => Break?.PopUpObject != null);
        // Just over the ten seconds after which a rewarded commercial may be closed.
        Host.Run(10.2f);
        Press(Key.Enter);
        UntilIn("area01");
        Host.Run(0.3f);
        // The player is back in the work window, and the opening story, which was at its first
        // shift, has not started a lesson over it.
        Assert.Equal((nameof(CoreGame.popupName.work), false), (Controller.PopUpObject?.Name, Controller.tutorialIsRunning));
    }

    [Fact]
    public void The_reward_comes_once_and_only_after_ten_seconds_of_a_commercial()
    {
        AskForFiveCoupons();
        var commercial = Assert.IsType<CommercialPopup>(Break!.PopUpObject);
        Host.Run(9.8f);
        // At 9.8 seconds neither key may close the film or pay.
        Press(Key.Escape);
        Press(Key.Enter);
        Assert.Equal((true, 0), (commercial.IsAlive, GameData.coupon));
        Host.Run(0.3f);
        // At 10.1 seconds the first Enter closes and pays. The second Enter and the direct call
        // both ask for the reward again, and the balance must still be 5.
        Press(Key.Enter);
        Press(Key.Enter);
        App.Scenes.Current!.First<mainBreakScript>()!.giveRewardforAd();
        UntilIn("area01");
        Assert.Equal((5, true), (GameData.coupon, GameData.haveRewardedAdToday));
    }

    [Fact]
    public void The_gardeners_break_shows_a_short_one_and_then_leaves_him_in_peace()
    {
        adTool.resetInterstitialTimer();
        // Just over ten minutes, so that enough time has passed since the last commercial and the
        // break shows one.
        Host.Run(601);
        (adTool.offlineInternet, GameData.minigameData) = (true, new gardeningPacket("area01", default, default));
        App.Scenes.Load("breakScene");
        Host.Run(3.3f);
        Assert.Equal("commercialOffline", Break!.PopUpObject!.Name);
        Press(Key.Escape);
        UntilIn("area01");
        // Showing the commercial started the waiting time anew, so the next break is left free.
        Assert.False(adTool.enoughTimespanSinceLastAd());
    }

    [Theory]
    [InlineData("books"), InlineData("cafe"), InlineData("chicken"), InlineData("gym"), InlineData("stall")]
    [InlineData("laundry"), InlineData("furniture"), InlineData("bicycles"), InlineData("eatery"), InlineData("cinema")]
    public void Every_shot_can_be_read_in_every_language(string name)
    {
        // A bare scene is enough to hang the films in, and nothing else on it can disturb the
        // checks of the text.
        App.Scenes.Build = scene => new(scene);
        App.Scenes.Load("cinema");
        Host.Frame();
        var (film, faults) = (Film.Load(name)!, new List<string>());
        // An actor is either a person that Looks can draw or a thing with a picture of its own. A
        // missing one is named in the message.
        Assert.All(film.Shots.SelectMany(shot => shot.Cast), actor =>
            Assert.True(Looks.Knows(actor.Who) || Assets.Exists($"art/{actor.Thing}.svg"), actor.Who + actor.Thing));
        Assert.All(film.Shots, shot => Assert.True(shot.View == "" || Assets.Exists($"art/views/{shot.View}.svg"), shot.View));
        foreach (var language in Enum.GetValues<languageCode>())
        {
            // Texts and fonts are changed before the view is made, so that it is built in the
            // language being checked.
            TextLibrary.LoadTextLibFromJSON(GameData.language = (int)language);
            TextLibrary.UseFontsOf(language);
            var view = App.Scenes.Current!.Interface.Popups.Add(new FilmView(film));
            for (var shot = 0; shot < film.Shots.Length; shot++)
            {
                // The checks fall at 2.6, 5.9, 9.2 seconds and so on, one in each shot and late
                // enough for its text to be there.
                Host.Run(shot == 0 ? 2.6f : 3.3f);
                faults.AddRange(TextFits.Faults(view).Concat(TextFits.Overlaps(view)));
                if (language is languageCode.English or languageCode.Thai) Shot($"film-{language}-{name}-{shot}");
            }
            view.Remove();
            faults.AddRange(HouseBanner.offlineBanner.SelectMany(make => TextFits.Faults(make())));
            // Each feast has two lines
            faults.AddRange(FeastNews.All.Concat(FeastNews.All).SelectMany(news => TextFits.Faults(new FeastBanner(news))));
        }
        // The fonts are shared, so the tests that follow get the English ones back.
        TextLibrary.UseFontsOf(languageCode.English);
        // Faults are gathered over all languages and reported together, so one run shows every
        // text that does not fit.
        Faults.None(faults);
    }

    [Fact]
    public void The_same_film_never_runs_twice_in_a_row()
    {
        Open("area03");
        for (var (film, i) = ("", 0); i < 40; i++)
        {
            // Making the screen is enough: it writes the name of its film at the end of
            // LINES_SAID, and nothing has to be played.
            _ = new CommercialScreen(CommercialScreen.Draw(), isRewarded: false, () => { });
            // Arguments are evaluated from left to right, so the first is still the previous film
            // when the second stores the new one. The empty name at the start lets the first film
            // pass.
            Assert.NotEqual(film, film = GameData.LINES_SAID[^1]);
        }
    }

    [Theory]
    [InlineData("2025-12-25", BigEventTypeName.Christmas), InlineData("2026-02-14", BigEventTypeName.Valentine)]
    [InlineData("2026-05-27", BigEventTypeName.EidAdha), InlineData("2026-08-17", BigEventTypeName.IndependenceDay)]
    public void A_holiday_has_the_banner_until_it_is_kept(string date, BigEventTypeName holiday)
    {
        // The date of the game's clock decides which feast is the latest, so it is set before the
        // banner is asked for.
        App.Clock.Start = DateTime.Parse(date);
        Assert.IsType<FeastBanner>(HouseBanner.Of(0));
        Assert.Equal(holiday, FeastNews.Latest!.Holiday);
        Feast.Keep(holiday);
        // Once kept, the feast makes way for another one or for none at all, hence the null check.
        Assert.NotEqual(holiday, FeastNews.Latest?.Holiday);
    }

    [Fact]
    public void A_banner_shows_only_while_the_player_is_free_and_beside_the_clock_and_the_purses()
    {
        // A long sum makes the purse wide, which is the hardest case for a banner beside it.
        GameData.money = 9_999_999;
        Open("area03");
        Assert.Empty(Shown<HouseBanner>());
        Host.Run(NameSeconds);
        var banner = Assert.Single(Shown<HouseBanner>());
        Assert.DoesNotContain(Controller.hud!.Tree().Where(part => part is ClockPill or Purse or Button),
            part => BoxOf(part).Overlaps(BoxOf(banner)));
        Shot("banner");

        Controller.InstantiatePopup(CoreGame.popupName.bagPopup);
        Host.Run(0.3f);
        // The bag takes the banner away altogether, and closing it brings the banner back.
        Assert.False(adTool.BannerIsShow);
        Controller.PopUpObject!.closeMenu();
        Host.Run(0.5f);
        Assert.Single(Shown<HouseBanner>());
        Controller.InstantiatePopup(CoreGame.popupName.work);
        Host.Run(0.5f);
        // At work the banner stays in view, but a click must not reach it.
        Assert.False(Assert.Single(Shown<HouseBanner>()).CanClick);
        Shot("banner-work");
        Controller.tutorialIsRunning = true;
        Host.Run(0.1f);
        Assert.Empty(Shown<Banner>());

        // Both corners are carried over to the canvas, so parts with different parents or scales
        // can be compared.
        static Rect BoxOf(Widget part) => Rect.Around(part.ToCanvas(default), part.ToCanvas(part.Size) - part.ToCanvas(default));
    }

    [Fact]
    public void The_banner_gives_way_to_a_player_who_comes_near()
    {
        Open("area03");
        Host.Run(NameSeconds);
        Assert.Single(Shown<Banner>());
        Put(Player.WorldPosition + new System.Numerics.Vector2(-3, 3.5f));
        Host.Run(0.5f);
        // The banner still counts as shown and is merely out of sight while the player stands
        // where it would cover him.
        Assert.Equal((true, false), (adTool.BannerIsShow, Shown<Banner>().Any()));
    }

    [Fact]
    public void The_banner_hides_no_counter()
    {
        Open("inside_warung");
        Host.Run(NameSeconds);
        // As with the player who comes near, the banner is on but held back, here because of the
        // counter.
        Assert.Equal((true, false), (adTool.BannerIsShow, Shown<Banner>().Any()));
    }

    /// <summary>
    /// A missing body is accepted, but one that is null is not, and neither is an answer that is no
    /// JSON. In those cases a house film plays and pays. The second row leaves a sound
    /// advertisement after 5 seconds and gets nothing.
    /// </summary>
    [Theory]
    [InlineData("""{"headline": "Soap", "body": "Washes.", "link": "https://soap.example"}""", 10.2f, 5)]
    [InlineData("""{"headline": "Soap"}""", 5, 0)]
    [InlineData("""{"headline": "Soap", "body": null}""", 10.2f, 5), InlineData("<html>", 10.2f, 5)]
    public void A_network_in_the_settings_goes_first_and_pays_only_for_the_whole_of_it(string ad, float watched, int coupons)
    {
        // The settings must be written before adTool.initialize, which is when the network is set
        // up from them.
        App.Files.WriteText("settings.json", """{"ad_network": "https://ads.example", "ad_unit_rewarded": "one"}""");
        var asked = new List<string>();
        server.Answer(path =>
        {
            asked.Add(path);
            return PlayedServer.Text(ad);
        });
        AdNetwork.Show = NetworkAdScreen.Show;
        adTool.initialize();
        Finish(adTool.EnterMenu(default));
        // The wait ends on failure as well as on success, since the bad answers never become
        // ready. It asks about the job reward and the check below about the television one: a
        // single request serves both.
        Finish(Wait.Until(() => adTool.Rewarded.StatusOf(RewardAdType.RewardAd_Job) != AdStatus.NotLoaded, 5));
        Assert.Equal(["/ad?unit=one"], asked);
        var isSound = adTool.IsRewardedAdReady(RewardAdType.RewardAd_Tv);
        Assert.Equal(ad.Contains("Soap") && !ad.Contains("null"), isSound);

        AskForFiveCoupons();
        Host.Run(watched);
        // Exactly one of the two is on the screen, so a failed network never leaves the player
        // without a commercial.
        Assert.Equal((isSound, !isSound), (Shown<NetworkAdScreen>().Any(), Shown<FilmView>().Any()));
        Shot($"ad-{ad.Length}");
        Press(Key.Escape);
        UntilIn("area01");
        Assert.Equal(coupons, GameData.coupon);
        // The next commercial is loaded even after one that was left early
        if (isSound) Assert.True(Finish(Wait.Until(() => adTool.IsRewardedAdReady(RewardAdType.RewardAd_Tv), 5)));
    }

    [Fact]
    public void The_networks_other_advertisements_show_where_the_configuration_switches_them_on()
    {
        App.Files.WriteText("settings.json", """{"ad_network": "https://ads.example", "analytics_service": "https://far.example"}""");
        const string on = """{"admob_ads": [{"active": true, "ad_unit_id": "any"}]}""";
        var loads = 0;
        server.Answer(path =>
        {
            // Any other path is taken as the question for the configuration, which switches on the
            // banner and the one at the exit. Only real loads are counted.
            if (path != "/ad?unit=any") return PlayedServer.Text($$"""{"banner_config": {{on}}, "native_exit_config": {{on}}}""");
            loads++;
            return PlayedServer.Text("""{"headline": "Soap", "body": "Washes.", "link": "https://soap.example"}""");
        });
        adTool.initialize();
        Finish(adTool.EnterMenu(default));
        // Nine scenes in ten show a banner, and all of them share one load
        for (var tries = 0; tries < 5 && adTool.Banners.Online == null; tries++) Open("area03");
        Host.Run(NameSeconds);
        // IsType accepts no derived class, so a HouseBanner would fail here.
        Assert.IsType<Banner>(Assert.Single(Shown<Banner>()));
        // One load for the banner, however many scenes were tried, and one for the panel at the
        // exit.
        Assert.Equal(2, loads);
        Controller.InstantiatePopup(CoreGame.popupName.exitToMainMenu, new popupOriginPacket(CoreGame.popupName.hapeOptions, "exitGame"));
        Host.Run(0.5f);
        Assert.Single(Shown<NativeAdsPanel>());
        Shot("exit");
    }

    [Fact]
    public void On_a_screened_out_computer_the_player_may_save_before_a_film()
    {
        Open("inside_cinemak");
        GameData.currentAdProfile = adProfileEnum.offlineOnly;
        Controller.InstantiatePopup(CoreGame.popupName.watchMovie);
        Host.Run(0.3f);
        Shown<CardButton>().First().Press();
        Press(Key.Enter);
        Assert.Single(Shown<watchAdRiskyPopup>());
        // The film has been agreed to, but nothing is handed on while the warning is open, so the
        // player can still turn back and save.
        Assert.Null(GameData.passedData);
        // The warning takes an answer only after it has been open for a moment; without this wait
        // the Enter would be ignored.
        Host.Run(Glance);
        Press(Key.Enter);
        Assert.IsType<rewardedAdPacket>(GameData.passedData);
    }
}
