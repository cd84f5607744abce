namespace CoreGame;

/// <summary>A label that carries its own text in all languages, such as a sign.</summary>
public sealed class TranslateThisText(string[] textByLanguage, TextStyle style) : Label(TextLibrary.showText(textByLanguage), style)
{
    public string[] textByLanguage = textByLanguage;
    public PropertyTranslate propertyTranslate = new();

    public void Translate() => TirovanTranslate.Translate(propertyTranslate, [textByLanguage]);

    protected override void Update() => Text = TextLibrary.showText(textByLanguage);
}
