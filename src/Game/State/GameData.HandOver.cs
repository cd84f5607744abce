namespace CoreGame;

/// <summary>What one scene leaves for the next.</summary>
public static partial class GameData
{
    // The packet that starts a game has to stay when all other values are reset
    [Lasting] public static IHandOver? passedData;
    public static IHandOver? minigameData;
    public static List<popupPacket> popupQueue = [];

    // These have fields of their own, so that none can replace another in passedData
    /// <summary>The way through the intermission scene that begins when a popup closes; null when there is none.</summary>
    public static generalBreakPacket? adBreak;
    /// <summary>What a tutorial waits for the player to use.</summary>
    public static tutorialPacket? tutorialTarget;
    /// <summary>Quests that came during a cutscene; the next scene tells of them.</summary>
    public static List<object> questsToAnnounce = [];
    /// <summary>Short texts that appear over the player's head as soon as he is visible.</summary>
    public static List<string> untoldNews = [];
    /// <summary>The flags of a story that wait for their cutscene to begin.</summary>
    public static Dictionary<string, Action?> marksOfCutscenes = [];
    /// <summary>The popup that the player has left to look something up on his phone. It opens again when he puts the phone away, unless he
    /// has opened another one.</summary>
    public static popupPacket? workLeft;
    /// <summary>Runs once, when the conversation ends.</summary>
    public static Action? afterConversation;

    public static string sceneToMoveTo = "";
    public static Vector2 playerPosition;
    public static Direction playerDirection;

    /// <summary>Null when the player wakes up at home after saving.</summary>
    public static AfterSave? afterSave;
    // Saved games keep `afterSave` as two values. The scene is read first
    [Saved("CACHED_MOVEBACK_SCENE")]
    public static string cachedLastSceneSaved
    {
        get => afterSave?.Scene ?? "";
        set => afterSave = value.Length == 0 ? null : new(value);
    }
    [Saved("MOVEBACK_CUTSCENE_AFTER_SAVE")]
    public static string MOVEBACK_CUTSCENE_AFTER_SAVE
    {
        get => afterSave?.Story ?? "";
        set => afterSave = afterSave == null ? null : afterSave with { Story = value };
    }
    public static bool TutorialSepedaNextScene;
}

/// <summary>Where the player goes on once he has saved, and the story that begins there.</summary>
public sealed record AfterSave(string Scene, Vector2 Position = default, string Story = "");
