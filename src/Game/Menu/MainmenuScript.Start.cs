using CoreGame;

namespace Mainmenu;

/// <summary>What happens each time the menu opens.</summary>
public sealed partial class MainmenuScript
{
    private const string Sessions = "DOWNLOAD_TO_LOCAL_STATE_SESSIONS";

    private void initializeStart()
    {
        checkPlayerPref();
        changelanguageFlag();
        saveHelper.loadLocalSave(restores: true);
        checkLoadGame();
        // The language comes first, so that the player can read the rest
        var hasPlayedHere = Enumerable.Range(0, GameData.offlineSlotToCheck).Any(slot => SlotSummary.Of(slot, isLocal: true) != null);
        if (!hasPlayedHere && !App.Preferences.Has("language")) _popupmanager.queuePopup(popupName.language, (Action)TellTroubles);
        else TellTroubles();
        if (LostWeek.Offered != null) _popupmanager.queuePopup(popupName.lostWeek);
        AskForDownloads();
        Run(checkOnlineService);
        Run(MarkVersion);
        Run(adTool.EnterMenu);
        soundLibrary.playMusic(musicEnum.mainMenuTheme);
    }

    private void TellTroubles()
    {
        if (FolderTrouble.Find() is { } reason) Tell(TextLibrary.showText("tX_folder_warning", reason));
        if (Settings.AreDamaged) Tell(TextLibrary.showText("tX_settingsDamaged"));
        foreach (var trouble in saveHelper.Troubles) Tell(trouble);
    }

    /// <summary>Asks the servers in the background, so that the player can use the menu at once.</summary>
    private async Task checkOnlineService(CancellationToken cancel)
    {
        await GameManager.Initialize();
        cancel.ThrowIfCancellationRequested();
        NotifyVersion();
        await saveHelper.initializeOnlineServices();
        cancel.ThrowIfCancellationRequested();
        checkLoadGame();
        await ReferalManager.UpdatePlayerProgress(PlayerMilestones.Reached());
    }

    private async Task MarkVersion(CancellationToken cancel)
    {
        await WorldTimeAPI.Start();
        cancel.ThrowIfCancellationRequested();
        board?.ShowFlag(GameData.language);
    }

    /// <summary>Loads the player's settings from the preferences.</summary>
    public static void checkPlayerPref()
    {
        foreach (var setting in GameData.All.Where(value => value.Kind == SaveKind.Preference && App.Preferences.Has(value.Key)))
            setting.FromText(App.Preferences.Get(setting.Key));
        if (!Enum.IsDefined((languageCode)GameData.language)) GameData.language = (int)languageCode.English;
    }

    private void NotifyVersion()
    {
        if (velkorServer.instance.IsVersionLoaded && GameManager.IsNewer(velkorServer.instance.OnlineVersionData, GameManager.Version))
            _popupmanager.queuePopup(popupName.newVersionNotice);
    }

    /// <summary>Asks whether the game may keep downloaded pictures: from the program's second start on, until the player has
    /// answered.</summary>
    private void AskForDownloads()
    {
        if (App.Preferences.Has(DownloadToLocalPopup.Answer) || ScriptLoader.instance == null) return;
        if (App.Preferences.Has(Sessions)) _popupmanager.queuePopup(popupName.saveLocalContent);
        App.Preferences.Set(Sessions, 1);
    }
}
