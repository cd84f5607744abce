/*
 * Sorts quests by their type and reduces the reward records of each kind to three lists of
 * numbers, which Lines turns into RewardItem objects. Nothing is paid here. A null, an unknown
 * type or a story quest whose plan is paid later gives an empty list.
 */
namespace CoreGame;

/// <summary>What a finished quest gives, line by line: things first, then money, then coupons.</summary>
public static class QuestRewards
{
    /// <summary>
    /// Errands and second dates add their money up, so 50 and 30 become one line of 80. A story
    /// step keeps each amount above 0 as its own line.
    /// </summary>
    public static IEnumerable<RewardItem> Of(object? quest) => quest switch
    {
        Quest errand => Lines(
            errand.rewards.Select(reward => reward.itemID),
            [errand.rewards.Sum(reward => reward.money)],
            [errand.rewards.Sum(reward => reward.coupon)]),
        SecondDateQuest date => Lines(date.questReward.Select(reward => (int)reward.rewardItem),
            [date.questReward.Sum(reward => reward.rewardMoney)], [date.questReward.Sum(reward => reward.rewardCoupon)]),
        StoryQuest { Plan.IsPaidLater: false } step => Lines(step.rewardItems.Cast<int>(), step.rewardMoney, step.rewardCoupon),
        _ => [],
    };

    /// <summary>Numbers that belong to no item are left out.</summary>
    private static IEnumerable<RewardItem> Lines(IEnumerable<int> items, IEnumerable<int> money, IEnumerable<int> coupons) =>
    [
        .. items.Select(item => itemLibrary.instance.ReferenceItemList.ElementAtOrDefault(item))
            .OfType<InventoryItemBase>().Select(item => new RewardItem(item)),
        .. money.Where(amount => amount > 0).Select(amount => new RewardItem(amount)),
        .. coupons.Where(amount => amount > 0).Select(amount => new RewardItem(amount, "coupon")),
    ];
}
