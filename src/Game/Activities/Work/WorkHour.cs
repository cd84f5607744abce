namespace CoreGame;

/// <summary>What an hour of work brings and costs, in every job.</summary>
public static class WorkHour
{
    public const int Energy = JobCheck.EnergyAnHour, Minutes = 60;
    /// <summary>The chance in percent to learn something in an hour.</summary>
    private const int ChanceToLearn = 35;

    /// <summary>Books a paid hour. Returns the bonus that a prayer has added.</summary>
    public static int Earn(jobBase job)
    {
        Pass();
        GameData.JOB_EXPERIENCE_DATA[job.index] = 1;
        QuestManager.CheckQuestJob(job.index);
        var bonus = Blessing(job.paymentPerHour);
        GameData.Earn(job.paymentPerHour + bonus);
        return bonus;
    }

    /// <summary>Takes the time and the energy of one hour, without pay.</summary>
    public static void Pass()
    {
        GameData.currentTime += Minutes;
        GameData.energy -= Energy;
    }

    /// <summary>Sometimes the player learns from his work. Returns the text about it, which is mostly empty.</summary>
    public static string Learn()
    {
        if (App.Random.Next(100) >= ChanceToLearn) return "";
        var (skill, name) = (int)(App.Random.NextDouble() * 4.99) switch
        {
            0 or 1 => (skillType.intelligence, "tX_intelligence"),
            2 or 3 => (skillType.strength, "tX_strength"),
            _ => (skillType.communication, "tX_comm"),
        };
        var hasLearnt = Skill.Of(skill)!.Practise();
        DataLoader.ReviewExperience(0.25f);
        return hasLearnt ? $"{TextLibrary.showText(name)} +1" : "";
    }

    private static int Blessing(int pay)
    {
        if (GameData.prayerEffectActive[0] < 1) return 0;
        GameData.prayerEffectActive[0]--;
        return (pay * GameData.prayerEffectActiveRewards[0] + 99) / 100;
    }
}
