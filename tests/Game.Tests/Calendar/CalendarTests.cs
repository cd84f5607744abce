/*
 * Checks the game's own calendar and the reading of save times. Set writes day, week and minute to
 * GameData, and timeTool turns them into text or moves them on. Days count from 0 for Monday,
 * weeks from 1, and minutes from midnight, where they may run past 1440.
 */
using CoreGame;

namespace Tirovan.Tests;

public class CalendarTests : GameTest
{
    private static void Set(int day, int week, int minute) =>
        (GameData.DAY, GameData.CURRENT_WEEK, GameData.currentTime) = (day, week, minute);

    /// <summary>
    /// Each week is a month of seven days and twelve of them make a year, so week 14 is February of
    /// year 2. Minute 1500 is 60 past midnight: it reads 01:00 and already names the next day,
    /// though DAY is unchanged.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 360, "06:00", "Monday", "January 1 Yr. 1")]
    [InlineData(3, 14, 1439, "23:59", "Thursday", "February 4 Yr. 2")]
    [InlineData(3, 14, 1500, "01:00", "Friday", "February 5 Yr. 2")]
    [InlineData(6, 12, 1439, "23:59", "Sunday", "December 7 Yr. 1")]
    [InlineData(6, 12, 1450, "00:10", "Monday", "January 1 Yr. 2")]
    [InlineData(6, 24, 1000, "16:40", "Sunday", "December 7 Yr. 2")]
    public void Clock_and_date_read_as_a_person_would_say_them(int day, int week, int minute, string clock, string weekday, string date)
    {
        Set(day, week, minute);
        Assert.Equal((clock, weekday, date), (timeTool.showClock(), timeTool.showDay(), timeTool.showWeek()));
    }

    [Fact]
    public void Indonesians_say_the_day_first()
    {
        Set(0, 14, 600);
        GameData.language = (int)languageCode.Indonesia;
        Assert.Equal("1 Februari Th. 2", timeTool.showWeek());
    }

    /// <summary>
    /// 1000 + 14 * 60 is 1840, which becomes minute 400 of the next day, here also the next week.
    /// Exactly 1440 still belongs to the old day. 1520 would be 01:20 but becomes 06:00, and
    /// without the extra day 1580 stops at 1530.
    /// </summary>
    [Theory]
    [InlineData(6, 5, 1000, 0, 14, true, 0, 6, 400)]
    [InlineData(0, 1, 1000, 0, 6, true, 0, 1, 1360)]
    [InlineData(0, 1, 1080, 0, 6, true, 0, 1, 1440)]
    [InlineData(0, 1, 1400, 0, 2, true, 1, 1, 360)]
    [InlineData(0, 1, 1400, 0, 3, false, 0, 1, 1530)]
    [InlineData(6, 1, 600, 14, 0, false, 6, 3, 600)]
    public void Time_moves_on(int day, int week, int minute, int days, int hours, bool extraDay, int newDay, int newWeek, int newMinute)
    {
        Set(day, week, minute);
        timeTool.timeAdd(0, days, hours, 0, extraDay);
        Assert.Equal((newDay, newWeek, newMinute), (GameData.DAY, GameData.CURRENT_WEEK, GameData.currentTime));
    }

    /// <summary>
    /// The month is read first unless it cannot be one, as with 13. Unreadable text gives the
    /// earliest date instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("3/12/2020 3:44:04 PM", "2020-03-12T15:44:04")]
    [InlineData("13/3/2020 3:44:04 PM", "2020-03-13T15:44:04")]
    [InlineData("3/12/2020 15.44.04", "2020-03-12T15:44:04")]
    [InlineData("soon", "0001-01-01T00:00:00")]
    [InlineData("", "0001-01-01T00:00:00")]
    public void Save_times_are_read_back(string text, string date) =>
        Assert.Equal(DateTime.Parse(date), timeTool.convertSaveGameDateString(text));

    [Fact]
    public void A_save_time_survives_writing()
    {
        // Day and month could be swapped unnoticed by a parser, and the hour is midnight, so
        // mistakes in either would show.
        var date = new DateTime(2026, 12, 5, 0, 7, 9);
        Assert.Equal(date, timeTool.convertSaveGameDateString(timeTool.ToSaveDateString(date)));
    }
}
