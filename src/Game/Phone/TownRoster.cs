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

    /// Where somebody is now; nothing for who is nowhere in particular. Julia keeps to her own plans.
    public static sceneName? PlaceOf(NPCAlias resident)
    {
        if (resident == NPCAlias.Julia && JuliasPlace is { } hers) return hers;
        var place = NPCScheduleLibrary.checkCurrentLocation(resident.ToString(), false);
        return place is sceneName.none or sceneName.any ? null : place;
    }

    /// Where the player could go and meet somebody now.
    public static sceneName? OpenPlaceOf(NPCAlias resident) =>
        PlaceOf(resident) is { } place && !NPCScheduleLibrary.checkIsPlaceClosed(place.ToString()) && !IsLockedIn(resident, place)
            ? place
            : null;

    /// At the end of the story the penthouse opens to nobody.
    public static bool IsLockedIn(NPCAlias resident, sceneName place) => place == sceneName.inside_pentHouse
        && resident is (NPCAlias.Imas or NPCAlias.TehImas) && IsSeen(cutsceneTitleEnum.BrandonArrested10);

    /// By day she waits for news of Brandon as long as he is sought; at night she is out in Teratai.
    private static sceneName? JuliasPlace => GameData.daypart switch
    {
        dayPart.day when IsBrandonSought => sceneName.inside_joysteak,
        dayPart.night => sceneName.area06,
        _ => null,
    };

    private static bool IsBrandonSought => GameData.BRANDON_ARRESTED_EVENT[1] >= 1 && GameData.BRANDON_ARRESTED_EVENT[3] == 0
        && (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.MeetJuliaInJoysteak)
            || QuestManager.isAnyCommonQuestTaken(CommonQuestType.BrandonQuest1));

    private static bool IsSeen(cutsceneTitleEnum title) => GameData.EVENT_COMPLETED[(int)title] > 0;
}
