namespace CoreGame;

/// <summary>Larger fridges, for homes that have room for them.</summary>
[Popup(popupName.upgradeKulkasPopUp)]
public sealed class BuyMenuKulkas() : UpgradeShop(TextLibrary.showText("tx_buyKulkas"), sceneName.inside_tokoMebel)
{
    protected override IEnumerable<Upgrade> Goods => [Fridge(1, "tX_fridgeFamily", 2500), Fridge(2, "tX_fridgeWalkIn", 7000)];

    private static Upgrade Fridge(int level, string name, int price) =>
        new(TextLibrary.showText(name), TextLibrary.showText("tX_fridgeHolds", $"{GameData.REFRIGATOR_SLOT_LIST[level]}"),
            Picture.Load($"art/indoor/furniture/fridge-{level + 1}.svg"), Price.Money(price), () => Deliver(level))
        {
            IsOwned = GameData.REFRIGATOR_UNIT >= level,
            Hindrance = GameData.HasSpaciousHome ? null : TextLibrary.showText("tX_BuyRefrigeratorRequirement"),
        };

    /// <summary>Puts the new fridge into the home, and gives back food that did not fit into the old one.</summary>
    private static void Deliver(int level)
    {
        GameData.REFRIGATOR_UNIT = level;
        foreach (var food in itemLibrary.instance.ReferenceItemList)
        {
            ref var setAside = ref GameData.REFRIGATOR_ITEM_LOCKED[food.libraryIndex];
            if (setAside <= 0 || !ItemStore.HomeFridge.HasRoomFor(food)) continue;
            GameData.REFRIGATOR_ITEM[food.libraryIndex] += setAside;
            setAside = 0;
        }
    }
}
