namespace CoreGame;

/// <summary>Gives items to the player and takes them away, for stories and for repairs of saved games.</summary>
internal static class StoryThings
{
    /// <summary>Takes all pieces of these items, wherever the player keeps them.</summary>
    public static void TakeAll(params ItemEnum[] items)
    {
        foreach (var item in items.Where(Chain.Holds)) itemLibrary.removeFirstItems(item, itemLibrary.getTotalItemCount(item));
    }

    /// <summary>Leaves one piece of each item, where the player finds it first.</summary>
    public static void KeepSingle(params ItemEnum[] items)
    {
        foreach (var item in items.Where(item => itemLibrary.getTotalItemCount(item) > 1))
        {
            TakeAll(item);
            Give(item);
        }
    }

    /// <summary>Gives an item again if the player has lost it, because a story cannot go on without it.</summary>
    public static void GiveBack(ItemEnum item)
    {
        if (!Chain.Holds(item)) Give(item);
    }

    public static void Give(ItemEnum item) => DataLoader.addItem(itemLibrary.Get(item));
}
