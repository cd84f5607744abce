namespace CoreGame;

/// <summary>Loads the system's fonts for all languages early, so that the first text need not wait for them.</summary>
public sealed class FontLibrary : ContentLibrary
{
    private const string lettersOfAllScripts = "Añ ệ ก";

    private FontLibrary() { }

    public static FontLibrary instance { get; } = new();

    protected override void Load()
    {
        foreach (var weight in Enum.GetValues<FontWeight>())
            TextLayout.Of(lettersOfAllScripts, new(Size: 40, weight, Color.White));
    }
}
