/*
 * Checks the quest data records by themselves, with no running game: a table of requirements shows
 * when OnValidate turns true, and a JSON round trip shows that owner, id, requirements, rewards
 * and wanted items come back unchanged.
 */
using System.Text.Json;
using CoreGame;

namespace Tirovan.Tests;

public class QuestRecordTests
{
    private static readonly InventoryItemBase fish = new() { libraryIndex = 41 };

    /// <summary>
    /// A requirement with nothing set, or with its part not yet done, counts as unmet. The item
    /// rows ask for 3 fish: 2 fail, 3 pass and 4 pass as well, so the limit is inclusive and a
    /// surplus does no harm.
    /// </summary>
    public static TheoryData<QuestRequirement, bool> Requirements => new()
    {
        { new(), false },
        { new(300), false },
        { new(300) { money = { hasPayed = true } }, true },
        { new(jobType.Guru) { job = { hasWorked = true } }, true },
        { new(NPCAlias.Nabila), false },
        { new(NPCAlias.Nabila) { talkedNPC = { hasTalked = true } }, true },
        { new(fish, 3, false) { item = { countActive = 2 } }, false },
        { new(fish, 3, false) { item = { countActive = 3 } }, true },
        { new(fish, 3, false) { item = { countActive = 4 } }, true },
    };

    [Theory, MemberData(nameof(Requirements))]
    public void A_requirement_is_met_once_its_part_is_done(QuestRequirement requirement, bool isMet) =>
        Assert.Equal(isMet, requirement.OnValidate());

    [Fact]
    public void Quests_survive_their_records()
    {
        // System.Text.Json skips public fields unless told otherwise, so values held in fields
        // would silently come back as defaults.
        var options = new JsonSerializerOptions { IncludeFields = true };
        var quest = new Quest { id = "BabyEquipmentBaby_Palu", isActive = true };
        quest.InitiateQuest((int)NPCAlias.Alex, QuestType.TimedQuest, QuestCategory.GatherItem, [new(fish, 3, true)], [new(0, 257, 4)]);
        var errand = new GuidanceQuest { reqItemsAmountTarget = { [ItemEnum.CincinNikah] = 1 } };

        var readQuest = JsonSerializer.Deserialize<Quest>(JsonSerializer.Serialize(quest, options), options)!;
        var readErrand = JsonSerializer.Deserialize<GuidanceQuest>(JsonSerializer.Serialize(errand, options), options)!;

        Assert.Equal((13, "BabyEquipmentBaby_Palu", true), (readQuest.owner, readQuest.id, readQuest.isActive));
        var item = readQuest.requirement[0].item;
        Assert.Equal((41, 3, true), (item.itemID, item.countMax, item.hiddenItem));
        // The reward was built from 0, 257 and 4. The amount of 1 is not among these arguments, so
        // the record supplies it.
        Assert.Equal((257, 1, 4), (readQuest.rewards[0].itemID, readQuest.rewards[0].itemAmmount, readQuest.rewards[0].coupon));
        Assert.Equal(1, readErrand.reqItemsAmountTarget[ItemEnum.CincinNikah]);
    }
}
