namespace CoreGame;

/// <summary>The items that the player's quests still need, except those that he has to guess.</summary>
internal static class WantedThings
{
    public static HashSet<int> All => [.. QuestManager.Taken.SelectMany(Of)];

    /// <summary>True when this resident, or the player's child, waits for the item.</summary>
    public static bool Awaits(string name, int item) => QuestManager.Taken.Any(quest =>
        (quest is ChildSchoolQuest ? ChildPlacer.Name : $"{(NPCAlias)OwnerOf(quest)}") == name && Of(quest).Contains(item));

    private static int OwnerOf(object quest) => quest switch
    {
        Quest errand => errand.owner,
        SecondDateQuest wish => wish.owner,
        StoryQuest step => step.owner,
        ChildGrowthQuest => (int)GameData.Wife,
        _ => -1,
    };

    /// <summary>True when the player carries enough of something that a quest still needs.</summary>
    public static bool IsInBag(object quest) => Of(quest).Where(item => item >= 0).CountBy(item => item)
        .Any(wish => itemLibrary.getTotalBackPackItem((ItemEnum)wish.Key) >= wish.Value);

    /// <summary>Each item as often as it is still missing.</summary>
    private static IEnumerable<int> Of(object quest) => quest switch
    {
        Quest errand => errand.requirement.Where(wish => !wish.item.hiddenItem && !wish.OnValidate())
            .SelectMany(wish => Enumerable.Repeat(wish.item.itemID, wish.item.countMax - wish.item.countActive)),
        ChildGrowthQuest need => [need.itemToShop, need.itemToGet],
        ChildSchoolQuest help => [(int)SchoolWishes.WishOf(help)],
        SecondDateQuest wish => Lacking(wish.ItemToGet, wish.ItemsAmount, wish.ItemsAmountTarget),
        StoryQuest step => Lacking(step.ItemToGet, step.reqItemsAmount, step.reqItemsAmountTarget),
        _ => [],
    };

    private static IEnumerable<int> Lacking(List<ItemEnum> items, Dictionary<ItemEnum, int> given, Dictionary<ItemEnum, int> wanted) =>
        items.SelectMany(item => Enumerable.Repeat((int)item, Math.Max(0, wanted.GetValueOrDefault(item) - given.GetValueOrDefault(item))));
}
