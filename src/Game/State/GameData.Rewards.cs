using static CoreGame.SaveKind;

namespace CoreGame;

/// <summary>Rewards for coming back, prizes, gift codes, and what coupons buy beside goods.</summary>
public static partial class GameData
{
    [Saved("LOGIN_REWARD_DAY", Least = 0, Most = 14)] public static int loginRewardsDay;
    [Saved("LAST_LOGIN_REWARD_DATE")] public static string lastLoginRewardDate = "";
    public const int DAILY_REWARD_COUPON_PRICE = 40;
    /// <summary>True from the reminder of the daily present until the phone has shown where the present is.</summary>
    [Saved("TUTORIAL_DAILY_REWARD")] public static bool TUTORIAL_DAILY_REWARD;
    /// <summary>True when the player has seen today's present but has not taken it yet.</summary>
    public static bool presentIsWaiting;
    [Saved("HAVEREWARDEDADTODAY", Today)] public static bool haveRewardedAdToday;
    [Saved("HAVEREWARDEDADWORKTODAY", Today)] public static bool haveRewardedAdWorkToday;

    /// <summary>True when the player has used a code that does not come from a partner. Each player can use only one of those.</summary>
    [Saved("TOKEN_CLAIM_STATE")] public static bool TOKEN_CLAIM_STATE;
    public static bool tokenClaimNotSavedDetected;
    /// <summary>The rewards that can be taken only once and that this game has got: for codes, and for mentors and students.</summary>
    [Saved("CLAIMS_PAID")] public static List<string> CLAIMS_PAID = [];

    [Saved("MINIGAME_SHOOTER_POINT", Least = 0)] public static int MINIGAME_SHOOTER_POINT;
    /// <summary>The prize week to which the points and the claims belong.</summary>
    [Saved("MINIGAME_SHOOTER_WEEK")] public static string MINIGAME_SHOOTER_WEEK = "";
    [Saved("CLAIMABLE_PRIZE")] public static bool[] claimablePrize = new bool[5];
    [Saved("CLAIMED_PRIZE")] public static bool[] claimedPrize = new bool[5];
    public const int PriceHint_HiddenObject = 10;

    // Mentors of the referral program
    public static readonly int[] MentorXPRequired = [24, 99, 199, 349, 499, 10000];
    public const int MentorMaxLevel = 5;
    public static readonly int[] MentorXPEarn = [5, 10, 15, 20, 25, 10000];
}
