namespace CoreGame;

/// <summary>Reads drawings in the background, each once, and lets go of them when the scene ends unless they are for all scenes.
/// Sounds need no place here: the engine's player keeps its own.</summary>
public static class AssetHelper
{
    private static readonly Dictionary<string, (Task<Picture> Handle, bool IsAllScene)> sprites = [];

    /// <summary>Photos of the content server by name, until the scene ends. One that did not come is not asked for again.</summary>
    public static Dictionary<string, Picture?> onlineCGImageSpriteDict { get; } = [];

    /// <summary>From now on every change of scene clears up.</summary>
    public static void initialize()
    {
        App.Scenes.Changed -= ClearAfter;
        App.Scenes.Changed += ClearAfter;
    }

    /// <summary>Whoever asks first decides how long it stays. A file that cannot be read arrives as the engine's dotted box.</summary>
    public static Task<Picture> LoadSpriteReference(string file, bool isAllScene = false)
    {
        if (sprites.Count == 0) App.Quitting.Register(sprites.Clear);
        if (!sprites.TryGetValue(file, out var held)) sprites[file] = held = (Background.Run(() => Picture.Load(file)), isAllScene);
        return held.Handle;
    }

    /// <summary>Also those that are for all scenes, and those that are still being read.</summary>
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
