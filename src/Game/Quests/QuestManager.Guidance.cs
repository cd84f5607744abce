namespace CoreGame;

/// The steps that guide the player through the story.
public static partial class QuestManager
{
    public static bool isAnyGuidanceQuestTaken(GuidanceQuestType questType) => takenGuidanceQuest.Exists(quest => quest.questType == questType);
    public static GuidanceQuest? GetGuidanceQuest(GuidanceQuestType questType) => takenGuidanceQuest.Find(quest => quest.questType == questType);

    /// Leads over the last words to the reward.
    public static void finishGuidanceQuest(GuidanceQuest quest)
    {
        quest.isActive = false;
        takenGuidanceQuest.Remove(quest);
        removeQuestFromNewNotice(quest);
        gameBase.instance?.InstantiatePopup(popupName.endQuest, quest);
    }
}
