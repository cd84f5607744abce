namespace CoreGame;

/// <summary>Always shows the text of a key, in whatever language the game is now.</summary>
public sealed class IconTextLanguage(string languageKey, TextStyle style) : Label("", style)
{
    protected override void Update() => Text = TextLibrary.showText(languageKey);
}
