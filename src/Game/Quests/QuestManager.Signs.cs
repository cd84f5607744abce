namespace CoreGame;

/// <summary>How the phone and the signs over heads learn of quests.</summary>
public static partial class QuestManager
{
    /// <summary>Raised when residents may offer or wait for other quests than before. The signs over their heads are then drawn
    /// again.</summary>
    [field: Lasting] public static event Action? onQuestRefresh;

    public static void QuestRefresh() => onQuestRefresh?.Invoke();

    public static void addQuestToNewNotice(object quest) => UnreadQuests.Add(quest);
    public static void removeQuestFromNewNotice(object quest) => UnreadQuests.Remove(quest);

    public static bool IsNotifQuestInNPC(string npcName) => QuestSigns.HasStep(npcName);
    public static bool CheckNPCSignBigEvent(BigEventTypeName eventType, string npcName) => QuestSigns.KeepsHoliday(eventType, npcName);
}
