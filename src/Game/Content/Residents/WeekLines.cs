/*
 * Expands compact week lines into single schedule entries. Read splits a line into words, finds
 * its scene and point, then combines every day from Days with every part of the day. Mistakes are
 * reported through the record, and reading goes on with the next line.
 */
namespace CoreGame;

/// <summary>Reads the lines of somebody's week, such as "Mon-Fri,Sun morning,day: area04 stand2". A status may stand in front.</summary>
internal static class WeekLines
{
    /// <summary>
    /// The position in this array is cast to DayOption in Days, so the order of dayEnum must agree
    /// with the values of DayOption.
    /// </summary>
    private static readonly string[] days = [.. Enum.GetNames<dayEnum>().Select(day => day[..3])];

    /// <summary>One entry for each day and part of the day that a line names.</summary>
    public static NPCScheduleBase[] Read(ContentRecord record)
    {
        record.Needs("who", "week");
        return [.. record.Words("week").SelectMany(line => Read(record, line))];
    }

    private static IEnumerable<NPCScheduleBase> Read(ContentRecord record, string line)
    {
        var words = line.Split([' ', ':'], StringSplitOptions.RemoveEmptyEntries);
        var status = NPCstatus.normal;
        // Five words mean a leading status; if it is unknown, all five stay and the pattern below
        // rejects the line.
        if (words.Length == 5 && Enum.TryParse(words[0], out status)) words = words[1..];
        if (words is not [var week, var parts, var place, var point] || !Enum.TryParse<sceneName>(place, out var scene))
        {
            record.Complain("week", $"\"{line}\" is not understood");
            return [];
        }
        var location = ScenePoints.Find(record, "week", place, point);
        // "Mon-Fri,Sun morning,day" gives six days times two parts, so twelve entries.
        return
        [
            .. from day in Days(record, week)
               from part in parts.Split(',')
               select new NPCScheduleBase
               {
                   scheduleName = line,
                   scene = scene,
                   NPCStatus = status,
                   day = day,
                   firstWeek = record.Number("since", 1),
                   daypart = Part(record, part),
                   usingOldCoordinate = false,
                   tileLocation = location,
               },
        ];
    }

    private static IEnumerable<DayOption> Days(ContentRecord record, string week)
    {
        foreach (var span in week.Split(','))
        {
            // A single day such as "Sun" gives one index, which is both start and end.
            var ends = span.Split('-').Select(day => Array.IndexOf(days, day)).ToArray();
            // Spans do not wrap around: when the start lies after the end, or a day is unknown,
            // the loop below yields nothing.
            if (ends.Contains(-1) || ends[0] > ends[^1]) record.Complain("week", $"{span} are no days");
            for (var day = ends[0]; day >= 0 && day <= ends[^1]; day++)
                yield return (DayOption)day;
        }
    }

    private static dayPart Part(ContentRecord record, string name)
    {
        if (Enum.TryParse<dayPart>(name, out var part)) return part;
        record.Complain("week", $"{name} is no part of the day");
        return dayPart.none;
    }
}
