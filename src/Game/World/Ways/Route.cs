using static CoreGame.sceneName;

namespace CoreGame;

public enum directionType { up, down, left, right }

/// <summary>Which door or gate comes next on the way from one scene to another.</summary>
public static class Route
{
    /// <summary>A door or gate in the open scene: the scene behind it, its place, and the direction in which it leads.</summary>
    public readonly record struct Stop(sceneName Scene, Vector2 Position, directionType Direction);

    private static readonly sceneName[] town = [area01, area02, area03, area04, area05, area06];

    /// <summary>The neighbour to go to: a row for the area that the player is in, a column for that of the goal.</summary>
    private static readonly sceneName[][] through =
    [
        [none, area02, area03, area03, area03, area02],
        [area01, none, area01, area04, area06, area06],
        [area01, area01, none, area04, area04, area01],
        [area03, area02, area03, none, area05, area02],
        [area04, area06, area04, area04, none, area06],
        [area02, area02, area05, area02, area05, none],
    ];

    /// <summary>The next stop on the way to the goal; null when the player cannot walk there.</summary>
    public static Stop? Next(sceneName here, sceneName goal)
    {
        if (goal == none) return null;
        var outermost = goal;
        while (!WaypointLibrary.IsArea(outermost) && WaypointLibrary.GetDataWithoutPlace(outermost) is { } door)
        {
            if (door.From == here) return new(outermost, door.PositionOutdoor, directionType.up);
            outermost = door.From;
        }
        if (goal == area01 && RoadToTown(here) is { } road) return road;
        if (!WaypointLibrary.IsArea(here))
            return WaypointLibrary.GetDataWithoutPlace(here) is { } own ? new(own.From, own.PositionIndoor, directionType.down) : null;
        var (row, column) = (Array.IndexOf(town, here), Array.IndexOf(town, outermost));
        return WaypointLibrary.GetDataGate(here, row < 0 || column < 0 ? outermost : through[row][column]) is { } gate
            ? new(gate.To, gate.PositionOutdoor, DirectionOf(gate.Direction)) : null;
    }

    /// <summary>The number of doors and gates on the way to a scene; null when the player cannot walk there now.</summary>
    public static int? Length(sceneName here, sceneName goal)
    {
        var steps = 0;
        for (; here != goal; steps++)
        {
            if (Next(here, goal) is not { Scene: var next } || !OpeningHours.IsOpen(next.ToString())
                || (GameData.HOME_SCENE_NAME.Contains(next) && next.ToString() != gameBase.HomeScene)) return null;
            here = next;
        }
        return steps;
    }

    /// <summary>The road from the village to town, which the player walks only at the beginning of the story; null otherwise.</summary>
    private static Stop? RoadToTown(sceneName here) =>
        (here == kampungHalaman || (here == bojongLima_outdoorKiri && StoryFacts.IsOnWayToTown))
        && Array.Find(SceneFile.Load(here.ToString()).Exits, exit => exit.By == "portal") is { At: { } at } way
            ? new(here == kampungHalaman ? bojongLima_outdoorKiri : area01, at, DirectionOf(way.Dir)) : null;

    private static directionType DirectionOf(string? name) => Enum.TryParse<directionType>(name, out var way) ? way : directionType.down;
}
