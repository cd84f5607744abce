using CoreGame;

namespace Mainmenu;

/// <summary>The main menu: what it offers, and what each button opens.</summary>
public sealed partial class MainmenuScript : Component
{
    private MenuBoard? board;

    /// <summary>The open menu; null in other scenes.</summary>
    public static MainmenuScript? instance { get; private set; }

    public PopUpManager _popupmanager { get; private set; } = null!;

    public override void Created()
    {
        instance = this;
        _popupmanager = Entity.Get<PopUpManager>()!;
    }

    /// <summary>Opens the menu when the player comes back from a game. At the program's start, one of the start-up steps opens
    /// it.</summary>
    public override void Start()
    {
        if (ScriptLoader.instance != null) return;
        GameManager.ToMainMenu();
        NPCPortraitLibrary.ReleaseAsset(true);
        Wait.Run(InternetSpeedTest.MeasureNowAndThen);
        ActivateScreen();
    }

    protected override void Ended()
    {
        if (instance == this) instance = null;
    }

    /// <summary>After a failure it can be called again.</summary>
    public void ActivateScreen()
    {
        DataLoader.dataAdjusted = false;
        board?.Remove();
        board = Scene.Interface.Hud.Add(new MenuBoard(this) { Opacity = 0 });
        App.Tweens.Run(board, 0, 1, 0.4f, share => board.Opacity = share);
        initializeStart();
    }

    public void startGame() => Open(popupName.newGame);
    public void loadGame() => Open(popupName.loadGame);
    public void newgamePlus() => Open(popupName.newgamePlus);
    public void languageSelect() => Open(popupName.language);
    public void showSettings() => Open(popupName.settings);
    public void getUserID() => _popupmanager.queuePopup(popupName.copyUserID);
    public void getCreditScreen() => _popupmanager.queuePopup(popupName.creditScreen);
    public void Tell(string message) => _popupmanager.queuePopup(popupName.generalNotice, new noticePacket(message));

    /// <summary>Asks before the program ends. Does nothing while a popup is open, so that a held key opens only one question.</summary>
    public void ShowExitConfirmation()
    {
        if (_popupmanager.PopUpObject == null) Open(popupName.exitConfirmation);
    }

    /// <summary>Shows the flag of the chosen language and loads its texts.</summary>
    public void changelanguageFlag()
    {
        board?.ShowFlag(GameData.language);
        TextLibrary.LoadTextLibFromJSON(GameData.language);
    }

    /// <summary>Shows the buttons that fit the saved games, local and online. A new game with old things needs one that has reached the end
    /// of the story.</summary>
    public void checkLoadGame() => board?.Offer(saveHelper.isSavegameExist(),
        saveHelper.getBoolKey("GAME_END", false, isLocalSave: true) || saveHelper.getBoolKey("GAME_END", false, isLocalSave: false));

    private void Open(popupName popup)
    {
        soundLibrary.playSound(soundEnum.click01);
        _popupmanager.queuePopup(popup);
    }
}
