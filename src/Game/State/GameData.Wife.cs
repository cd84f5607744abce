namespace CoreGame;

/// <summary>Engagement, wedding, the wife and her business. Tables for each bride are in the order of WifeAlias.</summary>
public static partial class GameData
{
    private static int brides => PlacesFor<WifeAlias>.Count;
    private static int wifeSkills => PlacesFor<wifeSkillType>.Count;

    [Saved("ENGAGED", Least = 0, Most = 1)] public static int ENGAGED;
    [Saved("WIFE_ID", Least = -1)] public static int WIFE_ID = -1;
    /// <summary>The wife, or the bride before the wedding.</summary>
    public static NPCAlias Wife => (NPCAlias)WIFE_ID;
    [Saved("SCHEDULED_FOR_MARRIED", Least = 0, Most = 1)] public static int SCHEDULED_FOR_MARRIED;
    [Saved("SCHEDULER_FOR_MARRIED_NEXT_WEEK", Least = 0, Most = 1)] public static int SCHEDULER_FOR_MARRIED_NEXT_WEEK;
    [Saved("MARRIED", Least = 0, Most = 1)] public static int MARRIED;
    /// <summary>1 once the quest is taken, 2 when it is done.</summary>
    [Saved("HONEYMOON_ITEM_QUEST_FINISHED", Least = 0, Most = 2)] public static int honeyMoonItemQuestState;
    [Saved("ALREADY_RECEIVED_HONEYMOON_TAKEN", Least = -1)] public static int alreadyReceiveHoneymoonToken = -1;
    public static readonly DateTime HONEYMOON_FREE_TIME = new(2023, 7, 21);

    /// <summary>Eight costumes for each bride; the first is her own.</summary>
    [Saved("WIFE_COSTUMES", Least = 0)] public static int[,] WIFE_COSTUMES = FirstCostumes();
    [Saved("CURRENTWIVECOSTUME", Least = 0, Most = 7)] public static int CURRENTWIVECOSTUME;
    public static int CURRENTWIVECOSTUME_TOTEST;
    public static bool COSTUME_TEST_READY;

    // In the order of wifeSkillType
    [Saved("WIFE_SKILL", Least = 0, Most = 3)] public static int[] WIFE_SKILL = new int[wifeSkills];
    [Saved("WIFE_SKILL_XP", Least = 0)] public static int[] WIFE_SKILL_XP = new int[wifeSkills];
    [Saved("WIFE_SkillGainToday", Least = 0)] public static int[] WIFE_SkillGainToday = new int[wifeSkills];
    public static readonly int[] WIFE_COURSE_MAX_LEVEL = [3, 3, 3, 3, 3, 3, 3];
    /// <summary>What each bride can do before the wedding.</summary>
    public static readonly Dictionary<NPCAlias, int[]> WIFE_SKILL_BASE = new()
    {
        [NPCAlias.Nabila] = [0, 0, 0, 0, 0, 1, 0],
        [NPCAlias.Isma] = [1, 0, 0, 0, 0, 0, 0],
        [NPCAlias.Sarah] = [0, 0, 0, 0, 1, 0, 0],
        [NPCAlias.Windy] = [0, 0, 0, 1, 0, 0, 0],
        [NPCAlias.Citra] = [0, 0, 0, 0, 0, 1, 0],
        [NPCAlias.Jessica] = [0, 1, 0, 0, 0, 0, 0],
        [NPCAlias.Tasya] = [0, 0, 1, 0, 0, 0, 0],
        [NPCAlias.Indah] = [0, 1, 0, 1, 0, 0, 0],
        [NPCAlias.Nissa] = [0, 0, 0, 0, 0, 1, 1],
        [NPCAlias.Asih] = [0, 0, 0, 0, 0, 0, 0],
        [NPCAlias.Milah] = [1, 0, 0, 0, 0, 0, 0],
        [NPCAlias.Imas] = [1, 0, 0, 2, 0, 0, 0],
        [NPCAlias.Julia] = [0, 0, 0, 0, 0, 0, 0],
    };
    public static readonly Dictionary<wifeSkillType, string> WifeSkillTypeNames = new()
    {
        [wifeSkillType.culinary] = "UIX_CULINARY",
        [wifeSkillType.artCraft] = "UIX_ARTCRAFT",
        [wifeSkillType.literatur] = "UIX_LITERATURE",
        [wifeSkillType.healthFitness] = "UIX_HEALTHFITNESS",
        [wifeSkillType.beauty] = "UIX_BEAUTY",
        [wifeSkillType.communication] = "UIX_COMMUNICATION",
        [wifeSkillType.education] = "UIX_EDUCATION",
    };

    /// <summary>The day on which the player and his wife last talked in bed.</summary>
    [Saved("LAST_TALK_IN_BED")] public static int LAST_TALK_IN_BED;
    /// <summary>The last day on which the wife or a partner said something new about their life together, or went out with the player.</summary>
    [Saved("LAST_TALK_OF_LIFE")] public static int LAST_TALK_OF_LIFE;

    public static bool WIFE_FOLLOW_STATUS;
    /// <summary>True when the player came home late and his wife complains about it.</summary>
    [Saved("WIFE_LATE_COMPLAIN_STATUS")] public static bool WIFE_LATE_COMPLAIN_STATUS;
    public static bool WIFE_LATE_COMPLAIN_NOTICE;
    /// <summary>Whether the wife and the child travel with the player.</summary>
    [Saved("BRING_FAMILY")] public static int[] BRING_FAMILY = [0, 0];
    public static bool WifeIsAlong => BRING_FAMILY[0] >= 1;
    public static bool ChildIsAlong => BRING_FAMILY[1] >= 1;

    /// <summary>The wifeSkillType of what the player asked her to make.</summary>
    [Saved("HUSBAND_REQUEST", Least = -1, Most = (int)wifeSkillType.education)] public static int HUSBAND_REQUEST = -1;
    [Saved("HUSBAND_REQUEST_TODAY")] public static bool HUSBAND_REQUEST_TODAY;
    /// <summary>The item she made.</summary>
    public static int HUSBAND_REQUEST_RESULT = -1;

    [Saved("WIFEROOM_COMPLETE")] public static bool WIFEROOM_COMPLETE;
    /// <summary>A wifeBusinessRoom.</summary>
    [Saved("WIFEROOM_TYPE", Least = -1, Most = (int)wifeBusinessRoom.PhotoStudio)] public static int WIFEROOM_TYPE = -1;
    [Saved("WIFEROOM_LEVEL", Most = 3)] public static int WIFEROOM_LEVEL;
    public const int WIFEROOM_LEVEL_MAX = 2;
    public static bool WIFE_BUSINESS_ROOM_CHANGE;
    /// <summary>A day's income by the level of the room.</summary>
    public static readonly Dictionary<wifeBusinessRoom, int[]> WifeRoomIncomeBase = new()
    {
        [wifeBusinessRoom.Catering] = [0, 220, 420, 900],
        [wifeBusinessRoom.Author] = [0, 240, 480, 980],
        [wifeBusinessRoom.Salon] = [0, 250, 510, 1100],
        [wifeBusinessRoom.CraftingWorkshop] = [0, 230, 450, 950],
        [wifeBusinessRoom.CoursePlace] = [0, 250, 510, 1100],
        [wifeBusinessRoom.PhotoStudio] = [0, 245, 500, 1000],
    };
    public static readonly Dictionary<wifeBusinessRoom, string> WifeRoomToBuildNames = new()
    {
        [wifeBusinessRoom.Catering] = "tX_wifeRoom_catering",
        [wifeBusinessRoom.Author] = "tX_wifeRoom_author",
        [wifeBusinessRoom.Salon] = "tX_wifeRoom_salon",
        [wifeBusinessRoom.CraftingWorkshop] = "tX_wifeRoom_crafting",
        [wifeBusinessRoom.CoursePlace] = "tX_wifeRoom_coursePlace",
        [wifeBusinessRoom.PhotoStudio] = "tX_wifeRoom_photoStudio",
    };
    /// <summary>The income of each day of this week.</summary>
    [Saved("WIFE_BUSINESS_INCOME", Least = 0)] public static int[] WIFE_BUSINESS_INCOME = new int[7];
    public static int WIFE_BUSINESS_WEEK_INCOME;
    /// <summary>Whether she missed the first and the second half of today's work.</summary>
    [Saved("WIFE_BUSINESS_LEAVE_WORK")] public static int[] WIFE_BUSINESS_LEAVE_WORK = [0, 0];
    [Saved("WIFE_BUSINESS_START_LEAVE_DAYPART", Least = 0, Most = (int)dayPart.any)]
    public static int WIFE_BUSINESS_START_LEAVE_DAYPART = (int)dayPart.none;
    [Saved("WIFE_BUSINESS_ITEMS_WILL_GET", Least = -1)] public static int[] WIFE_BUSINESS_ITEMS_WILL_GET = [-1, -1, -1];
    [Saved("WIFE_BUSINESS_ITEMS_REMAIND_DAY", Least = 0)] public static int WIFE_BUSINESS_ITEMS_REMAIND_DAY;
    [Saved("WIFE_BUSINESS_ITEMS_HAVE_REWARDS")] public static bool WIFE_BUSINESS_ITEMS_HAVE_REWARDS;
    [Saved("WIFE_BUSINESS_LEVEL_PASS")] public static int[] WIFE_BUSINESS_LEVEL_PASS = new int[3];
    public static string WIFE_BUSINESS_PASS_STRING = "";

    private static int[,] FirstCostumes()
    {
        var owned = new int[brides, 8];
        for (var bride = 0; bride < brides; bride++)
            owned[bride, 0] = 1;
        return owned;
    }
}
