namespace CoreGame;

/// <summary>What the open scene's file says, for everyone who needs its points and exits.</summary>
public sealed class SceneLayout(SceneFile file) : Component
{
    public SceneFile File => file;
    /// <summary>The language of the names on houses and signposts, which are painted once.</summary>
    public int Language { get; } = GameData.language;
}

public static class ScenePaths
{
    /// <summary>The entity at a path, made with all its parents when it is not there yet.</summary>
    public static Entity Reach(this Scene scene, string path)
    {
        if (scene.Find(path) is { } found) return found;
        var cut = path.LastIndexOf('/');
        return scene.Add(path[(cut + 1)..], parent: cut > 0 ? scene.Reach(path[..cut]) : null);
    }
}
