/*
 * Turns the question "who sells this?" into ItemSource records. InShops first goes through a fixed
 * table of shops and goods, then checks stock that depends on the day or the state of the game, so
 * one thing can have several sellers. SoldIn finds the seller's name and street for a place key,
 * and Sold builds the record from them.
 */
namespace CoreGame;

/// <summary>Finds the shops that sell a thing.</summary>
public static partial class ItemSources
{
    /// <summary>
    /// Filled once, when the class is first used: each ItemShop popup is created here just to read
    /// its Place and Goods. The lists built with a spread are copies, so a later change to their
    /// itemData tables would not show up here.
    /// </summary>
    private static readonly (popupName Shop, string Place, ItemEnum[] Goods)[] shops =
    [
        .. from name in PopupTemplates.Names
           where PopupTemplates.Is<ItemShop>(name)
           let shop = (ItemShop)PopupTemplates.Create(name)!
           select (name, shop.Place, shop.Goods),
        (popupName.buyTokobuku, "inside_tokoBuku", itemData.bookstoreMainInventory),
        (popupName.buyIndomarket, "inside_indomarket", [.. itemData.indomarketMainInventory, ItemEnum.SurpriseEgg]),
        (popupName.buyOmegamart, "inside_omegamart", [.. itemData.omegamartMainInventory, ItemEnum.SurpriseEgg]),
        (popupName.buyTatang, TatangPopup.Stall, [.. itemData.pakTatangMainInventory.Except(itemData.HoneymoonItems)]),
        (popupName.buyWarung, "inside_warung", itemData.warungMainInventory),
        (popupName.buyIdulAdha, "IdulAdhaScene", [ItemEnum.tiketKurban]),
    ];

    private static IEnumerable<ItemSource> InShops(ItemEnum item)
    {
        foreach (var (shop, place, goods) in shops)
            if (goods.Contains(item)) yield return SoldIn(shop, place);
        // IsFree is read on each search, so the tickets appear and disappear with it; in the table
        // above the answer would be frozen.
        if (BuyMenuTatang.IsFree && itemData.dateTicketInventory.Contains(item))
            yield return SoldIn(popupName.buyTatang, TatangPopup.Stall);
        if (item == ItemEnum.Kolak) yield return Sold(popupName.buyIdulFitri, Say("tX_hintKolakCart"));
        if (GameData.PossibleBuNoerItems.Contains(item)) yield return Sold(popupName.buyWarung, Say("tX_buNoerRotatingStock"));
        // DaysWith gives an empty text when no day has the thing, and the length check then drops
        // the shop.
        if (DaysWith(item, itemData.bookstoreExtraInventory) is { Length: > 0 } bookDays)
            yield return SoldIn(popupName.buyTokobuku, "inside_tokoBuku", bookDays);
        if (DaysWith(item, itemData.pakTatangExtraInventory) is { Length: > 0 } stallDays)
            yield return Sold(popupName.buyTatang, Say("tX_pakTatangRotatingStock"), stallDays);
        if (BuyMenuWarung.OnRequest().Any(good => good.Item == item))
            yield return SoldIn(popupName.buyWarung, "inside_warung", Say("tX_hintOnRequest"));
    }

    /// <summary>A shop with its street. The secret store has no street here, because the player has to find it himself.</summary>
    private static ItemSource SoldIn(popupName shop, string place, string note = "")
    {
        // A null street becomes an empty note in the next line, which Sold leaves out.
        var street = place == nameof(sceneName.inside_secretStore) ? null : WaypointLibrary.GetPlaceFrom(place);
        return Sold(shop, outdoorStore.NameOf(place), street is { } known ? gameBase.SceneToTx(known) : "", note);
    }

    /// <summary>
    /// Empty notes are dropped before joining, so "" and "Monday" give "Monday" without a stray
    /// separator.
    /// </summary>
    private static ItemSource Sold(popupName shop, string seller, params string[] notes) =>
        new(SourceKind.Shop, shop, Icons.Get("coin"), Say("tX_buyInPlace", seller), string.Join(" · ", notes.Where(note => note.Length > 0)));

    /// <summary>
    /// The position in the outer array is the day number: a thing in rows 0 and 3 gives the names
    /// of days 0 and 3.
    /// </summary>
    private static string DaysWith(ItemEnum item, ItemEnum[][] week) => string.Join(", ",
        week.Index().Where(day => day.Item.Contains(item)).Select(day => TextDisplayHelper.showDayName(day.Index, false)));
}
