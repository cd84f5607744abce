namespace CoreGame;

/// <summary>Sends the player through the intermission scene and on to the next place.</summary>
public sealed class generalBreakPacket : ReturnPacket
{
    /// <summary>The value of `originScene` when the player arrives by a ride that he has ordered on his phone.</summary>
    public const string Ride = "ride";

    public string originScene = "";
    public breakEnum breakMode;
    public object? passedData;
    /// <summary>True when the next scene may begin with a cutscene.</summary>
    public bool checkCutscene = true;

    public generalBreakPacket(string sceneToMoveTo, Vector2 playerPosition, Direction playerDirection, breakEnum mode,
        string[]? announcements)
        : base(sceneToMoveTo, playerPosition, playerDirection) => (breakMode, thingsToAnnounce) = (mode, announcements);

    public generalBreakPacket(string originScene, string sceneToMoveTo, Vector2 playerPosition, Direction playerDirection,
        breakEnum mode, string[]? announcements)
        : this(sceneToMoveTo, playerPosition, playerDirection, mode, announcements) => this.originScene = originScene;

    public generalBreakPacket(object? passedData, string originScene, string sceneToMoveTo, Vector2 playerPosition,
        Direction playerDirection, breakEnum mode, string[]? announcements)
        : this(originScene, sceneToMoveTo, playerPosition, playerDirection, mode, announcements) => this.passedData = passedData;
}
