namespace CoreGame;

/// <summary>The texts of the interface. A download may also bring keys that the game did not have.</summary>
internal sealed class JsonInterfaceTexts() : ContentCache(ContentKind.InterfaceTexts)
{
    public override byte[] CreateJson() => ContentJson.Write(BuiltInTexts.Read());

    /// <summary>The library reads its cache itself, before the first text is shown.</summary>
    protected override Task UseCache()
    {
        TextLibrary.LoadTextLibFromJSON(GameData.language);
        return Task.CompletedTask;
    }

    /// <summary>Keeps the download itself, since only one language is held in memory.</summary>
    protected override byte[] ToKeep(byte[] download) => download;

    protected override void Match(byte[] json, Corrections corrections)
    {
        var texts = Array.FindAll(ContentJson.Read<JsonTextLibraryModel?>(json), text => text?.TextIn(0) != null);
        if (texts.Length > 0) corrections.Add(() => TextLibrary.Update(texts!));
    }
}
