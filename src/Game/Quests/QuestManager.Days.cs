namespace CoreGame;

public static partial class QuestManager
{
    /// One day less for every offer and for everything that has to be done in time. Errands, once taken, have none.
    public static void CountDown()
    {
        foreach (var quest in AvailableDailyQuest.Concat(AvailableNgidamQuest)) quest.inactivityDurationCount--;
        foreach (var quest in takenNgidamQuest) quest.activeDurationCount--;
        foreach (var quest in AvailableChildGrowthQuest.Concat<FamilyQuest>(AvailableChildSchoolQuest)) quest.inactivityDurationCount--;
        foreach (var quest in takenChildGrowthQuest.Concat<FamilyQuest>(takenChildSchoolQuest)) quest.activeDurationCount--;
    }
}
