namespace CoreGame;

/// <summary>The items that the player's quests still need, except those that he has to guess.</summary>
internal static class WantedThings
{
    public static HashSet<int> All => [.. QuestManager.Taken.SelectMany(Of)];

    public static bool IsInBag(object quest) => Of(quest).Any(item => item >= 0 && itemLibrary.checkBackpackItem((ItemEnum)item));

    private static IEnumerable<int> Of(object quest) => quest switch
    {
        Quest errand => errand.requirement.Where(wish => !wish.item.hiddenItem && !wish.OnValidate()).Select(wish => wish.item.itemID),
        ChildGrowthQuest need => [need.itemToShop, need.itemToGet],
        ChildSchoolQuest help => [(int)SchoolWishes.WishOf(help)],
        SecondDateQuest wish => Lacking(wish.ItemToGet, wish.ItemsAmount, wish.ItemsAmountTarget),
        StoryQuest step => Lacking(step.ItemToGet, step.reqItemsAmount, step.reqItemsAmountTarget),
        _ => [],
    };

    private static IEnumerable<int> Lacking(List<ItemEnum> items, Dictionary<ItemEnum, int> given, Dictionary<ItemEnum, int> wanted) =>
        items.Where(item => given.GetValueOrDefault(item) < wanted.GetValueOrDefault(item)).Select(item => (int)item);
}
