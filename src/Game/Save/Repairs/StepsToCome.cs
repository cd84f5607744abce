namespace CoreGame;

// Steps of every start that belong to what the game does not have yet. They do nothing, but are called in their places
// already; each moves to its own folder when it is filled in.

public static partial class QuestManager
{
    // Each gives the quest that is due in its story. After a load none of them may open a scene or a talk.
    public static void LunarNewYearEvent(string npcName, bool showReminder) { }
    public static void NormalizeLunarNewYearEvent() { }
    public static void NormalizeIdulAdha2025Event() { }
}

public static partial class DataLoader
{
    /// A mentor's rewards exist once when they were claimed, and else not at all.
    private static void CheckReferralRewards() { }
}
