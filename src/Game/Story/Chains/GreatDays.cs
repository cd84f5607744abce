namespace CoreGame;

/// <summary>Great days keep clear of each other: whatever a story has in mind asks here every morning,
/// and waits for the next free day.</summary>
internal static class GreatDays
{
    public static bool IsTodayFree => !Chain.IsSceneWaiting && (GameData.DAY != (int)dayEnum.Sunday || Dates.ThisSunday == null);
}
