namespace CoreGame;

/// Who can be found with the phone, and where.
public static class TownRoster
{
    public static IEnumerable<NPCData> Residents => NPCDataLibrary.NPCDataList.Where(resident => Has(resident.alias));

    /// Teh Imas and Imas are one woman, before and after her story turns.
    public static bool Has(NPCAlias resident) => resident switch
    {
        NPCAlias.KakekSen => !HasKakekSenDied,
        NPCAlias.TehImas => !GameData.IS_TEH_IMAS_BECOME_BACHELOR,
        NPCAlias.Imas => GameData.IS_TEH_IMAS_BECOME_BACHELOR,
        NPCAlias.Joko => false,
        NPCAlias.Asih => IsWife(NPCAlias.Asih),
        _ => true,
    };

    public static bool HasKakekSenDied => IsSeen(cutsceneTitleEnum.KakekSenDieEvent);

    public static bool IsWife(NPCAlias resident) => GameData.MARRIED > 0 && GameData.WIFE_ID == (int)resident;

    public static bool IsMet(NPCData resident) => resident.friendshipStatus >= 1;

    /// Where somebody stands now; nothing for who is nowhere to be found. Julia keeps to her own plans.
    public static sceneName? PlaceOf(NPCAlias alias)
    {
        if (alias == NPCAlias.Julia && JuliasPlace is { } hers) return hers;
        if (NPCDataLibrary.getCharacter(alias) is not { } resident || (IsWife(alias) && gameBase.IsWifeKidnapped())) return null;
        var place = NPCPlacer.SceneOf(resident);
        // A wife who has come along is not at home, even while she is out of sight
        if (!IsWife(alias) || place?.ToString() == App.Scenes.Current?.Name) return place;
        var trip = NPCScheduleLibrary.checkCurrentLocation(alias.ToString(), false);
        return trip is sceneName.inside_rumah or sceneName.none ? place : trip;
    }

    /// Where the player could go and meet somebody now. Calls, the map and the town book all tell this.
    public static sceneName? OpenPlaceOf(NPCAlias resident) =>
        PlaceOf(resident) is { } place && !NPCScheduleLibrary.checkIsPlaceClosed(place.ToString()) ? place : null;

    /// By day she waits for news of Brandon as long as he is sought; otherwise she is out in Teratai at night.
    private static sceneName? JuliasPlace => GameData.daypart switch
    {
        dayPart.day when IsBrandonSought => sceneName.inside_joysteak,
        dayPart.night when !IsBrandonSought => sceneName.area06,
        _ => null,
    };

    private static bool IsBrandonSought => GameData.BRANDON_ARRESTED_EVENT[1] >= 1 && GameData.BRANDON_ARRESTED_EVENT[3] == 0
        && (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.MeetJuliaInJoysteak)
            || QuestManager.isAnyCommonQuestTaken(CommonQuestType.BrandonQuest1));

    private static bool IsSeen(cutsceneTitleEnum title) => GameData.EVENT_COMPLETED[(int)title] > 0;
}
