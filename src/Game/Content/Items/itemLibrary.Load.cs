/*
 * Builds the item catalogue and the list of furnishings from the content folders. Items are first
 * gathered by name and then laid out by number, because the rest of the class finds an item by
 * using its number as the index. Furnishings are numbered by the order in which they are read.
 * Last, the tables of itemData are forced to load.
 */
using System.Runtime.CompilerServices;

namespace CoreGame;

public sealed partial class itemLibrary
{
    protected override void Load()
    {
        var tastes = new Tastes();
        var items = new Dictionary<ItemEnum, InventoryItemBase>();
        ContentFile.ReadFolder("items", record => record.Enter(items, record.One("name", ItemEnum.none), Item(record)));
        // Each number below ITEM_LENGTH gets an entry, even without a record. If only number 7 has
        // none, a placeholder fills place 7 and item 8 stays at index 8.
        ReferenceItemList =
            [.. Enumerable.Range(0, GameData.ITEM_LENGTH).Select(i => tastes.AddTo(items.GetValueOrDefault((ItemEnum)i) ?? Missing(i)))];
        ReferenceApartmentItemList = [.. ContentFile.ReadFolder("apartment", Furnishing)];
        // Furnishing sees one record at a time and cannot know its place, so the index is set
        // here.
        for (var i = 0; i < ReferenceApartmentItemList.Length; i++) ReferenceApartmentItemList[i].libraryIndex = i;
        // The tables are read now, so that a fault in them shows at the start and not at the first catch
        RuntimeHelpers.RunClassConstructor(typeof(itemData).TypeHandle);
    }

    /// <summary>
    /// The index comes from the name, so it equals the place that Load gives the item.
    /// </summary>
    private static InventoryItemBase Item(ContentRecord record)
    {
        record.Needs("name", "type");
        return new()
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
    }

    /// <summary>Fills a number that no item uses any more, so that the other items keep their numbers.</summary>
    private static InventoryItemBase Missing(int index)
    {
        // A number without a name in the enum turns into its digits, such as "57", and is reported
        // like a named item that has no record. Only names that begin with lower-case "unused"
        // pass silently.
        var name = ((ItemEnum)index).ToString();
        if (!name.StartsWith("unused", StringComparison.Ordinal))
            ContentProblems.Add("items", name, "name", "no file in assets/items describes this item");
        return new() { libraryIndex = index, type = itemTypeEnum.unused, itemName = [name], descriptionArray = [""] };
    }

    internal static ApartmentInventoryBase Furnishing(ContentRecord record)
    {
        var piece = record.Text("piece");
        if (!PieceLibrary.Has(piece)) record.Complain("piece", $"there is no piece \"{piece}\"");
        // An unknown piece is not looked up; it gets no faces and so falls back to a single
        // picture named after the piece, as does a known piece without faces.
        var faces = PieceLibrary.Has(piece) ? PieceLibrary.Find(piece).Faces : [];
        return new()
        {
            icon = $"art/indoor/{piece}.svg",
            itemReferencePrefab = [.. faces.DefaultIfEmpty(piece + ".svg").Select(face => $"art/indoor/{face}")],
            type = record.One("type", apartmentItemType.Furniture),
            buyPrice = record.Number("buyPrice"),
            sellPrice = record.Number("sellPrice"),
            couponBuyPrice = record.Number("couponBuyPrice"),
            itemValue = record.Number("itemValue"),
            onlyBuyOnce = record.Flag("onlyBuyOnce"),
            defaultItem = record.Flag("defaultItem"),
            itemName = record.Texts("itemName"),
        };
    }
}
