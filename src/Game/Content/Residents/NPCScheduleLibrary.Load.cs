namespace CoreGame;

public sealed partial class NPCScheduleLibrary
{
    protected override void Load()
    {
        var weeks = ContentFile.Read("people/weeks.json", record => (Who: record.Text("who"), Week: WeekLines.Read(record)))
            .ToDictionary(plan => plan.Who, plan => plan.Week);
        // Any of them may become the player's wife, and then lives by the wife's week
        ReferenceNPCLocationList =
        [
            .. from resident in Enum.GetValues<NPCAlias>()
               where resident != NPCAlias.none
               orderby resident
               select new NPCSchedule
               {
                   alias = resident,
                   schedule = [.. weeks[resident.ToString()], .. resident.ToWife() == WifeAlias.none ? [] : weeks["wife"]],
               },
        ];
        for (var i = 0; i < ReferenceNPCLocationList.Length; i++) aliasIndex[ReferenceNPCLocationList[i].alias.ToString()] = i;
        foreach (var stage in Enum.GetValues<growthStageEnum>())
            if (weeks.TryGetValue(stage.ToString(), out var week)) childSchedules[stage] = new() { schedule = week };

        BuildingSchedules = ContentFile.Read("town/hours.json", Hours);
    }

    private static buildingSchedule Hours(ContentRecord record)
    {
        var (opens, closes) = (record.Time("opens"), record.Time("closes"));
        return hours[record.Name] = new()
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
