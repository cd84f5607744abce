namespace CoreGame;

/// <summary>Opening hours. A place without any is always open.</summary>
public sealed partial class NPCScheduleLibrary
{
    private static readonly Dictionary<string, buildingSchedule> hours = [];

    /// <summary>The opening hours of a place; null when it has none. The name is that of the scene behind the door, or of the
    /// stall.</summary>
    public static buildingSchedule? GetHours(string placeName) => hours.GetValueOrDefault(placeName);

    public static bool checkIsPlaceClosed(string placeName)
    {
        if (GetHours(placeName) is not { } place) return false;
        var opens = timeTool.convertHourMinutetoTime((int)place.openingHour, (int)place.openingMinute);
        var closes = timeTool.convertHourMinutetoTime((int)place.closingHour, (int)place.closingMinute);
        return GameData.currentTime < opens || GameData.currentTime > closes || checkIsPlaceClosedThisDay(placeName, GameData.DAY);
    }

    /// <summary>True when the place is closed on this day of the week; -1 stands for today.</summary>
    public static bool checkIsPlaceClosedThisDay(string placeName, int dayChecked) =>
        GetHours(placeName) is { } place && place.notOpenOnDay.Contains((dayEnum)(dayChecked == -1 ? GameData.DAY : dayChecked))
        && !IsOpenForTheMarried(place.scene);

    public static string ConvertPopupNameToShopName(shopLocation shopPopupName) => shopPopupName switch
    {
        shopLocation.buyBangunan => "inside_tokoBangunan",
        shopLocation.buyGanormal => "inside_warunggaknormal",
        shopLocation.buyKakilima => "outdoorStoreKakiLima",
        shopLocation.buyTatang => "outdoorStorePakTatang",
        shopLocation.buyTokobuku => "inside_tokoBuku",
        shopLocation.buyIndomarket or shopLocation.buyJoysteak or shopLocation.buyKeefsi or shopLocation.buyKlinik or shopLocation.buyMekdi
            or shopLocation.buyOmegamart or shopLocation.buyWarnet or shopLocation.buyWarung
            => "inside_" + shopPopupName.ToString()["buy".Length..].ToLowerInvariant(),
        _ => "general",
    };

    private static bool IsOpenForTheMarried(sceneName place) => place == sceneName.inside_gym && GameData.MARRIED > 0;
}
