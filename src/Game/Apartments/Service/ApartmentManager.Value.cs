namespace CoreGame;

/// <summary>What the player's room is worth and what it earns.</summary>
public static partial class ApartmentManager
{
    /// <summary>The value of the player's room, which is also its selling price.</summary>
    public static int calculateApartmentAsset() => OwnRoom?.SalePrice() ?? 0;

    /// <summary>What the player's room earns in a week.</summary>
    public static int getApartmentRevenue() => OwnRoom?.WeeklyIncome() ?? 0;

    /// <summary>Whether some pieces earn nothing because there are too many of their kind, and how many there are of each.</summary>
    public static (bool IsReached, Dictionary<int, int> Counts) getAnyItemReachLimit() =>
        (OwnRoom?.IdlePieces() > 0, OwnRoom?.Furnitures.CountBy(piece => piece.itemId).ToDictionary() ?? []);

    public static void checkApartmentFurnitureOverLimit() => RoomValue.StoreSurplus();
}
