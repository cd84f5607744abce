namespace CoreGame;

/// <summary>Reads drawings in the background, each only once. They are released when the scene ends, unless they are for all scenes.
/// Sounds are not kept here, because the engine's player keeps them itself.</summary>
public static class AssetHelper
{
    private static readonly Dictionary<string, (Task<Picture> Handle, bool IsAllScene)> sprites = [];

    /// <summary>Photos of the content server by name, until the scene ends; null for a photo that did not come, which is not asked
    /// for again.</summary>
    public static Dictionary<string, Picture?> onlineCGImageSpriteDict { get; } = [];

    /// <summary>From now on the drawings of a scene are released when the scene changes.</summary>
    public static void initialize()
    {
        App.Scenes.Changed -= ClearAfter;
        App.Scenes.Changed += ClearAfter;
    }

    /// <summary>Reads a drawing. The first call for it decides whether it stays for all scenes. For a file that cannot be read the
    /// result is the engine's dotted box.</summary>
    public static Task<Picture> LoadSpriteReference(string file, bool isAllScene = false)
    {
        if (sprites.Count == 0) App.Quitting.Register(sprites.Clear);
        if (!sprites.TryGetValue(file, out var held)) sprites[file] = held = (Background.Run(() => Picture.Load(file)), isAllScene);
        return held.Handle;
    }

    /// <summary>Releases drawings, also those that are for all scenes and those that are still being read.</summary>
    public static void ReleaseAssetSprite(params IEnumerable<string> files)
    {
        foreach (var file in files)
            if (sprites.Remove(file, out var held))
                Wait.Run(async () =>
                {
                    await held.Handle;
                    if (!sprites.ContainsKey(file)) Picture.Forget(file);
                });
    }

    public static void ClearAllLoadedAsset()
    {
        ReleaseAssetSprite([.. sprites.Where(sprite => !sprite.Value.IsAllScene).Select(sprite => sprite.Key)]);
        onlineCGImageSpriteDict.Clear();
    }

    private static void ClearAfter(Scene _) => ClearAllLoadedAsset();
}
