/*
 * Checks on chosen dates that the Lunar New Year festival can be celebrated again and that an
 * unfinished one continues a year later. ComeBackOn saves, loads on the given date and reads what
 * appears, and IsOn then looks for an open festival step.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

public sealed class LunarNewYearTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening(new() { Date = new(2026, 2, 10, 8, 0, 0) });
    private readonly Habits he;

    public LunarNewYearTests()
    {
        he = new(player);
        he.ReadOn();
    }

    public void Dispose() => player.Dispose();

    [Fact]
    public void The_festival_comes_back_every_year()
    {
        foreach (var step in new LunarFestival(player, he).Steps)
        {
            step();
            // Loads after each step within the same season, so progress must survive in the save.
            ComeBackOn(new(2026, 2, 12));
        }
        Assert.False(IsOn);
        ComeBackOn(new(2027, 2, 1));
        new LunarFestival(player, he).Whole();
        Assert.Equal(2027, GameData.BIGEVENT[(int)BigEventTypeName.LunarNewYear]);
        Assert.Empty(player.Errors);
    }

    /// <summary>Even on the last evening, which then counts as celebrated.</summary>
    [Fact]
    public void Whoever_is_late_goes_on_next_year()
    {
        var year = 2026;
        // One step a year: played in February 2026, off in May, on again in February 2027. The
        // last two steps are never played.
        foreach (var step in new LunarFestival(player, he).Steps[..^2])
        {
            Assert.True(IsOn);
            step();
            ComeBackOn(new(year, 5, 1));
            Assert.False(IsOn);
            ComeBackOn(new(++year, 2, 6));
        }
        // The missed last evening leads back to the first step.
        Assert.Equal(GuidanceQuestType.Lunar2025NewYear01, QuestManager.takenGuidanceQuest[^1].questType);
        Assert.Empty(player.Errors);
    }

    /// <summary>True when some step of the festival waits for the player.</summary>
    private static bool IsOn => QuestManager.takenGuidanceQuest.Exists(step =>
        step.questType is >= GuidanceQuestType.Lunar2025NewYear01 and <= GuidanceQuestType.Lunar2025NewYear05);

    private void ComeBackOn(DateTime date)
    {
        player.SaveAndRestart(date);
        he.ReadOn();
    }
}
