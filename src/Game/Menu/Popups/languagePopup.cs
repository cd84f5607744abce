using CoreGame;

namespace Mainmenu;

/// <summary>Asks for the language, which the menu uses at once. An action that is passed to the popup runs when it closes.</summary>
public sealed class languagePopup : PopupBase
{
    private readonly LanguageChoice languages;

    public languagePopup()
    {
        var frame = Add(new PanelFrame(TextLibrary.showText("tX_menu_language"), new(1120, 720)));
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        languages = frame.Add(new LanguageChoice(selectLanguage) { Position = new(0, -6) });
    }

    public override void closeMenu()
    {
        if (IsAlive) (passedData as Action)?.Invoke();
        base.closeMenu();
    }

    /// <summary>The present language has the focus, so that Enter keeps it.</summary>
    protected override Widget? FirstFocus => languages.Current;

    private void selectLanguage(int language)
    {
        GameData.language = language;
        Menu.changelanguageFlag();
        App.Preferences.Set("language", language);
        closeMenu();
    }
}
