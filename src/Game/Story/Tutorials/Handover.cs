namespace CoreGame;

/// <summary>A lesson waits for one item of the bag to be dropped on somebody. `Take` gets the item and its place in the bag.</summary>
public sealed record Handover(ItemEnum Item, Entity Receiver, Action<InventoryItemBase, int> Take)
{
    /// <summary>The middle of a person.</summary>
    public static readonly Vector2 Chest = new(0, 0.85f);
    private const float NearEnough = 1.2f;

    /// <summary>False for the wrong thing or the wrong place.</summary>
    public bool Drop(Vector2 place, InventoryItemBase item, int bagIndex)
    {
        if (item.libraryIndex != (int)Item || Vector2.Distance(place, Receiver.WorldPosition + Chest) > NearEnough) return false;
        Take(item, bagIndex);
        return true;
    }
}
