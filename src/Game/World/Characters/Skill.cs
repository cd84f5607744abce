/*
 * Ties each skill to three numbers kept in GameData: level, experience and today's gain. A Skill
 * holds no progress of its own; it reads and writes those numbers through references, so it can be
 * shared and looked up by type with Of. A lesson asks Refusal first and then calls Learn, while
 * practice in passing goes through Practise, which makes its own checks. Both raise the experience
 * and today's gain but leave the level as it is.
 */
namespace CoreGame;

/// <summary>Something that grows with lessons: one of the four stats, a course of the player's or one of his wife's.</summary>
public sealed class Skill
{
    /// <summary>
    /// Returns a reference to the number itself, not a copy, so that `experience() += gain` changes
    /// GameData. The lambda runs anew at each call and therefore finds the present value.
    /// </summary>
    private delegate ref int Number();

    /// <summary>
    /// The highest levels are copied from GameData when this class is first used; a later change to
    /// COURSE_MAX_LEVEL is not noticed here.
    /// </summary>
    public static readonly Skill[] Courses =
    [
        new(skillType.construction, "items/Palu_questOnly", GameData.COURSE_MAX_LEVEL[0], "tX_trainingHeadache",
            "tX_trainingMaxConstruction",
            () => ref GameData.CONSTRUCTION_SKILL, () => ref GameData.CONSTRUCTION_SKILL_XP, () => ref GameData.constructionGainToday),
        new(skillType.farming, "tools/5_0", GameData.COURSE_MAX_LEVEL[1], "tX_trainingHeadache", "tX_trainingMaxFarming",
            () => ref GameData.FARMING_SKILL, () => ref GameData.FARMING_SKILL_XP, () => ref GameData.farmingGainToday),
        new(skillType.finance, "ui/coin", GameData.COURSE_MAX_LEVEL[2], "tX_trainingHeadache", "tX_trainingMaxCustom",
            () => ref GameData.FINANCE_SKILL, () => ref GameData.FINANCE_SKILL_XP, () => ref GameData.financeGainToday),
        new(skillType.management, "items/laporanRiset", GameData.COURSE_MAX_LEVEL[3], "tX_trainingHeadache", "tX_trainingMaxCustom",
            () => ref GameData.MANAGEMENT_SKILL, () => ref GameData.MANAGEMENT_SKILL_XP, () => ref GameData.managementGainToday),
    ];

    /// <summary>
    /// The order here is free, because Hers finds the place in the wife's arrays from the type and
    /// not from the position in this list.
    /// </summary>
    public static readonly Skill[] WifeCourses =
    [
        Hers(skillType.culinary, "items/Tumpeng"), Hers(skillType.artCraft, "items/kuas"), Hers(skillType.literatur, "items/Novel"),
        Hers(skillType.healthFitness, "ui/strength"), Hers(skillType.beauty, "items/Kosmetik"),
        Hers(skillType.wifecommunication, "ui/communication"), Hers(skillType.education, "items/Kamus"),
    ];

    /// <summary>
    /// Membership in this list is what makes a skill a stat: it changes how Need and IsFinished are
    /// worked out.
    /// </summary>
    private static readonly Skill[] stats =
    [
        new(skillType.strength, "ui/strength", GameData.MAX_STAT_LEVEL, "tX_trainingBodySore", "tX_trainingMaxStrength",
            () => ref GameData.BODY_PHYSIC, () => ref GameData.BODY_PHYSIC_XP, () => ref GameData.strGainToday),
        new(skillType.intelligence, "ui/intelligence", GameData.MAX_STAT_LEVEL, "tX_trainingHeadache", "tX_trainingMaxIntelligence",
            () => ref GameData.INTELLIGENCE, () => ref GameData.INTELLIGENCE_XP, () => ref GameData.intGainToday),
        new(skillType.communication, "ui/communication", GameData.MAX_STAT_LEVEL, "tX_trainingStiffFace", "tX_trainingMaxCommunication",
            () => ref GameData.COMMUNICATION_SKILL, () => ref GameData.COMMUNICATION_SKILL_XP, () => ref GameData.commGainToday),
        new(skillType.luck, "ui/luck", GameData.MAX_STAT_LEVEL, "tX_trainingFeelswrong", "tX_trainingMaxLuck",
            () => ref GameData.LUCK, () => ref GameData.LUCK_XP, () => ref GameData.lukGainToday),
    ];

    private readonly string icon, tiredKey, finishedKey;
    private readonly Number level, experience, today;

    private Skill(skillType type, string icon, int maxLevel, string tiredKey, string finishedKey,
        Number level, Number experience, Number today)
    {
        (Type, this.icon, MaxLevel, this.tiredKey, this.finishedKey) = (type, icon, maxLevel, tiredKey, finishedKey);
        (this.level, this.experience, this.today) = (level, experience, today);
    }

    /// <summary>
    /// Searches the stats first, then the player's courses, then the wife's. Null for a type that
    /// is in none of the three lists.
    /// </summary>
    public static Skill? Of(skillType type) => stats.Concat(Courses).Concat(WifeCourses).FirstOrDefault(skill => skill.Type == type);

    public skillType Type { get; }
    public int MaxLevel { get; }
    public string Name => TextDisplayHelper.DisplayUIText(Type.ToString());
    public Picture Icon => Picture.Load($"art/{icon}.svg");
    /// <summary>
    /// Capped, because Need uses it as an index into xpRequired: a stored 12 with a highest level
    /// of 10 counts as 10. The table must still have an entry at MaxLevel for Need to work at the
    /// top.
    /// </summary>
    public int Level => Math.Min(level(), MaxLevel);
    public int Experience => experience();
    /// <summary>The experience at which the present level ends.</summary>
    public int Need => GameData.xpRequired[Level] + (IsStat ? 0 : 1);
    public bool IsStat => stats.Contains(this);
    public bool IsWifes => WifeCourses.Contains(this);
    /// <summary>
    /// A stat is finished by its experience, a course by its level. A course can thus have all its
    /// experience while its level is still below the top.
    /// </summary>
    public bool IsFinished => IsStat ? KnowsAll : Level >= MaxLevel;
    /// <summary>True when nothing more can be learned today.</summary>
    public bool IsTired => today() >= GameData.skillGainLimit;
    /// <summary>
    /// The last step begins at level MaxLevel - 1, so its entry is the limit. With a limit of 500,
    /// experience 500 still allows a gain and 501 does not.
    /// </summary>
    private bool KnowsAll => Experience > GameData.xpRequired[MaxLevel - 1];

    /// <summary>Why there is no lesson now; null when there is one.</summary>
    public string? Refusal =>
        IsTired ? TextLibrary.showText(tiredKey)
        : IsFinished ? TextLibrary.showText(finishedKey, Name)
        : IsWifes && !checkWifeReadyToLearn() ? TextLibrary.showText("tX_wifeCollege_notReady")
        : null;

    /// <summary>
    /// Does not look at the daily limit, so callers must check IsTired or Refusal beforehand. The
    /// gain is added whole and may carry both numbers past their limits.
    /// </summary>
    public void Learn(int gain)
    {
        // Silent when all is known: the caller is not told that nothing was added.
        if (KnowsAll) return;
        experience() += gain;
        today() += gain;
    }

    /// <summary>Adds one point of experience. Returns false when there is nothing more to learn, today or at all.</summary>
    public bool Practise()
    {
        // Both checks come before Learn, which returns nothing; only so does true mean that a
        // point was really added.
        if (IsTired || KnowsAll) return false;
        Learn(1);
        return true;
    }

    /// <summary>Trains the player's communication skill after a talk, and shows the gain above him.</summary>
    public static void PractiseTalking()
    {
        // Cannot be null, since communication is one of the stats.
        var talking = Of(skillType.communication)!;
        // Asked apart from Practise, whose false does not tell a tired player from one who knows
        // all. Only the tired one gets a message.
        if (talking.IsTired)
        {
            effectGenerator.generateEffectFromPlayer(TextLibrary.showText("tX_cantGainComm"));
            return;
        }
        if (talking.Practise()) effectGenerator.generateEffectFromPlayer($"{TextLibrary.showText("tX_comm")} +1");
        // Also runs when all is known and no point was added, but not when the player is tired.
        DataLoader.ReviewExperience(0.25f);
    }

    /// <summary>False while the wife has to look after a small child that has no room of its own.</summary>
    private static bool checkWifeReadyToLearn() =>
        string.IsNullOrEmpty(GameData.BABY_NAME) || GameData.CHILD_GROWTHLEVEL >= GameData.ChildsmallLevel || GameData.CHILDROOM_COMPLETE;

    private static Skill Hers(skillType type, string icon)
    {
        // The wife's arrays begin with culinary, which gives 0; the next enum value gives 1, and
        // so on. The enum order from culinary on must therefore match the order of these arrays.
        var i = type - skillType.culinary;
        return new(type, icon, GameData.WIFE_COURSE_MAX_LEVEL[i], "tX_trainingHeadache_wife", "tX_wifeTrainingMax",
            () => ref GameData.WIFE_SKILL[i], () => ref GameData.WIFE_SKILL_XP[i], () => ref GameData.WIFE_SkillGainToday[i]);
    }
}
