namespace CoreGame;

/// <summary>How the phone and the signs over heads learn of quests.</summary>
public static partial class QuestManager
{
    /// <summary>Who offers or awaits something may have changed; signs over heads are drawn anew.</summary>
    [field: Lasting] public static event Action? onQuestRefresh;

    public static void QuestRefresh() => onQuestRefresh?.Invoke();

    public static void addQuestToNewNotice(object quest) => UnreadQuests.Add(quest);
    public static void removeQuestFromNewNotice(object quest) => UnreadQuests.Remove(quest);

    public static bool IsNotifQuestInNPC(string npcName) => QuestSigns.HasStep(npcName);
    public static bool CheckNPCSignBigEvent(BigEventTypeName eventType, string npcName) => QuestSigns.KeepsHoliday(eventType, npcName);
}
