namespace CoreGame;

/// <summary>Friendship and courtship. Tables for each bride are in the order of WifeAlias.</summary>
public static partial class GameData
{
    private static int residents => PlacesFor<NPCAlias>.Count;

    /// <summary>The residents who can be courted from the start of their stories.</summary>
    public static readonly int[] m_bachelorettes = [0, 1, 2, 3, 22, 23, 24, 27, 28, 29, 30, 31];

    /// <summary>The experience at which a friendship reaches the next level.</summary>
    public static readonly int[] m_requiredXP = [9, 59, 149, 299, 499, 899, 1499, 200000];
    public const int maxNormalNPCLevel = 3, maxRelationshipLevel = 5, maxWifeRelationshipLevel = 7;

    public static readonly cutsceneTitleEnum[] heart1EventOwner = EventsNamed("{0}HeartEvent1");
    public static readonly cutsceneTitleEnum[] heart2EventOwner = EventsNamed("{0}HeartEvent2");
    public static readonly cutsceneTitleEnum[] heart3EventOwner = EventsNamed("{0}HeartEvent3");
    public static readonly cutsceneTitleEnum[] heart4EventOwner = EventsNamed("{0}HeartEvent4");
    public static readonly cutsceneTitleEnum[] secondDateEventOwner = EventsNamed("SecondDate{0}");

    public static int SECOND_DATE_QUEST_Length => brides;
    [Saved("SECOND_DATE_QUEST_STATUS")] public static int[] SECOND_DATE_QUEST_STATUS = new int[SECOND_DATE_QUEST_Length];
    public static bool secondDatePlayerHasAsnwer;
    public static int currentSecondDateOwnerTalk = -1;
    /// <summary>The partners who meet when the player has had several second dates, by WifeAlias; true once one is in the
    /// cutscene.</summary>
    public static Dictionary<int, bool> currentSpawnSecondDateNPC = new() { [0] = false };

    [Saved("IS_TEH_IMAS_BECOME_BACHELOR")] public static bool IS_TEH_IMAS_BECOME_BACHELOR;
    /// <summary>The three gifts for Teh Imas while she mourns.</summary>
    [Saved("TEH_IMAS_GRIEVING_GIFT_OWNED")] public static int[] TEH_IMAS_GRIEVING_GIFT_OWNED = new int[3];
    [Saved("IS_JULIA_BECOME_BACHELOR")] public static bool IS_JULIA_BECOME_BACHELOR;
    [Saved("JULIA_UNKNOWN_LETTER_STATE")] public static bool JULIA_UNKNOWN_LETTER_STATE;
    public const int JULIA_HEARTQUESTSTATUS_MAX = 10;
    [Saved("JULIA_HEARTQUESTSTATUS")] public static int[] JULIA_HEARTQUESTSTATUS = new int[JULIA_HEARTQUESTSTATUS_MAX];

    /// <summary>The everyday talks that the player has heard, the latest last.</summary>
    [Saved("HEARD_TALKS")] public static List<string> HEARD_TALKS = [];

    /// <summary>The last week in which a morning began with a neighbour at the door, or with a sound from the street.</summary>
    [Saved("MORNING_CALL_WEEK")] public static int MORNING_CALL_WEEK;

    /// <summary>On which day each resident has greeted last, and how often.</summary>
    [Saved("GREETED")] public static Dictionary<NPCAlias, (int Day, int Times)> GREETED = [];
    /// <summary>The day on which each event of `TownNews` became known; 0 before.</summary>
    [Saved("NEWS_SINCE")] public static List<int> NEWS_SINCE = [];

    /// <summary>True for friends whose birthday it is, until the player has looked at them in the phone, by NPCAlias.</summary>
    public static Dictionary<int, bool> listBirthDayNPCStatus = Enumerable.Range(0, residents).ToDictionary(who => who, _ => false);
    public static NPCAlias NPCReceiveBirthdayGift = NPCAlias.none;
    /// <summary>The presents that friends give when the player's wedding cools the friendship.</summary>
    public static Dictionary<NPCAlias, ItemEnum> downgradeNPCHeartRewards = [];
    /// <summary>True when the player has used the first hint about gifts, which is free.</summary>
    [Saved("PLAYER_HINT_FIRST_TIME")] public static bool PLAYER_HINT_FIRST_TIME;

    public static int unlistedQuestsLength => PlacesFor<extraNPCQuests>.Count;
    [Saved("UNLISTEDEXTRANPCQUESTS")] public static int[] unlistedExtraNPCQuests = new int[unlistedQuestsLength];
    public static int unlistedDailyQuestsLength => PlacesFor<extraNPCDailyQuests>.Count;
    [Saved("UNLISTEDEXTRANPCDAILYQUESTS")] public static int[] unlistedExtraNPCDailyQuests = new int[unlistedDailyQuestsLength];
    [Saved("QUEST_DAILY_QUESTCOMPLETEDCOUNT", Least = 0)] public static int QUEST_DAILY_QUESTCOMPLETEDCOUNT;

    private static cutsceneTitleEnum[] EventsNamed(string name) =>
    [
        .. Enumerable.Range(0, brides)
            .Select(bride => Enum.Parse<cutsceneTitleEnum>(string.Format(null, name, (WifeAlias)bride))),
    ];
}
