using static CoreGame.SaveKind;

namespace CoreGame;

/// <summary>From the wish for a baby to the schoolchild.</summary>
public static partial class GameData
{
    [Saved("WIFE_WANTTOHAVEBABY")] public static bool WIFE_WANTTOHAVEBABY;
    /// <summary>Days since the wedding, as long as the wife does not wish for a baby yet.</summary>
    [Saved("WIFE_WANTTOHAVEBABYALERTTOPLAYERCOUNT")] public static int WIFE_WANTTOHAVEBABYALERTTOPLAYERCOUNT;
    public const int wifeWantToHaveBabyAlertToPlayerMaxDay = 3;
    /// <summary>Crib, shelf and toy box.</summary>
    [Saved("BABY_ROOMREQLEVEL", AsRecords = true, Least = 0)] public static int[] BABY_ROOMREQLEVEL = new int[3];
    public static readonly int[] babyRoomReqMaxLevel = [3, 5, 8];
    [Saved("QUEST_BABYROOM_QUESTCOMPLETEDCOUNT", Least = 0)] public static int QUEST_BABYROOM_QUESTCOMPLETEDCOUNT;

    [Saved("WIFE_PREGNANTLEVEL", Least = 0, Most = wifeMaxPregnantLevel)] public static int WIFE_PREGNANTLEVEL;
    public const int wifeMaxPregnantLevel = 100, wifePregnantEnergyAccuireAmount = 5;
    [Saved("WIFE_PREGNANTQUESTSEED")] public static int WIFE_PREGNANTQUESTSEED;
    [Saved("QUEST_NGIDAM_QUESTCOMPLETEDCOUNT", Least = 0)] public static int QUEST_NGIDAM_QUESTCOMPLETEDCOUNT;

    [Saved("WIFE_HASBABY")] public static bool WIFE_HASBABY;
    [Saved("BABY_NAME")] public static string BABY_NAME = "";
    /// <summary>A genderEnum.</summary>
    [Saved("BABY_GENDER", Least = -1, Most = (int)genderEnum.male)] public static int BABY_GENDER = -1;

    [Saved("CHILD_GROWTHLEVEL", Least = 0, Most = MAXCHILD_GROWTHLEVEL)] public static int CHILD_GROWTHLEVEL;
    public const int CHILD_GROWTHLEVEL_acquireAmount = 4, MAXCHILD_GROWTHLEVEL = 100;
    /// <summary>The growth at which each stage begins.</summary>
    public const int ChildtoddlerLevel = 11, ChildsmallLevel = 51, ChildbigLevel = 100;
    [Saved("CHILDROOM_COMPLETE")] public static bool CHILDROOM_COMPLETE;

    // Treasure hunt, fishing, gardening. 1: the toy's plan is there, 2: the toy is built
    [Saved("CHILD_ABILITY", Least = 0)] public static int[] CHILD_ABILITY = new int[3];
    [Saved("TOMORROW_CHILD_ABILITY", Least = 0)] public static int[] TOMORROW_CHILD_ABILITY = new int[3];
    [Saved("TODAY_CHILD_ABILITY", Today, Least = 0)] public static int[] TODAY_CHILD_ABILITY = new int[3];
    /// <summary>Plants that the child has looked after this morning.</summary>
    [Saved("CHILD_PLANTCARECOUNT", Today, Least = 0)] public static int child_plantCareCount;

    [Saved("CHILD_RECEIVED_GIFT_TODAY", Today)] public static bool CHILD_RECEIVED_GIFT_TODAY;
    public static bool CHILD_FOLLOW_STATUS;
    [Saved("CHILD_LATE_COMPLAIN_STATUS")] public static bool CHILD_LATE_COMPLAIN_STATUS;
    public static bool CHILD_LATE_COMPLAIN_NOTICE;

    [Saved("CHILD_SCHOOL_STATUS")] public static bool CHILD_SCHOOL_STATUS;
    /// <summary>Older saved games have no score; their child then gets the highest one.</summary>
    [Saved("CHILD_SCHOOL_SCORE", Missing = 100, Least = 0, Most = 100)] public static int CHILD_SCHOOL_SCORE = 60;
    /// <summary>Lowest, middle and highest score.</summary>
    public static readonly int[] CHILD_SCHOOL_SCORING_BASE = [0, 50, 100];
    /// <summary>The points for a small and for a great matter at school.</summary>
    public static readonly int[] CHILD_SCHOOL_QUEST_SCORING_BASE = [10, 20];
    public const int CHILD_SCHOOL_BILLS = 1500;
    /// <summary>Days from one school quest to the next.</summary>
    public const int CHILD_SCHOOL_GET_QUEST_DAY = 3;
    /// <summary>The day and the week of the last school quest.</summary>
    [Saved("CHILD_SCHOOL_QUEST_LAST_GIVEN")] public static int[] CHILD_SCHOOL_QUEST_LAST_GIVEN = [0, 0];
    [Saved("CHILD_SCHOOL_QUEST_DELIVERY_STATUS")] public static bool CHILD_SCHOOL_QUEST_DELIVERY_STATUS;
    [Saved("CHILDDELIVEREDTOSCHOOL")] public static bool childDeliveredToSchool;
    public static bool CHILD_SCHOOL_QUEST_HOMEWORK_FORCE_SAVE;
    [Saved("CHILD_SKIPPING_SCHOOL_STATUS")] public static bool CHILD_SKIPPING_SCHOOL_STATUS;
    public static bool CHILD_SKIPPING_SCHOOL_NOTICE;
}
