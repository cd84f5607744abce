namespace CoreGame;

/// <summary>Quests of every kind that the player has not looked at yet.</summary>
internal static class UnreadQuests
{
    private static readonly HashSet<object> unread = [];

    /// <summary>Saved games hold the unread quests by their index in `QuestManager.Taken`.</summary>
    [Saved("QUEST_UNREAD")]
    public static List<int> QUEST_UNREAD
    {
        get => [.. QuestManager.Taken.Index().Where(quest => IsNew(quest.Item)).Select(quest => quest.Index)];
        set => unread.UnionWith(QuestManager.Taken.Where((_, place) => value.Contains(place)));
    }

    public static int Count => unread.Count;
    public static bool IsNew(object quest) => unread.Contains(quest);

    public static void Add(object quest) => unread.Add(quest);
    public static void Remove(object quest) => unread.Remove(quest);
    public static void Clear() => unread.Clear();

    /// <summary>The next message of a quest that takes weeks counts as unread.</summary>
    public static void AddNews()
    {
        foreach (var quest in QuestManager.takenCommonQuest)
        {
            if (quest.News is not { } news || quest.stage == news.Stage.ToString()) continue;
            quest.stage = news.Stage.ToString();
            Add(quest);
        }
    }
}
