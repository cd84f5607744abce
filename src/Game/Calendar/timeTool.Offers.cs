/*
 * Compares the real date with a noted claim date or a fixed start to decide whether a reward or
 * offer is open; both checks say no while RealDate.IsKnown is false.
 */
namespace CoreGame;

/// <summary>Rewards and offers that come back or end by the real date.</summary>
public static partial class timeTool
{
    private static readonly TimeSpan kurbanPause = TimeSpan.FromDays(1);
    private static readonly TimeSpan honeymoonOffer = TimeSpan.FromDays(14);

    /// <summary>
    /// An unreadable or future claim date reads as 60 days ago, so the reward is open then.
    /// </summary>
    public static bool checkValidKurbanReward() =>
        RealDate.IsKnown && RealDate.Now - ReadDay(GameData.lastKurbanRewardDate) > kurbanPause;

    public static string getTimeBeforeKurbanClaim() =>
        ReadDay(GameData.lastKurbanRewardDate) + kurbanPause - RealDate.Now is var left && left > TimeSpan.Zero
            ? $"{TextLibrary.showText("tX_timeBeforeDailyRewardClaim")} {(int)left.TotalHours:D2}:{left:mm\\:ss}"
            : "";

    public static bool IsValidFreeHoneymoon() =>
        RealDate.IsKnown
        && RealDate.Now >= GameData.HONEYMOON_FREE_TIME
        && RealDate.Now <= GameData.HONEYMOON_FREE_TIME + honeymoonOffer;
}
