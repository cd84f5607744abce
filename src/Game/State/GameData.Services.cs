namespace CoreGame;

/// <summary>What the outside services are doing. All of it belongs to the program, not to a game.</summary>
public static partial class GameData
{
    public static string serverKey => Settings.Get(nameof(serverKey)) ?? "";
    public static string appID => Settings.Get(nameof(appID)) ?? "";
    /// <summary>The player's id at the save service.</summary>
    [Lasting] public static string Username = "";
    [Lasting] public static bool analyticsIsInitialized;

    // For developers: other ids at the save service, and a town fit for filming
    [Lasting] public static bool isTesting;
    [Lasting] public static string userOverride = "";
    [Lasting] public static string userFBOverride = "";
    /// <summary>True for developers who film the game: nothing opens by itself then.</summary>
    [Lasting] public static bool isMakingPromotional;

    public const int offlineSlotToCheck = 10, onlineSlotToCheck = 10;
    [Lasting] public static int offlineSaveToUse = -1;
    [Lasting] public static int onlineSaveToUse = -1;
    [Lasting] public static bool connectingToServers;
    /// <summary>Online slots that have answered; the next three say how.</summary>
    [Lasting] public static int connectionAttempt;
    [Lasting] public static int serverResponseCountSuccess;
    [Lasting] public static int serverResponseCountConnectionFail;
    [Lasting] public static int serverResponseCountServerFail;

    // Versions of the texts that come with the program
    public const string jsonCutSceneVersion = "1.0.1", jsonCGSceneVersion = "1.0.1", jsonConversationVersion = "1.0.1";
    public const string jsonNPCDataVersion = "1.0.1", jsonPetDataVersion = "1.0.1";
    public const string jsonTextLibraryVersion = "1.0.2", jsonResourceVersion = "1.0.2", jsonDevicePerformaceVersion = "1.0.2";

    [Lasting] public static adProfileEnum currentAdProfile = adProfileEnum.allAds;
    /// <summary>Seconds before a commercial can be closed.</summary>
    public const float LocalAdsDelayTime = 3, LocalAdsRewardedDelayTime = 10;
    [Lasting] public static int commercialCount;
    [Lasting] public static int commercialToShowCount;
}
