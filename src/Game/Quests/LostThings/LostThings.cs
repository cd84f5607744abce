using static CoreGame.ItemEnum;

namespace CoreGame;

/// Things that the story gives only once and still needs.
public static class LostThings
{
    private const string Furniture = "BabyEquipmentBaby_";

    /// The player has them nowhere.
    public static IEnumerable<ItemEnum> All => (GameData.MARRIED < 1 ? OfTheBachelor() : OfTheHusband()).Where(item => !Has(item)).Concat(OfMany());

    public static ItemEnum? First() => All.Cast<ItemEnum?>().FirstOrDefault();

    /// Some of them are left.
    private static IEnumerable<ItemEnum> OfMany()
    {
        if (CitizenLetters.AreMissing) yield return SuratWarga;
        if (Honeymoon.MissingTokens > 0) yield return loveToken;
    }

    private static IEnumerable<ItemEnum> OfTheBachelor()
    {
        if (HasHelped(extraNPCQuests.dukunAkik) && NPCDataLibrary.getCharacter(NPCAlias.Asih) is
            { firstDateCompleted: false, scheduledForDating: false, scheduledForDatingNextWeek: false }) yield return batuJimat_questOnly;
        if (HasHelped(extraNPCQuests.dukunCincin) && GameData.ENGAGED < 1) yield return cincinAneh_questOnly;
        foreach (var item in SecondDates.PaidByHelpers) yield return item;
    }

    private static IEnumerable<ItemEnum> OfTheHusband()
    {
        if (GameData.WIFE_WANTTOHAVEBABY && GameData.WIFE_PREGNANTLEVEL < 1 && !GameData.WIFE_HASBABY)
            foreach (var item in ForTheBabysRoom()) yield return item;
        if (HasSeen(cutsceneTitleEnum.BaskoroArrested8) && !HasSeen(cutsceneTitleEnum.BaskoroArrested9)
            && QuestManager.GetCommonQuest(CommonQuestType.BaskoroQuest7) is { } search)
            foreach (var clue in (ItemEnum[])[memoryCard_questOnly, invoiceKabin_questOnly])
                if (search.reqItemsAmount.GetValueOrDefault(clue) == 0) yield return clue;
        if (QuestManager.takenChildGrowthQuest is [{ questType: ChildGrowthQuestType.huntShoppingItem, itemShopDone: true } bought, ..])
            yield return (ItemEnum)bought.itemToShop;
        if (HasSeen(cutsceneTitleEnum.LandLordEvent) && HasSeen(cutsceneTitleEnum.JokoHeartEvent5)
            && GameData.LAWYER_QUEST_COMPLETE[0] == 0 && !Has(unGuiltyLetter1_questOnly)) yield return BarangBukti;
        foreach (var item in PapersOfStories()) yield return item;
    }

    private static IEnumerable<ItemEnum> PapersOfStories()
    {
        if (Chain.Taken(CommonQuestType.JuliaQuest04)) yield return TekaTeki;
        if (Chain.Taken(CommonQuestType.JuliaQuest07)) yield return KertasPolaAngka;
        if (GameData.JULIA_HEARTQUESTSTATUS[^1] == 1 && BaskorosArrest.Awaits(BuktiKejahatan)) yield return BuktiKejahatan;
        if (GameData.PLAYER_ACCUSED_CLEAN && BaskorosArrest.Awaits(suratKelakuanBaik_questOnly)) yield return suratKelakuanBaik_questOnly;
        if (Chain.Taken(GuidanceQuestType.VisitBojongLimaParent)) yield return LaporanDNAForensik_questonly;
        if (!Chain.Taken(GuidanceQuestType.FindOlderSenDocument) || Has(MapWarisanMbahSen_questonly)) yield break;
        yield return KunciBrankas_questonly;
        yield return HintWarisanJoko;
    }

    /// What another quest has yet to give is not lost.
    private static IEnumerable<ItemEnum> ForTheBabysRoom()
    {
        if (Awaits("BonekaTangan", PolaJahitBoneka_questOnly)) yield return PolaJahitBoneka_questOnly;
        if (Awaits("PetiMainan", BonekaTangan_questOnly, "PolaJahitBoneka", "BonekaTangan")) yield return BonekaTangan_questOnly;
        if (Awaits("RakKuno", Gramaphone_questOnly, "Gramaphone")) yield return Gramaphone_questOnly;
        if (Awaits("RakBajuBayi", RakKuno_questOnly)) yield return RakKuno_questOnly;
        if (Awaits("TempatTidur", PapanKayuSuper_questOnly)) yield return PapanKayuSuper_questOnly;
        if (Awaits("TempatTidur", Gergaji_questOnly, "Gergaji")) yield return Gergaji_questOnly;
        if (Awaits("TempatTidur", Palu_questOnly, "Palu")) yield return Palu_questOnly;
        if (Awaits("TempatTidur", Pahat_questOnly, "Pahat", "Cermin")) yield return Pahat_questOnly;
        if (Awaits("Pahat", CerminDinding__questOnly, "Cermin")) yield return CerminDinding__questOnly;
    }

    /// The quest is taken and has not got the thing, and none of those that lead to the thing is open.
    private static bool Awaits(string quest, ItemEnum item, params string[] leadToIt) =>
        QuestManager.takenFurnitureQuest.Find(taken => taken.id == Furniture + quest) is { } waiting
        && !waiting.requirement.Exists(wish => wish.item.itemID == (int)item && wish.OnValidate())
        && !QuestManager.takenFurnitureQuest.Concat(QuestManager.AvailableFurnitureQuest)
            .Any(open => leadToIt.Any(id => open.id == Furniture + id));

    private static bool Has(ItemEnum item) => itemLibrary.getTotalItemCount(item) > 0;
    private static bool HasHelped(extraNPCQuests request) => GameData.unlistedExtraNPCQuests[(int)request] > 0;
    private static bool HasSeen(cutsceneTitleEnum title) => GameData.EVENT_COMPLETED[(int)title] > 0;
}
