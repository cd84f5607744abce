/*
 * Builds a new apartment at each access from a fixed table of pieces and positions, turning each
 * piece name into its index in the reference item list, which serves as `itemId`.
 */
namespace CoreGame;

/// The furnished room on the brochure.
internal static class ShowRoom
{
    private static readonly (string Piece, float X, float Y)[] pieces =
    [
        ("wall-window", -7, 5.6f), ("wall-sunset", -1.5f, 5.8f), ("wall-clock", 2.5f, 5.8f), ("wall-window", 7.5f, 5.6f),
        ("bookcase-front", -9.6f, 3.5f), ("bed-double-front", -7, 1.6f), ("rug-flower", -3.6f, 0.4f), ("sofa-front", 0, 1.6f),
        ("low-table", 0, 0), ("rug-diamonds-front", 0, 0), ("television-back", 0, -2.4f), ("plant-tall", 3.4f, 2.8f),
        ("dining-table-front", 7.4f, 0), ("fridge-front", 9.8f, 3.4f), ("cooker-front", 8.4f, 3.4f), ("counter-front", 6.8f, 3.4f),
        ("standing-lamp", -3, 2.8f), ("fern", -10, -3.6f), ("piano-front", -6, -3), ("aquarium-front", 7, -3.6f),
    ];

    public static Apartment Apartment => new()
    {
        Furnitures = [.. pieces.Select(piece => new ApartmentItems { itemId = IndexOf(piece.Piece), positionX = piece.X, positionY = piece.Y })],
    };

    /// <summary>
    /// The slash makes the whole file name count: `fern` finds `/fern.svg` but not
    /// `/tall-fern.svg`. A name without a match gives -1.
    /// </summary>
    private static int IndexOf(string piece) => Array.FindIndex(itemLibrary.instance.ReferenceApartmentItemList,
        item => item.icon.EndsWith($"/{piece}.svg", StringComparison.Ordinal));
}
