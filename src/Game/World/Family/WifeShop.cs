namespace CoreGame;

/// <summary>The wife's business, which she opens from Monday to Friday.</summary>
internal static class WifeShop
{
    public static bool IsOpen => GameData.WIFEROOM_COMPLETE && GameData.WIFEROOM_TYPE != -1 && GameData.DAY <= (int)dayEnum.Friday
        && !gameBase.IsWifeKidnapped();

    /// <summary>What a whole day brings, as things are. Without power and water nothing can be done.</summary>
    public static int IncomeNow => IsOpen && GameData.utilityBillIsPaid
        ? GameData.WifeRoomIncomeBase[(wifeBusinessRoom)GameData.WIFEROOM_TYPE][GameData.WIFEROOM_LEVEL] : 0;
}
