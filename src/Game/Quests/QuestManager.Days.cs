namespace CoreGame;

public static partial class QuestManager
{
    /// <summary>Takes one day from every offer, and from every quest that has to be done in time. Errands that the player has taken have no
    /// limit.</summary>
    public static void CountDown()
    {
        foreach (var quest in AvailableDailyQuest.Concat(AvailableNgidamQuest)) quest.inactivityDurationCount--;
        foreach (var quest in takenNgidamQuest) quest.activeDurationCount--;
        foreach (var quest in AvailableChildGrowthQuest) quest.inactivityDurationCount--;
        foreach (var quest in takenChildGrowthQuest) quest.activeDurationCount--;
        // The child's wishes for school last only half as long
        foreach (var quest in AvailableChildSchoolQuest) quest.inactivityDurationCount -= 2;
        foreach (var quest in takenChildSchoolQuest) quest.activeDurationCount -= 2;
    }
}
