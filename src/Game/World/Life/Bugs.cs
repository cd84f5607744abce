namespace CoreGame;

/// Butterflies come to the greener streets in the morning, and dragonflies take their place at noon.
public static class Bugs
{
    public const string Tag = "bug";
    private const int Fewest = 3, Most = 5;

    public static void Swarm(Scene scene)
    {
        if (scene.Name is not ("area01" or "area02" or "area03" or "area06" or "Outdoor_RumahBrandon" or "Outdoor_Jembatan")) return;
        clearBugs(scene);
        if (GameData.daypart is dayPart.morning or dayPart.day)
            generateRandomBugs(scene, GameData.daypart == dayPart.morning ? "butterfly" : "dragonfly", App.Random.Next(Fewest, Most + 1));
    }

    private static void generateRandomBugs(Scene scene, string kind, int amount)
    {
        var ground = scene.First<SceneLayout>()!.File.Bounds;
        for (var i = 0; i < amount; i++)
        {
            var place = new Vector2(ground.Left, ground.Bottom) + ground.Size * new Vector2(App.Random.NextSingle(), App.Random.NextSingle());
            Ambience.LetFly(scene.Add($"bugs{i}", place, Tag, scene.Reach("/characters")), kind);
        }
    }

    private static void clearBugs(Scene scene)
    {
        foreach (var bug in scene.WithTag(Tag).ToArray()) bug.Destroy();
    }
}
