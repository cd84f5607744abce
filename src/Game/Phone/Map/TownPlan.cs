namespace CoreGame;

/// <summary>Where the six parts of town lie on the phone's map, and what stands in them.
/// All of it follows from their scene files.</summary>
public static class TownPlan
{
    public static readonly Vector2 Size = new(1180, 684);
    private static readonly Vector2 plot = new(362, 268), pitch = new(390, 300), middle = new(0, -42);

    /// <summary>From west to east, first the north and then the south.</summary>
    public static readonly sceneName[] Areas =
        [sceneName.area01, sceneName.area02, sceneName.area06, sceneName.area03, sceneName.area04, sceneName.area05];

    private static readonly Dictionary<sceneName, SceneFile> files = Areas.ToDictionary(area => area, area => SceneFile.Load($"{area}"));

    public static SceneFile FileOf(sceneName area) => files[area];

    /// <summary>The part of the map that an area fills.</summary>
    public static Rect PlotOf(sceneName area)
    {
        var (row, column) = Math.DivRem(Array.IndexOf(Areas, area), 3);
        return Rect.Around(middle + pitch * new Vector2(column - 1, 0.5f - row), plot);
    }

    /// <summary>Converts a point in an area to a point on the map.</summary>
    public static Matrix3x2 Projection(sceneName area) => Matrix3x2.CreateTranslation(-files[area].Bounds.Center)
        * Matrix3x2.CreateScale(plot / files[area].Bounds.Size) * Matrix3x2.CreateTranslation(PlotOf(area).Center);

    /// <summary>The point on the map for a place. A place indoors has the point of its street door; null for a place outside the
    /// town.</summary>
    public static Vector2? Locate(sceneName scene, Vector2 point)
    {
        if (files.ContainsKey(scene)) return Vector2.Transform(point, Projection(scene));
        // A room may lead to another room, so follow a few doors until one leads to the street
        for (var steps = 0; steps < 3 && WaypointLibrary.GetDataWithoutPlace(scene) is { } door; steps++)
            if (files.ContainsKey(scene = door.From)) return Locate(scene, door.Position);
        return null;
    }

    public static Vector2? LocatePlayer(gameBase stage) =>
        Enum.TryParse<sceneName>(stage.GetSceneName(), out var scene) ? Locate(scene, stage.playerObject?.WorldPosition ?? default) : null;

    /// <summary>The buildings that stand in an area now, and the building sites for those that the town has yet to build.</summary>
    public static IEnumerable<SceneLine> Buildings(sceneName area) =>
        SceneLine.All(files[area].Put.Concat(files[area].Groups.Where(group => Stands(group.Key)).SelectMany(group => group.Value)))
            .Where(line => line.IsBuilding);

    public static Vector2 FootOf(SceneLine piece) => new(piece.Numbers[0], piece.Numbers[1]);

    private static bool Stands(string group) => group == "garasiObject" ? GameData.GARAGE_COMPLETE
        : Enum.TryParse<villageBuildings>(group.Split('.')[0], out var building)
            && unlockableBuilding.IsBuilt(building) != group.EndsWith(".not", StringComparison.Ordinal);
}
