namespace CoreGame;

/// <summary>Where everybody is in the course of a week, and when places are open.</summary>
public sealed partial class NPCScheduleLibrary : ContentLibrary
{
    private static readonly Dictionary<string, int> aliasIndex = [];
    private static readonly Dictionary<growthStageEnum, NPCSchedule> childSchedules = [];

    private NPCScheduleLibrary() { }

    public static NPCScheduleLibrary instance { get; } = new();
    public static NPCSchedule[] ReferenceNPCLocationList { get; private set; } = [];
    public static List<buildingSchedule> BuildingSchedules { get; private set; } = [];

    public static NPCSchedule? getSchedule(string name)
    {
        if (aliasIndex.TryGetValue(name, out var index)) return ReferenceNPCLocationList[index];
        Log.Warn($"something is wrong. Can't find any schedule for: {name}");
        return null;
    }

    /// <summary>The week of the player's child; babies have none.</summary>
    public static NPCSchedule? GetChildSchedule(growthStageEnum stage) => childSchedules.GetValueOrDefault(stage);

    /// <summary>Where the resident is to be now; null when he has no entry for this hour or the place is closed.</summary>
    public static NPCScheduleBase? GetCurrentSchedule(NPCAlias npc) =>
        getSchedule(npc.ToString()) is { } week && Array.Find(week.schedule, entry => IsNow(week, entry)) is { } entry
        && !checkIsPlaceClosed(entry.scene.ToString())
            ? entry
            : null;

    /// <summary>Who is to be in a scene now, by the weekly plans alone.</summary>
    public static Dictionary<NPCAlias, NPCScheduleBase> GetCurrentSchedulesFrom(sceneName targetScene, List<NPCAlias>? withoutNPC = null)
    {
        var found = new Dictionary<NPCAlias, NPCScheduleBase>();
        foreach (var week in ReferenceNPCLocationList.Where(week => withoutNPC?.Contains(week.alias) != true && !HasDied(week.alias)))
            if (Array.Find(week.schedule, entry => entry.scene == targetScene && IsNow(week, entry)) is { } entry)
                found[week.alias] = entry;
        return found;
    }

    /// <summary>The next full hour today at which the resident is to be there, but not before the place opens; null when there is
    /// none.</summary>
    public static int? NextHourAt(string scene, NPCAlias npc)
    {
        var (next, opens) = (timeTool.getHour() + 1, (int?)GetHours(scene)?.openingHour ?? 0);
        for (var hour = Math.Max(next, opens); hour * 60 < timeTool.DayEnds; hour++)
            if (getSchedule($"{npc}") is { } week && Array.Exists(week.schedule, entry => $"{entry.scene}" == scene
                    && entry.daypart == timeTool.DayPartAt(hour * 60) && IsToday(week, entry)))
                return hour;
        return null;
    }

    /// <summary>True when the resident lives in town already. Some are away at first and come back on a Monday.</summary>
    public static bool IsInTown(NPCAlias npc) =>
        getSchedule($"{npc}")?.schedule is { } week && Array.Exists(week, entry =>
            entry.NPCStatus == NPCstatus.normal && GameData.CURRENT_WEEK >= entry.firstWeek);

    private static bool IsNow(NPCSchedule week, NPCScheduleBase entry) => entry.daypart == GameData.daypart && IsToday(week, entry);

    /// <summary>True when an entry holds today. A wife has other entries than before the wedding.</summary>
    private static bool IsToday(NPCSchedule week, NPCScheduleBase entry) =>
        entry.IsToday && (StoryFacts.IsWife(week.alias)
            ? entry.NPCStatus is NPCstatus.isMarried or NPCstatus.isInBusiness
            : entry.NPCStatus == NPCstatus.normal);

    private static bool HasDied(NPCAlias alias) =>
        alias == NPCAlias.KakekSen && StoryFacts.HasKakekSenDied;
}
