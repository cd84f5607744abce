namespace CoreGame;

/// <summary>One place in a bag: an item of the catalogue, and for food the days it still keeps.</summary>
public sealed record BagSlot(int Item, int DaysLeft = 0)
{
    public static readonly BagSlot Free = new(-1);
    /// <summary>Not bought yet.</summary>
    public static readonly BagSlot Locked = new(-2);

    public bool HasItem => Item >= 0;

    internal static BagSlot[] Make(int open, int all) => [.. Enumerable.Repeat(Free, open), .. Enumerable.Repeat(Locked, all - open)];

    /// <summary>Files hold the items and the days of a bag as two lists.</summary>
    internal static BagSlot[] WithItems(BagSlot[] bag, IReadOnlyList<int> items) =>
        [.. bag.Select((slot, i) => i < items.Count ? slot with { Item = items[i] } : Free)];

    internal static BagSlot[] WithDays(BagSlot[] bag, IReadOnlyList<int> days) =>
        [.. bag.Select((slot, i) => slot with { DaysLeft = i < days.Count ? days[i] : 0 })];
}
