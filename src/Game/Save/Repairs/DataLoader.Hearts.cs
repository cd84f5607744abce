namespace CoreGame;

/// Corrections of friendships: residents remember what the player has lived through with them.
public static partial class DataLoader
{
    private static void CheckFriendships()
    {
        foreach (var resident in NPCDataLibrary.NPCDataList)
            if (resident.alias is NPCAlias.GengGosip or NPCAlias.Anak_Magang)
                resident.friendshipStatus = resident.relationshipLevel = resident.relationshipXp = 0;
            else
            {
                FixAndNormalizeNPCData(resident);
                ReviewNPCRelationship(resident);
            }
        NPCDataLibrary.normalizeNPCSecondDateAnswer();
        // Teh Imas is no stranger when she changes her life
        if (GameData.IS_TEH_IMAS_BECOME_BACHELOR) NPCDataLibrary.getCharacter(NPCAlias.Imas)!.firstMeetCutscenePlayed = true;
    }

    /// Derives the least level and the dates from the events that were played.
    internal static void FixAndNormalizeNPCData(NPCData npc)
    {
        var hearts = Enumerable.Range(1, 5).Count(number => HasPlayed($"{npc.alias}HeartEvent{number}"));
        if (HasPlayed($"{npc.alias}HeartEvent1")) (npc.friendshipStatus, npc.firstMeetCutscenePlayed) = (1, true);
        if (npc.isWifeCandidate) hearts = Math.Max(hearts, RememberDates(npc));
        if (npc.relationshipLevel >= hearts) return;
        npc.relationshipLevel = hearts;
        npc.relationshipXp = Math.Min(GameData.m_requiredXP[hearts - 1] + 10, findNPCXPlimit(npc));
    }

    /// The answer is the level that a second date asks for, while she waits for it.
    private static int RememberDates(NPCData npc)
    {
        if (GameData.MARRIED > 0 && GameData.WIFE_ID == (int)npc.alias)
        {
            npc.firstDateCompleted = npc.secondDateCompleted = true;
            npc.honeymoonCompleted |= HasPlayed($"HoneyMoon_{npc.alias}");
        }
        if (QuestManager.takenSecondDateQuest.Find(quest => quest.owner == (int)npc.alias) is not { } asked) return 0;
        for (var number = 1; number <= 3; number++)
            if (Enum.TryParse<cutsceneTitleEnum>($"{npc.alias}HeartEvent{number}", out var title)) Seen(title) = 1;
        GameData.SECOND_DATE_QUEST_STATUS[NPCDataLibrary.NPCToWife((int)npc.alias)] = asked.isDone ? 1 : 0;
        return 4;
    }

    private static bool HasPlayed(string cutscene) => Enum.TryParse<cutsceneTitleEnum>(cutscene, out var title) && Seen(title) > 0;
}
