namespace CoreGame;

/// Small rules that scenes and popups ask for.
public static partial class DataLoader
{
    private const int BedTime = 26 * 60, LongestHistory = 30;

    /// Two in the morning, or no strength left.
    public static bool checkForcedSleep() => GameData.currentTime >= BedTime || GameData.energy < 1;

    /// A prayer counts for its part of the day.
    public static void checkPrayer() => GameData.havePrayed &= GameData.lastPrayTime == GameData.daypart;

    public static void checkBath()
    {
        GameData.doneBathTime &= GameData.lastBathTime == GameData.daypart;
        GameData.doneToiletTime &= GameData.lastToiletTime == GameData.daypart;
    }

    public static int GetPlantCountByID(int plantID) => plantLibrary.instance.plantSlotList.Count(slot =>
        slot is { potType: >= 0, potCondition: > 0, plantCondition: > 0 } && slot.plantID == plantID);

    /// During Ramadan each real day brings new candied fruits.
    public static bool ResetCandiedFruits()
    {
        if (!timeTool.isOnRamadhan()) return false;
        if (DailyRewardManager.fixingDateTime(GameData.LAST_PLAYER_GET_CANDIED_FRUITS_DATE) >= RealDate.Now.Date) return false;
        GameData.CANDIED_FRUITS_OWNED = 0;
        return true;
    }

    /// Remembers what coupons were spent on, the newest first.
    public static void usingCouponTracking(int qty, CurrencyType currency, string details) =>
        GameData.USING_COUPON_HISTORY = [$"{qty}|||{currency}|||{details}", .. GameData.USING_COUPON_HISTORY.Take(LongestHistory - 1)];

    /// At every start of a game and every morning.
    public static void initializeDailyFunction()
    {
        NPCDataLibrary.setNPCBirthDayNotif();
        QuestManager.checkCurrentGuidanceQuest();
        showDailyRewards();
        ResetCandiedFruits();
    }

    private static void showDailyRewards() => Wait.Run(DailyRewardManager.QueueWhenDue);
}
