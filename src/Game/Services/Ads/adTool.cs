using System.Net.NetworkInformation;

namespace CoreGame;

/// <summary>Advertisements in return for rewards. When no network has one to show, the player sees the town's own commercials.</summary>
public static class adTool
{
    private const double minimalTimeSpan = 600;
    private static DateTime lastAdTime;
    private static Task? started;
    private static RewardedAds? rewarded;
    private static Banners? banners;
    private static bool hasGreeted;

    /// <summary>True while the game has to behave as without a network.</summary>
    public static bool offlineInternet { get; set; }

    public static bool isInitialized => started is { IsCompleted: true };
    public static RewardedAds Rewarded => rewarded ??= ForThisRun(new RewardedAds());
    public static Banners Banners => banners ??= ForThisRun(new Banners());
    /// <summary>The advertisement that is shown with the question before leaving the game; null when there is none.</summary>
    public static NetworkAd? NativeAd { get; private set; }
    public static bool BannerIsShow => Banners.Online != null || Banners.House != null;

    /// <summary>Starts the advertisements, without waiting for the network. No commercial comes in the first minutes.</summary>
    public static void initialize()
    {
        if (started != null) return;
        resetInterstitialTimer();
        started = ForThisRun(Start());
    }

    private static async Task Start()
    {
        if (GameData.currentAdProfile == adProfileEnum.offlineOnly) return;
        Wait.Run(InternetSpeedTest.StartInternetSpeedTest);
        // The remote configuration comes with the game's systems
        await GameManager.Initialize();
        if (IsDeviceAnrSafe(Machine.Model)) Rewarded.setFirstRewardAdsConfig();
        else
        {
            GameData.currentAdProfile = adProfileEnum.offlineOnly;
            Log.Info($"This device {Machine.Model} is screened out because it causes ANR!");
        }
    }

    /// <summary>False for models that are known to hang when they show the network's advertisements. They get only the town's
    /// own.</summary>
    internal static bool IsDeviceAnrSafe(string model) => TirovanFirebase.GetAnrDeviceConfig() is not { active: true, models: { } models }
        || !models.Any(listed => !string.IsNullOrEmpty(listed) && model.Contains(listed, StringComparison.OrdinalIgnoreCase));

    /// <summary>Loads new advertisements when the player is in the menu. The first time in a run he may see one at once.</summary>
    public static async Task EnterMenu(CancellationToken left)
    {
        if (started == null || !AdNetwork.IsAllowed) return;
        await started;
        Wait.Run(Rewarded.LoadRewarAd);
        Wait.Run(LoadNativeAds);
        if (hasGreeted) return;
        hasGreeted = true;
        if (await Load(TirovanFirebase.GetAppOpenAdsUnitConfig()) is { } ad && !left.IsCancellationRequested)
            await AdNetwork.Show(ad, false);
    }

    private static async Task LoadNativeAds()
    {
        NativeAd = null;
        NativeAd = await Load(TirovanFirebase.GetNativeExitAdsUnitConfig());
    }

    private static async Task<NetworkAd?> Load(AdsUnit unit) =>
        unit.Id is { } id && AdNetwork.MayLoad ? (await AdNetwork.Load(id)).Result : null;

    public static void showBanner(bool forceShow) => Banners.Show(forceShow);
    public static void disableBanner() => Banners.Hide();

    private static T ForThisRun<T>(T part)
    {
        App.Quitting.Register(() => (started, rewarded, banners, NativeAd, hasGreeted) = (null, null, null, null, false));
        return part;
    }

    /// <summary>True when the computer reports a network. As long as the game has no server to ask, it is always true.</summary>
    public static bool CheckForInternetConnection() =>
        !offlineInternet && (!velkorServer.instance.HasServer || NetworkInterface.GetIsNetworkAvailable());

    public static bool IsRewardedAdReady(RewardAdType placement) => Rewarded.IsReady(placement);

    /// <summary>True when the player has watched the network's advertisement to its end.</summary>
    public static async Task<bool> ShowRewardedAd(RewardAdType placement) => await Rewarded.Show(placement) == AdOutcome.Watched;

    public static void resetInterstitialTimer() => lastAdTime = App.Clock.Now;

    /// <summary>True when a commercial may interrupt the way between two scenes: only offline, and not too often.</summary>
    public static bool enoughTimespanSinceLastAd() =>
        !CheckForInternetConnection() && (App.Clock.Now - lastAdTime).TotalSeconds >= minimalTimeSpan;
}
