/*
 * Offers two films whose reward is tied to an advertisement. A card leads to showConfirmation,
 * then to Begin, which may put a warning in between, and to Watch, which packs reward, time and
 * news into a rewardedAdPacket for the intermission scene. The menu itself pays out nothing.
 * Whether the scene is the cinema decides the keeper, the title and, through ShowingOf, the terms
 * of each film.
 */
namespace CoreGame;

/// <summary>The player can watch one film a day, on the television or in the cinema. The cinema gives him more for it.</summary>
[Popup(popupName.watchMovie, Caption = "tX_MovieText01")]
public sealed class watchMoviePopup() : CounterMenu("", TextLibrary.showText("tX_MovieText01"))
{
    private const int Minutes = 60;

    /// <summary>
    /// Both places give the same kind of reward and differ in text and amount.
    /// </summary>
    private sealed record Film(string Poster, string Name, int Reward, string Unit, Showing InCinema, Showing AtHome);
    private sealed record Showing(string Gain, string Question, int Amount);

    private static readonly Film[] programme =
    [
        new("decor/poster-film", "tX_DocumentaryText01", rewardedAdPacket.Coupons, "tX_coupon",
            new("tX_DocumentaryText02", "tX_watchDocumentary", 5), new("tX_DocumentaryText02b", "tX_watchDocumentary_b", 4)),
        new("trade/film-love", "tX_InspirationalText01", rewardedAdPacket.Energy, "tX_energy",
            new("tX_InspirationalText02", "tX_watchInsirational", 100), new("tX_InspirationalText02b", "tX_watchInsirational_b", 75)),
    ];

    protected override string Keeper => IsCinema ? Shopkeepers.LookOf(nameof(sceneName.inside_cinemak)) : "";
    private bool IsCinema => _gamebase.GetSceneName() == nameof(sceneName.inside_cinemak);

    private static Picture PosterOf(Film film) => Picture.Load($"art/indoor/{film.Poster}.svg");
    /// <summary>
    /// Card text, question and amount all come from here, so the player gets the terms that he was
    /// shown. The first film brings 5 in the cinema and 4 at home, the second 100 and 75.
    /// </summary>
    private Showing ShowingOf(Film film) => IsCinema ? film.InCinema : film.AtHome;

    public override void Start()
    {
        // Returns before base.Start and before any film is offered, so a second visit on the same
        // day gets only the notice.
        if (GameData.haveRewardedAdToday)
        {
            _gamebase.summonNotice(TextLibrary.showText("tX_haveRewardedAdDone"));
            return;
        }
        base.Start();
        Title = TextDisplayHelper.DisplaySceneName(IsCinema ? nameof(sceneName.inside_cinemak) : "televisi");
        if (!IsCinema) Tip = TextLibrary.showText("tX_MovieTipsText");
        foreach (var film in programme)
        {
            var card = Offer(PosterOf(film), TextLibrary.showText(film.Name), () => showConfirmation(film));
            // Without a connection the card stays visible but disabled, and its text gives the
            // reason instead of the gain.
            card.Enabled = adTool.CheckForInternetConnection();
            card.Show(TextLibrary.showText(!card.Enabled ? "tX_noAds" : ShowingOf(film).Gain));
        }
    }

    private void showConfirmation(Film film)
    {
        var panel = Add(new ConfirmationPanel(TextLibrary.showText(ShowingOf(film).Question), () => Begin(film)));
        (panel.frame.Picture, panel.frame.PictureSize) = (PosterOf(film), new(200));
        // Checked again, because the connection may have been lost since the cards were made.
        if (!adTool.CheckForInternetConnection()) panel.Refuse(TextLibrary.showText("tX_cannotLoadRewardedAd"));
    }

    private void Begin(Film film)
    {
        // With the offline profile the warning comes first and receives Watch as its callback, so
        // the film does not start from here directly.
        if (GameData.currentAdProfile == adProfileEnum.offlineOnly) Add(new watchAdRiskyPopup(_gamebase, () => Watch(film)));
        else Watch(film);
    }

    private void Watch(Film film)
    {
        soundLibrary.playSound(soundEnum.click01);
        var amount = ShowingOf(film).Amount;
        // The scene and place are stored before the change of scene, so that the packet can bring
        // the player back to where he stood. In the cinema the news for the first film begins with
        // 5 and the coupon text, followed by 60 and the text for minutes.
        GameData.passedData = new rewardedAdPacket(
            RewardAdType.RewardAd_Tv, _gamebase.GetSceneName(), _gamebase.PlayerPlace, Direction.front, film.Reward, amount, Minutes,
            [$"{amount} {TextLibrary.showText(film.Unit)}", $"{Minutes} {TextLibrary.showText("tX_minute")}"],
            TextLibrary.showText("tX_watchingMovie"));
        _gamebase.instantlyGoToScene(nameof(sceneName.breakScene));
    }
}
