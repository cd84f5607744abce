using static CoreGame.StoryThings;

namespace CoreGame;

/// <summary>Corrections of the player's things. Most things of a story may exist only once.</summary>
internal static class ThingRepairs
{
    private static readonly ItemEnum[] forSecondDates =
    [
        ItemEnum.gambarCucuLela_questOnly, ItemEnum.catatanBuNoer_questOnly, ItemEnum.kuponBelanja_questOnly,
        ItemEnum.daftarVaksin_questOnly,
    ];

    /// <summary>Removes things that the player cannot use. Needed only when a developer starts the game in a scene.</summary>
    public static void PurgeUnusableThings()
    {
        if (gameBase.instance == null) return;
        foreach (var item in itemLibrary.instance.ReferenceItemList)
            if (item.type is itemTypeEnum.nonInteractable or itemTypeEnum.unused) TakeAll((ItemEnum)item.libraryIndex);
    }

    public static void checkSecondDateQuestItem() => KeepSingle(forSecondDates);
    public static void FixPisangKeyItemQuantity() => KeepSingle(ItemEnum.benih_Pisang);
    public static void KeepPuzzlesSingle() => KeepSingle(ItemEnum.TekaTeki, ItemEnum.KertasPolaAngka, ItemEnum.BuktiKejahatan);

    /// <summary>Sets the food of a game from before food could spoil to fresh; otherwise all of it would spoil in the first
    /// night.</summary>
    public static void MakananBasiAdjustment()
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

    /// <summary>What a fridge has no room for goes to the cupboard.</summary>
    public static void EmptyFullFridges()
    {
        foreach (var fridge in (ItemStore[])[ItemStore.HomeFridge, ItemStore.ShopFridge])
        foreach (var item in itemLibrary.instance.ReferenceItemList.Where(item => fridge.Count(item) > 0).Skip(fridge.MostKinds).ToArray())
            fridge.MoveAll(item, ItemStore.Cupboard);
    }
}
