/*
 * Runs two lists in one frame: levels of training furniture for the present home, and an apartment
 * catalogue split into departments. activateStore shows the levels and, once the player has an
 * apartment, a button to the catalogue, or the catalogue itself when no level is left.
 * ShowCatalogue builds the tabs and showApartmentList fills the rows. Purchases write to
 * FURNITURE_LEVEL or APARTMENT_INVENTORY, and the list is then built anew from them.
 */
namespace CoreGame;

/// <summary>The furniture shop. It sells better places to train and study for a rented room, and furniture to owners of an
/// apartment.</summary>
[Popup(popupName.UpgradeFurniturePopup)]
public sealed class furnitureUpgradeScript() : UpgradeShop(TextLibrary.showText("tx_buyFurniture"), sceneName.inside_tokoMebel)
{
    /// <summary>Price of the next level, by the present level.</summary>
    private static readonly int[] upgradePrice = [50, 100, 200, 400];
    /// <summary>Highest level that can be bought, by home. The storeroom has no place for furniture, and the house has all of it.</summary>
    private static readonly int[] highestLevel = [0, 2, 4, 0];

    /// <summary>
    /// The department last shown, as an index into FurnitureStore.Departments. It outlives a refill
    /// and a visit to the levels, so the catalogue comes back to the same tab.
    /// </summary>
    private int category;

    /// <summary>
    /// Offers at most one good of each kind, the level after the present one. With KOSAN 1 and
    /// level 1, level 2 is offered; at level 2 the kind drops out, as highestLevel[1] is 2.
    /// </summary>
    protected override IEnumerable<Upgrade> Goods =>
        from kind in Enum.GetValues<furnitureUpgradeType>()
        let level = GameData.FURNITURE_LEVEL[GameData.KOSAN, (int)kind]
        where level < highestLevel[GameData.KOSAN]
        select NextLevel(kind, level + 1);

    protected override void activateStore()
    {
        base.activateStore();
        frame.ClearChoices();
        frame.Empty.TextKey = "tX_furnitureDenied";
        if (GameData.localApartments.Count == 0) return;
        if (Goods.Any()) frame.Button(TextLibrary.showText("tX_apartmentPopup_mainTitle"), ShowCatalogue, ButtonKind.Other);
        else ShowCatalogue();
    }

    /// <summary>
    /// The level passed in is the one to buy, so its price sits at level - 1: level 3 costs
    /// upgradePrice[2], which is 200. Pictures are numbered one higher, so study level 3 loads
    /// study-4.svg.
    /// </summary>
    private static Upgrade NextLevel(furnitureUpgradeType kind, int level)
    {
        var (corner, gain) = kind == furnitureUpgradeType.study
            ? (TextLibrary.showText("tX_studyTool"), "tX_intelligencePlus")
            : (TextLibrary.showText("tX_fitnessTool"), "tX_strengthPlus");
        var name = TextLibrary.showText("tX_upgradeFurniture2", corner, $"{level}");
        return new(Written.Heading(name),
            TextLibrary.showText("tX_eachTraining", $"{TextLibrary.showText(gain)}{trainingItem.GainAtHome(GameData.KOSAN, level)}"),
            Picture.Load($"art/indoor/upgrades/{kind}-{level + 1}.svg"), Price.Money(upgradePrice[level - 1]),
            () => GameData.FURNITURE_LEVEL[GameData.KOSAN, (int)kind] = level);
    }

    private void ShowCatalogue()
    {
        frame.ClearChoices();
        // Only while levels are left; without them activateStore would lead straight back here.
        if (Goods.Any()) frame.Button(TextLibrary.showText("tX_home"), activateStore, ButtonKind.Other);
        foreach (var (index, (name, _)) in FurnitureStore.Departments.Index())
        {
            var tab = frame.Tab(TextLibrary.showText(name), () => showApartmentList(index));
            if (index == category) frame.Open(tab);
        }
        showApartmentList(category);
    }

    private void showApartmentList(int shown) => frame.Refill(() =>
    {
        category = shown;
        var goods = itemLibrary.instance.ReferenceApartmentItemList
            .Where(item => FurnitureStore.Departments[shown].Types.Contains(item.type) && (item.buyPrice > 0 || item.couponBuyPrice > 0));
        foreach (var item in goods.OrderBy(item => TextLibrary.showText(item.itemName), StringComparer.Ordinal))
        {
            // Money goes first when an item has both prices; the filter above ensures that at
            // least one is above zero.
            var price = item.buyPrice > 0 ? Price.Money(item.buyPrice) : Price.Coupons(item.couponBuyPrice);
            var stock = GameData.APARTMENT_INVENTORY[item.libraryIndex];
            var isOwned = item.onlyBuyOnce && FurnitureStore.Owns(item);
            var row = frame.Rows.Add(new ShopRow(frame.Rows.RowWidth, Picture.Load(item.icon), TextLibrary.showText(item.itemName),
                Describe(item), isOwned ? null : () => apartmentFurnitureSelected(item, price)));
            if (stock > 0)
                row.Show(new Label(isOwned ? TextLibrary.showText("tX_owned") : $"x {stock}", Style.Text) { Color = Style.Gain });
            if (!isOwned) row.Show(new PriceTag(price));
        }
    });

    private void apartmentFurnitureSelected(ApartmentInventoryBase item, Price price)
    {
        soundLibrary.playSound(soundEnum.click01);
        Ask(TextLibrary.showText(item.itemName), Describe(item), Picture.Load(item.icon), price, () =>
        {
            GameData.APARTMENT_INVENTORY[item.libraryIndex]++;
            showApartmentList(category);
        }, NoMoneyOrCoupons(price, "tX_Nomoney"));
    }

    /// <summary>
    /// Falls back to the weekly income when the item has no text, and to an empty string when
    /// itemValue is not above zero either.
    /// </summary>
    private static string Describe(ApartmentInventoryBase item) =>
        TextLibrary.showText(item.descriptionArray) is { Length: > 0 } text ? text
        : item.itemValue > 0 ? Written.Entry(TextLibrary.showText("tX_weeklyIncomeCaption"), Written.Money(item.itemValue)) : "";
}
