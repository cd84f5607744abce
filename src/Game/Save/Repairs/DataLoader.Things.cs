namespace CoreGame;

/// Corrections of what the player owns: things of a story exist once, or not at all.
public static partial class DataLoader
{
    /// Whoever is going to be married needs nothing more for courting.
    private static readonly ItemEnum[] forCourting =
    [
        ItemEnum.TiketBioskop, ItemEnum.TiketFoodFest, ItemEnum.TiketRomanticDinner, ItemEnum.TiketFunPark, ItemEnum.tiketbookFest,
        ItemEnum.tiketArtGallery, ItemEnum.tiketKonser, ItemEnum.tiketPhotoPark, ItemEnum.tiketWaterPark, ItemEnum.batuJimat_questOnly,
        ItemEnum.CincinNikah, ItemEnum.cincinAneh_questOnly, ItemEnum.tiketKereta,
    ];
    private static readonly ItemEnum[] forSecondDates =
    [
        ItemEnum.gambarCucuLela_questOnly, ItemEnum.catatanBuNoer_questOnly, ItemEnum.kuponBelanja_questOnly,
        ItemEnum.daftarVaksin_questOnly,
    ];

    /// Only where a developer starts a game in the middle of a scene.
    private static void PurgeUnusableThings()
    {
        if (gameBase.instance == null) return;
        foreach (var item in itemLibrary.instance.ReferenceItemList)
            if (item.type is itemTypeEnum.nonInteractable or itemTypeEnum.unused) TakeAll((ItemEnum)item.libraryIndex);
    }

    internal static void afterMarriageSweep()
    {
        if (GameData.SCHEDULED_FOR_MARRIED + GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK + GameData.MARRIED > 0) TakeAll(forCourting);
    }

    private static void checkSecondDateQuestItem() => KeepSingle(forSecondDates);
    private static void FixPisangKeyItemQuantity() => KeepSingle(ItemEnum.benih_Pisang);
    private static void KeepPuzzlesSingle() => KeepSingle(ItemEnum.TekaTeki, ItemEnum.KertasPolaAngka, ItemEnum.BuktiKejahatan);

    /// Food from before anything could spoil begins fresh; otherwise the first night would take it all.
    private static void MakananBasiAdjustment()
    {
        if (GameData.HAS_CONFORM_EXPIRED_FOOD) return;
        GameData.HAS_CONFORM_EXPIRED_FOOD = true;
        foreach (var food in itemLibrary.instance.ReferenceItemList.Where(item => item.type == itemTypeEnum.consumable))
        {
            foreach (var (_, days) in itemLibrary.Stores) days[food.libraryIndex] = food.expiredDay;
            foreach (var bag in (BagSlot[][])[GameData.Backpack, GameData.PetBackpack])
                for (var i = 0; i < bag.Length; i++)
                    if (bag[i].Item == food.libraryIndex) bag[i] = bag[i] with { DaysLeft = food.expiredDay };
        }
    }

    /// What a fridge has no room for goes to the cupboard.
    private static void EmptyFullFridges()
    {
        foreach (var fridge in (ItemStore[])[ItemStore.HomeFridge, ItemStore.ShopFridge])
        foreach (var item in itemLibrary.instance.ReferenceItemList.Where(item => fridge.Count(item) > 0).Skip(fridge.MostKinds).ToArray())
            fridge.MoveAll(item, ItemStore.Cupboard);
    }

    /// Wherever they are.
    private static void TakeAll(params ItemEnum[] items)
    {
        foreach (var item in items.Where(Has)) itemLibrary.removeFirstItems(item, itemLibrary.getTotalItemCount(item));
    }

    /// Of several one stays, where the player finds it first.
    private static void KeepSingle(params ItemEnum[] items)
    {
        foreach (var item in items.Where(item => itemLibrary.getTotalItemCount(item) > 1))
        {
            TakeAll(item);
            Give(item);
        }
    }

    /// A story cannot go on without it.
    private static void GiveBack(ItemEnum item)
    {
        if (!Has(item)) Give(item);
    }

    private static bool Has(ItemEnum item) => itemLibrary.getTotalItemCount(item) > 0;
    private static void Give(ItemEnum item) => addItem(itemLibrary.instance.ReferenceItemList[(int)item]);
}
