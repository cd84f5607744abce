namespace CoreGame;

/// How stories and repairs give, take and count what the player keeps somewhere.
internal static class StoryThings
{
    /// Wherever they are.
    public static void TakeAll(params ItemEnum[] items)
    {
        foreach (var item in items.Where(Has)) itemLibrary.removeFirstItems(item, itemLibrary.getTotalItemCount(item));
    }

    /// Of several one stays, where the player finds it first.
    public static void KeepSingle(params ItemEnum[] items)
    {
        foreach (var item in items.Where(item => itemLibrary.getTotalItemCount(item) > 1))
        {
            TakeAll(item);
            Give(item);
        }
    }

    /// A story cannot go on without it.
    public static void GiveBack(ItemEnum item)
    {
        if (!Has(item)) Give(item);
    }

    public static bool Has(ItemEnum item) => itemLibrary.getTotalItemCount(item) > 0;
    public static void Give(ItemEnum item) => DataLoader.addItem(itemLibrary.instance.ReferenceItemList[(int)item]);
}
