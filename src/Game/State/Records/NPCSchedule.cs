namespace CoreGame;

/// <summary>A resident's week.</summary>
public sealed class NPCSchedule
{
    public NPCAlias alias = NPCAlias.none;
    public NPCScheduleBase[] schedule = [];
}

/// <summary>Where a resident is at one time of the week.</summary>
public sealed class NPCScheduleBase
{
    public string scheduleName = "";
    public sceneName scene;
    public NPCstatus NPCStatus;
    public DayOption day;
    /// <summary>The week in which the resident comes to town.</summary>
    public int firstWeek = 1;
    public dayPart daypart;
    public Direction direction;
    /// <summary>True when `tileLocation` is counted in the tiles of the first maps.</summary>
    public bool usingOldCoordinate = true;
    public Vector2 tileLocation;

    private static readonly Vector2 oldOrigin = new(-13.5f, 10.5f);

    public bool IsToday => (day == DayOption.Any || (int)day == GameData.DAY) && GameData.CURRENT_WEEK >= firstWeek;

    public Vector2 GetLocation() => usingOldCoordinate ? tileLocation + oldOrigin : tileLocation;
}
