/*
 * Lays out the language buttons in two columns and hands the index of the pressed one to the
 * callback, without setting GameData.language itself. That index links the names, the child
 * buttons, GameData.language and BuiltInTexts.LanguageTags, so their order must agree.
 */
namespace CoreGame;

/// <summary>Eight languages, each by its own name and flag.</summary>
public sealed class LanguageChoice : Widget
{
    private static readonly string[] names =
        ["English", "Bahasa Indonesia", "Filipino", "ไทย", "Tiếng Việt", "Português", "Español", "Français"];
    private static readonly Vector2 size = new(480, 112);

    public LanguageChoice(Action<int> chosen)
    {
        Size = new(988, 508);
        for (var i = 0; i < names.Length; i++)
        {
            // The loop's closures share one `i`, so without this copy every button would report 8.
            var language = i;
            // Whole-number division gives the row: index 3 lands at x = 254, y = 198 - 132 = 66.
            var button = Add(new CardButton(size, () => chosen(language))
            {
                Name = names[i], Chosen = i == GameData.language, Position = new((i % 2 - 0.5f) * 508, 198 - i / 2 * 132),
            });
            button.Add(new Image(FlagOf(i)) { Size = new(108, 76), Position = new(-164, 2) });
            button.Add(new Label(names[i], Style.Name) { Size = new(310, 80), Position = new(66, 2) });
        }
    }

    /// <summary>The button of the present language.</summary>
    public Widget? Current => Children.ElementAtOrDefault(GameData.language);

    public static string NameOf(int language) => names[language];
    public static Picture FlagOf(int language) => Picture.Load($"art/menu/flag-{BuiltInTexts.LanguageTags[language]}.svg");
}
