/*
 * Plays the love stories and the neighbours' cutscenes through the interface and checks what they
 * leave in GameData and in the characters' records. Courtship offers its story as an ordered list
 * of steps, and a test runs a prefix of that list to stop at the point where it wants to depart
 * from the usual course. Visits then finds people, attends events and lets days pass. The steps
 * build on one another, so their order must be kept.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Love and friendship, played through the interface.</summary>
public sealed class CourtshipTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;

    public CourtshipTests() => he = new(player);

    public void Dispose() => player.Dispose();

    [Fact]
    public void Who_forgets_a_second_date_is_asked_again_but_not_paid_again()
    {
        var (courtship, visits) = (new Courtship(player, he, NPCAlias.Citra), new Visits(player, he));
        // Stops after five steps, with the second date still ahead, so that it can be missed.
        foreach (var step in courtship.Steps[..5]) step();
        visits.SleepUntil(dayEnum.Sunday);
        var before = courtship.Her.relationshipXp;
        // Sleeping through the end of Sunday is what costs him her affection; the value before it
        // was read on that same day.
        visits.Sleep();
        Assert.True(courtship.Her.relationshipXp < before);

        visits.Find(NPCAlias.Citra);
        // Cleared so that the check for a reward below sees just this second talk and not the
        // rewards of the earlier steps.
        he.Read.Clear();
        he.Use(nameof(NPCAlias.Citra));
        // She has waited for him, and says so before she asks
        he.ReadOn(() => Habits.Popup is NPCOptionPopup { currentSentence: var said } && said == TextLibrary.showText("tX_secondDateDoneGiveOption"));
        courtship.Answer(saysYes: true);
        Assert.DoesNotContain(nameof(popupName.questReward), he.Read);
        courtship.SecondDate();
        Assert.Empty(player.Errors);
    }

    [Fact]
    public void Who_says_no_to_a_second_date_has_his_reward_and_may_still_marry_her()
    {
        var courtship = new Courtship(player, he, NPCAlias.Sarah);
        // One step fewer than in the test above, because the answer to her wish is given here by
        // hand, as a no.
        foreach (var step in courtship.Steps[..4]) step();
        he.Read.Clear();
        courtship.FulfilHerWish(saysYes: false);
        Assert.Contains(nameof(popupName.questReward), he.Read);
        // A refusal is kept as -1, which differs from the 1 of an event that was attended.
        Assert.Equal(-1, GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.SecondDateSarah]);
        courtship.Propose();
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Two_second_dates_are_found_out_and_cost_both_friendships_and_the_wedding(bool isEngaged)
    {
        Courtship[] both = [new(player, he, NPCAlias.Sarah), new(player, he, NPCAlias.Citra)];
        // Sarah's six steps run to their end before Citra's begin, as SelectMany goes through the
        // courtships one after the other.
        foreach (var step in both.SelectMany(courtship => courtship.Steps[..6])) step();
        // The engagement is to the second of the two, Citra.
        if (isEngaged) both[1].Propose();
        // One night is enough for both to find out.
        new Visits(player, he).Sleep();

        Assert.All(both, lost => Assert.Equal((1, 10, false),
            (lost.Her.relationshipLevel, lost.Her.relationshipXp, lost.Her.secondDateCompleted)));
        // The last number is the wedding ring in his bag: one if he was engaged, none if he never
        // proposed. The engagement itself is gone in both cases.
        Assert.Equal((0, -1, isEngaged ? 1 : 0), (GameData.ENGAGED, GameData.WIFE_ID, itemLibrary.getTotalItemCount(ItemEnum.CincinNikah)));
        Assert.False(CutsceneManager.isAnySecondDateCheating());
        Assert.Empty(player.Errors);
    }

    /// <summary>The ghost and the detective have long stories of their own.</summary>
    [Fact]
    public void Every_neighbours_stories_come_where_and_when_the_town_book_says()
    {
        var visits = new Visits(player, he);
        new Courtship(player, he, NPCAlias.Milah).SettleDown();
        // Otherwise the old man's last week would begin with the first visit
        GameData.COUNTDOWN_WEEK_KAKEKSEN = [1, int.MaxValue];
        GameData.PLAYER_HAS_VISIT_PENTHOUSE = true;
        Array.Fill(GameData.unlockedVillageBuildings, 1);
        // The wife candidates have their tests above. The count of 18 guards the filter, which
        // could otherwise let neighbours drop out silently.
        var neighbours = NPCDataLibrary.NPCDataList.Where(resident => resident.cutscenes.Length > 0
            && resident is { isWifeCandidate: false, alias: not (NPCAlias.Joko or NPCAlias.Julia) }).ToArray();
        Assert.Equal(18, neighbours.Length);
        foreach (var neighbour in neighbours)
        {
            (neighbour.friendshipStatus, neighbour.relationshipLevel, neighbour.relationshipXp) = (1, 3, GameData.m_requiredXP[2]);
            // The experience above fits the level, with the index one below it: level 3 goes with
            // m_requiredXP[2]. Cutscenes without HeartEvent in their title are left out, and
            // Attend is told how to see that the event is over.
            foreach (var title in neighbour.cutscenes.Where(title => $"{title}".Contains("HeartEvent", StringComparison.Ordinal)))
                visits.Attend($"{title}", () => GameData.EVENT_COMPLETED[(int)title] == 1);
        }
        Assert.Empty(player.Errors);
    }
}
