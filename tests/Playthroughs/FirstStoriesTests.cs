/*
 * Plays the first long stories step by step after a courtship, once for each of two wives.
 * FirstStories supplies the steps in order, and they need the marriage that Courtship.Whole brings
 * about. In the second case the game is saved and restarted after every step, and Progress must
 * read the same before and after.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// The long stories up to Julia's evidence and Joko's farewell.
public sealed class FirstStoriesTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData(NPCAlias.Asih, false), InlineData(NPCAlias.Nabila, true)]
    public void They_play_to_their_end(NPCAlias wife, bool loadsAfterEveryStep)
    {
        var he = new Habits(player);
        new Courtship(player, he, wife).Whole();
        foreach (var step in new FirstStories(player, he).Steps)
        {
            step();
            if (!loadsAfterEveryStep) continue;
            var before = Progress();
            player.SaveAndRestart();
            he.ReadOn();
            Assert.Equal(before, Progress());
        }
        // A 0 left in either array means a part of a story that was never reached.
        Assert.DoesNotContain(0, GameData.JULIA_HEARTQUESTSTATUS.Concat(GameData.STORY_JOKOASIH));
        Assert.Equal(wife == NPCAlias.Asih, gameBase.IsWifeAsihHuman());
        Assert.All([ItemEnum.BuktiKejahatan, ItemEnum.HintWarisanJoko], item => Assert.Equal(1, itemLibrary.getTotalItemCount(item)));
        Assert.Empty(player.Errors);
    }

    /// <summary>
    /// Puts both arrays and the types of the accepted quests into one text, so a single comparison
    /// notices a changed status as well as a lost, added or reordered quest.
    /// </summary>
    private static string Progress() => string.Join(' ', string.Concat(GameData.JULIA_HEARTQUESTSTATUS),
        string.Concat(GameData.STORY_JOKOASIH), string.Join(',', QuestManager.takenCommonQuest.Select(quest => quest.questType)));
}
