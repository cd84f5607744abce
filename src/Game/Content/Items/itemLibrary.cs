namespace CoreGame;

/// <summary>The item catalogue, in the order of `ItemEnum`, and all that is done with the player's items.</summary>
public sealed partial class itemLibrary : ContentLibrary
{
    private itemLibrary() { }

    public static itemLibrary instance { get; } = new();

    public InventoryItemBase[] ReferenceItemList { get; private set; } = [];
    public ApartmentInventoryBase[] ReferenceApartmentItemList { get; private set; } = [];

    public static InventoryItemBase Get(ItemEnum item) => instance.ReferenceItemList[(int)item];

    public static string GetItemName(ItemEnum item) =>
        Find((int)item) is { } record ? JsonConvertionHelper.GetTextArrayOffsetHandler(record.itemName) : "";

    public static ApartmentInventoryBase? getDefaultApartmentItem(apartmentItemType type) =>
        Array.Find(instance.ReferenceApartmentItemList, item => item.type == type && item.defaultItem);

    /// <summary>Redraws a crafting place of the open scene after it has been built, or all of them for -1.</summary>
    public static void updateSceneCraftingPlaces(int craftingPlaceIndex) => NumberedThings.Redraw("/craftingPlaces", craftingPlaceIndex);

    /// <summary>The item with this number; null when no item has it, as for a free or locked place.</summary>
    private static InventoryItemBase? Find(int index) => instance.ReferenceItemList.ElementAtOrDefault(index);
}
