namespace CoreGame;

/// <summary>How stories and repairs give, take and count what the player keeps somewhere.</summary>
internal static class StoryThings
{
    /// <summary>Wherever they are.</summary>
    public static void TakeAll(params ItemEnum[] items)
    {
        foreach (var item in items.Where(Has)) itemLibrary.removeFirstItems(item, itemLibrary.getTotalItemCount(item));
    }

    /// <summary>Of several one stays, where the player finds it first.</summary>
    public static void KeepSingle(params ItemEnum[] items)
    {
        foreach (var item in items.Where(item => itemLibrary.getTotalItemCount(item) > 1))
        {
            TakeAll(item);
            Give(item);
        }
    }

    /// <summary>A story cannot go on without it.</summary>
    public static void GiveBack(ItemEnum item)
    {
        if (!Has(item)) Give(item);
    }

    public static bool Has(ItemEnum item) => itemLibrary.getTotalItemCount(item) > 0;
    public static void Give(ItemEnum item) => DataLoader.addItem(itemLibrary.instance.ReferenceItemList[(int)item]);
}
