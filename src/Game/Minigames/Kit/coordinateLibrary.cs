namespace CoreGame;

/// <summary>The places between which a runaway runs.</summary>
public sealed class coordinateLibrary(IEnumerable<Vector2> places)
{
    public Vector2[] entryLocations { get; } = [.. places];

    /// <summary>The points of a scene whose names begin with "runTarget".</summary>
    public static coordinateLibrary collectAllPossibleCoordinates(SceneFile scene) =>
        new(from point in scene.Points where point.Key.StartsWith("runTarget", StringComparison.Ordinal) select point.Value);

    /// <summary>A random place, but not the one where the runner stands, unless there is no other.</summary>
    public Vector2 getRandomCoordinate(Vector2 currentLoc)
    {
        if (entryLocations.Length == 0) return Vector2.Zero;
        var others = Array.FindAll(entryLocations, place => Vector2.DistanceSquared(place, currentLoc) >= 1e-10f);
        return others.Length == 0 ? currentLoc : others[App.Random.Next(others.Length)];
    }
}
