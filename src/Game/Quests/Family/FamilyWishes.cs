/*
 * Brings the quests for cravings, the child's growth and school up to date in three separate
 * reviews. Each first clears what has run out, judged by day counters that it only reads, and
 * starts something new only when the available and the taken list are both empty. Cravings and
 * growth quests whose waiting counter is below 1 then go to the player as a popup through Offer.
 */
namespace CoreGame;

/// What wife and child ask for. While she has disappeared nobody asks for anything.
internal static class FamilyWishes
{
    public static bool IsWifeHome => StoryFacts.HasWife && !gameBase.IsWifeKidnapped();
    private static bool IsExpecting => GameData.Seen(cutsceneTitleEnum.pregnant) > 0 && GameData.Seen(cutsceneTitleEnum.baby) < 1;

    public static void ReviewCravings()
    {
        // Walks a copy, because Drop removes from the list itself and a foreach over a changed
        // list throws.
        foreach (var quest in QuestManager.takenNgidamQuest.ToArray())
            if (gameBase.IsWifeKidnapped()) Drop(QuestManager.takenNgidamQuest, quest);
            else if (quest.activeDurationCount < 1) QuestManager.failTheQuest(quest, QuestManagerType.NgidamQuest);
        if (!IsWifeHome || !IsExpecting) return;
        if (QuestManager.CheckReadyNgidamQuest() is [var ready, ..]) Offer(new giveQuestAspect(ready, QuestManagerType.NgidamQuest));
        // A craving that was just offered still counts here, so a second one cannot start beside
        // it.
        if (QuestManager.AvailableNgidamQuest.Count + QuestManager.takenNgidamQuest.Count > 0) return;
        if (GameData.WIFE_PREGNANTLEVEL < GameData.wifeMaxPregnantLevel) QuestManager.startNgidamQuest();
        else CutsceneManager.startBabyCutscene();
    }

    /// Building a room takes as long as it takes; everything else has its day.
    public static void ReviewChildGrowth()
    {
        foreach (var quest in QuestManager.takenChildGrowthQuest.ToArray())
            if (gameBase.IsWifeKidnapped()) Drop(QuestManager.takenChildGrowthQuest, quest);
            else if (quest is { questType: not ChildGrowthQuestType.buildRoom, activeDurationCount: < 1 })
                QuestManager.failTheChildGrowthQuest(quest);
        if (!GameData.WIFE_HASBABY || GameData.BABY_NAME.Length == 0 || GameData.BABY_GENDER < 0
            || GameData.CHILD_GROWTHLEVEL >= GameData.MAXCHILD_GROWTHLEVEL || gameBase.IsWifeKidnapped()) return;
        // A quest started here has a waiting counter of 1, so the check below passes it over until
        // the counter has fallen to 0.
        if (QuestManager.AvailableChildGrowthQuest.Count + QuestManager.takenChildGrowthQuest.Count == 0)
            QuestManager.startNewChildGrowthQuest();
        // PlanShopping runs only for a shopping quest. When it returns false nothing is offered,
        // and the quest stays available for the next review.
        if (QuestManager.CheckReadyChildgrowthQuest() is [var ready, ..]
            && (ready.questType != ChildGrowthQuestType.huntShoppingItem || QuestManager.PlanShopping(ready)))
            Offer(new childGrowthQuestAspect(ready));
    }

    public static void ReviewSchoolQuests()
    {
        // For school wishes this counter is the time left to answer, not a delay before the offer.
        foreach (var quest in QuestManager.AvailableChildSchoolQuest.ToArray())
            if (quest.inactivityDurationCount < 1) QuestManager.failAvailableChildSchoolQuest(quest);
        foreach (var quest in QuestManager.takenChildSchoolQuest.ToArray())
            if (quest.activeDurationCount < 1) QuestManager.failTheChildSchoolQuest(quest);
        if (QuestManager.AvailableChildSchoolQuest.Count + QuestManager.takenChildSchoolQuest.Count == 0
            && !GameData.SCENE_OUTSIDE_TIROVAN.Contains(App.Scenes.Current?.Name ?? "")) QuestManager.startChildSchoolQuest();
    }

    private static void Offer(OptionAspect quest) => PopUpManager.Queue(popupName.startQuest, quest);

    private static void Drop<T>(List<T> taken, T quest) where T : class
    {
        taken.Remove(quest);
        QuestManager.removeQuestFromNewNotice(quest);
    }
}
