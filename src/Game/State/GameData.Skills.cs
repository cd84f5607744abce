using static CoreGame.SaveKind;

namespace CoreGame;

/// <summary>What the player can do: stats, courses, jobs, and the clothes that jobs ask for.</summary>
public static partial class GameData
{
    /// <summary>The experience at which a stat or a course reaches the next level; it is never taken off.</summary>
    public static readonly int[] xpRequired = [24, 99, 199, 349, 499, 10000];
    public const int MAX_STAT_LEVEL = 5;
    /// <summary>The most experience that each stat and course can gain in a day.</summary>
    public const int skillGainLimit = 30;

    [Saved("LUCK", Least = 0)] public static int LUCK;
    [Saved("LUCK_XP", Least = 0)] public static int LUCK_XP;
    [Saved("COMMUNICATION_SKILL", Least = 0)] public static int COMMUNICATION_SKILL;
    [Saved("COMMUNICATION_SKILL_XP", Least = 0)] public static int COMMUNICATION_SKILL_XP;
    [Saved("BODY_PHYSIC", Least = 0)] public static int BODY_PHYSIC;
    [Saved("BODY_PHYSIC_XP", Least = 0)] public static int BODY_PHYSIC_XP;
    [Saved("INTELLIGENCE", Least = 0)] public static int INTELLIGENCE;
    [Saved("INTELLIGENCE_XP", Least = 0)] public static int INTELLIGENCE_XP;
    [Saved("INTGAINTODAY", Today, Least = 0)] public static int intGainToday;
    [Saved("STRGAINTODAY", Today, Least = 0)] public static int strGainToday;
    [Saved("LUKGAINTODAY", Today, Least = 0)] public static int lukGainToday;
    [Saved("COMMGAINTODAY", Today, Least = 0)] public static int commGainToday;

    /// <summary>Construction, farming, finance, management.</summary>
    public static readonly int[] COURSE_MAX_LEVEL = [3, 2, 3, 3];
    [Saved("CONSTRUCTION_SKILL", Least = 0, Most = 3)] public static int CONSTRUCTION_SKILL;
    [Saved("CONSTRUCTION_SKILL_XP", Least = 0)] public static int CONSTRUCTION_SKILL_XP;
    [Saved("FARMING_SKILL", Least = 0, Most = 2)] public static int FARMING_SKILL;
    [Saved("FARMING_SKILL_XP", Least = 0)] public static int FARMING_SKILL_XP;
    [Saved("FINANCE_SKILL", Least = 0, Most = 3)] public static int FINANCE_SKILL;
    [Saved("FINANCE_SKILL_XP", Least = 0)] public static int FINANCE_SKILL_XP;
    [Saved("MANAGEMENT_SKILL", Least = 0, Most = 3)] public static int MANAGEMENT_SKILL;
    [Saved("MANAGEMENT_SKILL_XP", Least = 0)] public static int MANAGEMENT_SKILL_XP;
    [Saved("CONSTRUCTIONGAINTODAY", Today, Least = 0)] public static int constructionGainToday;
    [Saved("FARMINGGAINTODAY", Today, Least = 0)] public static int farmingGainToday;
    [Saved("FINANCEGAINTODAY", Today, Least = 0)] public static int financeGainToday;
    [Saved("MANAGEMENTGAINTODAY", Today, Least = 0)] public static int managementGainToday;

    public const int GRADUATION_PRICE = 10000;
    /// <summary>[0] the player's graduation, [1] the wife's.</summary>
    [Saved("GRADUATION_COMPLETE", Least = 0)] public static int[] GRADUATION_COMPLETE = [0, 0];
    public static bool IS_WIFE_GRADUATION;

    public static readonly int JOB_LENGTH = Enum.GetValues<jobType>().Length;
    [Saved("JOB_EXPERIENCE_DATA", Least = 0)] public static int[] JOB_EXPERIENCE_DATA = new int[JOB_LENGTH];
    public static int selectedJob;

    public static int COSTUMES_LENGTH => PlacesFor<costume>.Count;
    [Saved("OWNED_COSTUME", Least = 0)] public static int[] OWNED_COSTUME = [1, .. new int[COSTUMES_LENGTH - 1]];
    [Saved("CURRENT_COSTUME", Least = 0, Most = (int)costume.Yomart)] public static int CURRENT_COSTUME;
    public static int CURRENT_COSTUME_ONTRY = -1;
    /// <summary>With the costume BajuLunar on: percent off what is bought, and percent of the price on top of what is sold.</summary>
    public static readonly (int Discount, int Bonus) BajuLunarBonus = (10, 10);
    /// <summary>Extra friendship for each talk with the costume BajuPink on.</summary>
    public const int BonusBajuPink = 3;
}
