namespace CoreGame;

/// Small rules that scenes and popups ask for.
public static partial class DataLoader
{
    /// The night is being reckoned up; whatever wants to be seen waits in the queue.
    public static bool isOnDayStartFunction { get; internal set; }

    /// Two in the morning, or no strength left.
    public static bool checkForcedSleep() => GameData.currentTime >= timeTool.DayEnds || GameData.energy < 1;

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
        if (timeTool.ReadDay(GameData.LAST_PLAYER_GET_CANDIED_FRUITS_DATE) >= RealDate.Now.Date) return false;
        GameData.CANDIED_FRUITS_OWNED = 0;
        return true;
    }

    public static bool isBachelorette(NPCAlias resident) => NPCDataLibrary.CanBeCourted(resident);
    public static bool isBachelorette(NPCData resident) => NPCDataLibrary.CanBeCourted(resident.alias);

    public static void showMoneyHasLimitNotif() => GameData.TellOfMoneyLimit();
}
