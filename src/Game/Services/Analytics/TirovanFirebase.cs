namespace CoreGame;

/// <summary>The events that the game reports about how it is played, and the values that it gets from the remote configuration.</summary>
public static class TirovanFirebase
{
    public static void SendStartAnalytic() => Send("f_start_analytics");
    public static void SendStartNewGameAnalytic() => Send("f_start_new_game", ("p_new_game_type", "NewGame"));
    public static void SendStartNewGamePlusAnalytic() => Send("f_start_new_game", ("p_new_game_type", "NewGamePlus"));
    public static void SendStartTutorialAnalytic(tutorialEnum tutorial) => Send("f_tutorial_started", ("p_tutorial_type", Lower(tutorial)));
    public static void SendFinishTutorialAnalytic(tutorialEnum tutorial) =>
        Send("f_tutorial_finished", ("p_tutorial_type", Lower(tutorial)));
    public static void SendChildGrowthAnalytic(int level) => Send("f_child_growth", ("growth_level", $"{level}"));

    public static void SendCutsceneAnalytic(string cutsceneName, string npcName)
    {
        if (cutsceneName.Length > 0) Send(cutsceneName, ("p_npc_name", npcName));
    }

    /// <summary>Sends an event. Every event carries the time that has been played.</summary>
    public static void Send(string name, params (string, object)[] parameters)
    {
        if (VelkorFirebase.RemoteConfig == null) return;
        PlaytimeHelper.checkpointPlaytime();
        OutsideServices.Analytics.Send(name, [.. parameters, ("PlayTime", PlaytimeHelper.getPlaytime())]);
    }

    /// <summary>Reports that one of the town's own advertisements was seen or clicked. The space at the end of the parameter's name
    /// belongs to it.</summary>
    public static void SendOfflineAd(string kind, bool isClick) =>
        OutsideServices.Analytics.Send(isClick ? "f_offline_ad_clicked" : "f_offline_ad_impression", ("p_offline_ad_type ", kind));

    public static void LogException(Exception e) => VelkorFirebase.Crashlytics?.Log(e);

    public static AdsUnit GetRewardAdsUnitConfig(RewardAdType type) => type switch
    {
        RewardAdType.RewardAd_Tv => Rewarded("tv"),
        RewardAdType.RewardAd_Hint => Rewarded("hint"),
        RewardAdType.RewardAd_Job => Rewarded("job"),
        RewardAdType.RewardAd_Pray => Rewarded("pray"),
        RewardAdType.RewardAd_Daily => Rewarded("daily"),
        _ => default,
    };

    // These three are off unless the configuration switches them on
    public static AdsUnit GetBannerAdsUnitConfig() => Unit("banner_config");
    public static AdsUnit GetAppOpenAdsUnitConfig() => Unit("app_open_config");
    public static AdsUnit GetNativeExitAdsUnitConfig() => Unit("native_exit_config");

    /// <summary>The models that get no advertisements from the network; none unless the configuration lists them.</summary>
    public static AnrDevice GetAnrDeviceConfig() => VelkorFirebase.RemoteConfig?.GetObject<AnrDevice>("anr_phone_model") ?? new(false, []);

    private static AdsUnit Rewarded(string place) =>
        Unit($"reward_ad_{place}_config", new($"reward_ad_{place}", true, Settings.Get("ad_unit_rewarded")));

    private static AdsUnit Unit(string configId, AdsUnit usual = default) =>
        VelkorFirebase.RemoteConfig is { } config ? config.GetObject<AdsConfig>(configId)?.Unit ?? usual : default;

    private static string Lower(tutorialEnum value) => value.ToString().ToLowerInvariant();
}
