using System.Numerics;
using CoreGame;

namespace Tirovan.Tests.Apartments;

/// A room as a player with taste and time would furnish it.
internal static class SampleRoom
{
    private static readonly (string Name, int Turn, float X, float Y)[] pieces =
    [
        ("Wall Shelf", 0, -7.6f, 6.1f), ("Lily Picture", 0, -5.4f, 6), ("Wall Clock", 0, -3.7f, 6.1f), ("Bunting", 0, 3.2f, 6.6f),
        ("Sunset Picture", 0, 5.2f, 6), ("Masks", 0, 7.6f, 6), ("Wall Lamp", 0, 2.4f, 5.6f),
        ("Cooker", 0, -8.25f, 3.25f), ("Sink", 0, -7, 3.25f), ("Kitchen Counter", 0, -5.5f, 3.25f), ("Fridge", 0, -4.2f, 3.25f),
        ("Dining Table", 0, -6.5f, .75f), ("Chair", 1, -7.75f, .75f), ("Chair", 3, -5.25f, .75f),
        ("Bookcase", 0, 2.5f, 3.25f), ("Wardrobe", 0, 4, 3.25f), ("Double Bed", 0, 7.5f, 2), ("Piano", 0, -6.75f, -3.5f),
        ("Diamond Rug", 0, 0, -.25f), ("Sofa", 0, 0, 1.25f), ("Low Table", 0, 0, 0), ("Standing Lamp", 0, -1.5f, 1.25f),
        ("Armchair", 3, 2, .25f), ("Tall Plant", 0, 8.5f, -3.5f), ("Fern", 0, -8.5f, -3.5f), ("Aquarium", 0, 4, -3.25f),
        ("Dressing Table", 0, 5.5f, .25f), ("Flower Rug", 0, 6.5f, -1.5f), ("Vase", 0, -6.5f, 1.6f), ("Table Lamp", 0, 4, -2.2f),
    ];

    public static ApartmentInventoryBase Item(string name) =>
        itemLibrary.instance.ReferenceApartmentItemList.First(item => item.itemName[0] == name);

    public static Apartment Empty => new() { _id = "room", RoomId = "7", Name = "Sea View" };

    public static void Furnish(RoomPlan plan)
    {
        foreach (var (name, turn, x, y) in pieces)
        {
            GameData.APARTMENT_INVENTORY[Item(name).libraryIndex]++;
            var piece = plan.At(Item(name), turn, new Vector2(x, y) + (Item(name).type == apartmentItemType.WallDecoration ? default : Face.Of(Item(name), turn).Middle));
            if (!plan.Add(piece)) throw new InvalidOperationException($"{name} does not fit at {x}, {y}");
        }
    }
}
