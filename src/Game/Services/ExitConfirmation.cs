namespace CoreGame;

/// The question that comes before the program ends. The menu draws it and calls one of the two answers.
public sealed class ExitConfirmation
{
    private ExitConfirmation() { }

    /// The question that is open now.
    public static ExitConfirmation? loadedConfirmation { get; private set; }

    public string annoucementText => TextLibrary.showText("tX_quitGame");
    public string YesText => TextDisplayHelper.DisplayUIText(UITextDisplay.YES) + "!";
    public string NoText => TextDisplayHelper.DisplayUIText(UITextDisplay.NO);

    /// Nothing while the question is open already: a held key asks once.
    public static ExitConfirmation? ShowExitConfirmation() => loadedConfirmation == null ? loadedConfirmation = new() : null;

    public void clickNoButton() => loadedConfirmation = null;

    public void clickQuitButton()
    {
        loadedConfirmation = null;
        App.Quit();
    }
}
