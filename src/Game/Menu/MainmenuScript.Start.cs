using CoreGame;

namespace Mainmenu;

/// What happens each time the menu opens.
public sealed partial class MainmenuScript
{
    private const string Sessions = "DOWNLOAD_TO_LOCAL_STATE_SESSIONS";

    private void initializeStart()
    {
        NotifyVersion();
        checkPlayerPref();
        ShowVersion();
        foreach (var trouble in saveHelper.loadLocalSave()) Tell(trouble);
        changelanguageFlag();
        checkNewGamePlus();
        if (!saveHelper.isSavegameExist() && !App.Preferences.Has("language")) _popupmanager.queuePopup(popupName.language);
        AskForDownloads();
        DeepLinkManager.NewsAsked += ShowNews;
        Run(async _ =>
        {
            await saveHelper.initializeOnlineServices();
            checkNewGamePlus();
        });
        soundLibrary.playMusic(musicEnum.mainMenuTheme);
    }

    /// The player's settings, as the last game or the menu left them.
    public static void checkPlayerPref()
    {
        foreach (var setting in GameData.All.Where(value => value.Kind == SaveKind.Preference && App.Preferences.Has(value.Key)))
            setting.FromText(App.Preferences.Get(setting.Key));
        if (!Enum.IsDefined((languageCode)GameData.language)) GameData.language = (int)languageCode.English;
    }

    private void ShowVersion()
    {
        var stage = GameManager.Version[^1] switch { 'a' => "\n(alpha version)", 'b' => "\n(beta version)", _ => "" };
        var ads = GameData.currentAdProfile switch { adProfileEnum.limited => ".lm", adProfileEnum.offlineOnly => ".oo", _ => ".aa" };
        board.versionText = GameManager.Version + stage + ads;
    }

    private void NotifyVersion()
    {
        if (velkorServer.instance.IsVersionLoaded && IsNewer(velkorServer.instance.OnlineVersionData, GameManager.Version))
            _popupmanager.queuePopup(popupName.newVersionNotice);
    }

    /// Number by number, so that 1.10 is newer than 1.9. Letters only tell the stage of a version.
    internal static bool IsNewer(string online, string own) =>
        Version.TryParse(online.TrimEnd('a', 'b', 'r'), out var newest) && Version.TryParse(own.TrimEnd('a', 'b', 'r'), out var present)
        && newest > present;

    /// Asked from the second start on, until there is an answer.
    private void AskForDownloads()
    {
        if (App.Preferences.Has(DownloadToLocalPopup.Answer)) return;
        if (App.Preferences.Has(Sessions)) _popupmanager.queuePopup(popupName.saveLocalContent);
        App.Preferences.Set(Sessions, 1);
    }
}
