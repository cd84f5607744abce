namespace CoreGame;

/// <summary>The game's own calendar: a clock in minutes, seven-day weeks, each week a month and twelve weeks a year.
/// An argument of -1 stands for the current value.</summary>
public static partial class timeTool
{
    private const int MinutesPerHour = 60;
    private const int MinutesPerDay = 24 * MinutesPerHour;
    internal const int DaysPerWeek = 7;
    private const int WeeksPerYear = 12;

    /// <summary>The day begins at six and ends at two at night, when the player has to sleep wherever he is.</summary>
    public const int DayBegins = 6 * MinutesPerHour, DayEnds = 26 * MinutesPerHour;
    private const int LatestAdvance = 25 * MinutesPerHour + 30;

    /// <summary>The day in the game ends when the player sleeps, so the clock runs on after midnight.</summary>
    private static bool IsAfterMidnight => GameData.currentTime >= MinutesPerDay;

    public static int getHour(int totalTime = -1) => OrNow(totalTime) / MinutesPerHour;
    public static int getMinute(int totalTime = -1) => OrNow(totalTime) % MinutesPerHour;
    public static int convertHourMinutetoTime(int hour, int minute) => hour * MinutesPerHour + minute;

    /// <summary>The part of the day; null before six, when yesterday is not over yet.</summary>
    public static dayPart? DayPartAt(int minutes) => (minutes / 60) switch
    {
        < 6 => null,
        < 11 => dayPart.morning,
        < 15 => dayPart.day,
        < 18 => dayPart.afternoon,
        < 22 => dayPart.night,
        _ => dayPart.midnight,
    };

    /// <summary>Day of the month (1 to 7) and month (1 to 12), as birthdays are written.
    /// A birthday lasts until the player sleeps, but not into a new month.</summary>
    public static (int Day, int Month) getTirovanDate()
    {
        var day = GameData.DAY % DaysPerWeek;
        return IsAfterMidnight && day == DaysPerWeek - 1 ? (1, MonthOf(GameData.CURRENT_WEEK + 1)) : (day + 1, MonthOf(GameData.CURRENT_WEEK));
    }

    /// <summary>Without arguments the running number of today, where the first Monday is day 1.</summary>
    public static int getTotalDay(int day = -1, int week = -1) =>
        (day < 0 ? GameData.DAY + 1 : day) + (week < 0 ? GameData.CURRENT_WEEK - 1 : week) * DaysPerWeek;

    /// <summary>True when a running number, as `getTotalDay` gives it, is a Sunday.</summary>
    public static bool IsSunday(int totalDay) => totalDay % DaysPerWeek == 0;

    /// <summary>The number of a day in the files of stories, where the first Monday is 7. It only serves to compare days.</summary>
    public static int StoryDay(int day, int week) => day + week * DaysPerWeek;
    public static int StoryToday => StoryDay(GameData.DAY, GameData.CURRENT_WEEK);
    public static int DaysSince(int day, int week) => StoryToday - StoryDay(day, week);

    /// <summary>Advances the calendar. With an extra day the time may pass midnight into the next morning; without one it stops in
    /// time for the player to go to bed.</summary>
    public static void timeAdd(int weekToAdd, int dayToAdd, int hourToAdd, int minuteToAdd, bool isExtraDay)
    {
        var time = GameData.currentTime + convertHourMinutetoTime(hourToAdd, minuteToAdd);
        var days = GameData.DAY + dayToAdd;
        if (isExtraDay && time > MinutesPerDay)
        {
            days += time / MinutesPerDay;
            time %= MinutesPerDay;
        }
        if (!isExtraDay && time >= DayEnds) time = LatestAdvance;

        GameData.currentTime = Math.Max(time, DayBegins);
        GameData.DAY = days % DaysPerWeek;
        GameData.CURRENT_WEEK += weekToAdd + days / DaysPerWeek;
    }

    public static int MonthOf(int week) => week % WeeksPerYear is var month and not 0 ? month : WeeksPerYear;
    private static int YearOf(int week) => (week + WeeksPerYear - 1) / WeeksPerYear;
    private static int OrNow(int totalTime) => totalTime == -1 ? GameData.currentTime : totalTime;
}
