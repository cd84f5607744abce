namespace CoreGame;

/// <summary>Who is nearest to the player, first where he is, then in the areas around.</summary>
public sealed partial class NPCScheduleLibrary
{
    public static NPCAlias FindingNPCFrom(sceneName currentScene, List<NPCAlias>? withoutNPC, bool callAgain)
    {
        if (currentScene == sceneName.none) return NPCAlias.none;
        var place = WaypointLibrary.IsRoom(currentScene) ? WaypointLibrary.GetPlaceFrom(currentScene)!.Value : currentScene;
        var from = App.Scenes.Current?.Find("/characters/player")?.WorldPosition ?? GameData.playerPosition;
        var near = ReallyIn(place, withoutNPC);
        if (near.Count == 0 && WaypointLibrary.GetDataWithoutPlace(place) is { } door)
        {
            // Nobody in the building: look around its door
            (place, from) = (door.From, door.PositionOutdoor);
            near = ReallyIn(place, withoutNPC);
        }
        if (near.Count > 0) return near.MinBy(found => Vector2.Distance(from, found.Value.GetLocation())).Key;
        return callAgain ? FindingNPCFrom(FindingNPCAroundOutArea(from, place, withoutNPC), withoutNPC, false) : NPCAlias.none;
    }

    /// <summary>The nearest area in which somebody is: first those behind the gates of this area, then the others in the order of the
    /// list.</summary>
    public static sceneName FindingNPCAroundOutArea(Vector2 playerPos, sceneName currentArea, List<NPCAlias>? withoutNPC) =>
        WaypointLibrary.List.GetValueOrDefault(currentArea, [])
            .Where(item => item.type == WaypointLibrary.Type.Gate)
            .OrderBy(gate => Vector2.Distance(playerPos, gate.PositionOutdoor))
            .Select(gate => gate.To)
            .Concat(WaypointLibrary.GetAreas)
            .FirstOrDefault(area => GetCurrentSchedulesFrom(area, withoutNPC).Count > 0, sceneName.none);

    private static Dictionary<NPCAlias, NPCScheduleBase> ReallyIn(sceneName place, List<NPCAlias>? withoutNPC) =>
        GetCurrentSchedulesFrom(place, withoutNPC).Where(found => checkCurrentLocation(found.Key.ToString(), true) == place).ToDictionary();
}
