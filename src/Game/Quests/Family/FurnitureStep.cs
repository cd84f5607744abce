/*
 * Describes the favours for the baby's room as a fixed table, from each preset to its owner,
 * wanted things, reward and effects. It changes no game state itself: callers look a step up with
 * Of and apply its Taken or Done progress. The steps form three chains, one for each piece of
 * furniture, beginning with BabyEquipmentBaby_KayuSuper, BabyEquipmentBaby_RakKuno and
 * BabyEquipmentBaby_SurpriseEgg, which no other step opens.
 */
using static CoreGame.ItemEnum;
using static CoreGame.presetBabyRoomQuestEnum;

namespace CoreGame;

/// <summary>One of the favours by which the town furnishes the baby's room. Most pay a thing that another one asks for.</summary>
internal sealed record FurnitureStep(string Texts, NPCAlias Owner, ItemEnum[] Wants, ItemEnum Gives)
{
    /// <summary>In the order of GameData.BABY_ROOMREQLEVEL.</summary>
    public const int Crib = 0, Shelf = 1, ToyBox = 2;

    /// <summary>
    /// Levels rise by one along a chain even where quests are nested. For the toy box, SurpriseEgg
    /// sets 1 and 2, PetiMainan is taken at 3, PolaJahitBoneka sets 4 and 5, BonekaTangan sets 6
    /// and 7, and only then does PetiMainan end at 8, since it wants the puppet. A step added in
    /// between means renumbering the later ones. A reward must also stay among the Wants of the
    /// step that uses it.
    /// </summary>
    private static readonly Dictionary<presetBabyRoomQuestEnum, FurnitureStep> all = new()
    {
        [BabyEquipmentBaby_KayuSuper] = new("papanKayu", NPCAlias.Tio, [ObatNyamukBakar, KorekApi], PapanKayuSuper_questOnly)
        {
            Money = 1000, Done = new(Crib, 1, BabyEquipmentBaby_TempatTidur),
        },
        [BabyEquipmentBaby_TempatTidur] = new("babyCrib", NPCAlias.PakTatang,
            [PapanKayuSuper_questOnly, Gergaji_questOnly, Palu_questOnly, Pahat_questOnly], TempatTidurBayi)
        {
            Money = 1000, Done = new(Crib, 3),
            Taken = new(Crib, 2, BabyEquipmentBaby_Gergaji, BabyEquipmentBaby_Palu, BabyEquipmentBaby_Pahat),
        },
        // The things that the office lacks are drawn at random
        [BabyEquipmentBaby_Gergaji] = new("saw", NPCAlias.Nopandi, [], Gergaji_questOnly),
        [BabyEquipmentBaby_Palu] = new("hammer", NPCAlias.BangTigor, [PerangkapTikus], Palu_questOnly),
        [BabyEquipmentBaby_Pahat] = new("chisel", NPCAlias.Alex, [CerminDinding__questOnly], Pahat_questOnly)
        {
            Taken = new(Crib, null, BabyEquipmentBaby_Cermin),
        },
        [BabyEquipmentBaby_Cermin] = new("mirror", NPCAlias.TehImas, [PenyedapMasakan], CerminDinding__questOnly),

        [BabyEquipmentBaby_RakKuno] = new("oldshelf", NPCAlias.KakekSen, [Gramaphone_questOnly], RakKuno_questOnly)
        {
            Taken = new(Shelf, 1, BabyEquipmentBaby_Gramaphone), Done = new(Shelf, 3, BabyEquipmentBaby_RakBajuBayi),
        },
        [BabyEquipmentBaby_Gramaphone] = new("gramaphone", NPCAlias.BuTuti, [PlatBaja, TubeLem, SabunColek], Gramaphone_questOnly)
        {
            Taken = new(Shelf, 2),
        },
        [BabyEquipmentBaby_RakBajuBayi] = new("babyShelf", NPCAlias.KakSeno, [RakKuno_questOnly, KalengCat, Pensil, Notebook], RakBajuBayi)
        {
            Taken = new(Shelf, 4), Done = new(Shelf, 5),
        },

        [BabyEquipmentBaby_SurpriseEgg] = new("surpriseEgg", NPCAlias.Lina, [SurpriseEgg], none)
        {
            Taken = new(ToyBox, 1), Done = new(ToyBox, 2, BabyEquipmentBaby_PetiMainan),
        },
        [BabyEquipmentBaby_PetiMainan] = new("toybox", NPCAlias.DrDimas, [BonekaTangan_questOnly], PetiMainanBayi)
        {
            Taken = new(ToyBox, 3, BabyEquipmentBaby_PolaJahitBoneka), Done = new(ToyBox, 8),
        },
        [BabyEquipmentBaby_PolaJahitBoneka] = new("HandPuppetBlueprint", NPCAlias.Arpat, [Headphone], PolaJahitBoneka_questOnly)
        {
            Taken = new(ToyBox, 4), Done = new(ToyBox, 5, BabyEquipmentBaby_BonekaTangan),
        },
        [BabyEquipmentBaby_BonekaTangan] = new("HandPuppet", NPCAlias.MpokLela,
            [PolaJahitBoneka_questOnly, Kain, TubeLem, Jarum, BenangJahit], BonekaTangan_questOnly)
        {
            Taken = new(ToyBox, 6), Done = new(ToyBox, 7),
        },
    };

    /// <summary>
    /// Stays 0 where the table sets nothing.
    /// </summary>
    public int Money { get; private init; }
    /// <summary>
    /// Null when taking the quest changes nothing, as for BabyEquipmentBaby_KayuSuper. A Progress
    /// can also have a null Level: BabyEquipmentBaby_Pahat opens the mirror quest but names no new
    /// level for the crib.
    /// </summary>
    public Progress? Taken { get; private init; }
    /// <summary>
    /// Null when the end of the quest moves no level and opens nothing, as for the saw, the hammer,
    /// the chisel and the mirror.
    /// </summary>
    public Progress? Done { get; private init; }

    /// <summary>
    /// Throws KeyNotFoundException for a preset without an entry, so a new preset needs a row in
    /// the table.
    /// </summary>
    public static FurnitureStep Of(presetBabyRoomQuestEnum preset) => all[preset];

    /// <summary>Null for a quest of another kind.</summary>
    public static FurnitureStep? Of(Quest quest) => Enum.GetNames<presetBabyRoomQuestEnum>().Contains(quest.id)
        ? all[Enum.Parse<presetBabyRoomQuestEnum>(quest.id)]
        : null;

    /// <summary>What changes at that point: the level of a piece of furniture, and the quests that are offered next.</summary>
    public sealed record Progress(int Piece, int? Level, params presetBabyRoomQuestEnum[] Opens);
}
