namespace CoreGame;

/// What an hour of work brings and costs, whatever it looks like.
public static class WorkHour
{
    public const int Energy = 10, Minutes = 60;

    /// Books a paid hour. Returns the bonus that a prayer has added.
    public static int Earn(jobBase job)
    {
        Pass();
        GameData.JOB_EXPERIENCE_DATA[job.index] = 1;
        QuestManager.CheckQuestJob(job.index);
        var bonus = Blessing(job.paymentPerHour);
        GameData.money += job.paymentPerHour + bonus;
        GameData.revenue += job.paymentPerHour + bonus;
        return bonus;
    }

    /// An hour in which nothing was earned.
    public static void Pass()
    {
        GameData.currentTime += Minutes;
        GameData.energy -= Energy;
    }

    private static int Blessing(int pay)
    {
        if (GameData.prayerEffectActive[0] < 1) return 0;
        GameData.prayerEffectActive[0]--;
        return (pay * GameData.prayerEffectActiveRewards[0] + 99) / 100;
    }
}
