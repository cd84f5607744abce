using CoreGame;

namespace breakScene;

/// What a lesson or an exercise brings and costs.
internal static class Training
{
    private static readonly int stats = GameData.xpRequired.Length - 2;

    public static void Finish(trainingPacket lesson)
    {
        var gain = lesson.skillGain;
        switch (lesson.type)
        {
            case skillType.strength: Learn(ref GameData.BODY_PHYSIC_XP, ref GameData.strGainToday, stats, gain); break;
            case skillType.intelligence: Learn(ref GameData.INTELLIGENCE_XP, ref GameData.intGainToday, stats, gain); break;
            case skillType.communication: Learn(ref GameData.COMMUNICATION_SKILL_XP, ref GameData.commGainToday, stats, gain); break;
            case skillType.luck: Learn(ref GameData.LUCK_XP, ref GameData.lukGainToday, stats, gain); break;
            case skillType.construction:
                Learn(ref GameData.CONSTRUCTION_SKILL_XP, ref GameData.constructionGainToday, Course(0), gain);
                break;
            case skillType.farming: Learn(ref GameData.FARMING_SKILL_XP, ref GameData.farmingGainToday, Course(1), gain); break;
            case skillType.finance: Learn(ref GameData.FINANCE_SKILL_XP, ref GameData.financeGainToday, Course(2), gain); break;
            case skillType.management: Learn(ref GameData.MANAGEMENT_SKILL_XP, ref GameData.managementGainToday, Course(3), gain); break;
            case >= skillType.culinary and <= skillType.education:
                var skill = lesson.type - skillType.culinary;
                Learn(ref GameData.WIFE_SKILL_XP[skill], ref GameData.WIFE_SkillGainToday[skill], GameData.WIFE_COURSE_MAX_LEVEL[skill] - 1,
                    gain);
                break;
        }
        GameData.money = Math.Max(0, GameData.money - lesson.price);
        GameData.expenditure += lesson.price;
        GameData.currentTime += lesson.timeNeeded;
        GameData.energy = Math.Max(0, GameData.energy - lesson.energyNeeded);
    }

    private static int Course(int number) => GameData.COURSE_MAX_LEVEL[number] - 1;

    /// Whoever has reached the highest level learns nothing more.
    private static void Learn(ref int experience, ref int today, int highestLevel, int gain)
    {
        if (experience > GameData.xpRequired[highestLevel]) return;
        experience += gain;
        today += gain;
    }
}
