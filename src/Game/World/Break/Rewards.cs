/*
 * Credits the time and the goods of a rewarded ad to the game's data, guarded by a flag in the
 * packet itself.
 */
using CoreGame;
using static CoreGame.rewardedAdPacket;

namespace breakScene;

/// <summary>Pays the reward for a watched commercial.</summary>
internal static class Rewards
{
    /// <summary>Pays each packet only once.</summary>
    public static void Pay(rewardedAdPacket ad)
    {
        if (ad.isRewarded) return;
        ad.isRewarded = true;
        GameData.currentTime += ad.timeNeeded;
        if (ad.type == Coupons) GameData.coupon += ad.amount;
        else if (ad.type == Energy) GameData.energy = Math.Min(GameData.energy + ad.amount, GameData.maxEnergy);
        else if (ad.type == Money) GameData.Earn(ad.amount);
        // The |= keeps a mark that an earlier reward has set, whatever type this one is.
        GameData.haveRewardedAdToday |= ad.type is Coupons or Energy;
        GameData.haveRewardedAdWorkToday |= ad.type == Money;
    }
}
