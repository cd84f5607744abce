using CoreGame;
using static breakScene.popupName;

namespace breakScene;

/// One of the town's commercials on a large screen. It can be closed after a countdown; closing pays what it was watched for.
public sealed class CommercialPopup : PopupBase
{
    private readonly bool isRewarded;

    /// The films that may run in it, the setting with the page that it leads to, and its name in the statistics.
    private sealed record Slot(string[] Films, string? Link = null, string? Kind = null);

    public CommercialPopup(mainBreakScript scene, popupName name, bool isRewarded) : base(scene)
    {
        this.isRewarded = isRewarded;
        var slot = SlotOf(name);
        var frame = Add(new PanelFrame(TextLibrary.showText("tX_commercial"), FilmView.Screen + new Vector2(44)) { Position = new(0, -20) });
        var film = Film.Load(slot.Films[App.Random.Next(slot.Films.Length)]);
        if (film != null) frame.Add(new FilmView(film));
        // The ribbon lies over the film
        frame.Children[0].BringToFront();
        var seconds = film == null ? 0 : isRewarded ? GameData.LocalAdsRewardedDelayTime : GameData.LocalAdsDelayTime;
        var countdown = frame.Add(new AdCountdown(seconds, closeMenu) { Position = frame.Size / 2 - new Vector2(24, 10) });
        Confirmed += countdown.CloseButton.Press;
        Back += countdown.CloseButton.Press;
        if (slot.Kind != null) TirovanFirebase.SendOfflineAd(slot.Kind, isClick: false);
        if (slot.Link != null && Settings.Get(slot.Link) is { Length: > 0 } link) AddVisit(frame, link, slot.Kind);
    }

    /// What may come when the player asks for one.
    public static popupName[] Programme(languageCode language) => language == languageCode.Indonesia
        ? [commercial03, commercial06, commercialToBorela, commercial07]
        : [commercial03, commercialToBorela, commercial07];

    private static Slot SlotOf(popupName name) => name switch
    {
        commercial03 => new(["cafe"], (languageCode)GameData.language == languageCode.Indonesia ? "social_page_id" : "social_page",
            "interstitial_instagram"),
        commercial06 => new(["stall"], "social_page_id", "interstitial_instagram"),
        commercialToBorela => new(["books"], "promotion_link", "interstitial_toborela"),
        commercialOffline => new(["chicken"]),
        commercialCustom => new(["gym"], "commercial_link"),
        _ => new(["gym", "chicken", "stall"]),
    };

    public override void closeMenu()
    {
        if (IsAlive && isRewarded) _mainScript.giveRewardforAd();
        base.closeMenu();
    }

    private void AddVisit(Widget frame, string link, string? kind)
    {
        var isOnline = adTool.CheckForInternetConnection();
        frame.Add(new PushButton(TextLibrary.showText(isOnline ? "tX_ad_visit" : "tX_noInternet"), Visit, ButtonKind.Other)
        {
            Name = "visit", Enabled = isOnline, Size = new(340, 84), Position = new(frame.Size.X / 2 - 290, frame.Size.Y / 2 - 10),
        });

        void Visit()
        {
            soundLibrary.playSound(soundEnum.click01);
            if (_mainScript._popupmanager.showNoticeNoInternet()) return;
            if (Name == nameof(commercialToBorela)) AdNetwork.Track("promotion");
            if (kind != null) TirovanFirebase.SendOfflineAd(kind, isClick: true);
            Clipboard.OpenAddress(link);
        }
    }

    protected override void Paint(Painter painter) => painter.Fill(App.Screen.Visible, Style.Shadow.Fade(0.42f));
}
