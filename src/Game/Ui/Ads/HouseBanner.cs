/*
 * Builds the banners that are shown when no network ad is present. Of prefers current feast news
 * and otherwise picks from a fixed list by lot. The shared constructor loads picture and texts and
 * attaches a click only when a link setting holds an address; that click goes through Visit, which
 * a banner can override to report it first.
 */
namespace CoreGame;

/// <summary>A banner for a shop of the town, or for a holiday that waits for the player.
/// It leads to a page only where the settings name one.</summary>
public abstract class HouseBanner : Banner
{
    /// <summary>
    /// Holds factories, because some constructors report a showing: a banner may only be built when
    /// it is about to appear.
    /// </summary>
    public static readonly Func<HouseBanner>[] offlineBanner =
    [
        () => new borelaAdsBanner(), () => new customAdsBanner(), () => new InterstitialBanner3(), () => new InterstitialBanner6(),
        () => new offlineBanner01(), () => new offlineBanner02(),
    ];

    protected HouseBanner(string thing, string title, string line, string family, string? linkSetting = null)
        : base(Picture.Load($"art/{thing}.svg"), TextLibrary.showText(title), TextLibrary.showText(line), family)
    {
        // The address is read once, while the banner is built. A missing or empty setting leaves
        // the banner without a click.
        if (linkSetting != null && Settings.Get(linkSetting) is { Length: > 0 } link) Clicked += () => Visit(link);
    }

    /// <summary>
    /// The remainder lets the lot grow past the list: with six entries, lot 8 gives entry 2. The
    /// lot must not be negative. While there is feast news, the lot has no effect.
    /// </summary>
    public static HouseBanner Of(int lot) =>
        FeastNews.Latest is { } news ? new FeastBanner(news) : offlineBanner[lot % offlineBanner.Length]();

    protected virtual void Visit(string link)
    {
        soundLibrary.playSound(soundEnum.click01);
        Clipboard.OpenAddress(link);
    }
}

/// <summary>
/// Turns.Next is asked for the line each time a banner is built, not when it is drawn.
/// </summary>
public sealed class FeastBanner(FeastNews news)
    : HouseBanner(news.Thing, $"tX_feast_{news.Holiday}", Turns.Next($"tX_feastBanner_{news.Holiday}"), news.Colour);

public sealed class customAdsBanner() : HouseBanner("ui/strength", "tX_adGym_name", "tX_adGym_slogan", "rose", "banner_link");
public sealed class InterstitialBanner3() : HouseBanner("items/LaptopRakitan", "DSN_inside_warnet", "tX_ad03Text2", "teal", "social_page");
public sealed class InterstitialBanner6() : HouseBanner("items/Mug", "tX_adStall_name", "tX_adStall_slogan", "leaf", "social_page");
public sealed class offlineBanner01() : HouseBanner("items/AyamCrispy", "tX_ad_offlineMessage01", "tX_ad_offlineMessage02", "clay");

public sealed class borelaAdsBanner : HouseBanner
{
    private const string Kind = "banner_toborela";

    /// <summary>
    /// Reports a showing on each construction, so building one without displaying it would distort
    /// the count.
    /// </summary>
    public borelaAdsBanner() : base("items/Novel", "DSN_inside_tokoBuku", "tX_borelaAds", "indigo", "promotion_link") =>
        TirovanFirebase.SendOfflineAd(Kind, isClick: false);

    /// <summary>
    /// Reached only through a click with a non-empty link. The base call opens the page, so an
    /// override without it would report a click that leads nowhere.
    /// </summary>
    protected override void Visit(string link)
    {
        AdNetwork.Track("promotion");
        TirovanFirebase.Send("f_cross_promo_banner");
        TirovanFirebase.SendOfflineAd(Kind, isClick: true);
        base.Visit(link);
    }
}

/// <summary>A banner that leads to the hints on the phone.</summary>
public sealed class offlineBanner02 : HouseBanner
{
    private const string Kind = "offlinebanner02";

    public offlineBanner02() : base("ui/app-hints", "tX_adHints_name", "tX_offlineBanner_hint", "teal")
    {
        TirovanFirebase.SendOfflineAd(Kind, isClick: false);
        // No link setting is passed to the base, so Visit is not used and this handler is the
        // banner's own action.
        Clicked += () =>
        {
            // Without a scene, or while the player cannot use things, the click does nothing and
            // is not reported.
            if (gameBase.instance is not { CanUseThings: true } scene) return;
            TirovanFirebase.SendOfflineAd(Kind, isClick: true);
            scene.InstantiatePopup(popupName.hapeHint);
        };
    }
}
