namespace CoreGame;

/// <summary>The player's apartment in the city and those he visits.</summary>
public static partial class GameData
{
    [Saved("LOCAL_APARTMENTS")] public static List<Apartment> localApartments = [];
    /// <summary>True while other players still see the room as it was before the last changes.</summary>
    [Saved("APARTMENT_UNSENT")] public static bool APARTMENT_UNSENT;
    /// <summary>True when the player has changed the furniture since the game was last saved.</summary>
    public static bool HasFurnished;
    /// <summary>The letters for which the player has already got his coupons, at the first reading.</summary>
    [Saved("APARTMENT_LETTERS_PAID")] public static List<string> APARTMENT_LETTERS_PAID = [];
    public const int APARTMENT_FRIEND_SLOT_MAX = 10;
    [Saved("ONLINE_APARTMENTS_REFERENCE")] public static List<ApartmentReference> onlineApartmentsReferences = [];
    /// <summary>The number of the room being visited.</summary>
    public static string Apartment_OthersRoomID = "";
    public static bool BUILD_MODE_STATE;

    public const int APARTMENT_INVENTORY_COUNT = 189;
    /// <summary>Pieces of each kind of furniture; a floor and a wallpaper come with the room.</summary>
    [Saved("APARTMENT_INVENTORY", Least = 0)]
    public static int[] APARTMENT_INVENTORY = [1, 0, 0, 0, 0, 0, 1, .. new int[APARTMENT_INVENTORY_COUNT - 7]];
    public const int APARTMENT_FURNITURE_LIMIT = 200;

    // Money and two kinds of token
    public static readonly int[] APARTMENT_BUILT_COST = [75000, 3, 1];
    public static readonly int[] APARTMENT_BUILT_COST_ITEM = [-1, (int)ItemEnum.friendshipToken, (int)ItemEnum.GoldenFriendshipToken];
    public const int APARTMENT_INCOME_BASE = 1500, MAX_APARTMENT_REVENUE_ITEM = 5;

    public const int APARTMENT_DAILY_MESSAGE_MAX = 5, READING_MESSAGE_COUPON_REWARD = 3;
    public static readonly Dictionary<reportReason, string> ReportReasonTypeNames =
        Enum.GetValues<reportReason>().ToDictionary(reason => reason, reason => $"tX_message_reason{(int)reason}");

    public static Dictionary<string, dayPart> LastUsedStudioRoom = new() { [""] = dayPart.none };
}
