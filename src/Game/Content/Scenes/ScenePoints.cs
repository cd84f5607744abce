namespace CoreGame;

/// <summary>The named points of the scenes, where people and pets can stand.</summary>
internal static class ScenePoints
{
    public static Vector2 Find(ContentRecord record, string field, string scene, string point)
    {
        if (Enum.TryParse<sceneName>(scene, out var place) && WaypointLibrary.GetData(place, point) is { } found) return found.Position;
        record.Complain(field, $"{scene} has no point {point}");
        return default;
    }
}
