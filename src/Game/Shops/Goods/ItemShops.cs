/*
 * Defines the shops whose goods do not change from day to day. Each class only ties a popup to a
 * place and a list of goods; selling, prices and the list on screen come from BuyMenuItem. The
 * place also decides the shop's name and its keeper's look, so it has to be one that those lookups
 * know.
 */
namespace CoreGame;

/// <summary>A shop that always has the same goods. The phone's search reads them from here.</summary>
public abstract class ItemShop(string place, params ItemEnum[] goods) : BuyMenuItem(place, goods)
{
    public string Place { get; } = place;
    /// <summary>
    /// Holds the fixed goods only. The list on screen can begin with one more thing, the one that
    /// the child wishes for.
    /// </summary>
    public ItemEnum[] Goods { get; } = goods;
}

[Popup(popupName.buyBangunan)]
public sealed class BuyMenuBangunan() : ItemShop("inside_tokoBangunan", itemData.bangunanMainInventory);

[Popup(popupName.buyGanormal)]
public sealed class BuyMenuGaNormal() : ItemShop("inside_warunggaknormal", itemData.ganormalMainInventory);

[Popup(popupName.buyJoysteak)]
public sealed class BuyMenuJoysteak() : ItemShop("inside_joysteak", itemData.joysteakMainInventory);

[Popup(popupName.buyKeefsi)]
public sealed class BuyMenuKeefsi() : ItemShop("inside_keefsi", itemData.keefsiMainInventory);

[Popup(popupName.buyKlinik)]
public sealed class BuyMenuKlinik() : ItemShop("inside_klinik", itemData.klinikMainInventory);

[Popup(popupName.buyMekdi)]
public sealed class BuyMenuMekdi() : ItemShop("inside_mekdi", itemData.mekdiMainInventory);

[Popup(popupName.buyPetshop)]
public sealed class BuyMenuPetshop() : ItemShop("inside_petshop", itemData.petshopMainInventory);

[Popup(popupName.buyMenuSecretStore)]
public sealed class BuyMenuSecretStore() : ItemShop("inside_secretStore", itemData.secretStoreMainInventory);

[Popup(popupName.buyWarnet)]
public sealed class BuyMenuWarnet() : ItemShop("inside_warnet", itemData.warnetMainInventory);

[Popup(popupName.warungNasiPopup)]
public sealed class BuyMenuWarungNasi() : ItemShop("inside_warungMilah", itemData.warungNasiInventory);

/// <summary>
/// Sells a single item, which `params` turns into a list of one.
/// </summary>
[Popup(popupName.buyTiketShooting)]
public sealed class BuyMenuShooting() : ItemShop("inside_arcade", ItemEnum.tiketTembakan);

[Popup(popupName.buyKakilima)]
public sealed class BuyMenuKakilima() : ItemShop("outdoorStoreKakiLima", itemData.kakilimaMainInventory);

[Popup(popupName.buyMenuTukangSate)]
public sealed class BuyMenuTukangSate() : ItemShop("outdoorStoreGerobakSate", itemData.sateMainInventory);
