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
    private static readonly ItemEnum[] singleThings =
    [
        ItemEnum.gambarCucuLela_questOnly, ItemEnum.catatanBuNoer_questOnly, ItemEnum.kuponBelanja_questOnly,
        ItemEnum.daftarVaksin_questOnly, ItemEnum.benih_Pisang, ItemEnum.TekaTeki, ItemEnum.KertasPolaAngka, ItemEnum.BuktiKejahatan,
        ItemEnum.HintWarisanJoko,
    ];
    private const int StrangePlant = 14;

    private static void afterMarriageSweep()
    {
        if (GameData.SCHEDULED_FOR_MARRIED + GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK + GameData.MARRIED == 0) return;
        foreach (var item in forCourting) Keep(item, 0);
    }

    private static void KeepStoryThingsSingle()
    {
        foreach (var item in singleThings) Keep(item, 1);
    }

    /// Joko leaves a piece of evidence and a strange seed, which is gone once it grows.
    private static void CheckJokosLegacy()
    {
        var isLeft = Seen(cutsceneTitleEnum.JokoHeartEvent5) > 0;
        Keep(ItemEnum.biji_Aneh, isLeft && plantLibrary.getPlantCountFromGarden(StrangePlant) == 0 ? 1 : 0);
        Keep(ItemEnum.BarangBukti, isLeft && !GameData.PLAYER_ACCUSED_CLEAN ? 1 : 0);
    }

    /// What a fridge has no room for goes to the cupboard.
    private static void EmptyFullFridges()
    {
        foreach (var fridge in (ItemStore[])[ItemStore.HomeFridge, ItemStore.ShopFridge])
        foreach (var item in itemLibrary.instance.ReferenceItemList.Where(item => fridge.Count(item) > 0).Skip(fridge.MostKinds).ToArray())
            fridge.MoveAll(item, ItemStore.Cupboard);
    }

    /// Takes away all pieces but so many, wherever they are.
    private static void Keep(ItemEnum item, int most)
    {
        var surplus = itemLibrary.getTotalItemCount(item) - most;
        if (surplus > 0) itemLibrary.removeFirstItems(item, surplus);
    }
}
