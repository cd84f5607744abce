namespace CoreGame;

/// What one scene leaves for the next.
public static partial class GameData
{
    // The packet that starts a game lies here while everything else is put back
    [Lasting] public static IHandOver? passedData;
    public static IHandOver? minigameData;
    public static List<popupPacket> popupQueue = [];

    // Each has a place of its own, so that none can push another out of passedData
    /// The way through the intermission scene that a closing popup takes.
    public static generalBreakPacket? adBreak;
    /// What a tutorial waits for the player to use.
    public static tutorialPacket? tutorialTarget;
    /// Quests that came during a cutscene; the next scene tells of them.
    public static List<object> questsToAnnounce = [];
    /// The flags of a story that wait for their cutscene to begin.
    public static Dictionary<string, Action?> marksOfCutscenes = [];
    /// Runs once, when the conversation ends.
    public static Action? afterConversation;

    /// The bad ending has come, and the menu can offer to live its week once more.
    [Lasting] public static bool hasLostWeek;

    public static string sceneToMoveTo = "";
    public static Vector2 playerPosition;
    public static Direction playerDirection;

    public static string moveBackSceneAfterSave = "";
    public static Vector2 moveBackLocationAfterSave;
    [Saved("MOVEBACK_CUTSCENE_AFTER_SAVE")] public static string MOVEBACK_CUTSCENE_AFTER_SAVE = "";
    /// Where a loaded game goes on.
    [Saved("CACHED_MOVEBACK_SCENE")] public static string cachedLastSceneSaved = "";
    public static bool TutorialSepedaNextScene;
}
