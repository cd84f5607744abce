/*
 * Gives the apartment tests a new unfurnished room at each call, and furniture by its first listed
 * name.
 */
using CoreGame;

namespace Tirovan.Tests.Apartments;

internal static class SampleRoom
{
    public static Apartment Empty => new() { _id = "room", RoomId = "7", Name = "Sea View" };

    public static ApartmentInventoryBase Item(string name) =>
        itemLibrary.instance.ReferenceApartmentItemList.First(item => item.itemName[0] == name);
}
