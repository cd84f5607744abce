namespace CoreGame;

/// <summary>The roads between the places, as they are drawn on the map.</summary>
public sealed class RoadMap(SceneFile file)
{
    /// <summary>The distance between two points of a way.</summary>
    public const float Step = 0.04f;
    private const string Asphalt = "ground/asphalt";
    private const float Near = 0.2f;

    /// <summary>Each road leads from one place to another, and is listed for both directions.</summary>
    private readonly Vector2[][] roads =
    [
        .. from floor in file.Floors
           where floor.StartsWith(Asphalt, StringComparison.Ordinal)
           from path in floor.Split('M').Skip(1)
           let road = Curve.Parse("M" + path, outline: false).Beads(Step)
           from direction in (Vector2[][])[road, [.. Enumerable.Reverse(road)]]
           select direction,
    ];

    public Vector2 PlaceOf(Destination place) => file.Points[place.Scene.ToString()];

    /// <summary>The shortest way; only the goal when no road leads there.</summary>
    public Vector2[] Way(Destination from, Destination to) => Way([PlaceOf(from)], PlaceOf(to)) ?? [PlaceOf(to)];

    private Vector2[]? Way(Vector2[] behind, Vector2 goal) => IsNear(behind[^1], goal) ? behind : roads
        .Where(road => IsNear(road[0], behind[^1]) && !Array.Exists(behind, passed => IsNear(passed, road[^1])))
        .Select(road => Way([.. behind, .. road], goal))
        .MinBy(way => way?.Length ?? int.MaxValue);

    private static bool IsNear(Vector2 one, Vector2 other) => Vector2.Distance(one, other) < Near;
}
