/*
 * Tests the chain of favours for the baby's room and the romances that come later.
 * GoToTheCarpenter walks the opening steps: the chain starts, the wood is taken and finished, and
 * that offers the crib and the tools. Offered and Take then work on the list of offers, where Take
 * moves one quest from offered to accepted. All tests share the marriage to Tasya that the
 * constructor sets up.
 */
using CoreGame;
using Tirovan.Tests.Days;

namespace Tirovan.Tests.Quests;

/// <summary>The favours for the baby's room, and the evenings that follow years later.</summary>
public sealed class BabyRoomTests : NightTest
{
    public BabyRoomTests() => (GameData.MARRIED, GameData.WIFE_ID, GameData.KOSAN) = (1, (int)NPCAlias.Tasya, 3);

    [Theory]
    [InlineData(0, NPCAlias.KakekSen, NPCAlias.TehImas)]
    [InlineData(1, NPCAlias.PakSoleh, NPCAlias.BuNoer)]
    public void Others_stand_in_for_the_old_man_and_his_wife(int hasDied, NPCAlias shelf, NPCAlias mirror)
    {
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.KakekSenDieEvent] = hasDied;
        GoToTheCarpenter();
        // The chain is already under way, so a second start must be refused.
        Assert.False(QuestManager.startFurnitureQuest());
        Assert.Contains(NPCDataLibrary.getCharacter(mirror)!.GetName, Take("Pahat").Texts.SMSdescription, StringComparison.Ordinal);
        // While the old man lives, he and his wife own these two favours. After his death,
        // PakSoleh has the shelf and BuNoer the mirror.
        Assert.Equal(((int)shelf, (int)mirror), (Take("RakKuno").owner, Take("Cermin").owner));
        Assert.Equal([2, 1, 0], GameData.BABY_ROOMREQLEVEL);
    }

    [Fact]
    public void Without_any_luck_the_saw_still_costs_three_different_things_that_are_named()
    {
        GoToTheCarpenter();
        var saw = Take("Gergaji");
        // Distinct comes before the count, so a thing asked for twice would not help to reach
        // three.
        var names = saw.requirement.Select(wish => itemLibrary.GetItemName((ItemEnum)wish.item.itemID)).Distinct().ToArray();
        Assert.Equal(3, names.Length);
        Assert.All(names, name => Assert.Contains(name, saw.Texts.QuestStartConversation, StringComparison.Ordinal));
    }

    [Theory, InlineData(0, 1), InlineData(1, 0)]
    public void The_carpenters_reminder_brings_back_a_lost_tool(int hammers, int offers)
    {
        var crib = GoToTheCarpenter();
        // Accepting and then removing the quest leaves the hammer neither offered nor under way,
        // as if it were lost.
        QuestManager.takenFurnitureQuest.Remove(Take("Palu"));
        GameData.INVENTORY_ITEM[(int)ItemEnum.Palu_questOnly] = hammers;
        FollowUps.AfterReminder(crib);
        // Without a hammer in the bag the reminder offers it again; with one it does not. The saw,
        // which was never taken, must be offered once and not twice.
        Assert.Equal((offers, 1), (Offered("Palu").Count, Offered("Gergaji").Count));
    }

    /// <summary>
    /// The empty obstacle is the case in which everything fits. Each other name spoils one
    /// condition, and an unseen first romance does not block but comes due itself.
    /// </summary>
    [Theory]
    [InlineData("", cutsceneTitleEnum.Romance02_Tasya)]
    [InlineData("first not seen", cutsceneTitleEnum.Romance01_Tasya)]
    [InlineData("other dress", null), InlineData("small child", null), InlineData("bills", null), InlineData("morning", null)]
    [InlineData("no nursery", null), InlineData("six hearts", null)]
    public void A_late_romance_waits_until_everything_fits(string obstacle, cutsceneTitleEnum? due)
    {
        GoTo(nameof(sceneName.inside_rumah_secondFloor));
        var wife = NPCDataLibrary.getCharacter(NPCAlias.Tasya)!;
        (wife.friendshipStatus, wife.relationshipLevel, GameData.WIFE_HASBABY) = (1, obstacle == "six hearts" ? 6 : 7, true);
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.Romance01_Tasya] = obstacle == "first not seen" ? 0 : 1;
        GameData.CURRENTWIVECOSTUME = obstacle == "other dress" ? 5 : 4;
        // 100 is grown enough and 96 is not.
        GameData.CHILD_GROWTHLEVEL = obstacle == "small child" ? 96 : 100;
        (GameData.utilityBillIsPaid, GameData.UtilitybillToBePaid) = (false, obstacle == "bills" ? 100 : 0);
        GameData.daypart = obstacle == "morning" ? dayPart.morning : dayPart.night;
        GameData.unlockedVillageBuildings[(int)villageBuildings.daycare] = obstacle == "no nursery" ? 0 : 1;
        Assert.Equal(due, CutsceneManager.checkWifeRomanceCutscene());
    }

    private static Quest GoToTheCarpenter()
    {
        Assert.True(QuestManager.startFurnitureQuest());
        // Finishing the wood is what puts the crib on offer, so this must come before it is taken.
        QuestManager.checkFurnitureQuestEndActions(Take("KayuSuper"));
        return Take("TempatTidur");
    }

    private static List<Quest> Offered(string name) =>
        QuestManager.AvailableFurnitureQuest.FindAll(quest => quest.id == $"BabyEquipmentBaby_{name}");

    private static Quest Take(string name)
    {
        // Fails when the quest is missing and also when it is offered twice.
        var quest = Assert.Single(Offered(name));
        QuestManager.Accept(quest, QuestManagerType.FurnitureQuest);
        return quest;
    }
}
