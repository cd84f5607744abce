/*
 * Finds the people and stories that give an item and describes each as an ItemSource with a
 * picture and a text. Each of the From methods, BeforeASecondDate and OnHolidays takes one item
 * and returns its sources, or an empty sequence when there are none. They look it up in the tables
 * of itemData, the list of strangers, the quests and the texts in `told`. The helper From builds
 * the sources that name a resident. The results also depend on the state of the story, such as who
 * has died and which swaps are done.
 */
using static CoreGame.ItemEnum;

namespace CoreGame;

/// <summary>What neighbours, the family, strangers and stories give.</summary>
public static partial class ItemSources
{
    /// <summary>Sources that are in none of the game's tables, with the keys of their texts.</summary>
    private static readonly Dictionary<ItemEnum, string> told = new()
    {
        [SnackLama] = "tX_hintOldSnack", [MainanLama] = "tX_hintOldToy", [candyCane] = "tX_hintCandyCane1", [Angpao] = "tX_hintAngpao1",
        [TekaTeki] = "tX_tekaTeki", [KertasPolaAngka] = "tX_kertasPolaAngka", [SidikJari_questOnly] = "tX_sidikJari",
        [EyewitnessStatement1_questOnly] = "tX_saksimata1", [EyewitnessStatement2_questOnly] = "tX_saksimata2",
        [nameTagGedung_questOnly] = "tX_nameTagGedung", [memoryCard_questOnly] = "tX_memoryCardandinvoiceKabin",
        [invoiceKabin_questOnly] = "tX_memoryCardandinvoiceKabin", [kulitBinatang] = "tX_hintKulitMentah",
        [BuktiKejahatan] = "tX_tekaTeki", [unGuiltyLetter1_questOnly] = "tX_hintLetter1", [unGuiltyLetter2_questOnly] = "tX_hintLetter2",
        [LaporanDNAForensik_questonly] = "tX_hintForensicReport", [KunciBrankas_questonly] = "tX_hintSafeKey",
        [HintWarisanJoko] = "tX_hintJokosPaper", [MapWarisanMbahSen_questonly] = "tX_hintSensMap",
        [kwitansiPembelianKurban_questonly] = "tX_hintGoatReceipt", [loveToken] = "tX_hintHoneymoon",
        [BarangBukti] = "tX_hintBarangBukti", [biji_Aneh] = "tX_hintBijiAneh", [makananBasi] = "tX_hintSpoiled",
        [takjilBasi] = "tX_hintSpoiled", [KolakCup] = "tX_hintKolakCup", [SuratWarga] = "tX_hintCitizenLetter",
        [Bolen_Lilit] = "tX_hintGallery",
    };

    /// <summary>Strangers who come back for another swap, when the player has no such plant left or has missed his date.</summary>
    private static readonly string[] returning = ["IbuHamil", "PenagihHutang", "Inoen", "nasiPakeMie"];

    /// <summary>
    /// Text keys for strangers with a description of their own, by name. Anyone else, such as
    /// Inoen, is described with tX_hintStranger.
    /// </summary>
    private static readonly Dictionary<string, string> strangers = new()
    {
        ["IbuHamil"] = "tX_ibuHamil", ["AnakSombong"] = "tX_anakSombong", ["PenagihHutang"] = "tX_penagihHutang",
    };

    private static IEnumerable<ItemSource> FromTheTown(ItemEnum item)
    {
        if (itemData.vegetableProbNgidam.Any(row => row.objValue == (int)item))
            yield return new(SourceKind.Errand, null, Icons.Get("gift"), Say("tX_friendRewardSearchHint"));
        // The love token is left out here because `told` has a text of its own for it, which
        // FromStories gives.
        if (itemData.npcRewardItem.Contains(item) && item != loveToken)
            yield return new(SourceKind.Friendship, null, Icons.Get("heart"), Say("tX_hintToken"));
        if (itemData.animalProduct.Contains(item))
            yield return new(SourceKind.Farm, null, PieceLibrary.Picture("street/hay-bale"), Say("tX_productAnimalSearchHint"));
    }

    private static IEnumerable<ItemSource> FromTheFamily(ItemEnum item)
    {
        var family = Icons.Get("app-family");
        // Each matching row gives its own source, so two givers make two hints. The giver is
        // replaced when the story has moved on: for a gift of Teh Imas after Kakek Sen's death,
        // the hint names Bu Noer.
        foreach (var (_, giver) in itemData.babyQuestFurniture.Where(gift => gift.Item == item))
            yield return From(NowInPlaceOf(giver), SourceKind.Told, "tX_babyFurnitureSearchHint");
        // The inner text is looked up first and then set into the outer one.
        if (itemData.babyQuestGrowth.Contains(item))
            yield return new(SourceKind.Child, null, family, Say("tX_babyGrowthSearchHint", Say("tX_tokoRandom")));
        foreach (var (_, giver) in itemData.babyQuestAbility.Where(gift => gift.Item == item))
            yield return From(giver, SourceKind.Child, "tX_babyAbilitySearchHint");
        // The three tables are asked together, so the item gives one source here even when several
        // of them hold it.
        if (Holds(item, itemData.husbandRequestZonk, itemData.husbandRequestLowSkill, itemData.husbandRequestHighSkill))
            yield return new(SourceKind.Wife, null, family, Say("tX_givenByWife"));
        if (Holds(item, itemData.wifeBusinessBigItems, itemData.wifeBusinessSmallItems))
            yield return new(SourceKind.Business, null, family, Say("tX_givenByWifeWorkplace"));
    }

    /// <summary>The resident who gives the thing when the usual one no longer can, after Kakek Sen's death or Teh Imas's change of
    /// life.</summary>
    private static NPCAlias NowInPlaceOf(NPCAlias giver) => giver switch
    {
        NPCAlias.KakekSen when StoryFacts.HasKakekSenDied => NPCAlias.PakSoleh,
        NPCAlias.TehImas when StoryFacts.HasKakekSenDied || GameData.IS_TEH_IMAS_BECOME_BACHELOR => NPCAlias.BuNoer,
        _ => giver,
    };

    private static IEnumerable<ItemSource> BeforeASecondDate(ItemEnum item)
    {
        // Here the item itself decides, not a table. gymCard_questOnly, for example, becomes a
        // favour of Tio, with his portrait and name, while catatanBuNoer_questOnly becomes a find
        // in the rubbish of area05. An item without a case gives null and so an empty result. A
        // new item of this kind needs its own case.
        var source = item switch
        {
            SadelSepeda_questOnly => Favour(NPCAlias.BangTigor),
            tiketMasak_questOnly => Favour(NPCAlias.MpokLela),
            gymCard_questOnly => Favour(NPCAlias.Tio),
            kontakPengarang_questOnly => Favour(NPCAlias.BuNoer),
            suratKerja_questOnly => Favour(NPCAlias.KakSeno),
            VoucherAYCEResto_questOnly => Favour(NPCAlias.Alex),
            BukuResepMakanan_questOnly => Favour(NPCAlias.BuTuti),
            gambarCucuLela_questOnly or daftarVaksin_questOnly => Lost(sceneName.area02),
            catatanBuNoer_questOnly => Lost(sceneName.area05),
            kuponBelanja_questOnly => new(SourceKind.Told, null, Icons.Get("treasure"), Say("tX_fishingSearchItemHint", Say("DFL_pond"))),
            _ => null,
        };
        // The note is added to a copy at this single place, so the cases above need not repeat it.
        return source == null ? [] : [source with { Note = Say("tX_hintSecondDate") }];

        static ItemSource Favour(NPCAlias helper) => From(helper, SourceKind.Told, "tX_hintFavour");
        static ItemSource Lost(sceneName street) =>
            new(SourceKind.Told, street, HintPictures.Rubbish, Say("tX_scavengingSearchItemHint", gameBase.SceneToTx(street)));
    }

    /// <summary>
    /// Looks only at the values of the tables, whatever their keys mean. The tables of one call
    /// must have the same type of key.
    /// </summary>
    private static bool Holds<T>(ItemEnum item, params Dictionary<T, ItemEnum[]>[] tables) where T : notnull =>
        tables.SelectMany(table => table.Values).Any(items => items.Contains(item));

    /// <summary>
    /// The giver serves three times: as the place of the source, as its picture and, by name, as
    /// the argument of the text.
    /// </summary>
    private static ItemSource From(NPCAlias giver, SourceKind kind, string key) =>
        new(kind, giver, HintPictures.Of(giver), Say(key, NPCDataLibrary.getNPCName(giver)));

    /// <summary>Swaps with strangers. One that the player has done, and that does not come back, is left out.</summary>
    private static IEnumerable<ItemSource> FromStrangers(ItemEnum item) =>
        from scene in ResourceLibrary.instance.ListExtraNPC
        from stranger in scene.Value
        let request = stranger.onMissionCompleteCheck
        where NPCPlacer.RewardsOf(request).Contains(item) && (returning.Contains(stranger.name) || !NPCPlacer.IsDoneForGood(request))
        select new ItemSource(SourceKind.Swap, stranger, HintPictures.Of(stranger.itemType),
            Say("tX_hintItemQuestGiver", itemLibrary.GetItemName(stranger.itemType),
                Say(strangers.GetValueOrDefault(stranger.name, "tX_hintStranger")), TextDisplayHelper.DisplaySceneName(scene.Key)),
            stranger.dayparts.Contains(dayPart.any) ? "" : fishingHintMenu.Hours(stranger.dayparts));

    /// <summary>
    /// Within a scene, the first person of each name counts, so a giver who is listed there several
    /// times makes one hint. The same name in another scene is looked at again, because the hint
    /// tells the scene.
    /// </summary>
    private static IEnumerable<ItemSource> OnHolidays(ItemEnum item) =>
        from scene in ResourceLibrary.instance.ListExtraNPC
        from giver in scene.Value.DistinctBy(person => person.name)
        where giver.NPCFunction == extraNPCFunction.GiveItem && giver.itemToGive == item
        select new ItemSource(SourceKind.Present, giver, Icons.Get("gift"),
            Say("tX_hintHolidayPresent", TextDisplayHelper.DisplaySceneName(scene.Key)));

    /// <summary>
    /// An item's custom hint comes first and does not end the search. A text in `told` does end it,
    /// so the quests are searched only for items without one. TekaTeki, for example, gets its told
    /// text and no source from a quest.
    /// </summary>
    private static IEnumerable<ItemSource> FromStories(ItemEnum item)
    {
        var talk = Icons.Get("talk");
        if (itemLibrary.Get(item) is { hintCustom: true } record)
            yield return new(SourceKind.Told, null, talk, TextLibrary.showText(record.customHintDescription));
        if (told.TryGetValue(item, out var key))
        {
            yield return new(SourceKind.Told, null, talk, Say(key));
            yield break;
        }
        // Quests without a plan or without an owner are passed over, because the hint has to name
        // a resident. Each other quest that lists the item gives its own source, and `Where` then
        // holds the quest instead of the owner whom From put there.
        foreach (var quest in Enum.GetValues<CommonQuestType>())
            if (QuestLibrary.instance.Find(quest) is { Owner: not NPCAlias.none } plan && plan.Items.Contains(item))
                yield return From(plan.Owner, SourceKind.Quest, "tX_hintFavour") with { Where = quest };
    }
}
