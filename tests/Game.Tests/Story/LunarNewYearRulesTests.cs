/*
 * Moves the clock between a festival season, the time after it and the next season, and checks
 * what becomes of progress, quests and rewards. Progress lives in the flags of
 * GameData.LUNAR_EVENT and the errands in QuestManager, both shared by the whole game. A test sets
 * that state, calls ItIs for the date and then lets NormalizeLunarNewYearEvent, Begin or a talk
 * react to it.
 */
using System.Globalization;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>What happens to the festival when the calendar goes on. Its normal course is played in LunarNewYearTests.</summary>
public sealed class LunarNewYearRulesTests : ExtraTest
{
    private const string InSeason = "2026-02-10", AfterSeason = "2026-05-01", NextSeason = "2027-02-06";

    /// <summary>Each digit stands for a step of the festival, and is 1 when the step is done.</summary>
    [Theory]
    [InlineData("0000000000", GuidanceQuestType.Lunar2025NewYear01), InlineData("1010000000", GuidanceQuestType.Lunar2025NewYear02)]
    [InlineData("1111110000", GuidanceQuestType.Lunar2025NewYear03), InlineData("1111111000", GuidanceQuestType.Lunar2025NewYear04)]
    [InlineData("1111111100", GuidanceQuestType.Lunar2025NewYear05), InlineData("1111111110", GuidanceQuestType.Lunar2025NewYear05)]
    [InlineData("1111111111", GuidanceQuestType.Lunar2025NewYear01)]
    public void A_new_season_goes_on_where_the_last_one_broke_off(string done, GuidanceQuestType next)
    {
        // Subtracting '0' turns a character into its number: "1010000000" gives 1, 0, 1 and seven
        // zeros, for which the second quest is expected.
        GameData.LUNAR_EVENT = [.. done.Select(digit => digit - '0')];
        // Outside the season Begin hands out no quest, whatever has been done. The next season
        // then resumes at the first open errand, or at quest 01 when all ten flags were set.
        ItIs(AfterSeason);
        LunarNewYear.NormalizeLunarNewYearEvent();
        LunarNewYear.Begin();
        Assert.Empty(QuestManager.takenGuidanceQuest);
        ItIs(NextSeason);
        LunarNewYear.Begin();
        Assert.Equal(next, Assert.Single(QuestManager.takenGuidanceQuest).questType);
    }

    [Fact]
    public void Whoever_misses_the_end_is_consoled_once_and_asked_again()
    {
        ItIs(InSeason);
        GameData.LUNAR_EVENT[0] = 1;
        QuestManager.Give(GuidanceQuestType.Lunar2025NewYear02);
        LunarNewYear.LunarNewYearEvent("Lunar2025Soleh", showReminder: false);
        Assert.Equal(2, QuestManager.GetCommonQuest(CommonQuestType.LunarQuest04)!.reqItemsAmountTarget[ItemEnum.Petasan]);
        ItIs(AfterSeason);
        // Counted before the first normalising, so the later comparison spans both passes: 10
        // envelopes in total, where paying twice would add 20.
        var envelopes = Count(ItemEnum.Angpao);
        LunarNewYear.NormalizeLunarNewYearEvent();
        Assert.Empty(QuestManager.takenCommonQuest);
        // The calendar is put back and forth
        ItIs(InSeason);
        LunarNewYear.Begin();
        ItIs(AfterSeason);
        LunarNewYear.NormalizeLunarNewYearEvent();
        Assert.Equal(envelopes + 10, Count(ItemEnum.Angpao));
        ItIs(NextSeason);
        LunarNewYear.Begin();
        Assert.True(QuestManager.CheckNPCSignBigEvent(BigEventTypeName.LunarNewYear, nameof(NPCAlias.PakSoleh)));
    }

    [Theory, InlineData(false, false), InlineData(true, true)]
    public void Nothing_is_taken_away_while_the_date_is_in_doubt(bool isKnown, bool isOffline)
    {
        QuestManager.Give(GuidanceQuestType.Lunar2025NewYear02);
        ItIs(AfterSeason);
        // ItIs has just confirmed the date, so this must come after it to withdraw that again. One
        // case has an unconfirmed date, the other a confirmed date without internet; both must
        // keep the quest.
        RealDate.Take(isKnown, App.Clock.Now);
        adTool.offlineInternet = isOffline;
        LunarNewYear.NormalizeLunarNewYearEvent();
        // Put back before the assertion, so that a failure does not leave the static flag set.
        adTool.offlineInternet = false;
        Assert.Single(QuestManager.takenGuidanceQuest);
    }

    [Fact]
    public void The_lion_pays_for_the_dance_and_not_for_the_visit()
    {
        ItIs(InSeason);
        // The last argument of Array.Fill is a count, so the flags before LunarStep.Accepted
        // become 1 and Accepted itself is untouched.
        Array.Fill(GameData.LUNAR_EVENT, 1, 0, LunarStep.Accepted);
        GameData.CURRENT_COSTUME = (int)costume.BajuLunar;
        Open("area05", 12);
        LunarNewYear.Begin();
        Assert.True(LunarNewYear.CheckLunarNewYear("lunar_barongsaiimlek"));
        // The scene is tested first, so nothing more is clicked once the minigame is open.
        Until(() => App.Scenes.Current!.Name == nameof(sceneName.Minigame_Lunar) || ClickThrough().Count == 0);
        Assert.True(Chain.Taken(GuidanceQuestType.Lunar2025NewYear05));
        LionDance.NoteStart();
        Assert.False(Chain.Taken(GuidanceQuestType.Lunar2025NewYear05));
    }

    [Theory, InlineData(0, true), InlineData(1, false)]
    public void Nobody_promises_a_festival_while_his_wife_is_missing(int kidnapped, bool isAsked)
    {
        ItIs(InSeason);
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped]) = (1, (int)NPCAlias.Sarah, kidnapped);
        Open("area05", 12);
        LunarNewYear.Begin();
        Assert.Equal(isAsked, Chain.Taken(GuidanceQuestType.Lunar2025NewYear01));
        // Given by hand in both cases, so that the answers below depend on the kidnapping and not
        // on a missing quest.
        QuestManager.Give(GuidanceQuestType.Lunar2025NewYear01);
        Assert.Equal(isAsked, QuestManager.CheckNPCSignBigEvent(BigEventTypeName.LunarNewYear, "nenektuaimlek"));
        Assert.Equal(isAsked, LunarNewYear.CheckLunarNewYear("nenektuaimlek"));
    }

    [Fact]
    public void Once_a_year_is_enough()
    {
        // The year stored for the big event equals the year of this date, so Begin must not start
        // the festival again.
        ItIs(InSeason);
        (GameData.BIGEVENT[(int)BigEventTypeName.LunarNewYear], GameData.LUNAR_EVENT[9]) = (2026, 1);
        LunarNewYear.Begin();
        Assert.Empty(QuestManager.takenGuidanceQuest);
    }

    /// <summary>The season may end while he stands on the square.</summary>
    [Fact]
    public void A_feast_that_the_calendar_has_overtaken_holds_nobody()
    {
        ItIs(InSeason);
        // Nine of the ten flags are set; the last stays 0, so the feast is still due.
        Array.Fill(GameData.LUNAR_EVENT, 1, 0, 9);
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.Lunar2025] = 1;
        Open("area05", 20);
        Assert.True(Controller.isDisableUI && StoryFacts.IsFeast("area05"));
        ItIs(AfterSeason);
        Assert.False(StoryFacts.IsFeast("area05"));
        // IsFeast follows the clock at once, but the interface is checked only after the scene has
        // been opened anew.
        Open("area05", 20);
        Assert.False(Controller.isDisableUI);
    }

    private static void ItIs(string date)
    {
        // Start is set first because Take is handed App.Clock.Now.
        App.Clock.Start = DateTime.Parse(date, CultureInfo.InvariantCulture);
        RealDate.Take(true, App.Clock.Now);
    }
}
