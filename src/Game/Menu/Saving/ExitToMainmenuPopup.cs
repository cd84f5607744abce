/*
 * Serves two questions with one popup: the string inside the popupOriginPacket decides in
 * processStoredData which text is shown and what yes does. No leads to closeMenu, which returns to
 * the popup that asked.
 */
namespace CoreGame;

/// <summary>Asks before the game is left for the main menu, or the program for good.</summary>
[Popup(popupName.exitToMainMenu)]
public sealed class ExitToMainmenuPopup : menuBase
{
    private readonly QuestionFrame annoucementText = new("");
    private readonly PushButton YesBtn;

    public ExitToMainmenuPopup()
    {
        NativeAdsPanel.AddTo(Add(annoucementText));
        // Has no action yet, since the constructor does not know which question is meant;
        // processStoredData attaches it.
        YesBtn = annoucementText.Answer(Written.Call(TextDisplayHelper.DisplayUIText(UITextDisplay.YES)), null, ButtonKind.Leave);
        closeButton = annoucementText.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), null);
        // Confirming answers no, so leaving the game takes a deliberate yes.
        Confirmed += closeButton.Press;
        (YesBtn.Name, closeButton.Name) = ("yes", "no");
    }

    internal override bool IsGlance => true;

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        switch ((storedData as popupOriginPacket)?.passedData)
        {
            case "mainMenu":
                annoucementText.Text = ClosingWindow.Question("tX_quitToMainmenu");
                YesBtn.OnClick(QuitToMenu);
                break;
            case "exitGame":
                annoucementText.Text = ClosingWindow.Question("tX_quitUnsaved");
                YesBtn.OnClick(clickQuitButton);
                break;
            default:
                // Unknown or missing data closes the popup at once. The base method is used
                // because the override below could open the asking popup again.
                base.closeMenu();
                break;
        }
    }

    public void clickQuitButton()
    {
        base.closeMenu();
        App.Quit();
    }

    /// <summary>Back to the popup that has asked, if there was one.</summary>
    public override void closeMenu()
    {
        // A name of zero or above is a popup to reopen; a negative one, or data of another type,
        // means a plain close.
        if (storedData is popupOriginPacket { _popupName: >= 0 and var origin }) _popupmanager.InstantiatePopup(origin);
        else base.closeMenu();
    }

    private void QuitToMenu()
    {
        // Stops a second press from resetting the data again while the scene changes.
        YesBtn.Enabled = false;
        DataLoader.resetData();
        _gamebase.instantlyGoToScene("mainMenu");
    }
}
