using static CoreGame.SaveKind;

namespace CoreGame;

/// <summary>Settings of the player and the program.</summary>
public static partial class GameData
{
    [Saved("Language_Key", Global), Saved("language", Preference), Lasting] public static int language = (int)languageCode.Indonesia;
    [Saved("SOUND_STATE"), Saved("SOUND_STATE", Preference), Lasting] public static bool SOUND_STATE = true;
    [Saved("MUSIC_STATE"), Saved("MUSIC_STATE", Preference), Lasting] public static bool MUSIC_STATE = true;
    [Saved("TILTSENSOR_ON"), Lasting] public static bool TILTSENSOR_ON = true;
    [Saved("LANDSCAPE_ORIENTATION", Preference), Lasting] public static bool LANDSCAPE_ORIENTATION;
    /// <summary>Whether pictures from the net may be kept on this computer.</summary>
    [Saved("DOWNLOAD_TO_LOCAL_STATE", Preference), Lasting] public static int DOWNLOAD_TO_LOCAL_STATE;
    [Saved("AUTO_SAVE_STATE", Preference), Lasting] public static int AutoSaveEnabled = 1;
    /// <summary>False while the player is asked whether he wants to save before a scene or mini-game of the story.</summary>
    [Saved("MINIGAME_SAVE_CONFIRM_STATE")] public static bool MINIGAME_SAVE_CONFIRM_STATE = true;

    [Saved("GameVersion", Global), Lasting] public static string GameVersion = "1";
    [Saved("EngineVersion", Global), Lasting] public static string EngineVersion = "1";
    [Saved("DeviceID", Global), Lasting] public static string DeviceID = "";
}
