namespace CoreGame;

/// <summary>The wife's business, which she opens from Monday to Friday.</summary>
internal static class WifeShop
{
    public static bool IsOpen => GameData.WIFEROOM_COMPLETE && GameData.WIFEROOM_TYPE != -1 && GameData.DAY <= (int)dayEnum.Friday
        && !gameBase.IsWifeKidnapped();

    /// <summary>The income of a whole day, as things are now; 0 while the business is closed or has no power.</summary>
    public static int IncomeNow => IsOpen && GameData.utilityBillIsPaid
        ? GameData.WifeRoomIncomeBase[(wifeBusinessRoom)GameData.WIFEROOM_TYPE][GameData.WIFEROOM_LEVEL] : 0;
}
