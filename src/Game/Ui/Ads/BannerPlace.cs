namespace CoreGame;

/// <summary>Shows the present banner. It asks for one when there is room, and takes it down when the room is gone.</summary>
public abstract class BannerPlace : Widget
{
    private (NetworkAd? Online, int? House) shown;
    private bool isUp;

    /// <summary>True during a tutorial, when a banner would distract the player.</summary>
    protected static bool IsLesson => gameBase.instance is { tutorialIsRunning: true } || TutorialManagerGlobal.isRunning;
    protected abstract bool HasRoom { get; }
    protected virtual bool MayAsk => true;
    protected virtual bool LeadsOn => true;

    protected override void Update()
    {
        var hasRoom = HasRoom;
        if (isUp && !hasRoom) adTool.disableBanner();
        else if (hasRoom && !isUp && MayAsk) adTool.showBanner(false);
        isUp = hasRoom && (isUp || MayAsk);
        var wanted = isUp ? (adTool.Banners.Online, adTool.Banners.House) : default;
        if (wanted == shown) return;
        shown = wanted;
        Clear();
        if (shown.Online is { } ad) Add(Of(ad));
        else if (shown.House is { } lot) Add(HouseBanner.Of(lot));
        if (!LeadsOn && Children is [var banner]) banner.OnClick(null);
    }

    private static Banner Of(NetworkAd ad)
    {
        var banner = new Banner(NativeAdsPanel.PictureOf(ad), NativeAdsPanel.Plain(ad.headline), NativeAdsPanel.Plain(ad.body), "stone");
        if (ad.link.Length > 0) banner.Clicked += () => Clipboard.OpenAddress(ad.link);
        return banner;
    }
}
