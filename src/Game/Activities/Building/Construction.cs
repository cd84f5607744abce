using static CoreGame.ItemEnum;

namespace CoreGame;

/// <summary>Something that the player can build with his own hands: what it takes, whether it stands,
/// and what changes when it does.</summary>
public sealed record Construction(Materials Materials, Func<bool> IsBuilt, Action Finish)
{
    public static readonly WorkCost Cost = new(300, 50);
    private const int HotelPlanned = 1, HotelBuilt = 2, BridgeStep = 4;

    private static readonly Dictionary<itemToBuild, Construction> all = new()
    {
        [itemToBuild.childRoom] = new(new((TumpukanBata, 5), (SakSemen, 3), (tripleks, 5), (kayuGelondongan, 4), (KalengCat, 4)),
            () => GameData.CHILDROOM_COMPLETE, () => (GameData.CHILDROOM_COMPLETE, GameData.CHILD_ABILITY) = (true, new int[3])),
        [itemToBuild.treasureToy] = Toy.Treasure.MadeOf(new((SurpriseEgg, 5), (serpihanSerat, 10), (PlatBaja, 3), (tripleks, 3))),
        [itemToBuild.fishingToy] = Toy.Fishing.MadeOf(new((BalokMainan, 4), (getahPohon, 5), (Ranting, 1), (BenangJahit, 1))),
        [itemToBuild.gardeningToy] = Toy.Gardening.MadeOf(new((RantingDaun, 5), (pot, 2), (lakban, 1), (biji_random, 10))),
        [itemToBuild.carGarage] = new(new((SakSemen, 5), (PlatBaja, 3), (KalengCat, 2)),
            () => GameData.GARAGE_COMPLETE, () => GameData.GARAGE_COMPLETE = true),
        [itemToBuild.parentHouse1] = new(new((draftingPaper, 1), (TumpukanBata, 2), (pasir, 3), (SakSemen, 5), (loveToken, 1)),
            () => GameData.PARENT_HOUSE_COMPLETE[0], () => GameData.PARENT_HOUSE_COMPLETE[0] = true) { Building = 1 },
        [itemToBuild.parentHouse2] = new(new((draftingPaper, 1), (ubin, 5), (pilarMarmer, 3), (SakSemen, 5), (loveToken, 1)),
            () => GameData.PARENT_HOUSE_COMPLETE[1], () => GameData.PARENT_HOUSE_COMPLETE[1] = true) { Building = 2 },
        [itemToBuild.chickenHouse] = new(new((tripleks, 5), (daunPisang, 2), (terpal, 3), (PlatBaja, 1)),
            () => GameData.CHICKEN_HOUSE_COMPLETE, () => GameData.CHICKEN_HOUSE_COMPLETE = true) { Building = 2, Farming = 1 },
        [itemToBuild.cowHouse] = new(new((bambu, 3), (genteng, 6), (TumpukanBata, 10), (tumpukanJerami, 3)),
            () => GameData.COW_HOUSE_COMPLETE, () => GameData.COW_HOUSE_COMPLETE = true) { Building = 3, Farming = 2 },
        [itemToBuild.hotelEnaEna] = new(new((TumpukanBata, 5), (genteng, 5), (SakSemen, 5), (lukisan, 2), (PatungKuno, 1)),
            () => GameData.STORY_JOKOASIH[HotelBuilt] != 0, () => GameData.STORY_JOKOASIH[HotelBuilt] = 1)
        {
            IsDue = () => GameData.STORY_JOKOASIH[HotelPlanned] == 1,
        },
        [itemToBuild.jembatanRusak] = new(new((TumpukanBata, 5), (kayuGelondongan, 5), (SakSemen, 5), (Paku, 3)),
            () => GameData.BRIDGE_HAS_FIXED, () => (GameData.BRIDGE_HAS_FIXED, GameData.BRANDON_ARRESTED_EVENT[BridgeStep]) = (true, 1)),
    };

    public static Construction? Of(itemToBuild target) => all.GetValueOrDefault(target);

    /// <summary>The levels that the player must have reached in the two courses.</summary>
    public int Building { get; private init; }
    public int Farming { get; private init; }
    /// <summary>True when the story has come far enough to build this.</summary>
    public Func<bool> IsDue { get; private init; } = () => true;
    public Toy? Toy { get; init; }
    /// <summary>The room of the wife's business that is built; null for all else. For such a room it is the wife who needs the
    /// skills.</summary>
    public WifeRoom? WifeRoom { get; init; }

    public bool HasSkills => WifeRoom?.HasSkills ?? (GameData.CONSTRUCTION_SKILL >= Building && GameData.FARMING_SKILL >= Farming);

    /// <summary>The skills that are needed, as text; empty when there are none.</summary>
    public string SkillText => WifeRoom != null ? $"{TextLibrary.showText("UIX_SKILLREQUIRED")}\n{WifeRoom.SkillText}"
        : Building == 0 ? ""
        : TextLibrary.showText("UIX_SKILLREQUIRED") + Skill("UIX_CONSTRUCTION", Building)
            + (Farming > 0 ? "\n" + Skill("UIX_FARMING", Farming) : "");

    private static string Skill(string name, int level) => $"{TextLibrary.showText(name)} {TextDisplayHelper.DisplayLevel(level)}";
}
