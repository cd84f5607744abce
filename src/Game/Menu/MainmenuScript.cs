using CoreGame;

namespace Mainmenu;

/// The main menu: what it offers, and what each button opens.
public sealed partial class MainmenuScript : Component
{
    private MenuBoard board = null!;

    /// The open menu; none elsewhere.
    public static MainmenuScript? instance { get; private set; }

    public PopUpManager _popupmanager { get; private set; } = null!;

    /// When the program has just begun, the start-up sequence opens the menu as its last step.
    public override void Created()
    {
        instance = this;
        _popupmanager = Entity.Get<PopUpManager>()!;
        if (ScriptLoader.instance == null) ActivateScreen();
    }

    protected override void Ended()
    {
        DeepLinkManager.NewsAsked -= ShowNews;
        if (instance == this) instance = null;
    }

    public void ActivateScreen()
    {
        DataLoader.dataAdjusted = false;
        board = Scene.Interface.Hud.Add(new MenuBoard(this) { Opacity = 0 });
        App.Tweens.Run(board, 0, 1, 0.4f, share => board.Opacity = share);
        initializeStart();
    }

    public void startGame() => Open(popupName.newGame);
    public void loadGame() => Open(popupName.loadGame);
    public void newgamePlus() => Open(popupName.newgamePlus);
    public void languageSelect() => Open(popupName.language);
    public void getUserID() => _popupmanager.queuePopup(popupName.copyUserID);
    public void getCreditScreen() => _popupmanager.queuePopup(popupName.creditScreen);
    public void Tell(string message) => _popupmanager.queuePopup(popupName.generalNotice, new noticePacket(message));

    public void ShowExitConfirmation()
    {
        if (_popupmanager.PopUpObject == null && ExitConfirmation.ShowExitConfirmation() is { } question)
            Scene.Interface.Popups.Add(new ExitQuestion(question)).Open(_popupmanager, null);
    }

    /// The menu shows its flag, and all texts follow.
    public void changelanguageFlag()
    {
        board.ShowFlag(GameData.language);
        TextLibrary.LoadTextLibFromJSON(GameData.language);
    }

    /// Any slot may have reached the end of the story, here or online.
    public void checkNewGamePlus() => board.Offer(saveHelper.isSavegameExist(),
        saveHelper.getBoolKey("GAME_END", false, isLocalSave: true) || saveHelper.getBoolKey("GAME_END", false, isLocalSave: false));

    private void Open(popupName popup)
    {
        soundLibrary.playSound(soundEnum.click01);
        _popupmanager.queuePopup(popup);
    }

    private void ShowNews() => _popupmanager.queuePopup(popupName.newsPopup);
}
