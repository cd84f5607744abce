using CoreGame;
using static breakScene.popupName;

namespace breakScene;

/// <summary>One of the town's commercials on a large screen, with a countdown until it can be closed.</summary>
public sealed class CommercialScreen : PanelFrame
{
    private readonly AdCountdown countdown;

    /// <summary>The films that a commercial shows in turn, the setting with its link, and its name in the statistics.</summary>
    private sealed record Slot(string[] Films, string? Link = null, string? Kind = null);

    public CommercialScreen(popupName name, bool isRewarded, Action close)
        : base(TextLibrary.showText("tX_commercial"), FilmView.Screen + new Vector2(44))
    {
        Position = new(0, -20);
        var slot = SlotOf(name);
        var film = Film.Load(Turns.Next(slot.Films, film => film));
        if (film != null) Add(new FilmView(film));
        // The ribbon lies over the film
        Children[0].BringToFront();
        var seconds = film == null ? 0 : isRewarded ? GameData.LocalAdsRewardedDelayTime : GameData.LocalAdsDelayTime;
        countdown = Add(new AdCountdown(seconds, close) { Position = Size / 2 - new Vector2(24, 10) });
        if (slot.Kind != null) TirovanFirebase.SendOfflineAd(slot.Kind, isClick: false);
        if (slot.Link != null && Settings.Get(slot.Link) is { Length: > 0 } link) AddVisit(name, link, slot.Kind);
    }

    /// <summary>Raised when the player wants to follow the link but is offline by now.</summary>
    public event Action? ConnectionLost;

    /// <summary>Chooses a commercial for a player who has asked for one.</summary>
    public static popupName Draw()
    {
        popupName[] programme = IsIndonesian
            ? [commercial03, commercial06, commercialToBorela, commercial07]
            : [commercial03, commercialToBorela, commercial07];
        return programme[App.Random.Next(programme.Length)];
    }

    /// <summary>Closes the commercial from the keyboard. Nothing happens before the countdown is over.</summary>
    public void TryToClose() => countdown.CloseButton.Press();

    private static bool IsIndonesian => (languageCode)GameData.language == languageCode.Indonesia;

    private static Slot SlotOf(popupName name) => name switch
    {
        commercial03 => new(["cafe", "cinema", "furniture"], IsIndonesian ? "social_page_id" : "social_page", "interstitial_instagram"),
        commercial06 => new(["stall", "eatery"], "social_page_id", "interstitial_instagram"),
        commercialToBorela => new(["books", "bicycles"], "promotion_link", "interstitial_toborela"),
        commercialOffline => new(["chicken", "laundry"]),
        commercialCustom => new(["gym"], "commercial_link"),
        _ => new(["gym", "chicken", "stall", "laundry", "eatery"]),
    };

    private void AddVisit(popupName name, string link, string? kind)
    {
        var isOnline = adTool.CheckForInternetConnection();
        Add(new PushButton(TextLibrary.showText(isOnline ? "tX_ad_visit" : "tX_noInternet"), Visit, ButtonKind.Other)
        {
            Name = "visit", Enabled = isOnline, Size = new(340, 84), Position = Size / 2 - new Vector2(290, 10),
        });

        void Visit()
        {
            soundLibrary.playSound(soundEnum.click01);
            if (!adTool.CheckForInternetConnection())
            {
                ConnectionLost?.Invoke();
                return;
            }
            if (name == commercialToBorela) AdNetwork.Track("promotion");
            if (kind != null) TirovanFirebase.SendOfflineAd(kind, isClick: true);
            Clipboard.OpenAddress(link);
        }
    }
}
