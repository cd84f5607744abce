namespace CoreGame;

/// <summary>One place in a bag: an item of the catalogue, for food the days it still keeps, and how many lie in a heap there.</summary>
public sealed record BagSlot(int Item, int DaysLeft = 0, int Pieces = 1)
{
    public static readonly BagSlot Free = new(-1);
    /// <summary>Not bought yet.</summary>
    public static readonly BagSlot Locked = new(-2);

    public bool HasItem => Item >= 0;

    /// <summary>How many there are of an item.</summary>
    public int Count(int item) => Item == item ? Pieces : 0;

    internal static BagSlot[] Make(int open, int all) => [.. Enumerable.Repeat(Free, open), .. Enumerable.Repeat(Locked, all - open)];

    /// <summary>Files hold the items of a bag, their days and the sizes of the heaps as lists of their own.</summary>
    internal static BagSlot[] WithItems(BagSlot[] bag, IReadOnlyList<int> items) =>
        [.. bag.Select((slot, i) => i < items.Count ? slot with { Item = items[i] } : Free)];

    internal static BagSlot[] WithDays(BagSlot[] bag, IReadOnlyList<int> days) =>
        [.. bag.Select((slot, i) => slot with { DaysLeft = i < days.Count ? days[i] : 0 })];

    internal static BagSlot[] WithPieces(BagSlot[] bag, IReadOnlyList<int> pieces) =>
        [.. bag.Select((slot, i) => slot with { Pieces = i < pieces.Count ? Math.Max(1, pieces[i]) : 1 })];
}
