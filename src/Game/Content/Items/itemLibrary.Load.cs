namespace CoreGame;

public sealed partial class itemLibrary
{
    protected override void Load()
    {
        var tastes = new Tastes();
        var items = ContentFile.ReadFolder("items", Item).ToDictionary(item => item.libraryIndex);
        ReferenceItemList =
            [.. Enumerable.Range(0, GameData.ITEM_LENGTH).Select(index => tastes.AddTo(items.GetValueOrDefault(index) ?? Missing(index)))];
        ReferenceApartmentItemList = [.. ContentFile.ReadFolder("apartment", Furnishing)];
        for (var i = 0; i < ReferenceApartmentItemList.Length; i++) ReferenceApartmentItemList[i].libraryIndex = i;
    }

    private static InventoryItemBase Item(ContentRecord record) => new()
    {
        libraryIndex = (int)record.One("name", ItemEnum.none),
        icon = $"art/items/{record.Name}.svg",
        type = record.One<itemTypeEnum>("type"),
        buyPrice = record.Number("buyPrice"),
        sellPrice = record.Number("sellPrice"),
        couponBuyPrice = record.Number("couponBuyPrice"),
        tiketBuyPrice = record.Number("tiketBuyPrice"),
        energyGain = record.Number("energyGain"),
        expiredDay = record.Number("expiredDay"),
        strengthPoint = record.Number("strengthPoint"),
        intelligencePoint = record.Number("intelligencePoint"),
        communicationPoint = record.Number("communicationPoint"),
        luckPoint = record.Number("luckPoint"),
        itemName = record.Texts("itemName"),
        descriptionArray = record.Texts("descriptionArray"),
    };

    /// Numbers that no item uses any more keep their places, so that the others stay right.
    private static InventoryItemBase Missing(int index)
    {
        var name = ((ItemEnum)index).ToString();
        if (!name.StartsWith("unused", StringComparison.Ordinal)) ContentProblems.Add("items", name, "name", "the item is missing");
        return new() { libraryIndex = index, type = itemTypeEnum.unused, itemName = [name], descriptionArray = [""] };
    }

    private static ApartmentInventoryBase Furnishing(ContentRecord record)
    {
        var piece = record.Text("piece");
        return new()
        {
            icon = $"art/indoor/{piece}.svg",
            pictures = [.. PieceLibrary.Find(piece).Faces.DefaultIfEmpty(piece + ".svg").Select(face => $"art/indoor/{face}")],
            type = record.One("type", apartmentItemType.Furniture),
            buyPrice = record.Number("buyPrice"),
            sellPrice = record.Number("sellPrice"),
            couponBuyPrice = record.Number("couponBuyPrice"),
            itemValue = record.Number("itemValue"),
            defaultItem = record.Flag("defaultItem"),
            itemName = record.Texts("itemName"),
        };
    }
}
