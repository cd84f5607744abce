namespace CoreGame;

/// <summary>Says whether a place is open now, and if not, why.</summary>
public static class OpeningHours
{
    /// <summary>The opening hours of a scene or a stall. A place without hours of its own keeps the general ones.</summary>
    private static buildingSchedule? Of(string place) => NPCScheduleLibrary.GetHours(place) ?? NPCScheduleLibrary.GetHours("general");

    public static bool IsOpen(string place) => WhyClosed(place) == null;

    /// <summary>The text that says why the place is closed; null while it is open.</summary>
    public static string? WhyClosed(string place)
    {
        if (Of(place) is not { } hours) return null;
        if (hours.specialCondition == specialConditionEnum.AfterWedding && GameData.MARRIED < 1)
            return TextLibrary.showText("SpecialConditionStatement", TextLibrary.showText("SpecialConditionStatement_Married"));
        if (NPCScheduleLibrary.checkIsPlaceClosedThisDay(place, GameData.DAY))
            return TextLibrary.showText("closeDayStatement", timeTool.showDay(GameData.DAY));
        var opens = timeTool.convertHourMinutetoTime((int)hours.openingHour, (int)hours.openingMinute);
        var closes = timeTool.convertHourMinutetoTime((int)hours.closingHour, (int)hours.closingMinute);
        return GameData.currentTime >= opens && GameData.currentTime < closes ? null
            : TextLibrary.showText("closedHourStatement", timeTool.showClock(opens), timeTool.showClock(closes));
    }
}
