/*
 * Checks what the game asks of outside services and what it makes of their replies, good or
 * nonsensical. PlayedServer catches the web requests; each is noted in the asked list and answered
 * from the replies table. A test first names the service in the settings and fills in replies,
 * then starts the code under test, since a service without an address is not asked at all.
 */
using System.Text.Json;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Remote configuration, events, the device table and the social login.</summary>
public sealed class OutsideServicesTests : GameTest
{
    private readonly PlayedServer server = new();
    private readonly List<string> asked = [];
    /// <summary>
    /// Maps a path with its query to the body of the reply. A path that is not listed gets an empty
    /// JSON object.
    /// </summary>
    private readonly Dictionary<string, string> replies = [];

    public OutsideServicesTests() => server.Answer(path =>
    {
        asked.Add($"{path} {server.Form}".Trim());
        return PlayedServer.Text(replies.GetValueOrDefault(path, "{}"));
    });

    /// <summary>
    /// The ad profile is static and would carry over into other tests. Disposing the server gives
    /// Web its former client back.
    /// </summary>
    public override void Dispose()
    {
        GameData.currentAdProfile = adProfileEnum.allAds;
        server.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// Must run before the code that reads the settings. The unit "usual" is the default that a
    /// remote configuration may replace.
    /// </summary>
    private static void Name(string service) =>
        App.Files.WriteText("settings.json", $$"""{"{{service}}": "https://far.example", "ad_unit_rewarded": "usual"}""");

    [Fact]
    public void Without_settings_nobody_outside_hears_of_the_player()
    {
        adTool.initialize();
        Finish(GameManager.Initialize());
        Finish(Devices.loadJson());
        Finish(adTool.EnterMenu(default));
        Assert.False(Finish(FBHelper.LogIn()));
        TirovanFirebase.SendChildGrowthAnalytic(3);
        TirovanFirebase.LogException(new IOException());
        AdNetwork.Track("impression");
        // Gives requests that do not go out at once the time to appear before the list is checked.
        Host.Run(1);
        Assert.Empty(asked);
        Assert.Equal("1.0.2", JsonConvertionHelper.GetLocalJsonVersion(Devices.jsonfileversion));
    }

    /// <summary>
    /// Only the first unit counts: if it is not active the id is null, even when a second one is. A
    /// record without units also gives null, while a missing or unreadable record leaves "usual".
    /// </summary>
    [Theory]
    [InlineData("""{"reward_ad_tv_config": {"admob_ads": [{"active": true, "ad_unit_id": "tv"}]}}""", "tv")]
    [InlineData("""{"reward_ad_tv_config": {"admob_ads": [{"ad_unit_id": "a"}, {"active": true, "ad_unit_id": "b"}]}}""", null)]
    [InlineData("""{"reward_ad_tv_config": {}}""", null)]
    [InlineData("""{"reward_ad_tv_config": "no record"}""", "usual"), InlineData("{}", "usual"), InlineData("<html>", "usual")]
    public void The_first_unit_from_afar_counts_and_nonsense_leaves_the_default(string config, string? unit)
    {
        Name("analytics_service");
        replies["/config"] = config;
        // Before the start there is no unit, not even the default from the settings.
        Assert.Null(TirovanFirebase.GetRewardAdsUnitConfig(RewardAdType.RewardAd_Tv).Id);
        Finish(GameManager.Initialize());
        Assert.Equal(unit, TirovanFirebase.GetRewardAdsUnitConfig(RewardAdType.RewardAd_Tv).Id);
        Assert.Null(TirovanFirebase.GetBannerAdsUnitConfig().Id);
    }

    [Theory]
    [InlineData(true, adProfileEnum.offlineOnly), InlineData(false, adProfileEnum.allAds)]
    public void A_listed_model_is_screened_out(bool active, adProfileEnum profile)
    {
        Name("analytics_service");
        // The machine's own model in capitals and without its first letter, so the match has to
        // ignore case and accept a part of the name.
        string[] models = [Machine.Model.ToUpperInvariant()[1..]];
        replies["/config"] = JsonSerializer.Serialize(new { anr_phone_model = new { active, models } });
        adTool.initialize();
        Finish(Wait.Until(() => adTool.isInitialized, 5));
        Assert.Equal(profile, GameData.currentAdProfile);
    }

    [Fact]
    public void The_network_tester_finds_what_it_has_written()
    {
        Assert.Null(Finish(NetworkTester.testFindOne()));
        Assert.True(Finish(NetworkTester.testInsertOne()).Success);
        Assert.Contains("\"Test\":\"aa\"", Finish(NetworkTester.testFindOne()));
    }

    [Fact]
    public void Events_carry_the_whole_seconds_played()
    {
        Name("analytics_service");
        // 100 seconds from earlier plus 2.7 now make 102.7, which the event carries as 102.
        App.Preferences.Set("analytics_playTime", 100);
        Finish(GameManager.Initialize());
        Host.Run(2.7f);
        TirovanFirebase.SendChildGrowthAnalytic(3);
        TirovanFirebase.SendCutsceneAnalytic("", "Isma");
        // The third request must be the growth event, so the cutscene call with its empty first
        // argument may not push in before it.
        Finish(Wait.Until(() => asked.Count == 3, 5));
        Assert.Equal("""/event {"name":"f_child_growth","parameters":{"growth_level":"3","PlayTime":102}}""", asked[^1]);
    }

    [Fact]
    public void A_fault_that_the_game_outlives_is_reported_once_with_what_led_there()
    {
        Name("analytics_service");
        Finish(GameManager.Initialize());
        LoggedErrors.Expect("The roof leaks");
        Log.Info("It begins to rain");
        // The same error three times must give a single report, which also holds the information
        // logged just before it.
        for (var i = 0; i < 3; i++) Log.Error("The roof leaks");
        Host.Run(1);
        Assert.Contains(@"It begins to rain\nThe roof leaks", Assert.Single(asked, line => line.StartsWith("/crash", StringComparison.Ordinal)));

        // The report is sent at once, since no further frame follows a crash
        Assert.True(GameStart.ReportCrash(new IOException("The house falls in")));
        Assert.EndsWith("The house falls in\",\"isFatal\":true}", asked[^1]);
    }

    /// <summary>
    /// The risk falls as memory grows: 599 gives 20.73 and offline only, 2099 gives 12 and limited,
    /// 8500 gives 0 and all ads.
    /// </summary>
    [Theory]
    [InlineData("Qualcomm Technologies, Inc SDM439", "Imagination Technologies PowerVR Rogue GE8320", 2100, 13.15f, adProfileEnum.limited)]
    [InlineData("", "ARM Mali-T820", 599, 20.73f, adProfileEnum.offlineOnly)]
    [InlineData("Some Desktop CPU", "", 2099, 12, adProfileEnum.limited), InlineData("X9", "", 8500, 0, adProfileEnum.allAds)]
    public void The_memory_stands_in_for_chips_that_nobody_knows(string chip, string graphics, int memory, float risk, adProfileEnum ads)
    {
        var table = DeviceTable.BuiltIn();
        Assert.Equal(risk, PerformanceHelper.Risk(table, chip, graphics, memory), 0.001f);
        // Takes the expected risk and not the computed one, so the two steps are checked apart.
        Assert.Equal(ads, PerformanceHelper.ProfileOf(table, risk));
    }

    /// <summary>
    /// Versions are compared number by number: 1.0.10 is newer than 1.0.2, though it sorts before
    /// it as text. One bad score rejects the table with its good ones, so "8+" stays 0, and an
    /// unreadable version is an error as well.
    /// </summary>
    [Theory]
    [InlineData("1.0.10", """{"8+": "2"}""", 2, false), InlineData("1.0.2", """{"8+": "2"}""", 0, false)]
    [InlineData("1.1.0", """{"8+": "2", "6-8": "much"}""", 0, true), InlineData("9.<html>", """{"8+": "2"}""", 0, true)]
    public void A_newer_device_table_is_taken_whole_or_not_at_all(string version, string scores, float score, bool hasError)
    {
        Name("web_api");
        replies["/version_deviceJson"] = version;
        replies["/download_deviceJson"] = JsonSerializer.Serialize<JsonAssetResource[]>([new("ram", scores), new("other", "")]);
        Finish(Devices.loadJson());
        Assert.Equal((score, hasError), (Devices.Table["ram"]["8+"], Devices.hasError));
        Assert.Equal("1.0.2", JsonConvertionHelper.GetLocalJsonVersion(Devices.jsonfileversion));
    }

    /// <summary>
    /// The name is read only if the login lists public_profile among its permissions. An empty
    /// userId or a reply that is no JSON means no login.
    /// </summary>
    [Theory]
    [InlineData("""{"userId": "7", "token": "t", "permissions": ["public_profile", "birthday"]}""", "7", "Ujang")]
    [InlineData("""{"userId": "7", "token": "t"}""", "7", "")]
    [InlineData("""{"userId": "", "token": "t"}""", "", ""), InlineData("<html>", "", "")]
    public void A_login_needs_an_id_and_reads_only_what_was_allowed(string login, string id, string name)
    {
        Name("social_service");
        (replies["/login"], replies["/me?fields=name,first_name,last_name"]) = (login, """{"name": "Ujang"}""");
        Assert.Equal(id != "", Finish(FBHelper.LogIn()));
        Assert.Equal((id, name, false), (FBHelper.myFbId, FBHelper.Me.name, FBHelper.isFbLoading));
        // Fails in all four cases, signed in or not, whereas an app request succeeds after a
        // login.
        Assert.True(Finish(FBHelper.ReqInvitableFriends(5)).IsFail);
        Assert.Equal(id != "", Finish(FBHelper.SendAppRequest("Come")).IsSuccess);
        Finish(FBHelper.LogOut());
        Assert.False(FBHelper.isLoginFB);
    }
}
