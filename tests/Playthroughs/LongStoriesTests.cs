/*
 * Plays courtship, first stories and arrests in this order with three different wives, all through
 * Play. The steps of each run share one player. Progress turns the state of the stories into a
 * string, which names the place of a failure and is compared before and after a load.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>From the first meeting with a wife through all six stories to the leader's penthouse.</summary>
public sealed class LongStoriesTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();

    public void Dispose() => player.Dispose();

    [Fact]
    public void With_Isma_whose_father_is_a_witness() => Play(NPCAlias.Isma, loadsAfterEveryStep: false);

    [LongFact]
    public void With_Asih_who_comes_to_life() => Play(NPCAlias.Asih, loadsAfterEveryStep: false);

    [LongFact]
    public void With_Nabila_and_a_load_after_every_step() => Play(NPCAlias.Nabila, loadsAfterEveryStep: true);

    private void Play(NPCAlias wife, bool loadsAfterEveryStep)
    {
        var he = new Habits(player);
        new Courtship(player, he, wife).Whole();
        foreach (var step in new FirstStories(player, he).Steps.Concat(new Arrests(player, he).Steps))
        {
            try
            {
                step();
            }
            catch (CannotException e)
            {
                // Adds the scene, the progress and the last twelve things read, since the
                // exception alone does not tell which step failed.
                throw new InvalidOperationException($"In {player.Scene.Name} at {Progress()}, after {string.Join(' ', he.Read[^12..])}", e);
            }
            if (!loadsAfterEveryStep) continue;
            var before = Progress();
            player.SaveAndRestart();
            he.ReadOn();
            Assert.Equal(before, Progress());
        }
        Assert.DoesNotContain(0, Stories.SelectMany(steps => steps));
        // Asih must have come to life exactly when she is the wife.
        Assert.Equal((true, wife == NPCAlias.Asih), (gameBase.IsPlayerLeader(), gameBase.IsWifeAsihHuman()));
        Assert.Empty(player.Errors);
    }

    /// <summary>
    /// Built at each call, so that it refers to the arrays GameData holds after a load.
    /// </summary>
    private static int[][] Stories =>
        [GameData.JULIA_HEARTQUESTSTATUS, GameData.STORY_JOKOASIH, GameData.BASKORO_ARRESTED_EVENT, GameData.BRANDON_ARRESTED_EVENT];

    /// <summary>
    /// Steps 1, 1, 0 become "110", followed by the names of the open quests.
    /// </summary>
    private static string Progress() => string.Join(' ', Stories.Select(steps => string.Concat(steps))
        .Concat(QuestManager.takenCommonQuest.Select(quest => $"{quest.questType}"))
        .Concat(QuestManager.takenGuidanceQuest.Select(quest => quest.questType).Where(IsOfAStory).Select(step => $"{step}")));

    /// <summary>
    /// Relies on the order of the enum: values before ReportToThePolice are ignored.
    /// </summary>
    private static bool IsOfAStory(GuidanceQuestType step) => step >= GuidanceQuestType.ReportToThePolice;
}
