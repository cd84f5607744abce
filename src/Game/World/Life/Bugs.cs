/*
 * Replaces the bugs of a few named scenes with a new random swarm that suits the part of the day.
 * Swarm clears the old ones by their tag before it looks at the daypart, so a call in the
 * afternoon or at night only removes them.
 */
namespace CoreGame;

/// <summary>Butterflies come to the greener streets in the morning, and dragonflies take their place at noon.</summary>
public static class Bugs
{
    public const string Tag = "bug";
    private const int Fewest = 3, Most = 5;

    public static void Swarm(Scene scene)
    {
        if (scene.Name is not ("area01" or "area02" or "area03" or "area06" or "Outdoor_RumahBrandon" or "Outdoor_Jembatan")) return;
        clearBugs(scene);
        if (GameData.daypart is not (dayPart.morning or dayPart.day) || scene.First<SceneLayout>() is not { } layout) return;
        var kind = GameData.daypart == dayPart.morning ? "butterfly" : "dragonfly";
        // The upper bound of Next is exclusive, so the + 1 makes a swarm of Most possible.
        generateRandomBugs(scene, kind, App.Random.Next(Fewest, Most + 1), layout.File.Bounds);
    }

    private static void generateRandomBugs(Scene scene, string kind, int amount, Rect ground)
    {
        for (var i = 0; i < amount; i++)
        {
            var place = ground.Center + ground.Size * new Vector2(App.Random.NextSingle() - 0.5f, App.Random.NextSingle() - 0.5f);
            Ambience.LetFly(scene.Add($"bugs{i}", place, Tag, scene.Reach("/characters")), kind);
        }
    }

    private static void clearBugs(Scene scene)
    {
        foreach (var bug in scene.WithTag(Tag).ToArray()) bug.Destroy();
    }
}
