namespace CoreGame;

/// Quests that the player has not looked at yet, and the signs of those who have one.
public static partial class QuestManager
{
    private static readonly HashSet<object> unread = [];

    /// Who offers or awaits something may have changed; signs over heads are drawn anew.
    public static event Action? onQuestRefresh;

    public static void QuestRefresh() => onQuestRefresh?.Invoke();

    public static int CountNew => unread.Count;
    public static bool IsNew(object quest) => unread.Contains(quest);

    /// Quests of every kind.
    public static void addQuestToNewNotice(object quest) => unread.Add(quest);
    public static void removeQuestFromNewNotice(object quest) => unread.Remove(quest);
}
