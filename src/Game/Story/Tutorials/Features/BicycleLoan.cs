namespace CoreGame;

/// <summary>The bicycle that the player may try for some days.</summary>
internal static class BicycleLoan
{
    /// <summary>True while the player has the borrowed bicycle. Takes it back when its days are over.</summary>
    public static bool IsActive()
    {
        if (!GameData.BIKE_TRIAL_STATUS || !GameData.BIKE_TRIAL_VALID || GameData.BIKE_HAS_OWNED != 0
            || GameData.LAST_TIME_BIKE_RENTED is not [>= 0 and var day, >= 1 and var week]) return false;
        if (timeTool.DaysSince(day, week) < GameData.BIKE_TRIAL_DURATION_DAYS) return true;
        (GameData.BIKE_TRIAL_VALID, GameData.ABILITIES_DATA[(int)AbilityId.bicycle]) = (false, 0);
        if (GameData.currentVehicle == (int)AbilityId.bicycle) (GameData.currentVehicle, GameData.usingVehicle) = (0, false);
        Remark.Think("tX_bicycleGoneBack");
        return false;
    }
}
