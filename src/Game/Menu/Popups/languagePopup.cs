using CoreGame;

namespace Mainmenu;

/// Eight languages, each by its own name and flag. The menu speaks the new one at once.
public sealed class languagePopup : PopupBase
{
    private static readonly string[] names =
        ["English", "Bahasa Indonesia", "Filipino", "ไทย", "Tiếng Việt", "Português", "Español", "Français"];
    private static readonly Vector2 size = new(480, 112);

    public languagePopup()
    {
        var frame = Add(new PanelFrame(TextLibrary.showText("tX_menu_language"), new(1120, 720)));
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        for (var i = 0; i < names.Length; i++)
        {
            var language = i;
            var button = frame.Add(new CardButton(size, () => selectLanguage(language))
            {
                Name = names[i], Chosen = i == GameData.language, Position = new((i % 2 - 0.5f) * 508, 192 - i / 2 * 132),
            });
            button.Add(new Image(FlagOf(i)) { Size = new(108, 76), Position = new(-164, 2) });
            button.Add(new Label(names[i], Style.Name) { Size = new(310, 80), Position = new(66, 2) });
        }
    }

    protected override Widget? FirstFocus =>
        Interface.ShowsFocus ? Tree().FirstOrDefault(widget => widget is CardButton { Chosen: true }) : null;

    public static Picture FlagOf(int language) => Picture.Load($"art/menu/flag-{BuiltInTexts.LanguageTags[language]}.svg");

    private void selectLanguage(int language)
    {
        GameData.language = language;
        Menu.changelanguageFlag();
        App.Preferences.Set("language", language);
        closeMenu();
    }
}
