/*
 * Builds the list of settings and the two buttons for leaving. A row is given a function that
 * reads its state and an action that changes it; as SettingRow reads the state again in Update,
 * the actions need not touch the switch. A change is saved right after it is made. The language is
 * chosen on the same page, and opening this popup again brings the settings back.
 */
namespace CoreGame;

/// <summary>The settings, which take effect at once, and the buttons to leave the game.</summary>
[Popup(popupName.hapeOptions)]
public sealed class optionMenu : hapeMenuBase
{
    private readonly ScrollList scrollMenu;
    private readonly Row exits;

    public optionMenu() : base(new PhoneFrame(TextLibrary.showText("tX_app_options")))
    {
        var page = frame.Page;
        scrollMenu = page.Add(new ScrollList { Name = "settings", Size = new(page.Size.X, 620), Position = new(0, 66) });
        exits = page.Add(new Row(28) { Position = new(0, -322) });
        exits.Add(new PushButton(TextLibrary.showText("tX_optionMainMenu"), () => Leave("mainMenu"), ButtonKind.Other)
        {
            Name = "main menu", Size = new(440, 92),
        });
        exits.Add(new PushButton(TextLibrary.showText("tX_menu_quit"), () => Leave("exitGame"), ButtonKind.Leave)
        {
            Name = "quit", Size = new(440, 92),
        });
        AddLanguage();
        AddSetting("tX_optionMusic", () => GameData.MUSIC_STATE, clickMusicButton);
        AddSetting("tX_optionSound", () => GameData.SOUND_STATE, clickSFXButton);
        AddSetting("tX_optionFullScreen", () => App.Screen.IsFull, clickScreenButton);
        AddSetting("tX_optionAutoSave", () => GameData.AutoSaveEnabled == 1, clickAutoSaveButton);
        AddSetting("tX_DownloadToLocal", () => GameData.DOWNLOAD_TO_LOCAL_STATE == 1, clickDownloadLocalButton);
        // Whether the row exists and can be pressed is settled here, once, while the menu is being
        // built.
        if (OutsideServices.SocialLogin.IsOffered)
            AddSetting("tX_optionLogin", () => FBHelper.isLoginFB, clickFbButton).Enabled = !TutorialManagerGlobal.isRunning;
    }

    public void saveToPlayerPref() => saveHelper.saveToPlayerPref();

    /// <summary>
    /// The change comes before the saving, so that the new value is what gets saved. The row is
    /// returned so that the caller can still adjust it, as the login row does with Enabled.
    /// </summary>
    private SettingRow AddSetting(string text, Func<bool> isOn, Action change) =>
        scrollMenu.Add(new SettingRow(scrollMenu.RowWidth, TextLibrary.showText(text), isOn, () =>
        {
            change();
            saveToPlayerPref();
        }));

    /// <summary>
    /// Not made by AddSetting, as a language is not simply on or off. Its name and flag are read
    /// once; they are right after a choice because the popup is then built anew.
    /// </summary>
    private void AddLanguage()
    {
        var width = scrollMenu.RowWidth;
        var row = scrollMenu.Add(new CardButton(new(width, 92), ShowLanguages) { Name = "language" });
        row.Add(new Label(TextLibrary.showText("tX_menu_language"), Style.Name with { MaxLines = 1 })
        {
            Size = new(400, 60), Position = new(232 - width / 2, 2),
        });
        row.Add(new Label(LanguageChoice.NameOf(GameData.language), Style.Text.Right)
        {
            Size = new(420, 60), Position = new(width / 2 - 364, 2),
        });
        row.Add(new Image(LanguageChoice.FlagOf(GameData.language)) { Size = new(92, 64), Position = new(width / 2 - 82, 2) });
    }

    /// <summary>Shows the languages instead of the settings, until the player chooses one or goes back.</summary>
    private void ShowLanguages()
    {
        soundLibrary.playSound(soundEnum.electronicClick);
        (scrollMenu.Visible, exits.Visible, frame.Title) = (false, false, TextLibrary.showText("tX_menu_language"));
        // The list and the exits are only hidden, and the choice joins them on the page. Nothing
        // here shows them again, since both ways back open a new menu.
        frame.Page.Add(new LanguageChoice(selectLanguage));
        frame.Page.ComeFrom(Side);
        // While the languages are shown, going back leads to the settings.
        frame.BackButton.OnClick(() => _popupmanager.InstantiatePopup(popupName.hapeOptions));
    }

    private void selectLanguage(int language)
    {
        // Set before the popup is opened again, because its constructor fetches the texts and the
        // flag.
        GameData.language = language;
        saveToPlayerPref();
        _popupmanager.InstantiatePopup(popupName.hapeOptions);
    }

    private void clickSFXButton()
    {
        // Flipped before the click is played, so that playSound already runs under the new state.
        GameData.SOUND_STATE = !GameData.SOUND_STATE;
        soundLibrary.playSound(soundEnum.electronicClick);
    }

    private void clickMusicButton()
    {
        soundLibrary.playSound(soundEnum.electronicClick);
        GameData.MUSIC_STATE = !GameData.MUSIC_STATE;
        // The theme is started or stopped along with the flag, so the change is heard at once.
        if (GameData.MUSIC_STATE) soundLibrary.startThemeSong();
        else soundLibrary.playMusic(musicEnum.stop);
    }

    private void clickScreenButton() => App.Screen.IsFull = !App.Screen.IsFull;

    /// <summary>
    /// Kept as a number, where only 1 counts as on: 1 becomes 0, and any other value becomes 1.
    /// </summary>
    private void clickAutoSaveButton() => GameData.AutoSaveEnabled = GameData.AutoSaveEnabled == 1 ? 0 : 1;

    private void clickDownloadLocalButton() => GameData.DOWNLOAD_TO_LOCAL_STATE = GameData.DOWNLOAD_TO_LOCAL_STATE == 1 ? 0 : 1;

    /// <summary>Logs in or out. The row shows the result by itself.</summary>
    private void clickFbButton()
    {
        // A tap while a login or logout is still under way starts nothing.
        if (!FBHelper.isFbLoading) Run(_ => FBHelper.isLoginFB ? FBHelper.LogOut() : FBHelper.LogIn());
    }

    /// <summary>
    /// Saves first, then leaves the rest to the exit popup, which is told where to go and that it
    /// was opened from here.
    /// </summary>
    private void Leave(string where)
    {
        saveToPlayerPref();
        _popupmanager.InstantiatePopup(popupName.exitToMainMenu, new popupOriginPacket(popupName.hapeOptions, where));
    }
}
