namespace CoreGame;

/// What an hour of work brings and costs, whatever it looks like.
public static class WorkHour
{
    public const int Energy = 10, Minutes = 60;
    /// In percent.
    private const int ChanceToLearn = 35;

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

    /// Sometimes the player learns from what he does. Returns what is said of it; mostly nothing.
    public static string Learn()
    {
        if (App.Random.Next(100) >= ChanceToLearn) return "";
        var skill = (int)(App.Random.NextDouble() * 4.99) switch
        {
            0 or 1 => Gain(ref GameData.INTELLIGENCE_XP, ref GameData.intGainToday, "tX_intelligence"),
            2 or 3 => Gain(ref GameData.BODY_PHYSIC_XP, ref GameData.strGainToday, "tX_strength"),
            _ => Gain(ref GameData.COMMUNICATION_SKILL_XP, ref GameData.commGainToday, "tX_comm"),
        };
        DataLoader.ReviewExperience(0.25f);
        return skill.Length > 0 ? $"{TextLibrary.showText(skill)} +1" : "";
    }

    private static string Gain(ref int experience, ref int gainToday, string skill)
    {
        if (gainToday >= GameData.skillGainLimit || experience > GameData.xpRequired[^2]) return "";
        experience++;
        gainToday++;
        return skill;
    }

    private static int Blessing(int pay)
    {
        if (GameData.prayerEffectActive[0] < 1) return 0;
        GameData.prayerEffectActive[0]--;
        return (pay * GameData.prayerEffectActiveRewards[0] + 99) / 100;
    }
}
