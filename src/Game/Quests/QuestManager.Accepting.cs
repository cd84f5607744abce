/*
 * Moves a quest from the list of offers to the list of taken quests when the player agrees. The
 * Accept methods choose the two lists and Take makes the move; a false result stops them before
 * they change anything else. Homework and the travel package do not go through Take.
 */
namespace CoreGame;

/// <summary>The player agrees to help. An offer that is gone by now changes nothing.</summary>
public static partial class QuestManager
{
    /// <summary>
    /// With 20 minutes left until school opens, or once it has opened, the limit is still 60.
    /// </summary>
    private const int LeastMinutes = 60;

    public static void Accept(Quest quest, QuestManagerType type)
    {
        // TakenQuests knows the same four kinds as OfferedQuests, so it is not null once offers
        // were found. A new kind belongs in both.
        if (OfferedQuests(type) is not { } offered || !Take(quest, offered, TakenQuests(type)!)) return;
        quest.isActive = true;
        BabyRoom.GoOnWhenTaken(quest);
        checkCurrentGuidanceQuest();
    }

    public static void Accept(ChildGrowthQuest quest) => Take(quest, AvailableChildGrowthQuest, takenChildGrowthQuest);
    public static void Accept(SecondDateQuest quest) => Take(quest, AvailableSecondDateQuest, takenSecondDateQuest);

    public static void Accept(ChildSchoolQuest quest)
    {
        if (quest.questType == ChildSchoolQuestType.homeworkHelp)
        {
            if (AvailableChildSchoolQuest.Contains(quest)) SchoolHours.DoHomework(quest);
            return;
        }
        if (!Take(quest, AvailableChildSchoolQuest, takenChildSchoolQuest)) return;
        // CountDown takes 2 a day from school quests, so 2 comes to 0 after one day and 1 to -1.
        quest.activeDuration = quest.activeDurationCount = quest.questType == ChildSchoolQuestType.giveTools ? 2 : 1;
        // Breakfast and the way to school have time until the bell rings
        var minutes = Math.Max(LeastMinutes, SchoolWishes.SchoolOpens - GameData.currentTime);
        (quest.foodTimeTaken, quest.deliveryTimeTaken) = (GameData.currentTime, GameData.currentTime);
        (quest.foodTimeMax, quest.deliveryTimeMax) = (minutes, minutes);
        if (quest.questType == ChildSchoolQuestType.deliveryHelp) GameData.CHILD_SCHOOL_QUEST_DELIVERY_STATUS = true;
    }

    public static void AcceptTravelPackage()
    {
        if (Give(CommonQuestType.QuestTravelPaket, showReminder: false) is { } quest)
            (quest.isAlreadyAnnounce, GameData.honeyMoonItemQuestState) = (true, 1);
    }

    private static bool Take<T>(T quest, List<T> offered, List<T> taken) where T : class
    {
        // A quest already taken stops here with its offer untouched, and Remove returns false when
        // the offer is gone.
        if (taken.Contains(quest) || !offered.Remove(quest)) return false;
        if (quest is FamilyQuest need) need.isActive = true;
        taken.Add(quest);
        UnreadQuests.Add(quest);
        return true;
    }

    private static List<Quest>? OfferedQuests(QuestManagerType type) => type switch
    {
        QuestManagerType.DailyQuest => AvailableDailyQuest,
        QuestManagerType.FurnitureQuest => AvailableFurnitureQuest,
        QuestManagerType.NgidamQuest => AvailableNgidamQuest,
        QuestManagerType.childAbilityQuest => AvailableAbilityToyQuest,
        _ => null,
    };
}
