namespace CoreGame;

/// <summary>What one scene leaves for the next.</summary>
public static partial class GameData
{
    // The packet that starts a game lies here while everything else is put back
    [Lasting] public static IHandOver? passedData;
    public static IHandOver? minigameData;
    public static List<popupPacket> popupQueue = [];

    // Each has a place of its own, so that none can push another out of passedData
    /// <summary>The way through the intermission scene that a closing popup takes.</summary>
    public static generalBreakPacket? adBreak;
    /// <summary>What a tutorial waits for the player to use.</summary>
    public static tutorialPacket? tutorialTarget;
    /// <summary>Quests that came during a cutscene; the next scene tells of them.</summary>
    public static List<object> questsToAnnounce = [];
    /// <summary>Short texts that the player sees over his head as soon as he can be seen.</summary>
    public static List<string> untoldNews = [];
    /// <summary>The flags of a story that wait for their cutscene to begin.</summary>
    public static Dictionary<string, Action?> marksOfCutscenes = [];
    /// <summary>What the player has left to look something up. It comes back when he puts the phone away, unless he has begun
    /// something else.</summary>
    public static popupPacket? workLeft;
    /// <summary>Runs once, when the conversation ends.</summary>
    public static Action? afterConversation;

    /// <summary>The bad ending has come, and the menu can offer to live its week once more.</summary>
    [Lasting] public static bool hasLostWeek;

    public static string sceneToMoveTo = "";
    public static Vector2 playerPosition;
    public static Direction playerDirection;

    public static string moveBackSceneAfterSave = "";
    public static Vector2 moveBackLocationAfterSave;
    [Saved("MOVEBACK_CUTSCENE_AFTER_SAVE")] public static string MOVEBACK_CUTSCENE_AFTER_SAVE = "";
    /// <summary>Where a loaded game goes on.</summary>
    [Saved("CACHED_MOVEBACK_SCENE")] public static string cachedLastSceneSaved = "";
    public static bool TutorialSepedaNextScene;
}
