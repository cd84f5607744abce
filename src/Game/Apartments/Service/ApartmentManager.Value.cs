namespace CoreGame;

/// What the player's room is worth and what it earns.
public static partial class ApartmentManager
{
    /// Also the price at which it is sold.
    public static int calculateApartmentAsset() => OwnRoom?.SalePrice() ?? 0;

    /// Each week.
    public static int getApartmentRevenue() => OwnRoom?.WeeklyIncome() ?? 0;

    /// Whether some pieces earn nothing because there are too many of their kind, and how many there are of each.
    public static (bool IsReached, Dictionary<int, int> Counts) getAnyItemReachLimit() =>
        (OwnRoom?.IdlePieces() > 0, OwnRoom?.Furnitures.CountBy(piece => piece.itemId).ToDictionary() ?? []);

    public static void checkApartmentFurnitureOverLimit() => RoomValue.StoreSurplus();
}
