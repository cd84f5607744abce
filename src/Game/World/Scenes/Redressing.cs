namespace CoreGame;

/// <summary>Changes what stands at one place while the scene is open.</summary>
public static class Redressing
{
    /// <summary>Replaces the pieces of an object by others, which are written as in a scene file.</summary>
    public static void Dress(this Entity thing, params string[] lines)
    {
        thing.Get<Dressing>()?.Destroy();
        var (layout, dressing) = (new Layout(thing.Scene.First<SceneLayout>()!.File), new Dressing());
        foreach (var line in SceneLine.All(lines)) layout.Put(line, dressing);
        thing.Add(dressing);
    }
}
