using static CoreGame.StoryThings;

namespace CoreGame;

/// <summary>Corrections of friendships, so that they agree with the scenes the player has seen.</summary>
internal static class HeartRepairs
{
    /// <summary>Friendship tokens that the player has paid for the fishery up to each level; the mission board uses the same
    /// prices.</summary>
    private static readonly int[] fisheryTokens = [0, 1, 3, 3];

    public static void CheckFriendships()
    {
        foreach (var resident in NPCDataLibrary.NPCDataList)
            if (NPCDataLibrary.IsVoiceOnly(resident.alias))
                resident.friendshipStatus = resident.relationshipLevel = resident.relationshipXp = 0;
            else
            {
                FixAndNormalizeNPCData(resident);
                DataLoader.ReviewNPCRelationship(resident);
            }
    }

    /// <summary>Derives the lowest possible friendship level and the past dates from the scenes that were played.</summary>
    internal static void FixAndNormalizeNPCData(NPCData npc)
    {
        bool HasHeart(int number) => HasPlayed($"{npc.alias}HeartEvent{number}");
        if (HasHeart(1)) npc.friendshipStatus = 1;
        // Only women whom the player can marry, and Julia, have a scene for the first meeting
        npc.firstMeetCutscenePlayed |= HasHeart(1) && (npc.isWifeCandidate || npc.alias == NPCAlias.Julia);
        var hearts = Enumerable.Range(1, 4).Count(HasHeart);
        if (npc.isWifeCandidate)
        {
            RememberDates(npc, HasHeart(3), HasHeart(4));
            if (AwaitsSecondDate(npc)) hearts = 4;
        }
        if (HasHeart(5)) hearts++;
        // A deceived woman has seen the same scenes, but taken her hearts back
        if (npc.relationshipLevel >= hearts || npc.secondDateAnswer < 0) return;
        npc.relationshipLevel = hearts;
        npc.relationshipXp = Math.Min(GameData.m_requiredXP[hearts - 1] + 10, DataLoader.findNPCXPlimit(npc));
    }

    /// <summary>If her level is lower than her scenes allow, the pictures in the gallery tell which dates took place.</summary>
    private static void RememberDates(NPCData npc, bool hasThirdHeart, bool hasFourthHeart)
    {
        bool IsPictured(string date) => Enum.TryParse<CGenum>($"{date}{npc.alias}", out var picture) && GameData.CGDATA[(int)picture] > 0;
        npc.firstDateCompleted |= hasThirdHeart && npc.relationshipLevel <= 2 && IsPictured("firstDate");
        npc.secondDateCompleted |= hasFourthHeart && npc.relationshipLevel <= 3 && IsPictured("secondDate") && SecondDateStatus(npc) > 0;
        if (DataLoader.IsWife(npc))
        {
            npc.firstDateCompleted = npc.secondDateCompleted = true;
            npc.honeymoonCompleted |= HasPlayed($"HoneyMoon_{npc.alias}");
        }
        else if (GameData.MARRIED > 0 && hasFourthHeart) npc.secondDateCompleted = false;
    }

    /// <summary>True when the player has a quest for her second date. Then marks the three heart events before it as seen.</summary>
    private static bool AwaitsSecondDate(NPCData npc)
    {
        if (QuestManager.takenSecondDateQuest.Find(quest => quest.owner == (int)npc.alias) is not { } asked) return false;
        for (var number = 1; number <= 3; number++)
            if (Enum.TryParse<cutsceneTitleEnum>($"{npc.alias}HeartEvent{number}", out var title)) GameData.Seen(title) = 1;
        SecondDateStatus(npc) = asked.isDone ? 1 : 0;
        return true;
    }

    /// <summary>Marks Imas as met when she becomes single, because the player already knows her as Teh Imas.</summary>
    public static void MeetImas()
    {
        if (GameData.IS_TEH_IMAS_BECOME_BACHELOR) NPCDataLibrary.getCharacter(NPCAlias.Imas)!.firstMeetCutscenePlayed = true;
    }

    /// <summary>Gives missing tokens back: the player has at least those that his friends gave him, less those he spent on
    /// buildings.</summary>
    public static void friendshipTokenCheck()
    {
        NPCData[] friends =
        [
            .. NPCDataLibrary.NPCDataList.Where(npc => (!npc.isWifeCandidate || GameData.MARRIED > 0)
                && (npc.alias != NPCAlias.Imas || GameData.IS_TEH_IMAS_BECOME_BACHELOR)),
        ];
        var (town, business) = (GameData.unlockedVillageBuildings, GameData.WIFE_BUSINESS_LEVEL_PASS);
        var apartment = GameData.localApartments.Count > 0 ? GameData.APARTMENT_BUILT_COST : [0, 0, 0];
        TopUp(ItemEnum.friendshipToken, earned: friends.Count(npc => npc.relationshipLevel > 3),
            spent: fisheryTokens[Math.Clamp(town[2], 0, 3)] + (town[1] == 1 ? 1 : 0) + (business[0] == 1 ? 3 : 0) + apartment[1]
                + BaskorosArrest.FriendshipTokensSpent);
        TopUp(ItemEnum.GoldenFriendshipToken, earned: friends.Count(npc => npc.relationshipLevel == 5),
            spent: (town[2] == 3 ? 1 : 0) + business.Skip(1).Count(passed => passed == 1) + apartment[2]);

        static void TopUp(ItemEnum token, int earned, int spent)
        {
            if (itemLibrary.getTotalItemCount(token) >= earned - spent) return;
            TakeAll(token);
            GameData.INVENTORY_ITEM[(int)token] = earned - spent;
        }
    }

    private static ref int SecondDateStatus(NPCData npc) => ref GameData.SECOND_DATE_QUEST_STATUS[(int)npc.alias.ToWife()];

    private static bool HasPlayed(string cutscene) => Enum.TryParse<cutsceneTitleEnum>(cutscene, out var title) && GameData.HasSeen(title);
}
