namespace CoreGame;

/// <summary>What quests, the family and the mini-games give.</summary>
public sealed partial class itemLibrary
{
    /// <summary>Rewards that cost at least `valueMin` and less than `valueMax`; all rewards when there are none.</summary>
    public static int[] getItemsBasedOnValue(int valueMin, int valueMax)
    {
        int[] all = [.. itemData.itemQuestRewardProb.Select(row => row.objValue)];
        int[] fitting = [.. all.Where(item => Find(item) is
            { type: itemTypeEnum.consumable or itemTypeEnum.gift or itemTypeEnum.trash } record
            && record.buyPrice >= valueMin && record.buyPrice < valueMax)];
        return fitting.Length > 0 ? fitting : all;
    }

    public static int getItemBasedOnValue(int valueMin, int valueMax) => Any(getItemsBasedOnValue(valueMin, valueMax));

    /// <summary>Decides what the wife's business delivers: mostly a few small goods at once,
    /// now and then a big one in two or three days.</summary>
    public static void setRandomWifeItemBusiness(wifeBusinessRoom room)
    {
        var (size, amount) = (App.Random.Next(1, 10), App.Random.Next(1, 10));
        if (size == 9)
        {
            GameData.WIFE_BUSINESS_ITEMS_WILL_GET = [(int)Any(itemData.wifeBusinessBigItems[room]), -1, -1];
            GameData.WIFE_BUSINESS_ITEMS_REMAIND_DAY = amount > 5 ? 3 : 2;
        }
        else
        {
            var goods = amount switch { <= 5 => 1, <= 8 => 2, _ => 3 };
            for (var i = 0; i < goods; i++)
                GameData.WIFE_BUSINESS_ITEMS_WILL_GET[i] = (int)Any(itemData.wifeBusinessSmallItems[room]);
            GameData.WIFE_BUSINESS_ITEMS_REMAIND_DAY = 0;
        }
        GameData.WIFE_BUSINESS_ITEMS_HAVE_REWARDS = true;
    }

    /// <summary>What the wife makes when she is asked: the better she is, the more often it turns out well.</summary>
    public static int getHusbandRequestItem(int skillType)
    {
        var skill = (wifeSkillType)(skillType == -1 ? GameData.HUSBAND_REQUEST : skillType);
        if (skill == wifeSkillType.none) return (int)ItemEnum.none;
        var level = GameData.WIFE_SKILL[(int)skill];
        var result = 3 * level + 1 < App.Random.Next(10) ? itemData.husbandRequestZonk
            : level > 0 ? itemData.husbandRequestHighSkill : itemData.husbandRequestLowSkill;
        return result.TryGetValue(skill, out var items) ? (int)Any(items) : (int)ItemEnum.none;
    }

    public static int[]? getBigEventReward(BigEventTypeName eventType, int score) => eventType switch
    {
        BigEventTypeName.EidFitr => Numbers(itemData.BigEventRewards[score < 10 ? 0 : score < 25 ? 1 : 2]),
        BigEventTypeName.EidAdha when score < 1 => Numbers(itemData.BigEventRewards[0]),
        BigEventTypeName.EidAdha => [.. Enumerable.Repeat((int)itemData.BigEventRewards[3][0], score)],
        _ => null,
    };

    /// <summary>A prize of the dance, the sack race and the climbing pole: better results win things that sell for more.</summary>
    public static int getMiniGameRandomRewards(int score)
    {
        var prices = score < 0 ? [0, 0] : itemData.independenceDayRewards[score <= 10 ? 0 : score <= 40 ? 1 : 2];
        return GetRandomItem(GameData.LUCK, GameData.MAX_STAT_LEVEL,
            [.. itemData.allTirovanItemProbs.Where(row => Find(row.objValue) is { type: itemTypeEnum.consumable or itemTypeEnum.gift } item
                && item.sellPrice >= prices[0] && item.sellPrice <= prices[1])], false, false);
    }

    private static int[] Numbers(ItemEnum[] items) => [.. items.Select(item => (int)item)];
}
