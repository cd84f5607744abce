namespace CoreGame;

/// <summary>The things that are needed to build something. They are taken from the bag and from wherever else the player keeps
/// them.</summary>
public sealed record Materials(params (ItemEnum Item, int Count)[] Things)
{
    public bool AreThere => Array.TrueForAll(Things, thing => Owned(thing.Item) >= thing.Count);

    /// <summary>The things as a text, such as "2 [Pile of Bricks], 1 [Cement]".</summary>
    public string Text =>
        string.Join(", ", Things.Select(thing => Written.InOneLine($"{thing.Count} [{itemLibrary.GetItemName(thing.Item)}]")));

    public void Take()
    {
        foreach (var (item, count) in Things) itemLibrary.removeFirstItems(item, count);
    }

    /// <summary>Shows each thing with the number that the player has, and a tick when that is enough.</summary>
    public void ShowIn(Widget row)
    {
        foreach (var (item, count) in Things)
        {
            var isComplete = Owned(item) >= count;
            row.Add(new questSlotScript()).displayQuestSlot(itemLibrary.Get(item),
                count, Math.Min(count, Owned(item)), isHidden: false, isComplete, showItemDescription: true);
        }
    }

    private static int Owned(ItemEnum item) => itemLibrary.getTotalItemCount(item);
}
