namespace CoreGame;

/// <summary>Hearts, and what stories ask about all residents together.</summary>
public sealed partial class NPCDataLibrary
{
    private const int fullHeart = 5, heartsOfFriends = 3;

    public static int getFriendshipNumber(int heartNumber) => NPCDataList.Count(resident => !IsVoiceOnly(resident.alias)
        && resident.friendshipStatus > 0 && resident.relationshipLevel >= heartNumber);

    /// <summary>True when the player can court and marry this woman: Imas only after her story, and Julia in no story so far.</summary>
    public static bool CanBeCourted(NPCAlias resident) => resident switch
    {
        NPCAlias.Imas => GameData.IS_TEH_IMAS_BECOME_BACHELOR,
        NPCAlias.Julia => GameData.IS_JULIA_BECOME_BACHELOR,
        _ => GameData.m_bachelorettes.Contains((int)resident),
    };

    /// <summary>Red for women whom the player can court and for the wife, blue for friends.</summary>
    public static heartColor ColorOfHearts(NPCData resident) =>
        CanBeCourted(resident.alias) && (GameData.MARRIED < 1 || resident.alias == GameData.Wife)
            ? heartColor.red : heartColor.blue;

    /// <summary>The look of one of the hearts beside a resident, counted from 0.</summary>
    public static heartStatus setNPCHeartVisibilityAndColor(NPCData npcdata, int heartNumber)
    {
        var courted = CanBeCourted(npcdata.alias);
        var married = GameData.MARRIED >= 1;
        var wife = StoryFacts.IsWife(npcdata.alias);
        if (heartNumber < npcdata.relationshipLevel) return new(true, ColorOfHearts(npcdata));

        var shown = courted && wife || !married && npcdata.alias == NPCAlias.Joko ? int.MaxValue
            : courted || married ? fullHeart : heartsOfFriends;
        return new(heartNumber < shown, heartColor.grey);
    }

    /// <summary>`none` resets all residents.</summary>
    public static void resetNPCData(NPCAlias alias)
    {
        foreach (var resident in NPCDataList.Where(resident => alias == NPCAlias.none || resident.alias == alias))
        {
            resident.friendshipStatus = resident.relationshipLevel = resident.relationshipXp = resident.secondDateAnswer = 0;
            resident.firstMeetCutscenePlayed = resident.hasReceivedGift = resident.hasTalkedToday = false;
            resident.scheduledForDating = resident.scheduledForDatingNextWeek = resident.firstDateCompleted = false;
            resident.scheduledForDating_SecondDate = resident.scheduledForDatingNextWeek_SecondDate = resident.secondDateCompleted = false;
            resident.scheduledForHoneymoon = resident.scheduledForHoneymoonNextWeek = resident.honeymoonCompleted = false;
        }
    }

    public static bool isAnyBacheloreNPCHasMeet(List<NPCAlias> aliasis) =>
        NPCDataList.Any(resident => aliasis.Contains(resident.alias) && resident.firstMeetCutscenePlayed);

    public static bool isAnyBacheloreNPCHasMeet(NPCAlias alias) => isAnyBacheloreNPCHasMeet([alias]);

    /// <summary>A date does not count any more when she has found the player out.</summary>
    public static bool isAnyBacheloreNPCHasDate() =>
        NPCDataList.Any(resident => resident is { isWifeCandidate: true, firstDateCompleted: true, secondDateAnswer: >= 0 });

    public static bool IsAnyBacheloreNPCHasSecondDate() =>
        NPCDataList.Any(resident => resident is { isWifeCandidate: true, secondDateCompleted: true });

    public static bool hasMetAllCitizen() => !GameData.CITIZEN_LETTERS_NPC.Contains(0);

    public static void SetAllCitizenHasMeet()
    {
        foreach (var resident in NPCDataList)
            if (GameData.CITIZEN_LETTERS_NPC[(int)resident.alias] >= 0) GameData.CITIZEN_LETTERS_NPC[(int)resident.alias] = 1;
    }

    public static bool IsAllCitizenFullHeart() => Citizens.All(resident => resident.relationshipLevel >= fullHeart);

    public static void GetCountCitizenFullHeart(out int currentCount, out int targetCount)
    {
        currentCount = Citizens.Count(resident => resident.relationshipLevel >= fullHeart);
        targetCount = Citizens.Count();
    }

    /// <summary>The residents whose hearts the player must win to become the town's leader.</summary>
    public static IEnumerable<NPCData> Citizens => NPCDataList.Where(resident => !resident.isWifeCandidate && !IsVoiceOnly(resident.alias)
        && resident.alias switch
        {
            NPCAlias.Joko => false,
            NPCAlias.KakekSen => !GameData.SPAWN_KAKEKSEN_GHOST,
            _ => !IsOtherImas(resident.alias),
        });

    /// <summary>True for residents who are heard but never met.</summary>
    public static bool IsVoiceOnly(NPCAlias alias) => alias is NPCAlias.GengGosip or NPCAlias.Anak_Magang;

    /// <summary>Teh Imas and Imas are one woman, before and after her story turns. True for the one of the two who is not in town
    /// now.</summary>
    private static bool IsOtherImas(NPCAlias alias) => alias == (GameData.IS_TEH_IMAS_BECOME_BACHELOR ? NPCAlias.TehImas : NPCAlias.Imas);
}
