/*
 * Checks when itemLibrary swaps a found item for one that a taken quest wants, for second dates
 * and for the story, with the chance set to 100 where a swap is expected so that luck plays no
 * part.
 */
using CoreGame;

namespace Tirovan.Tests;

public class WantedItemTests : ContentTest
{
    /// <summary>
    /// The ordinary find. Getting it back unchanged means that no swap was made.
    /// </summary>
    private const int find = (int)ItemEnum.Paku;
    private static readonly List<ItemEnum> wanted = [ItemEnum.Novel];

    /// <summary>
    /// The first row swaps. Each other row changes one thing about it, and that is enough to
    /// prevent the swap: no chance, a Novel already owned, another asker or another partner.
    /// </summary>
    [Theory]
    [InlineData(NPCAlias.Isma, NPCAlias.MpokLela, 100, 0, ItemEnum.Novel)]
    [InlineData(NPCAlias.Isma, NPCAlias.MpokLela, 0, 0, ItemEnum.Paku)]
    [InlineData(NPCAlias.Isma, NPCAlias.MpokLela, 100, 1, ItemEnum.Paku)]
    [InlineData(NPCAlias.Isma, NPCAlias.Indah, 100, 0, ItemEnum.Paku)]
    [InlineData(NPCAlias.Joko, NPCAlias.MpokLela, 100, 0, ItemEnum.Paku)]
    public void A_find_may_serve_a_second_date(NPCAlias partner, NPCAlias asker, float chance, int owned, ItemEnum found)
    {
        QuestManager.takenSecondDateQuest = [new() { owner = (int)NPCAlias.MpokLela, ItemToGet = wanted }];
        GameData.INVENTORY_ITEM[(int)ItemEnum.Novel] = owned;
        Assert.Equal((int)found, itemLibrary.ReplaceSecondDateQuestItem(find, partner, asker, chance));
        // With this status set, the conditions of the first row no longer lead to a swap.
        GameData.SECOND_DATE_QUEST_STATUS[(int)WifeAlias.Isma] = 1;
        Assert.Equal(find, itemLibrary.ReplaceSecondDateQuestItem(find, NPCAlias.Isma, asker, chance));
    }

    /// <summary>
    /// The quest wants 2 Novels. With 2 owned one more is still found, with 3 it stays Paku. The
    /// last row asks for a story that is not taken, so owning none does not help.
    /// </summary>
    [Theory]
    [InlineData(CommonQuestType.IdulAdha2025Quest6, 2, ItemEnum.Novel)]
    [InlineData(CommonQuestType.IdulAdha2025Quest6, 3, ItemEnum.Paku)]
    [InlineData(CommonQuestType.PlayerAccused, 0, ItemEnum.Paku)]
    public void A_find_may_serve_the_story(CommonQuestType story, int owned, ItemEnum found)
    {
        QuestManager.takenCommonQuest =
            [new() { questType = CommonQuestType.IdulAdha2025Quest6, ItemToGet = wanted, reqItemsAmountTarget = { [ItemEnum.Novel] = 2 } }];
        GameData.INVENTORY_ITEM[(int)ItemEnum.Novel] = owned;
        Assert.Equal((int)found, itemLibrary.ReplaceByCommonQuestItem(find, story, 100));
    }
}
