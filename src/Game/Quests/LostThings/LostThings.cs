/*
 * Works out from the current game state which story things are lost; nothing is remembered between
 * calls. All takes the bachelor's or the husband's list by GameData.MARRIED, drops what the player
 * holds and appends the things that are needed in numbers. First gives the laundry popup one of
 * them, while GiveBackPapers hands a married player all lost papers at once after a load. Both
 * ways share LostPapers, which pairs each paper with a condition that tells whether the story
 * still awaits it.
 */
using static CoreGame.BaskoroStep;
using static CoreGame.Chain;
using static CoreGame.CommonQuestType;
using static CoreGame.GuidanceQuestType;
using static CoreGame.ItemEnum;

namespace CoreGame;

/// <summary>Finds the things that the story gives only once, still needs, and the player has lost.</summary>
public static class LostThings
{
    /// <summary>
    /// Beginning of the quest ids that presetBabyRoomQuestEnum lists. RoomAwaits puts it before the
    /// short names, and a name that matches no id simply finds no quest, without an error.
    /// </summary>
    private const string Furniture = "BabyEquipmentBaby_";

    /// <summary>Things that a long story has given the player, and whether the story still needs them.</summary>
    private static readonly (ItemEnum Paper, Func<bool> IsAwaited)[] papers =
    [
        (BarangBukti, () => Seen(cutsceneTitleEnum.JokoHeartEvent5) && !GameData.PLAYER_ACCUSED_CLEAN
            && !HasWritten(0) && !Holds(unGuiltyLetter1_questOnly)),
        (TekaTeki, () => Taken(JuliaQuest04)),
        (KertasPolaAngka, () => Taken(JuliaQuest07)),
        (unGuiltyLetter1_questOnly, () => HasWritten(0) && Awaits(PlayerAccused, unGuiltyLetter1_questOnly)),
        (unGuiltyLetter2_questOnly, () => HasWritten(1) && Awaits(PlayerAccused, unGuiltyLetter2_questOnly)),
        (BuktiKejahatan, () => GameData.JULIA_HEARTQUESTSTATUS[^1] == 1 && BaskorosArrest.Awaits(BuktiKejahatan)),
        (suratKelakuanBaik_questOnly, () => GameData.PLAYER_ACCUSED_CLEAN && BaskorosArrest.Awaits(suratKelakuanBaik_questOnly)),
        (EyewitnessStatement1_questOnly, () => HasTestified(DidisErrand) && Awaits(BaskoroQuest2, EyewitnessStatement1_questOnly)),
        (EyewitnessStatement2_questOnly, () => HasTestified(RarasErrand) && Awaits(BaskoroQuest2, EyewitnessStatement2_questOnly)),
        (memoryCard_questOnly, () => Awaits(BaskoroQuest7, memoryCard_questOnly)),
        (invoiceKabin_questOnly, () => Awaits(BaskoroQuest7, invoiceKabin_questOnly)),
        (LaporanDNAForensik_questonly, () => Taken(VisitBojongLimaParent)),
        (KunciBrankas_questonly, () => Taken(FindOlderSenDocument) && !Holds(MapWarisanMbahSen_questonly)),
        (HintWarisanJoko, () => Seen(cutsceneTitleEnum.AsihStories6) && GameData.STORY_JOKOASIH[^1] > 0
            && GameData.BRANDON_ARRESTED_EVENT[BrandonStep.MapFound] == 0 && !Holds(MapWarisanMbahSen_questonly)),
    ];

    /// <summary>After a load, gives a married player everything again that his long stories still need.</summary>
    public static void GiveBackPapers()
    {
        // ToList settles which papers are lost before the first one is given, because some
        // conditions ask what the player holds.
        if (GameData.MARRIED > 0) LostPapers.ToList().ForEach(StoryThings.Give);
    }

    /// <summary>The things that the player has lost.</summary>
    public static IEnumerable<ItemEnum> All =>
        (GameData.MARRIED < 1 ? OfTheBachelor() : OfTheHusband()).Where(item => !Holds(item)).Concat(OfMany());

    /// <summary>
    /// The cast to a nullable type makes an empty list give null; without it the enum's zero value
    /// would come back and look like a real find. The order of All decides what is found first: for
    /// a husband the baby's room, then the child's shopping, then papers, then things needed in
    /// numbers.
    /// </summary>
    public static ItemEnum? First() => All.Cast<ItemEnum?>().FirstOrDefault();

    /// <summary>Things of which the player may still have some.</summary>
    private static IEnumerable<ItemEnum> OfMany()
    {
        // All appends these after its Holds filter, because having one letter or envelope does not
        // mean having enough. Each source decides for itself whether some are missing.
        if (CitizenLetters.AreMissing) yield return SuratWarga;
        if (OrphansFeast.MissingEnvelopes > 0) yield return OrphansFeast.Envelope;
        if (Honeymoon.MissingTokens > 0) yield return loveToken;
    }

    private static IEnumerable<ItemEnum> OfTheBachelor()
    {
        // The pattern needs all three flags to be false, and it also fails when no character is
        // found, so the stone is not offered then.
        if (HasHelped(extraNPCQuests.dukunAkik) && NPCDataLibrary.getCharacter(NPCAlias.Asih) is
            { firstDateCompleted: false, scheduledForDating: false, scheduledForDatingNextWeek: false }) yield return batuJimat_questOnly;
        // The ring counts as lost only until ENGAGED reaches 1.
        if (HasHelped(extraNPCQuests.dukunCincin) && GameData.ENGAGED < 1) yield return cincinAneh_questOnly;
        foreach (var item in SecondDates.PaidByHelpers) yield return item;
    }

    private static IEnumerable<ItemEnum> OfTheHusband()
    {
        // The room's things matter only while the wife wants a baby and is neither pregnant nor a
        // mother yet.
        if (GameData.WIFE_WANTTOHAVEBABY && GameData.WIFE_PREGNANTLEVEL < 1 && !GameData.WIFE_HASBABY)
            foreach (var item in ForTheBabysRoom()) yield return item;
        // Looks only at the first child quest and matches only when its shopping is done, so the
        // bought thing can be replaced. An empty list does not match.
        if (QuestManager.takenChildGrowthQuest is [{ questType: ChildGrowthQuestType.huntShoppingItem, itemShopDone: true } bought, ..])
            yield return (ItemEnum)bought.itemToShop;
        foreach (var paper in LostPapers) yield return paper;
    }

    /// <summary>
    /// The table stores functions, so each enumeration asks the game state anew. The check for held
    /// papers is needed here because GiveBackPapers does not go through the filter in All.
    /// </summary>
    private static IEnumerable<ItemEnum> LostPapers => papers.Where(one => !Holds(one.Paper) && one.IsAwaited()).Select(one => one.Paper);

    /// <summary>Lost things for the baby's room. A thing that another quest has yet to give is not lost.</summary>
    private static IEnumerable<ItemEnum> ForTheBabysRoom()
    {
        // The arguments are the quest that needs the thing, the thing, and the quests that lead to
        // it. With no leading quest given, the thing counts as lost as soon as the needing quest
        // is taken and lacks it. RoomAwaits only looks for a fulfilled wish, so the thing must
        // really be among that quest's requirements.
        if (RoomAwaits("BonekaTangan", PolaJahitBoneka_questOnly)) yield return PolaJahitBoneka_questOnly;
        // Example: PetiMainan is taken and lacks the BonekaTangan. While PolaJahitBoneka or
        // BonekaTangan is still taken or available, the player can yet earn it, so nothing is
        // returned; once both are gone, it is lost.
        if (RoomAwaits("PetiMainan", BonekaTangan_questOnly, "PolaJahitBoneka", "BonekaTangan")) yield return BonekaTangan_questOnly;
        if (RoomAwaits("RakKuno", Gramaphone_questOnly, "Gramaphone")) yield return Gramaphone_questOnly;
        if (RoomAwaits("RakBajuBayi", RakKuno_questOnly)) yield return RakKuno_questOnly;
        if (RoomAwaits("TempatTidur", PapanKayuSuper_questOnly)) yield return PapanKayuSuper_questOnly;
        if (RoomAwaits("TempatTidur", Gergaji_questOnly, "Gergaji")) yield return Gergaji_questOnly;
        if (RoomAwaits("TempatTidur", Palu_questOnly, "Palu")) yield return Palu_questOnly;
        // Two quests lead here because they form a chain: Pahat itself needs the mirror that
        // Cermin leads to, so an open Cermin also means that the chisel is still to come.
        if (RoomAwaits("TempatTidur", Pahat_questOnly, "Pahat", "Cermin")) yield return Pahat_questOnly;
        if (RoomAwaits("Pahat", CerminDinding__questOnly, "Cermin")) yield return CerminDinding__questOnly;
    }

    /// <summary>True when the quest is taken and still lacks the thing, and no open quest leads to the thing.</summary>
    private static bool RoomAwaits(string quest, ItemEnum item, params string[] leadToIt) =>
        QuestManager.takenFurnitureQuest.Find(taken => taken.id == Furniture + quest) is { } waiting
        && !waiting.requirement.Exists(wish => wish.item.itemID == (int)item && wish.OnValidate())
        && !QuestManager.takenFurnitureQuest.Concat(QuestManager.AvailableFurnitureQuest)
            .Any(open => leadToIt.Any(id => open.id == Furniture + id));

    /// <summary>
    /// The value 2 is the one QuestStages names LetterWritten. Index 0 belongs to the first letter
    /// and index 1 to the second.
    /// </summary>
    private static bool HasWritten(int lawyer) => GameData.LAWYER_QUEST_COMPLETE[lawyer] == 2;
    private static bool HasTestified(int errand) => GameData.BASKORO_ARRESTED_EVENT[errand] == 1;
    private static bool HasHelped(extraNPCQuests request) => GameData.unlistedExtraNPCQuests[(int)request] > 0;
}
