/*
 * Follows daily errands from the offer through delivery or refusal to the end. Accept does the
 * player's part by hand: it has Tio ask, moves the single offer to the taken list and marks it as
 * new. The tests then call QuestManager as the game would when a thing is given or a job is done.
 * Wishes are drawn by chance, so some tests repeat the draw a hundred times.
 */
using CoreGame;
using Tirovan.Tests.Days;

namespace Tirovan.Tests.Quests;

/// <summary>Daily errands, from the offer to the thanks.</summary>
public sealed class ErrandTests : NightTest
{
    private static readonly NPCData tio = NPCDataLibrary.getCharacter(NPCAlias.Tio)!;

    /// <summary>
    /// Expects exactly one offer afterwards, so it fails if an older one is still waiting.
    /// </summary>
    private static Quest Accept(QuestCategory category)
    {
        (tio.friendshipStatus, tio.relationshipLevel) = (1, 1);
        QuestManager.startNewDailyQuest(category, NPCAlias.Tio);
        var quest = Assert.Single(QuestManager.AvailableDailyQuest);
        QuestManager.AvailableDailyQuest.Remove(quest);
        QuestManager.takenDailyQuest.Add(quest);
        QuestManager.addQuestToNewNotice(quest);
        return quest;
    }

    [Theory]
    [InlineData(QuestCategory.Fishing), InlineData(QuestCategory.GatherItem)]
    public void Bringing_the_thing_ends_the_errand(QuestCategory category)
    {
        var quest = Accept(category);
        var wanted = quest.requirement.Single().item.itemID;
        // The wrong thing and the wrong person come first, since the right pair ends the errand
        // and leaves nothing to refuse.
        Assert.False(QuestManager.CheckQuestItem((int)ItemEnum.makananBasi, tio, out _));
        Assert.False(QuestManager.CheckQuestItem(wanted, NPCDataLibrary.getCharacter(NPCAlias.Lina), out _));
        Assert.True(QuestManager.CheckQuestItem(wanted, tio, out var isTaken));
        Assert.True(isTaken);
        Assert.Equal((QuestStatus.Success, 1), (quest.status, GameData.QUEST_DAILY_QUESTCOMPLETEDCOUNT));
        Assert.Equal([quest], QuestManager.deadQuests);
        Assert.Empty(QuestManager.takenDailyQuest);
        // Accept marked the errand as new, so completing it must also take that mark away.
        Assert.False(UnreadQuests.IsNew(quest));
    }

    /// <summary>The player's wife while she is kidnapped, and a widow in the days of grief.</summary>
    [Theory, InlineData(NPCAlias.Nabila), InlineData(NPCAlias.TehImas)]
    public void Whoever_has_other_worries_asks_for_nothing(NPCAlias alias)
    {
        var resident = NPCDataLibrary.getCharacter(alias)!;
        (resident.friendshipStatus, resident.relationshipLevel) = (1, 1);
        (GameData.MARRIED, GameData.WIFE_ID, GameData.CURRENT_WEEK) = (1, (int)NPCAlias.Nabila, 20);
        GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped] = 1;
        (GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent), GameData.KAKEKSEN_DEAD_TIME) = (1, [0, 20]);
        // In week 20 either trouble applies: Nabila is kidnapped, and TehImas lost her husband
        // that same week.
        QuestManager.startNewDailyQuest(QuestCategory.Fishing, alias);
        Assert.Empty(QuestManager.AvailableDailyQuest);
        (GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped], GameData.CURRENT_WEEK) = (0, 30);
        // Both troubles are over by now, as the kidnapping is cleared and ten weeks have passed,
        // so the same call must succeed.
        QuestManager.startNewDailyQuest(QuestCategory.Fishing, alias);
        Assert.Single(QuestManager.AvailableDailyQuest);
    }

    [Fact]
    public void A_job_is_asked_for_only_when_it_is_new_and_can_be_had()
    {
        for (var i = 0; i < 100; i++)
        {
            var quest = Accept(QuestCategory.JobBoard);
            var job = JobLibrary.instance.ReferenceJobList[quest.requirement.Single().job.jobID];
            Assert.True(new JobCheck(job).TakesHim, $"{job.jobName} does not take a beginner");
            // Taking the errand does not finish it; CheckQuestJob has to report the job first.
            Assert.False(QuestManager.DetectIfQuestIsCompleted(quest, QuestManagerType.DailyQuest));
            QuestManager.CheckQuestJob(job.index);
            Assert.True(QuestManager.DetectIfQuestIsCompleted(quest, QuestManagerType.None));
            Assert.Empty(QuestManager.takenDailyQuest);
        }
        // With experience in all jobs none is new, so no errand can be offered.
        Array.Fill(GameData.JOB_EXPERIENCE_DATA, 1);
        QuestManager.startNewDailyQuest(QuestCategory.JobBoard, NPCAlias.Tio);
        Assert.Empty(QuestManager.AvailableDailyQuest);
    }

    [Theory]
    [InlineData(QuestCategory.Fishing, 0), InlineData(QuestCategory.Fishing, 1), InlineData(QuestCategory.Fishing, 5)]
    [InlineData(QuestCategory.GatherItem, 0), InlineData(QuestCategory.GatherItem, 1), InlineData(QuestCategory.GatherItem, 5)]
    public void Neighbours_ask_for_what_the_players_luck_finds_in_town(QuestCategory category, int luck)
    {
        GameData.LUCK = luck;
        // Collects all that this luck can yield at the places in town, as the set that wishes may
        // come from.
        var found = (category == QuestCategory.Fishing ? itemData.FishInTown : itemData.RubbishInTown)
            .SelectMany(place => itemLibrary.WithinReach(place, luck)).Select(row => row.objValue).ToHashSet();
        var wishes = Enumerable.Range(0, 100).Select(_ =>
        {
            var quest = Accept(category);
            // Drops the errand just taken, so each draw starts without one under way.
            QuestManager.takenDailyQuest.Clear();
            return quest.requirement.Single().item.itemID;
        }).ToHashSet();
        // At least four different wishes must appear, or the subset check below would say little
        // about the draw.
        Assert.True(wishes.Count > 3);
        // The first argument is the larger set: no wish may lie outside what can be found.
        Assert.Subset(found, wishes);
    }

    /// <summary>What several people want goes to the family first, and only as much as is wanted.</summary>
    [Fact]
    public void Things_are_counted_where_they_are_needed()
    {
        Quest Wish(int amount)
        {
            var quest = new Quest();
            quest.InitiateQuest(
                (int)NPCAlias.Tio, QuestType.SpecialQuest, QuestCategory.GatherItem, [new(Item(ItemEnum.Mug), amount, false)], []);
            return quest;
        }
        var (furniture, errand) = (Wish(2), Wish(1));
        QuestManager.takenFurnitureQuest.Add(furniture);
        QuestManager.takenDailyQuest.Add(errand);
        for (var given = 1; given <= 3; given++)
        {
            Assert.True(QuestManager.CheckQuestItem((int)ItemEnum.Mug, tio, out _));
            // The first mug completes neither, the second the furniture, the third the errand. The
            // fourth is then refused.
            Assert.Equal((given >= 2, given >= 3), (furniture.isDone, errand.isDone));
        }
        Assert.False(QuestManager.CheckQuestItem((int)ItemEnum.Mug, tio, out _));
    }

    [Fact]
    public void Only_errands_can_be_given_up()
    {
        var errand = Accept(QuestCategory.Fishing);
        var furniture = new Quest { managerType = QuestManagerType.FurnitureQuest };
        QuestManager.takenFurnitureQuest.Add(furniture);
        // Both are passed to the same call; the furniture quest is recognised by its manager type
        // and stays.
        foreach (var quest in (Quest[])[errand, furniture]) QuestManager.deleteQuest(quest);
        Assert.Empty(QuestManager.takenDailyQuest);
        Assert.Equal([furniture], QuestManager.takenFurnitureQuest);
    }

    [Fact]
    public void Texts_follow_the_language_and_the_wedding()
    {
        var quest = Accept(QuestCategory.Fishing);
        var fish = Item((ItemEnum)quest.requirement.Single().item.itemID);
        Assert.Contains($"[{fish.itemName[0]}]", quest.Texts.SMStitle);
        GameData.language = (int)languageCode.Thai;
        // The quest is the same object as before, so its texts must be made when they are read and
        // not when it is created.
        Assert.Contains($"[{fish.itemName[3]}]", quest.Texts.SMStitle);
        (GameData.MARRIED, GameData.WIFE_ID) = (1, quest.owner = (int)NPCAlias.Citra);
        // The owner is now the player's wife, and the title must begin with her name.
        Assert.StartsWith("Citra", quest.Texts.SMStitle);
    }
}
