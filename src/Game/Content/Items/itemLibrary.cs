namespace CoreGame;

/// The item catalogue, in the order of `ItemEnum`, and all that is done with the player's items.
public sealed partial class itemLibrary : ContentLibrary
{
    private itemLibrary() { }

    public static itemLibrary instance { get; } = new();

    public InventoryItemBase[] ReferenceItemList { get; private set; } = [];
    public ApartmentInventoryBase[] ReferenceApartmentItemList { get; private set; } = [];

    public static string GetItemName(ItemEnum item) =>
        Find((int)item) is { } record ? JsonConvertionHelper.GetTextArrayOffsetHandler(record.itemName) : "";

    public static ApartmentInventoryBase? getDefaultApartmentItem(apartmentItemType type) =>
        Array.Find(instance.ReferenceApartmentItemList, item => item.type == type && item.defaultItem);

    /// The number comes as text from the documents of apartments.
    public static bool isDefaultApartmentItem(apartmentItemType type, string valueString) =>
        int.TryParse(valueString, out var index)
        && instance.ReferenceApartmentItemList.ElementAtOrDefault(index) is { defaultItem: true } item && item.type == type;

    /// After something has been built: one by its number, or all for -1.
    public static void updateSceneCraftingPlaces(int craftingPlaceIndex) => NumberedThings.Redraw("/craftingPlaces", craftingPlaceIndex);
    public static void updateScenePetHouses(int pethouseIndex) => NumberedThings.Redraw("/petHouses", pethouseIndex);

    /// Nothing for a place that is free or locked and for a number that no item has.
    private static InventoryItemBase? Find(int index) => instance.ReferenceItemList.ElementAtOrDefault(index);
}
