namespace CoreGame;

/// <summary>What a room earns and for how much it can be sold.</summary>
public static class RoomValue
{
    /// <summary>Visitors pay for the room, and for a few pieces of each kind.</summary>
    public static int WeeklyIncome(this Apartment room) => GameData.APARTMENT_INCOME_BASE
        + Kinds(room).Sum(kind => Math.Min(kind.Value, GameData.MAX_APARTMENT_REVENUE_ITEM) * (Entry(kind.Key)?.itemValue ?? 0));

    /// <summary>Three tenths of what the room and each piece have cost, in single precision and rounded up.</summary>
    public static int SalePrice(this Apartment room) =>
        Resale(GameData.APARTMENT_BUILT_COST[0]) + room.Furnitures.Sum(piece => Resale(Entry(piece.itemId)?.buyPrice ?? 0));

    /// <summary>How many pieces earn nothing, because there are too many like them.</summary>
    public static int IdlePieces(this Apartment room) =>
        Kinds(room).Sum(kind => Math.Max(0, kind.Value - GameData.MAX_APARTMENT_REVENUE_ITEM));

    /// <summary>Moves pieces back into store when the player's own room holds more than the limit.</summary>
    public static void StoreSurplus()
    {
        const int limit = GameData.APARTMENT_FURNITURE_LIMIT;
        if (GameData.localApartments.FirstOrDefault()?.Furnitures is not { Count: > limit } pieces) return;
        foreach (var piece in pieces.Skip(limit)) GameData.APARTMENT_INVENTORY[piece.itemId]++;
        pieces.RemoveRange(limit, pieces.Count - limit);
    }

    private static IEnumerable<KeyValuePair<int, int>> Kinds(Apartment room) => room.Furnitures.CountBy(piece => piece.itemId);
    private static ApartmentInventoryBase? Entry(int piece) => itemLibrary.instance.ReferenceApartmentItemList.ElementAtOrDefault(piece);
    private static int Resale(int price) => (int)MathF.Ceiling(0.3f * price);
}
