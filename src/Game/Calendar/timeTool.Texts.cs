/*
 * Turns minutes, days and weeks of the game's calendar into text for the screen. Dates run from
 * showWeek through convertWeekToTirovanDate to getTirovanYear. GameData.DAY changes only with the
 * calendar, not at midnight, so the day and date shown move on by one while IsAfterMidnight holds.
 */
using System.Globalization;

namespace CoreGame;

public static partial class timeTool
{
    /// <summary>The clock on the screen asks for its text all the time, so each is made once.</summary>
    private static readonly string?[] clockTexts = new string?[MinutesPerDay];

    public static string showClock(int totalTime = -1)
    {
        // The clock runs past 24:00, so the remainder keeps the index inside the array: 1500
        // becomes 60 and shows 01:00.
        var minute = OrNow(totalTime) % MinutesPerDay;
        return clockTexts[minute] ??= $"{getHour(minute):D2}:{getMinute(minute):D2}";
    }

    public static string TimeEnumToClock(hourEnum hour, minuteEnum minute) => $"{(int)hour:D2}:{(int)minute:D2}";

    public static string showDay(int day = -1) =>
        TextDisplayHelper.showDayName(((day == -1 ? GameData.DAY : day) + (IsAfterMidnight ? 1 : 0)) % DaysPerWeek, false);

    /// <summary>Today's date, or that of the same day in another week.</summary>
    public static string showWeek(int week = -1)
    {
        // After midnight on day 6 this is 7, which gives day 0 of the following week.
        var day = GameData.DAY % DaysPerWeek + (IsAfterMidnight ? 1 : 0);
        return convertWeekToTirovanDate(day % DaysPerWeek, (week == -1 ? GameData.CURRENT_WEEK : week) + day / DaysPerWeek);
    }

    /// <summary>
    /// Days count from 0 but weeks from 1: week 12 is month 12 of year 1, week 13 month 1 of year
    /// 2.
    /// </summary>
    public static string convertWeekToTirovanDate(int day, int week)
    {
        var month = TextDisplayHelper.showMonthName(MonthOf(week), false);
        var dayAndMonth = (languageCode)GameData.language is languageCode.Indonesia or languageCode.Vietname
            ? $"{day + 1} {month}"
            : $"{month} {day + 1}";
        return $"{dayAndMonth} {getTirovanYear(week, true)}";
    }

    public static string getTirovanYear(int week, bool withConnector)
    {
        var year = YearOf(week).ToString(CultureInfo.InvariantCulture);
        return withConnector ? $"{TextLibrary.showText("SDN_abYear")} {year}" : year;
    }
}
