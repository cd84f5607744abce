/*
 * Keeps the location as the widget's name even when a person's caption is shown, and leaves the
 * walking to the action it is given.
 */
namespace CoreGame;

/// <summary>A place to walk to, or a person with his name.</summary>
public sealed class pathfinderButton : CardButton
{
    public pathfinderButton(Vector2 size, string locationName, Action go, string? person = null) : base(size)
    {
        Name = locationName;
        // Without a person the label is the scene's display name, in capitals either way.
        var textTranslated = (person ?? TextDisplayHelper.DisplaySceneName(locationName)).ToUpperInvariant();
        Add(new Label(textTranslated, Style.Button with { Size = 32 }) { Size = size - new Vector2(36, 12), Position = new(0, 3) });
        Clicked += () =>
        {
            soundLibrary.playSound(soundEnum.click01);
            go();
        };
    }
}
