namespace CoreGame;

/// <summary>Which banner is up: the network's, one of the town's own, or none. The interface shows what is decided here.</summary>
public sealed class Banners
{
    private const double BetweenLoads = 600, AfterFailure = 10;
    // Dice of their own: how often a banner changes must not change what the town does
    private readonly Random dice = new((int)(App.Clock.Now.Ticks / TimeSpan.TicksPerHour));
    private double nextLoad;
    private int bannerRatio;
    private NetworkAd? loaded;

    /// <summary>The network's banner while it shows.</summary>
    public NetworkAd? Online { get; private set; }
    /// <summary>The lot that was drawn for the town's own banner while it shows.</summary>
    public int? House { get; private set; }

    /// <summary>In one scene of ten the town has the place to itself.</summary>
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

    /// <summary>At most every ten minutes. A new one waits until a banner is asked for.</summary>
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
