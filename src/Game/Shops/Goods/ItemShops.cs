namespace CoreGame;

// Shops that always have the same goods

[Popup(popupName.buyBangunan)]
public sealed class BuyMenuBangunan() : BuyMenuItem("inside_tokoBangunan", itemData.bangunanMainInventory);

[Popup(popupName.buyGanormal)]
public sealed class BuyMenuGaNormal() : BuyMenuItem("inside_warunggaknormal", itemData.ganormalMainInventory);

[Popup(popupName.buyJoysteak)]
public sealed class BuyMenuJoysteak() : BuyMenuItem("inside_joysteak", itemData.joysteakMainInventory);

[Popup(popupName.buyKeefsi)]
public sealed class BuyMenuKeefsi() : BuyMenuItem("inside_keefsi", itemData.keefsiMainInventory);

[Popup(popupName.buyKlinik)]
public sealed class BuyMenuKlinik() : BuyMenuItem("inside_klinik", itemData.klinikMainInventory);

[Popup(popupName.buyMekdi)]
public sealed class BuyMenuMekdi() : BuyMenuItem("inside_mekdi", itemData.mekdiMainInventory);

[Popup(popupName.buyPetshop)]
public sealed class BuyMenuPetshop() : BuyMenuItem("inside_petshop", itemData.petshopMainInventory);

[Popup(popupName.buyMenuSecretStore)]
public sealed class BuyMenuSecretStore() : BuyMenuItem("inside_secretStore", itemData.secretStoreMainInventory);

[Popup(popupName.buyWarnet)]
public sealed class BuyMenuWarnet() : BuyMenuItem("inside_warnet", itemData.warnetMainInventory);

[Popup(popupName.warungNasiPopup)]
public sealed class BuyMenuWarungNasi() : BuyMenuItem("inside_warungMilah", itemData.warungNasiInventory);

[Popup(popupName.buyTiketShooting)]
public sealed class BuyMenuShooting() : BuyMenuItem("inside_arcade", ItemEnum.tiketTembakan);

[Popup(popupName.buyKakilima)]
public sealed class BuyMenuKakilima() : BuyMenuItem("outdoorStoreKakiLima", itemData.kakilimaMainInventory);

[Popup(popupName.buyMenuTukangSate)]
public sealed class BuyMenuTukangSate() : BuyMenuItem("outdoorStoreGerobakSate", itemData.sateMainInventory);
