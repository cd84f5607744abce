namespace CoreGame;

public static partial class QuestManager
{
    /// <summary>One day less for every offer and for everything that has to be done in time. Errands, once taken, have none.</summary>
    public static void CountDown()
    {
        foreach (var quest in AvailableDailyQuest.Concat(AvailableNgidamQuest)) quest.inactivityDurationCount--;
        foreach (var quest in takenNgidamQuest) quest.activeDurationCount--;
        foreach (var quest in AvailableChildGrowthQuest) quest.inactivityDurationCount--;
        foreach (var quest in takenChildGrowthQuest) quest.activeDurationCount--;
        // School waits only half as long
        foreach (var quest in AvailableChildSchoolQuest) quest.inactivityDurationCount -= 2;
        foreach (var quest in takenChildSchoolQuest) quest.activeDurationCount -= 2;
    }
}
