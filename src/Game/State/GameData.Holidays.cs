namespace CoreGame;

/// <summary>Holidays of the real calendar and their stories.</summary>
public static partial class GameData
{
    /// <summary>The year in which each BigEventTypeName was last celebrated.</summary>
    [Saved("BIGEVENT")] public static int[] BIGEVENT = new int[(int)BigEventTypeName.IndependenceDay + 1];
    public static BigEventTypeName currentEnteringEvent = BigEventTypeName.None;

    /// <summary>How many goats the player has to catch for a reward.</summary>
    public const int GOATS_TO_CATCH = 3;

    public const int LUNAR_EVENT_LENGTH = 10, IDUL_ADHA_2025_EVENT_LENGTH = 8;
    [Saved("LUNAR_EVENT")] public static int[] LUNAR_EVENT = new int[LUNAR_EVENT_LENGTH];
    /// <summary>The year in which the player was last consoled for a festival that he had missed.</summary>
    [Saved("LUNAR_CONSOLED")] public static int lunarConsoledYear;
    /// <summary>The real time of the last lion dance; one a day.</summary>
    [Saved("LAST_TIME_MINIGAME_LUNAR")] public static string LAST_TIME_MINIGAME_LUNAR = "";
    [Saved("IDUL_ADHA_2025_EVENT")] public static int[] IDUL_ADHA_2025_EVENT = new int[IDUL_ADHA_2025_EVENT_LENGTH];
    public static readonly int[] IdulAdha2025_MinigameReward = [(int)ItemEnum.kwitansiPembelianKurban_questonly];
    public static int idulAdhaMinigameScore;
    /// <summary>The year of the last feast that the orphans gave. The town's own feast is noted in `BIGEVENT`.</summary>
    [Saved("ORPHANS_FEAST_YEAR")] public static int orphansFeastYear;
    /// <summary>True while the player is at the children's feast and has not left it yet.</summary>
    public static bool orphansOweThanks;
    [Saved("LAST_KURBAN_REWARD_DATE")] public static string lastKurbanRewardDate = "";

    [Saved("HAS_TAKJIL_GIVEN_TODAY")] public static bool hasTakjilGivenToday;
    public const int CANDIED_FRUIT_BUY_LIMIT = 3, CANDIED_FRUIT_CUP_TARGET = 30, CANDIED_FRUIT_MONEY_REWARD = 150;
    [Saved("CANDIED_FRUITS_OWNED", Least = 0)] public static int CANDIED_FRUITS_OWNED;
    [Saved("LAST_PLAYER_GET_CANDIED_FRUITS_DATE")] public static string LAST_PLAYER_GET_CANDIED_FRUITS_DATE = "";
    [Saved("PLAYER_GET_CANDIED_FRUITS_BUSINESS")] public static bool PLAYER_GET_CANDIED_FRUITS_BUSINESS;
    [Saved("PLAYER_GET_CANDIED_FRUITS_DAILY")] public static bool PLAYER_GET_CANDIED_FRUITS_DAILY;

    [Saved("RECEIVED_SANTA_GIFT")] public static bool RECEIVED_SANTA_GIFT;
    [Saved("PLAY_INDEPENDENCE_GAMES_TODAY")] public static bool PlayIndependenceGamesToday;
}
