namespace CoreGame;

/// <summary>Small rules that scenes and popups ask for.</summary>
public static partial class DataLoader
{
    /// <summary>True while the game applies what the night has changed. New popups wait in the queue meanwhile.</summary>
    public static bool isOnDayStartFunction { get; internal set; }

    /// <summary>True when the player must sleep: at two in the morning, or without energy.</summary>
    public static bool checkForcedSleep() => GameData.currentTime >= timeTool.DayEnds || GameData.energy < 1;

    /// <summary>Forgets the last prayer when another part of the day has begun.</summary>
    public static void checkPrayer() => GameData.havePrayed &= GameData.lastPrayTime == GameData.daypart;

    public static void checkBath()
    {
        GameData.doneBathTime &= GameData.lastBathTime == GameData.daypart;
        GameData.doneToiletTime &= GameData.lastToiletTime == GameData.daypart;
    }

    public static int GetPlantCountByID(int plantID) => plantLibrary.instance.plantSlotList.Count(slot =>
        slot is { potType: >= 0, potCondition: > 0, plantCondition: > 0 } && slot.plantID == plantID);

    /// <summary>Resets the candied fruits on each new real day of Ramadan. Returns false when nothing was reset.</summary>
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
