namespace CoreGame;

/// <summary>Who sells a thing.</summary>
public static partial class ItemSources
{
    private static readonly (popupName Shop, string NameKey, ItemEnum[] Goods)[] shops =
    [
        (popupName.buyMenuTukangSate, "tX_tukangSate", itemData.sateMainInventory),
        (popupName.buyBangunan, "DSN_inside_tokoBangunan", itemData.bangunanMainInventory),
        (popupName.buyTokobuku, "DSN_inside_tokoBuku", itemData.bookstoreMainInventory),
        (popupName.buyGanormal, "DSN_inside_warunggaknormal", itemData.ganormalMainInventory),
        (popupName.buyIndomarket, "DSN_inside_indomarket", [.. itemData.indomarketMainInventory, ItemEnum.SurpriseEgg]),
        (popupName.buyJoysteak, "DSN_inside_joysteak", itemData.joysteakMainInventory),
        (popupName.buyKakilima, "tX_tokoBakso", itemData.kakilimaMainInventory),
        (popupName.buyKeefsi, "DSN_inside_keefsi", itemData.keefsiMainInventory),
        (popupName.buyKlinik, "DSN_inside_klinik", itemData.klinikMainInventory),
        (popupName.buyMekdi, "DSN_inside_mekdi", itemData.mekdiMainInventory),
        (popupName.buyOmegamart, "DSN_inside_omegamart", [.. itemData.omegamartMainInventory, ItemEnum.SurpriseEgg]),
        (popupName.buyPetshop, "DSN_inside_petshop", itemData.petshopMainInventory),
        (popupName.buyMenuSecretStore, "UIX_SECRETSTORE", itemData.secretStoreMainInventory),
        (popupName.buyWarnet, "DSN_inside_warnet", itemData.warnetMainInventory),
        (popupName.buyTatang, "DSN_tokoPakTatang",
            [.. itemData.pakTatangMainInventory.Except(itemData.HoneymoonItems), .. itemData.dateTicketInventory]),
        (popupName.buyWarung, "DSN_inside_warung", itemData.warungMainInventory),
        (popupName.warungNasiPopup, "DSN_inside_warungMilah", itemData.warungNasiInventory),
        (popupName.buyTiketShooting, "DSN_inside_arcade", [ItemEnum.tiketTembakan]),
        (popupName.buyIdulFitri, "tX_hintKolakCart", [ItemEnum.Kolak]),
        (popupName.buyIdulAdha, "DSN_IdulAdhaScene", [ItemEnum.tiketKurban]),
    ];

    private static IEnumerable<ItemSource> InShops(ItemEnum item)
    {
        foreach (var (shop, name, goods) in shops)
            if (goods.Contains(item)) yield return Sold(shop, name);
        if (GameData.PossibleBuNoerItems.Contains(item)) yield return Sold(popupName.buyWarung, "tX_buNoerRotatingStock");
        if (DaysWith(item, itemData.bookstoreExtraInventory) is { Length: > 0 } bookDays)
            yield return Sold(popupName.buyTokobuku, "DSN_inside_tokoBuku", bookDays);
        if (DaysWith(item, itemData.pakTatangExtraInventory) is { Length: > 0 } stallDays)
            yield return Sold(popupName.buyTatang, "tX_pakTatangRotatingStock", stallDays);
        if (BuyMenuWarung.OnRequest().Any(good => good.Item == item))
            yield return Sold(popupName.buyWarung, "DSN_inside_warung", Say("tX_hintOnRequest"));
    }

    private static ItemSource Sold(popupName shop, string nameKey, string note = "") =>
        new(SourceKind.Shop, shop, Icons.Get("coin"), Say("tX_buyInPlace", Say(nameKey)),
            string.Join(" · ", ((string[])[StreetOf(nameKey), note]).Where(part => part.Length > 0)));

    /// <summary>Empty for somebody who has no place of his own.</summary>
    private static string StreetOf(string nameKey)
    {
        var place = nameKey == "DSN_tokoPakTatang" ? TatangPopup.Stall : nameKey.Replace("DSN_", "", StringComparison.Ordinal);
        return WaypointLibrary.GetPlaceFrom(place) is { } street ? gameBase.SceneToTx(street) : "";
    }

    private static string DaysWith(ItemEnum item, ItemEnum[][] week) => string.Join(", ",
        week.Index().Where(day => day.Item.Contains(item)).Select(day => TextDisplayHelper.showDayName(day.Index, false)));
}
