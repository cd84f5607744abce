namespace CoreGame;

/// <summary>The furniture that the player owns and has not put into a room.</summary>
public static class FurnitureStore
{
    /// <summary>The departments of the shop and of the player's own store, each with its text key.</summary>
    public static readonly (string Name, apartmentItemType[] Types)[] Departments =
    [
        ("tX_apartmenteditor_floor", [apartmentItemType.Floor]),
        ("tX_apartmenteditor_wall", [apartmentItemType.Wallpaper, apartmentItemType.Wall]),
        ("tX_apartmenteditor_furniture", [apartmentItemType.Furniture, apartmentItemType.FurnitureDecoration]),
        ("tX_apartmenteditor_decoration", [apartmentItemType.WallDecoration, apartmentItemType.FloorDecoration]),
    ];

    public static ApartmentInventoryBase? Find(int itemId) => itemLibrary.instance.ReferenceApartmentItemList.ElementAtOrDefault(itemId);

    public static int CountOf(ApartmentInventoryBase item) => GameData.APARTMENT_INVENTORY[item.libraryIndex];

    /// <summary>True for pieces that never run out: floors, wallpapers and what comes with the room.</summary>
    public static bool IsEndless(ApartmentInventoryBase item) =>
        item.defaultItem || item.type is apartmentItemType.Floor or apartmentItemType.Wallpaper;

    public static bool Has(ApartmentInventoryBase item) => item.defaultItem || CountOf(item) > 0;

    public static bool Take(ApartmentInventoryBase item)
    {
        if (!Has(item)) return false;
        if (!IsEndless(item)) GameData.APARTMENT_INVENTORY[item.libraryIndex]--;
        return true;
    }

    public static void Return(ApartmentInventoryBase item)
    {
        if (!IsEndless(item)) GameData.APARTMENT_INVENTORY[item.libraryIndex]++;
    }

    /// <summary>True when the player has this piece, in store or in a room.</summary>
    public static bool Owns(ApartmentInventoryBase item) => CountOf(item) > 0
        || GameData.localApartments.Exists(room => room.Furnitures.Exists(piece => piece.itemId == item.libraryIndex));
}
