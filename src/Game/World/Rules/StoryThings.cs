namespace CoreGame;

/// <summary>How stories and repairs give and take what the player keeps somewhere.</summary>
internal static class StoryThings
{
    /// <summary>Wherever they are.</summary>
    public static void TakeAll(params ItemEnum[] items)
    {
        foreach (var item in items.Where(Chain.Holds)) itemLibrary.removeFirstItems(item, itemLibrary.getTotalItemCount(item));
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
        if (!Chain.Holds(item)) Give(item);
    }

    public static void Give(ItemEnum item) => DataLoader.addItem(itemLibrary.Get(item));
}
