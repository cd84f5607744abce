/*
 * Raises skill levels where the collected experience is enough, holds level and experience at the
 * allowed ceiling and tells the player. ReviewExperience sends the player's skills, the course
 * skills and the wife's skills through the local function Review, which changes them by reference
 * and adds a text to news for each new level. The texts and a single sound follow once the last
 * skill is through.
 */
namespace CoreGame;

/// <summary>Turns experience into levels.</summary>
public static partial class DataLoader
{
    private const float BetweenTexts = 0.25f;

    /// <summary>Raises every skill that has the experience for it and says so above the player, after the given seconds.</summary>
    public static void ReviewExperience(float delayToShowEffect = 0)
    {
        var news = new List<string>();
        const int top = GameData.MAX_STAT_LEVEL;
        Review(ref GameData.BODY_PHYSIC, ref GameData.BODY_PHYSIC_XP, top, "tX_statStrengthUP");
        Review(ref GameData.COMMUNICATION_SKILL, ref GameData.COMMUNICATION_SKILL_XP, top, "tX_statCommunicationUP");
        Review(ref GameData.INTELLIGENCE, ref GameData.INTELLIGENCE_XP, top, "tX_statGenericUP", "UIX_INTELLIGENCE");
        Review(ref GameData.LUCK, ref GameData.LUCK_XP, top, "tX_statLuckUP");

        var courses = GameData.COURSE_MAX_LEVEL;
        Review(ref GameData.CONSTRUCTION_SKILL, ref GameData.CONSTRUCTION_SKILL_XP, courses[0], "tX_statConstructionUP");
        Review(ref GameData.FARMING_SKILL, ref GameData.FARMING_SKILL_XP, courses[1], "tX_statFarmingUP");
        Review(ref GameData.FINANCE_SKILL, ref GameData.FINANCE_SKILL_XP, courses[2], "tX_statGenericUP", "UIX_FINANCE");
        Review(ref GameData.MANAGEMENT_SKILL, ref GameData.MANAGEMENT_SKILL_XP, courses[3], "tX_statGenericUP", "UIX_MANAGEMENT");

        for (var i = 0; i < GameData.WIFE_SKILL.Length; i++)
            Review(ref GameData.WIFE_SKILL[i], ref GameData.WIFE_SKILL_XP[i], GameData.WIFE_COURSE_MAX_LEVEL[i], "tX_statGenericUP",
                GameData.WifeSkillTypeNames[(wifeSkillType)i]);

        // With a delay of 1 second, three texts appear after 1, 1.25 and 1.5 seconds.
        for (var i = 0; i < news.Count; i++) effectGenerator.generateEffectFromPlayer(news[i], delayToShowEffect + i * BetweenTexts);
        if (news.Count > 0) soundLibrary.playSound(soundEnum.levelUp);

        void Review(ref int level, ref int xp, int highest, string text, string skill = "")
        {
            // Experience is compared but not spent, so one review can raise a skill by several
            // levels.
            for (; level < highest && xp >= GameData.xpRequired[level]; level++)
                news.Add(TextLibrary.showText(text, TextLibrary.showText(skill)) + "^");
            // At the ceiling, surplus experience is dropped: with highest 5 it becomes
            // xpRequired[4] + 1, and a later, higher limit starts from there. highest must be at
            // least 1.
            if (level >= highest) (level, xp) = (highest, GameData.xpRequired[highest - 1] + 1);
        }
    }
}
