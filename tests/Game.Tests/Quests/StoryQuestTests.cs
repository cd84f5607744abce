/*
 * Checks how QuestManager treats quests that are already taken, when a resident is handed an item
 * or when the quests are looked at again. Each test puts its quests straight into the static
 * lists, then hands over items through Give or calls one of the check methods. The results are
 * read from the quest objects, from GameData and from what is left in the lists. Hearts, money and
 * progress live in the same static state, so a test sets them right before the step that depends
 * on them.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Days;

namespace Tirovan.Tests.Quests;

/// <summary>What residents take for stories, letters and second dates.</summary>
public sealed class StoryQuestTests : NightTest
{
    private static readonly NPCData julia = NPCDataLibrary.getCharacter(NPCAlias.Julia)!;
    private static readonly NPCData sarah = NPCDataLibrary.getCharacter(NPCAlias.Sarah)!;

    /// <summary>
    /// There are two answers: the result says whether a quest has a use for the item, and isTaken
    /// whether the resident keeps it. Both are needed, as a wanted item can still be turned down
    /// for now.
    /// </summary>
    private static bool Give(NPCData who, ItemEnum item, out bool isTaken) => QuestManager.CheckQuestItem((int)item, who, out isTaken);

    /// <summary>
    /// The quest wants one Mug and one Novel. The caller gets the same object that is in the list,
    /// so it can watch isDone change.
    /// </summary>
    private static CommonQuest Ask(CommonQuestType type)
    {
        var quest = new CommonQuest
        {
            questType = type, owner = (int)NPCAlias.Julia,
            ItemToGet = [ItemEnum.Mug, ItemEnum.Novel], reqItemsAmountTarget = { [ItemEnum.Mug] = 1, [ItemEnum.Novel] = 1 },
        };
        QuestManager.takenCommonQuest.Add(quest);
        return quest;
    }

    [Fact]
    public void A_story_goes_on_when_things_hearts_and_money_are_there()
    {
        var quest = Ask(CommonQuestType.JuliaQuest03);
        Assert.True(Give(julia, ItemEnum.Mug, out var isTaken) && isTaken);
        // The target of one Mug is reached, so a second one is of no use to the quest.
        Assert.False(Give(julia, ItemEnum.Mug, out _));

        (julia.relationshipLevel, GameData.money) = (3, 500);
        // At level 3 the last item is recognised but not kept, and the quest stays open. At level
        // 4 the same item completes it and raises the status from 0 to 1. The money is 500 both
        // times, so the hearts alone make the difference.
        Assert.True(Give(julia, ItemEnum.Novel, out isTaken));
        Assert.False(isTaken);
        Assert.Equal((false, 0), (quest.isDone, GameData.JULIA_HEARTQUESTSTATUS[3]));
        julia.relationshipLevel = 4;
        Assert.True(Give(julia, ItemEnum.Novel, out isTaken) && isTaken);
        Assert.Equal((true, 1), (quest.isDone, GameData.JULIA_HEARTQUESTSTATUS[3]));

        // The first one is paid for, and then there is nothing left for the second
        GameData.money = 1100;
        (Ask(CommonQuestType.JuliaQuest05).isDone, Ask(CommonQuestType.JuliaQuest05).isDone) = (true, true);
        Assert.True(QuestManager.checkCurrentCommonQuest(finishAfterDone: true));
        // 1000 of the 1100 are gone. The 100 left cannot pay the same price again, so one of the
        // two quests stays in the list.
        Assert.Equal(100, GameData.money);
        Assert.Single(QuestManager.takenCommonQuest);
    }

    [Fact]
    public void Every_citizen_gets_one_letter()
    {
        QuestManager.takenGuidanceQuest.Add(new() { questType = GuidanceQuestType.CitizenLetters02, owner = (int)NPCAlias.PakSoleh });
        Assert.True(Give(sarah, ItemEnum.SuratWarga, out var isTaken) && isTaken);
        Assert.Equal((1, 1, 1), (sarah.friendshipStatus, sarah.relationshipXp, GameData.COMMUNICATION_SKILL_XP));
        // Sarah is refused because she has had her letter. Julia is turned away at her first one,
        // so this step does not serve just any resident.
        Assert.False(Give(sarah, ItemEnum.SuratWarga, out _));
        Assert.False(Give(julia, ItemEnum.SuratWarga, out _));
    }

    [Fact]
    public void A_go_between_is_done_at_once_and_the_partner_when_she_has_her_answer()
    {
        // Both wishes want two pairs of shoes and are linked to Sarah. Owned by Sarah the wish is
        // the partner's, owned by Julia it is the go-between's.
        SecondDateQuest Wish(NPCAlias owner) => new()
        {
            owner = (int)owner, linkName = nameof(NPCAlias.Sarah),
            ItemToGet = [ItemEnum.Sepatu], ItemsAmountTarget = { [ItemEnum.Sepatu] = 2 },
        };
        QuestManager.takenSecondDateQuest = [Wish(NPCAlias.Sarah), Wish(NPCAlias.Julia)];
        foreach (var owner in (NPCData[])[julia, sarah])
        {
            // && calls the second Give only after the first has succeeded. Two reach the target,
            // so the third is refused.
            Assert.True(Give(owner, ItemEnum.Sepatu, out _) && Give(owner, ItemEnum.Sepatu, out _));
            Assert.False(Give(owner, ItemEnum.Sepatu, out _));
        }
        // Of the two wishes one has left the list, and the one that stays is marked as done.
        Assert.True(Assert.Single(QuestManager.takenSecondDateQuest).isDone);
    }

    [Fact]
    public void Steps_end_when_they_are_reached()
    {
        GuidanceQuestType[] steps =
        [
            GuidanceQuestType.BuyingHouse, GuidanceQuestType.GuidanceTempatTidurBayi,
            GuidanceQuestType.GuidanceMainanAnakPancing, GuidanceQuestType.PayingOffDebt,
        ];
        QuestManager.takenGuidanceQuest = [.. steps.Select(step => new GuidanceQuest { questType = step })];
        QuestManager.checkCurrentGuidanceQuest();
        // Nothing is reached yet, so this check must not end any of the four.
        Assert.Equal(4, QuestManager.takenGuidanceQuest.Count);
        (GameData.KOSAN, GameData.BABY_ROOMREQLEVEL, GameData.CHILD_ABILITY) = (3, [2, 0, 0], [0, 2, 0]);
        GameData.money = 0;
        // However often the quests are checked, each of them ends only once
        for (var i = 0; i < 40; i++)
        {
            // Enter is pressed and released in each round so that a window waiting for a key does
            // not hold up the rest. Forty rounds of 0.2 seconds play 8 seconds.
            QuestManager.checkCurrentGuidanceQuest();
            App.Input.KeyDown(Key.Enter);
            App.Input.KeyUp(Key.Enter);
            Host.Run(0.2f);
        }
        Assert.Equal(GuidanceQuestType.PayingOffDebt, Assert.Single(QuestManager.takenGuidanceQuest).questType);
        // The money started at 0 and each of the three finished steps brings 150, which makes 450.
        // A step that ended twice would make it 600.
        Assert.Equal(3 * 150, GameData.money);
    }
}
