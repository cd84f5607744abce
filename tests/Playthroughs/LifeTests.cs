/*
 * Plays a life in ten stretches, from the arrival in town to a new game plus. Their order is
 * fixed, since each builds on the money, house, family and quests the former left in GameData, and
 * the dates set by ComeBackOn only move forward. A stretch takes its steps from a helper such as
 * Courtship or Arrests, hands them to saves.Play and then checks GameData. All helpers act through
 * the same player and, but for Newcomer, the same habits.
 */
using System.Diagnostics;
using CoreGame;
using Tirovan.Tools;
using Xunit.Abstractions;

namespace Tirovan.Tests;

/// <summary>One whole life in one saved game. After every step it is saved, ended and loaded, and nothing may change by that.
/// What the player need not do himself stands in `Shortcuts`.</summary>
public sealed class LifeTests : IDisposable
{
    private const NPCAlias Wife = NPCAlias.Isma;
    private readonly Player player = new(new() { Width = 192, Height = 108 });
    private readonly Habits he;
    private readonly Saving saves;
    private readonly ITestOutputHelper output;

    public LifeTests(ITestOutputHelper output)
    {
        (he, this.output) = (new(player, learns: true), output);
        // Comes after the assignment above, because it takes the finished habits.
        saves = new(player, he);
    }

    public void Dispose() => player.Dispose();

    [LongFact]
    public void From_the_parents_yard_to_the_first_day_of_another_life()
    {
        Action[] stretches =
        [
            ArriveInTown, PayTheDebts, BuyAHouse, Marry, RaiseAChild, FeastWithTheOrphans, HearTheFirstStories, KeepLunarNewYear,
            BecomeLeader, BeginAnotherLife,
        ];
        foreach (var stretch in stretches)
        {
            var watch = Stopwatch.StartNew();
            stretch();
            // Written after each stretch, so the last line of a failed run names the last one that
            // was completed.
            output.WriteLine($"{stretch.Method.Name}: {watch.Elapsed.TotalSeconds:0} s, until week {GameData.CURRENT_WEEK}");
        }
        Assert.Empty(player.Errors);
    }

    /// <summary>The opening, and a letter for everybody. The last reader is away for a week, and teaches on Tuesdays.</summary>
    private void ArriveInTown()
    {
        var newcomer = new Newcomer(player, byKeys: false);
        newcomer.BeginNewGame();
        saves.Play(DeliverTheLetters);
        // Wednesday follows the Tuesday on which the last reader can be found, a week later
        // because of the absence.
        Assert.Equal((2, (int)dayEnum.Wednesday), (GameData.CURRENT_WEEK, GameData.DAY));

        void DeliverTheLetters()
        {
            newcomer.FollowUntil(() => GameData.OPENING == OpeningStep.QuickSale);
            while (!LetterRound.IsOver)
            {
                // Several waiting letters are worth a round on any day. A single one is left for
                // Tuesday, when its reader teaches.
                if (LetterGuide.Waiting.Count() > 1 || GameData.DAY == (int)dayEnum.Tuesday) new LetterRound(player, newcomer).CarryOn();
                // The time is in minutes, so this asks whether it is before noon. A later hour
                // goes straight to bed.
                if (GameData.currentTime < 12 * 60) new SensiblePlayer(player, he).SpendTheDay();
                he.Sleep();
                newcomer.FollowUntil(() => Habits.Popup is weekSummary || newcomer.IsIdle);
            }
        }
    }

    /// <summary>Pays the debts with nothing but work.</summary>
    private void PayTheDebts()
    {
        // Each week is one saved step. With 4 entries in weeklyDebt, weeks up to 4 are played and
        // the loop ends in week 5.
        var worker = new SensiblePlayer(player, he);
        while (GameData.CURRENT_WEEK <= GameData.weeklyDebt.Length) saves.Play(LiveAWeek);
        Assert.False(QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.PayingOffDebt));

        void LiveAWeek()
        {
            // Lives a day before asking, so a week that starts on Monday is not over at once. The
            // first one starts on Wednesday and has only five days.
            do worker.LiveADay();
            while (GameData.DAY != (int)dayEnum.Monday);
        }
    }

    private void BuyAHouse()
    {
        saves.Play(new Household(player, he).Steps);
        Assert.Equal((nameof(sceneName.inside_rumah), carProfileEnum.normalcar), (gameBase.HomeScene, GameData.currentCarProfile));
    }

    private void Marry()
    {
        var courtship = new Courtship(player, he, Wife);
        // She will ask for something that only a glove finds
        saves.Play(courtship.LearnFromPakTatang);
        // The first step is left out, and the lesson above takes its place.
        saves.Play(courtship.Steps[1..]);
        Assert.Equal((1, (int)Wife, true), (GameData.MARRIED, GameData.WIFE_ID, courtship.Her.honeymoonCompleted));
    }

    private void RaiseAChild()
    {
        var (marriage, childhood) = (new Marriage(player, he), new Childhood(player, he));
        saves.Play(marriage.Steps);
        // GAME_END is already true here, yet the same life is played on.
        Assert.Equal(("Ayu", true), (GameData.BABY_NAME, GameData.GAME_END));
        // Steps that need arguments are wrapped in lambdas, because Play takes actions without
        // any.
        saves.Play(marriage.FirstRomance, childhood.UntilSchool, () => childhood.HelpWithSchool(ways: 4),
            () => childhood.PlayWith(itemToBuild.treasureToy, NPCOptionButtonFunctionsEnum.ChildTreasureHunt),
            () => childhood.PlayWith(itemToBuild.gardeningToy, NPCOptionButtonFunctionsEnum.ChildPlantCare),
            () => childhood.PlayWith(itemToBuild.fishingToy, NPCOptionButtonFunctionsEnum.ChildFishing), marriage.SecondRomance);
        Assert.Equal((GameData.MAXCHILD_GROWTHLEVEL, true), (GameData.CHILD_GROWTHLEVEL, GameData.CHILD_SCHOOL_STATUS));
        Assert.Equal([2, 2, 2], GameData.CHILD_ABILITY);
    }

    private void FeastWithTheOrphans()
    {
        ComeBackOn(new(2026, 5, 18));
        // Created after the load, as are the stories of the next stretches, so that they start
        // from the loaded game.
        var story = new GoatForTheOrphans(player, he);
        // The feast itself cannot be saved
        saves.Play(story.Steps[..^2]);
        // The last two steps run inside a single action, so no save falls between them. Of five
        // steps, the first three would be saved singly and the last two together.
        saves.Play(() => Array.ForEach(story.Steps[^2..], step => step()));
        Assert.Equal((2026, true), (GameData.orphansFeastYear, HasGoat("kambing02")));
    }

    private void HearTheFirstStories()
    {
        ComeBackOn(new(2026, 9, 1));
        saves.Play(new FirstStories(player, he).Steps);
        // Joins both stories, so one step left at 0 in either fails.
        Assert.DoesNotContain(0, GameData.JULIA_HEARTQUESTSTATUS.Concat(GameData.STORY_JOKOASIH));
    }

    private void KeepLunarNewYear()
    {
        ComeBackOn(new(2027, 2, 1));
        saves.Play(new LunarFestival(player, he).Steps);
        Assert.Equal(2027, GameData.BIGEVENT[(int)BigEventTypeName.LunarNewYear]);
    }

    /// <summary>Plays the arrests with all six investigations, until the player is the leader.</summary>
    private void BecomeLeader()
    {
        ComeBackOn(new(2027, 4, 5));
        saves.Play(new Arrests(player, he).Steps);
        Assert.DoesNotContain(0, GameData.BASKORO_ARRESTED_EVENT.Concat(GameData.BRANDON_ARRESTED_EVENT));
        Assert.True(gameBase.IsPlayerLeader());
    }

    /// <summary>Begins a new game plus: the player keeps what he knows and owns, but the town does not know him.</summary>
    private void BeginAnotherLife()
    {
        // Taken before the new game begins, because GameData is static and holds the new life
        // afterwards.
        var (before, pictures) = (WhatStays(), GameData.CGDATA.Sum());
        player.BeginNewGamePlus();
        player.Until(() => player.IsFreeIn(nameof(sceneName.kampungHalaman)), "the parents' yard", 30);
        Assert.Equal(before, WhatStays());
        // The goat from the feast stays, while kambing01 has no home again.
        Assert.Equal((pictures, true, false), (GameData.CGDATA.Sum(), HasGoat("kambing02"), HasGoat("kambing01")));
        // The values of an unlived life: first week, first day, no lodging, and -1 for no wife.
        Assert.Equal((1, 0, 0, 0, -1, ""),
            (GameData.CURRENT_WEEK, GameData.DAY, GameData.KOSAN, GameData.MARRIED, GameData.WIFE_ID, GameData.BABY_NAME));
        Assert.DoesNotContain(NPCDataLibrary.NPCDataList, resident => resident.relationshipLevel > 0);
        // Costumes are not treated alike: Toga is gone, while BajuLunar belongs to what stays.
        Assert.Equal((0, 0), (GameData.BRANDON_ARRESTED_EVENT.Sum(), GameData.OWNED_COSTUME[(int)costume.Toga]));

        saves.Play(() => new Newcomer(player, byKeys: false).FollowUntil(() => GameData.OPENING == OpeningStep.QuickSale));
        // The new life is followed only as far as QuickSale, which falls on Wednesday of the
        // opening week.
        Assert.Equal((int)dayEnum.Wednesday, GameData.DAY);
    }

    /// <summary>
    /// A tuple compares by value, so one assertion covers all seven numbers and names before and
    /// after.
    /// </summary>
    private static (string, int, int, int, int, int, int) WhatStays() =>
        (GameData.playerName, GameData.money, GameData.coupon, GameData.BODY_PHYSIC, GameData.INTELLIGENCE, GameData.COMMUNICATION_SKILL,
            GameData.OWNED_COSTUME[(int)costume.BajuLunar]);

    private static bool HasGoat(string alias) => NPCDataLibrary.getPet(alias)!.hasHome;

    /// <summary>Loads the game on another date, since holidays follow the real calendar.</summary>
    private void ComeBackOn(DateTime date)
    {
        // The dates are given as midnight, so the game is loaded at ten in the morning.
        player.SaveAndRestart(date.AddHours(10));
        he.ReadOn();
    }
}
