/*
 * Builds everybody's weekly schedule and the opening hours of places from content files. The weeks
 * are first gathered by name, then joined into one NPCSchedule for each resident, and aliasIndex
 * records its position for getSchedule. Children's weeks come from the same file under the names
 * of growth stages.
 */
namespace CoreGame;

public sealed partial class NPCScheduleLibrary
{
    private const string weeksFile = "people/weeks.json";

    protected override void Load()
    {
        var weeks = new Dictionary<string, NPCScheduleBase[]>();
        ContentFile.Read(weeksFile, record => record.Enter(weeks, record.Text("who"), WeekLines.Read(record)));
        // Any of them may become the player's wife, and then lives by the wife's week
        ReferenceNPCLocationList =
        [
            .. from resident in Enum.GetValues<NPCAlias>()
               where resident != NPCAlias.none
               orderby resident
               select new NPCSchedule
               {
                   // The schedule below joins both weeks of a possible wife; IsToday later picks
                   // entries by status, so the wedding needs no reload.
                   alias = resident,
                   schedule = [.. WeekOf(resident.ToString()), .. resident.ToWife() == WifeAlias.none ? [] : WeekOf("wife")],
               },
        ];
        for (var i = 0; i < ReferenceNPCLocationList.Length; i++) aliasIndex[ReferenceNPCLocationList[i].alias.ToString()] = i;
        // A stage without a week is skipped without a report, and GetChildSchedule then gives
        // null.
        foreach (var stage in Enum.GetValues<growthStageEnum>())
            if (weeks.TryGetValue(stage.ToString(), out var week)) childSchedules[stage] = new() { schedule = week };

        hours.Clear();
        BuildingSchedules = ContentFile.Read("town/hours.json", record => record.Enter(hours, record.Name, Hours(record)));

        NPCScheduleBase[] WeekOf(string who)
        {
            // The gap is reported, but an empty week is used, so the resident still gets a
            // schedule and an index.
            if (!weeks.ContainsKey(who)) ContentProblems.Add(weeksFile, who, "who", "the week is missing");
            return weeks.GetValueOrDefault(who, []);
        }
    }

    private static buildingSchedule Hours(ContentRecord record)
    {
        var (opens, closes) = (record.Time("opens"), record.Time("closes"));
        record.Needs("name");
        return new()
        {
            // Stalls have no scene of their own
            scene = Enum.TryParse<sceneName>(record.Text("name"), out var scene) ? scene : sceneName.none,
            openingHour = opens.Hour,
            openingMinute = opens.Minute,
            closingHour = closes.Hour,
            closingMinute = closes.Minute,
            notOpenOnDay = record.Many<dayEnum>("closed"),
        };
    }
}
