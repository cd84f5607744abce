namespace CoreGame;

/// <summary>The sale of furniture from the store of the player's apartment.</summary>
public sealed partial class sellMenu
{
    private const float ShareOfPrice = 0.3f;
    private static readonly apartmentItemType[] categories =
    [
        apartmentItemType.Furniture, apartmentItemType.FloorDecoration,
        apartmentItemType.WallDecoration, apartmentItemType.FurnitureDecoration,
    ];

    public void showApartmentFurniture()
    {
        frame.ClearChoices();
        // Without a title, there is room for the tabs
        frame.Title = "";
        foreach (var category in categories) frame.Tab(NameOf(category), () => showFurnitureList(TypesIn(category)));
        frame.Button(TextDisplayHelper.DisplayUIText(UITextDisplay.BAG), showCommonSell, ButtonKind.Other);
        showFurnitureList(apartmentItemType.Furniture, apartmentItemType.FurnitureDecoration);
    }

    /// <summary>The price that the player gets: the piece's own selling price or, if it has none, a share of what it cost.</summary>
    public static int SellPriceOf(ApartmentInventoryBase item) =>
        item.sellPrice > 0 ? item.sellPrice : (int)MathF.Ceiling(item.buyPrice * ShareOfPrice);

    private void showFurnitureList(params apartmentItemType[] types) => frame.Refill(() =>
    {
        foreach (var item in itemLibrary.instance.ReferenceApartmentItemList.Where(item => types.Contains(item.type) && IsForSale(item)))
        {
            var row = frame.Rows.Add(new ShopRow(frame.Rows.RowWidth, Picture.Load(item.icon), TextLibrary.showText(item.itemName),
                $"x {GameData.APARTMENT_INVENTORY[item.libraryIndex]}", () => apartmentFurnitureSelected(item, types)));
            row.Show(new Amount("coin", SellPriceOf(item)));
        }
    });

    private void apartmentFurnitureSelected(ApartmentInventoryBase item, apartmentItemType[] types) =>
        Sell(TextLibrary.showText(item.itemName), Picture.Load(item.icon), SellPriceOf(item), () =>
        {
            if (GameData.APARTMENT_INVENTORY[item.libraryIndex] < 1) return false;
            GameData.APARTMENT_INVENTORY[item.libraryIndex]--;
            return true;
        }, () => showFurnitureList(types));

    private static bool IsForSale(ApartmentInventoryBase item) =>
        GameData.APARTMENT_INVENTORY[item.libraryIndex] > 0 && !item.onlyBuyOnce && (item.buyPrice > 0 || item.couponBuyPrice > 0);

    /// <summary>The kinds of furniture in a tab. Partitions are listed with the things that hang on walls.</summary>
    private static apartmentItemType[] TypesIn(apartmentItemType category) =>
        category == apartmentItemType.WallDecoration ? [category, apartmentItemType.Wall] : [category];

    private static string NameOf(apartmentItemType category) =>
        TextLibrary.showText(category == apartmentItemType.Furniture ? "tX_apartmenteditor_furniture" : $"tX_sellFurniture_{category}");
}
