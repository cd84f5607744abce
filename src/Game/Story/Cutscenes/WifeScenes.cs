using static CoreGame.DueCutscene;

namespace CoreGame;

/// <summary>What the player can ask his wife for: an evening together, or a look at her in other clothes.</summary>
public static class WifeScenes
{
    private const int HeartsOfTheLastRomance = 7;

    /// <summary>The number of the costume that each wife has to wear for her second romance.</summary>
    public static readonly Dictionary<NPCAlias, int> RomanceCostumes = new()
    {
        [NPCAlias.Nabila] = 5, [NPCAlias.Isma] = 2, [NPCAlias.Sarah] = 5, [NPCAlias.Windy] = 5, [NPCAlias.Citra] = 3,
        [NPCAlias.Jessica] = 5, [NPCAlias.Tasya] = 4, [NPCAlias.Indah] = 1, [NPCAlias.Nissa] = 2, [NPCAlias.Asih] = 3,
        [NPCAlias.Milah] = 5, [NPCAlias.Imas] = 4,
    };

    /// <summary>The romance that is due now, or null. Parents only have time for one when the town has a day nursery and the electricity is
    /// paid.</summary>
    public static cutsceneTitleEnum? DueRomance()
    {
        var wife = GameData.Wife;
        if (!RomanceCostumes.TryGetValue(wife, out var dress) || !GameData.WIFE_HASBABY
            || GameData.unlockedVillageBuildings[(int)villageBuildings.daycare] < 1
            || (!GameData.utilityBillIsPaid && GameData.UtilitybillToBePaid > 0)) return null;
        var (first, second) = (Enum.Parse<cutsceneTitleEnum>($"Romance01_{wife}"), Enum.Parse<cutsceneTitleEnum>($"Romance02_{wife}"));
        if (IsNew(first)) return IsInTheMood(first) ? first : null;
        return IsNew(second) && GameData.CURRENTWIVECOSTUME == dress && IsInTheMood(second) ? second : null;
    }

    public static void TryClothes()
    {
        if (gameBase.instance?.localScript?.Fitting is not { } fitting) return;
        PopUpManager.queuePopup(new cutsceneInstantiatePacket(fitting + NPCDataLibrary.GetWifeName()), runImmediately: true);
    }

    private static bool IsInTheMood(cutsceneTitleEnum title) =>
        CutsceneLibrary.GetCustsceneFromList($"{title}") is { } romance && romance.eventOwner == GameData.Wife
        && NPCDataLibrary.getCharacter(romance.eventOwner) is { friendshipStatus: >= 1 } wife
        && wife.relationshipLevel >= romance.heartRequirement
        && (romance.scene != sceneName.inside_rumah || gameBase.instance?.isInsideHome() == true)
        && (romance.heartRequirement != HeartsOfTheLastRomance || GameData.CHILD_GROWTHLEVEL >= GameData.MAXCHILD_GROWTHLEVEL)
        && FitsTheHour(romance);
}
