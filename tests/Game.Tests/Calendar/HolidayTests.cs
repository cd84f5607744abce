/*
 * Checks when real-world holidays are open and when their rewards can be had again. Today moves
 * the app's clock to a date, after which the checks in timeTool and Feast are asked as the game
 * would ask them. Windows gives the edges of each holiday, and Feasts the days that must lie
 * inside. The remaining tests write a record of something celebrated or claimed to GameData, move
 * the clock and see whether the record still counts.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public class HolidayTests : GameTest
{
    /// <summary>
    /// The clock adds the running time to its start, so that time is taken off first: 90 seconds
    /// into the run, Start lies 90 seconds before the wanted date.
    /// </summary>
    private static void Today(DateTime date) => App.Clock.Start = date.AddSeconds(-App.Time.Seconds);

    /// <summary>The first and last day of each window.</summary>
    public static TheoryData<string, Func<bool>, string, string> Windows => new()
    {
        { "Lunar New Year 2024 on 10 February", timeTool.isLunarNewYear, "2024-01-25", "2024-02-27" },
        { "Lunar New Year 2025 on 29 January", timeTool.isLunarNewYear, "2025-01-13", "2025-02-15" },
        { "Lunar New Year 2026 on 17 February", timeTool.isLunarNewYear, "2026-02-01", "2026-03-06" },
        { "Lunar New Year in December", timeTool.isLunarNewYear, "2025-12-12", "2025-12-31" },
        { "the free honeymoon", timeTool.IsValidFreeHoneymoon, "2023-07-21", "2023-08-03" },
        { "Ramadan and Eid 2025", timeTool.isOnRamadhan, "2025-02-28", "2025-04-02" },
        { "Eid al-Fitr 2025 on 30 March", timeTool.isOnEidFitr, "2025-03-27", "2025-04-02" },
        { "Eid al-Adha 2025 on 6 June", timeTool.isOnEidAdha, "2025-05-31", "2025-06-16" },
        { "before Eid al-Adha 2025", timeTool.isOnBeforeEidAdha, "2025-05-22", "2025-06-05" },
        { "Easter 2024 on 31 March", timeTool.isOnEaster, "2024-03-26", "2024-04-05" },
        { "Easter 2038 on 25 April", timeTool.isOnEaster, "2038-04-20", "2038-04-30" },
        { "Ascension Day 2024 on 9 May", timeTool.isOnAscensionDay, "2024-05-08", "2024-05-18" },
        { "Christmas 2025", timeTool.isOnXMas, "2025-12-12", "2026-01-06" },
        { "Valentine's Day 2026", timeTool.isOnValentine, "2026-02-11", "2026-02-17" },
        { "Independence Day 2026 on 17 August", timeTool.isOnIndependenceDay, "2026-08-06", "2026-08-19" },
    };

    /// <summary>The Eids move forward by eleven days a year, so that two of them can fall into one.</summary>
    [Theory]
    [InlineData(BigEventTypeName.EidFitr, "2026-03-20", "2027-03-09")]
    [InlineData(BigEventTypeName.EidFitr, "2032-12-31", "2033-12-23", "2034-12-12")]
    [InlineData(BigEventTypeName.EidAdha, "2026-05-27", "2027-05-16")]
    [InlineData(BigEventTypeName.EidAdha, "2038-12-31", "2039-12-26", "2040-12-14")]
    [InlineData(BigEventTypeName.Christmas, "2026-12-30", "2027-12-20")]
    public void Each_feast_is_kept_once(BigEventTypeName holiday, params string[] dates)
    {
        // The record of one feast stays in place for the next date, which is what the test is
        // about: the old record must not cover the new feast, though less than a year may lie
        // between them.
        foreach (var date in dates.Select(DateTime.Parse))
        {
            Today(date);
            Assert.False(Feast.IsKept(holiday));
            Feast.Keep(holiday);
            // Three days after 2032-12-31 is already 2033, and the feast must still count as kept.
            // On 2033-12-23, in that same year, it must not. Comparing calendar years alone would
            // fail one of the two.
            Today(date.AddDays(3));
            Assert.True(Feast.IsKept(holiday));
        }
    }

    [Theory]
    [MemberData(nameof(Windows))]
    public void A_holiday_opens_and_closes_with_its_real_date(string name, Func<bool> isOpen, string firstDay, string lastDay)
    {
        // Both dates are read as midnight, so the last day has to be lengthened by hours to test
        // that it is open to its end. For Valentine's Day 2026 the four moments are 10 February
        // 23:59, 11 February 0:00, 17 February 23:00 and 18 February 0:01.
        var (first, last) = (DateTime.Parse(firstDay), DateTime.Parse(lastDay));
        foreach (var (date, expected) in new[]
        {
            (first.AddMinutes(-1), false), (first, true), (last.AddHours(23), true), (last.AddDays(1).AddMinutes(1), false),
        })
        {
            Today(date);
            // The message names the state that was found, not the expected one; the name serves
            // only to tell the rows apart.
            Assert.True(isOpen() == expected, $"{name}: {(expected ? "closed" : "open")} on {date:u}");
        }
    }

    /// <summary>The days on which people really celebrated; a moon that is sighted late moves a feast by a day.</summary>
    public static TheoryData<string, Func<bool>, string[]> Feasts => new()
    {
        { "Lunar New Year", timeTool.isLunarNewYear, ["2023-01-22", "2024-02-10", "2025-01-29", "2026-02-17"] },
        { "Eid al-Fitr", timeTool.isOnEidFitr, ["2022-05-02", "2023-04-22", "2024-04-10", "2025-03-31"] },
        { "Eid al-Adha", timeTool.isOnEidAdha, ["2022-07-10", "2023-06-29", "2024-06-17", "2025-06-06"] },
        { "Easter", timeTool.isOnEaster, ["2022-04-17", "2023-04-09", "2025-04-20", "2026-04-05"] },
        { "Ascension Day", timeTool.isOnAscensionDay, ["2022-05-26", "2023-05-18", "2025-05-29", "2026-05-14"] },
    };

    [Theory]
    [MemberData(nameof(Feasts))]
    public void A_holiday_is_open_on_the_day_of_its_feast(string name, Func<bool> isOpen, string[] days) =>
        Assert.All(days, day =>
        {
            // Noon keeps clear of both ends of the day, so only the date itself is tested.
            Today(DateTime.Parse(day).AddHours(12));
            Assert.True(isOpen(), $"{name} on {day}");
        });

    [Fact]
    public void A_holiday_that_was_celebrated_waits_for_the_next_year()
    {
        Today(new(2026, 2, 14));
        // The record is the year of the celebration, which closes the holiday for that year alone.
        GameData.BIGEVENT[(int)BigEventTypeName.Valentine] = 2026;
        Assert.False(timeTool.isOnValentine());
        Today(new(2027, 2, 14));
        Assert.True(timeTool.isOnValentine());
    }

    /// <summary>Otherwise one day with a wrong clock would close a feast for years.</summary>
    [Fact]
    public void What_was_taken_while_the_clock_was_ahead_counts_as_none()
    {
        // All records below are written as of 2031, each in the form its reader expects: ticks as
        // text for most, a sortable date for the minigame.
        Today(new(2031, 6, 1));
        Feast.Keep(BigEventTypeName.Christmas);
        // With the limit used up, there is something for the reset to give back.
        GameData.CANDIED_FRUITS_OWNED = GameData.CANDIED_FRUIT_BUY_LIMIT;
        GameData.lastKurbanRewardDate = GameData.LAST_PLAYER_GET_CANDIED_FRUITS_DATE = $"{RealDate.Now.Ticks}";
        GameData.LAST_TIME_MINIGAME_LUNAR = $"{RealDate.Now:s}";
        (GameData.loginRewardsDay, GameData.lastLoginRewardDate) = (DailyRewardManager.CycleDays, $"{RealDate.Now.Ticks}");

        // Back in 2026 each record lies five years ahead. The day is within the Lunar New Year
        // window, so the season is no reason for the minigame to be closed.
        Today(new(2026, 2, 20));
        Assert.False(Feast.IsKept(BigEventTypeName.Christmas));
        Assert.True(timeTool.checkValidKurbanReward() && gameBase.IsReadyMinigameLunarNewYear() && DataLoader.ResetCandiedFruits());
        // The login record stands at the last day of its cycle, yet a date of four days ago must
        // still count as an earlier cycle.
        Assert.True(DailyRewardManager.IsOfEarlierCycle(new("", "", new(2026, 2, 16))));
    }

    [Fact]
    public void A_clock_that_is_far_off_has_no_holidays()
    {
        // 1 February is inside the window in 2026, so it is the year that must close it. An
        // exception for so distant a year would fail the test as well.
        Today(new(2150, 2, 1));
        Assert.False(timeTool.isLunarNewYear());
    }

    [Fact]
    public void The_sacrifice_reward_comes_back_after_a_day()
    {
        // 90 minutes after the claim, 24:00:00 less 1:30:00 leaves 22:30:00. One second past the
        // full day the reward is open and the text is empty.
        var claimed = new DateTime(2025, 6, 6, 10, 0, 0);
        GameData.lastKurbanRewardDate = claimed.Ticks.ToString();
        Today(claimed.AddMinutes(90));
        Assert.False(timeTool.checkValidKurbanReward());
        Assert.Equal("Next in 22:30:00", timeTool.getTimeBeforeKurbanClaim());
        Today(claimed.AddDays(1).AddSeconds(1));
        Assert.True(timeTool.checkValidKurbanReward());
        Assert.Equal("", timeTool.getTimeBeforeKurbanClaim());
    }
}
