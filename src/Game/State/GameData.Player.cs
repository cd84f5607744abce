using static CoreGame.SaveKind;

namespace CoreGame;

/// <summary>The player: name, energy, prayer, washing, sleep.</summary>
public static partial class GameData
{
    // The main menu asks for the name before the new game begins
    [Saved("PLAYER_NAME"), Lasting] public static string playerName = "Ujang";
    /// <summary>The id of this game. It differs from those of all other games, also when the player has the same name.</summary>
    [Saved("LIFE_ID")] public static string LIFE_ID = "";
    /// <summary>The id of the present course of this game. A player who loads an earlier day and goes on begins a new course.</summary>
    [Saved("LIFE_COURSE")] public static string LIFE_COURSE = "";
    [Saved("SAVE_TITLE")] public static string saveTitle = "Untitled";
    /// <summary>The real date and time, in the sortable form.</summary>
    [Saved("SaveTime")] public static string SaveTime = "2020-03-12T15:44:04";
    /// <summary>True when the story has been played to its end in any saved game.</summary>
    [Saved("GAME_END", Global), Lasting] public static bool GAME_END;
    public static PlayerLogs PLAYER_LOGS = new();
    /// <summary>The sessions before this one.</summary>
    [Saved("PLAYER_LOGS_LIST")] public static List<PlayerLogs> PLAYER_LOGS_LIST = [];

    public const int maxEnergy = 100;
    [Saved("ENERGY", Today, Least = 0, Most = maxEnergy)] public static int energy = maxEnergy;

    [Saved("HAVEPRAYED", Today)] public static bool havePrayed;
    [Saved("LASTPRAYTIME", Today)] public static dayPart lastPrayTime = dayPart.none;
    /// <summary>[0] works left that a prayer for fortune blesses, [1] whether a prayer for friendship holds.</summary>
    [Saved("PRAYEREFFECTACTIVE", Today)] public static int[] prayerEffectActive = [0, 0];
    /// <summary>[0] extra money for each work, [1] extra friendship for each talk.</summary>
    [Saved("PRAYEREFFECTACTIVEREWARDS", Today)] public static int[] prayerEffectActiveRewards = [25, 3];

    public const int bathEnergyReward = 60, bathTimeCost = 60;
    [Saved("BATH_COUNT", Today, Least = 0)] public static int bathCount;
    [Saved("DONE_BATHDAY", Today)] public static bool doneBathTime;
    [Saved("LASTBATH_TIME", Today)] public static dayPart lastBathTime = dayPart.none;

    public const int toiletEnergyReward = 30, toiletTimeCost = 30;
    [Saved("TOILET_COUNT", Today, Least = 0)] public static int toiletCount;
    [Saved("DONE_TOILETDAY", Today)] public static bool doneToiletTime;
    [Saved("LAST_TOILET_TIME", Today)] public static dayPart lastToiletTime = dayPart.none;

    /// <summary>True when a fish has bitten today, so that the player comes home wet. His wife then speaks of a fresh catch.</summary>
    [Saved("HAS_FISHED", Today)] public static bool hasFished;

    // How the player fell asleep, since the next morning depends on it
    [Saved("IS_WAKEUP_SLEEPLESS")] public static bool IS_WAKEUP_SLEEPLESS;
    [Saved("IS_WAKEUP_TIRED")] public static bool IS_WAKEUP_TIRED;
    [Saved("IS_FORCEDTOSLEEP")] public static bool IS_FORCEDTOSLEEP;
    public static bool lateWarningIssued;
}
