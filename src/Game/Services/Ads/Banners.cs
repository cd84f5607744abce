namespace CoreGame;

/// <summary>Decides which banner is shown: the network's, one of the town's own, or none. The interface only shows it.</summary>
public sealed class Banners
{
    private const double BetweenLoads = 600, AfterFailure = 10;
    // Banners have their own random numbers, so that they do not change what happens in the town
    private readonly Random dice = new((int)(App.Clock.Now.Ticks / TimeSpan.TicksPerHour));
    private double nextLoad;
    private int bannerRatio;
    private NetworkAd? loaded;

    /// <summary>The network's banner while it is shown, otherwise null.</summary>
    public NetworkAd? Online { get; private set; }
    /// <summary>The random number that chooses the town's own banner while one is shown, otherwise null.</summary>
    public int? House { get; private set; }

    /// <summary>Called when a scene begins. In one scene of ten only the town's own banners are shown.</summary>
    public void EnterScene()
    {
        Wait.Run(loadOnlineBanner);
        bannerRatio = dice.Next(10);
        Hide();
    }

    public void Show(bool forceShow)
    {
        if (loaded != null && bannerRatio >= 1 && AdNetwork.IsAllowed && AdNetwork.IsQuick && adTool.CheckForInternetConnection())
        {
            if (Online == null) AdNetwork.Track("impression", "banner");
            (Online, House) = (loaded, null);
        }
        else (Online, House) = (null, forceShow || House == null ? dice.Next() : House);
    }

    public void Hide() => (Online, House) = (null, null);

    /// <summary>Loads a banner, at most every ten minutes. It is not shown before the game asks for a banner.</summary>
    public async Task loadOnlineBanner()
    {
        if (App.Time.Seconds < nextLoad || !adTool.isInitialized || !AdNetwork.IsAllowed) return;
        (nextLoad, loaded, Online) = (App.Time.Seconds + BetweenLoads, null, null);
        if (TirovanFirebase.GetBannerAdsUnitConfig().Id is not { } unit) return;
        if (!AdNetwork.MayLoad || !AdNetwork.IsQuick || !await SYSTEM.IsConnectToInternet()) return;
        loaded = (await AdNetwork.Load(unit)).Result;
        if (loaded == null) nextLoad = App.Time.Seconds + AfterFailure;
    }
}
