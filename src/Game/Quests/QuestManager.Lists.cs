namespace CoreGame;

/// <summary>All quests of the game: those on offer, and those that the player has taken.</summary>
public static partial class QuestManager
{
    public static List<Quest> AvailableDailyQuest = [], takenDailyQuest = [];
    public static List<Quest> AvailableFurnitureQuest = [], takenFurnitureQuest = [];
    public static List<Quest> AvailableNgidamQuest = [], takenNgidamQuest = [];
    public static List<Quest> AvailableAbilityToyQuest = [], takenAbilityToyQuest = [];
    public static List<ChildGrowthQuest> AvailableChildGrowthQuest = [], takenChildGrowthQuest = [];
    public static List<ChildSchoolQuest> AvailableChildSchoolQuest = [], takenChildSchoolQuest = [];
    public static List<SecondDateQuest> AvailableSecondDateQuest = [], takenSecondDateQuest = [];
    /// <summary>Quests that are done or have failed.</summary>
    public static List<Quest> deadQuests = [];
    public static List<ChildGrowthQuest> deadChildGrowthQuest = [];
    /// <summary>What strangers have asked for today, and whether they have got it.</summary>
    public static Dictionary<string, bool> takenUnlistedQuest = [];
    // Steps of the story are never offered
    [Saved("QUEST_GUIDANCE")] public static List<GuidanceQuest> takenGuidanceQuest = [];
    [Saved("QUEST_COMMON")] public static List<CommonQuest> takenCommonQuest = [];
    /// <summary>True when the player has brought the bread. He is sent for it only once, even if he has met none of the girls.</summary>
    [Saved("QUEST_BREAD_BROUGHT")] public static bool hasBroughtBread;

    // Saved games hold both lists of a kind as one, in which the taken quests are active
    [Saved("QUEST_DAILY")]
    public static List<Quest> QUEST_DAILY
    {
        get => Join(AvailableDailyQuest, takenDailyQuest);
        set => (AvailableDailyQuest, takenDailyQuest) = Part(value, QuestManagerType.DailyQuest);
    }

    [Saved("QUEST_BABYROOM")]
    public static List<Quest> QUEST_BABYROOM
    {
        get => Join(AvailableFurnitureQuest, takenFurnitureQuest);
        set => (AvailableFurnitureQuest, takenFurnitureQuest) = Part(value, QuestManagerType.FurnitureQuest);
    }

    [Saved("QUEST_NGIDAM")]
    public static List<Quest> QUEST_NGIDAM
    {
        get => Join(AvailableNgidamQuest, takenNgidamQuest);
        set => (AvailableNgidamQuest, takenNgidamQuest) = Part(value, QuestManagerType.NgidamQuest);
    }

    [Saved("QUEST_ABILITYTOY")]
    public static List<Quest> QUEST_ABILITYTOY
    {
        get => Join(AvailableAbilityToyQuest, takenAbilityToyQuest);
        set => (AvailableAbilityToyQuest, takenAbilityToyQuest) = Part(value, QuestManagerType.childAbilityQuest);
    }

    [Saved("QUEST_CHILDGROWTH")]
    public static List<ChildGrowthQuest> QUEST_CHILDGROWTH
    {
        get => Join(AvailableChildGrowthQuest, takenChildGrowthQuest);
        set => (AvailableChildGrowthQuest, takenChildGrowthQuest) = Part(value);
    }

    [Saved("QUEST_CHILDSCHOOL")]
    public static List<ChildSchoolQuest> QUEST_CHILDSCHOOL
    {
        get => Join(AvailableChildSchoolQuest, takenChildSchoolQuest);
        set => (AvailableChildSchoolQuest, takenChildSchoolQuest) = Part(value);
    }

    [Saved("QUEST_SECONDDATE")]
    public static List<SecondDateQuest> QUEST_SECONDDATE
    {
        get => Join(AvailableSecondDateQuest, takenSecondDateQuest);
        set => (AvailableSecondDateQuest, takenSecondDateQuest) = Part(value);
    }

    public static IEnumerable<object> Taken =>
    [
        .. takenDailyQuest, .. takenFurnitureQuest, .. takenNgidamQuest, .. takenChildGrowthQuest, .. takenChildSchoolQuest,
        .. takenSecondDateQuest, .. takenGuidanceQuest, .. takenAbilityToyQuest, .. takenCommonQuest,
    ];

    private static readonly Variable[] variables;

    // Runs after all first values are set
    static QuestManager() => variables = Variable.In(typeof(QuestManager));

    public static void resetQuestData()
    {
        foreach (var variable in variables) variable.Reset();
        UnreadQuests.Clear();
    }

    private static List<Quest> Join(List<Quest> available, List<Quest> taken)
    {
        foreach (var quest in taken) quest.isActive = true;
        return [.. available, .. taken];
    }

    private static List<T> Join<T>(List<T> available, List<T> taken) where T : FamilyQuest
    {
        foreach (var quest in taken) quest.isActive = true;
        return [.. available, .. taken];
    }

    private static (List<Quest>, List<Quest>) Part(List<Quest> all, QuestManagerType type)
    {
        foreach (var quest in all) quest.managerType = type;
        return (all.FindAll(quest => !quest.isActive), all.FindAll(quest => quest.isActive));
    }

    private static (List<T>, List<T>) Part<T>(List<T> all) where T : FamilyQuest =>
        (all.FindAll(quest => !quest.isActive), all.FindAll(quest => quest.isActive));
}
