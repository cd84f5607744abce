using System.Net.NetworkInformation;

namespace CoreGame;

/// Advertisements in return for rewards. Where no network has one to show, the town's own commercials step in.
public static class adTool
{
    private const double minimalTimeSpan = 600;
    private static DateTime lastAdTime;

    /// The player's own switch: the game behaves as without a network.
    public static bool offlineInternet { get; set; }

    /// No commercial interrupts the first minutes; the connection is measured meanwhile.
    public static void initialize()
    {
        resetInterstitialTimer();
        if (GameData.currentAdProfile != adProfileEnum.offlineOnly) Wait.Run(InternetSpeedTest.StartInternetSpeedTest);
    }

    /// What the computer reports. As long as the game has no server to ask, it needs no network either.
    public static bool CheckForInternetConnection() =>
        !offlineInternet && (!velkorServer.instance.HasServer || NetworkInterface.GetIsNetworkAvailable());

    public static bool IsRewardedAdReady(RewardAdType placement) =>
        GameData.currentAdProfile != adProfileEnum.offlineOnly && CheckForInternetConnection() && InternetSpeedTest.downloadSpeed >= 1
        && OutsideServices.Ads.IsReady(placement);

    /// True when the player has earned the reward. False asks the caller to show a commercial of the town instead.
    public static async Task<bool> ShowRewardedAd(RewardAdType placement) =>
        IsRewardedAdReady(placement) && await Wait.AtMost(OutsideServices.Ads.Show(placement), 180, false);

    public static void resetInterstitialTimer() => lastAdTime = App.Clock.Now;

    /// Whether a commercial may interrupt the way between two scenes: only offline, and not too often.
    public static bool enoughTimespanSinceLastAd() =>
        !CheckForInternetConnection() && (App.Clock.Now - lastAdTime).TotalSeconds >= minimalTimeSpan;
}
