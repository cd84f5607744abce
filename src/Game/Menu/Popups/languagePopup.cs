using CoreGame;

namespace Mainmenu;

/// <summary>The menu speaks the chosen language at once. What is to be said then can be passed along.</summary>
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

    /// <summary>Whoever only presses Enter keeps his language.</summary>
    protected override Widget? FirstFocus => languages.Current;

    private void selectLanguage(int language)
    {
        GameData.language = language;
        Menu.changelanguageFlag();
        App.Preferences.Set("language", language);
        closeMenu();
    }
}
