namespace CoreGame;

/// The texts of the interface. A download may also bring keys that the game did not have.
internal sealed class JsonInterfaceTexts() : ContentCache(ContentKind.InterfaceTexts)
{
    public override byte[] CreateJson() => ContentJson.Write(BuiltInTexts.Read());

    /// The library reads its cache itself, before the first text is shown.
    protected override Task UseCache()
    {
        TextLibrary.LoadTextLibFromJSON(GameData.language);
        return Task.CompletedTask;
    }

    /// Only one language is held in memory.
    protected override byte[] ToKeep(byte[] download) => download;

    protected override void Match(byte[] json, Corrections corrections)
    {
        var texts = Array.FindAll(ContentJson.Read<JsonTextLibraryModel?>(json), text => text?.TextIn(0) != null);
        if (texts.Length > 0) corrections.Add(() => TextLibrary.Update(texts!));
    }
}
