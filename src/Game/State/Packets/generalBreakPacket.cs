namespace CoreGame;

/// Sends the player through the intermission scene and on to the next place.
public sealed class generalBreakPacket : ReturnPacket
{
    public string originScene = "";
    public breakEnum breakMode;
    public object? passedData;
    /// Whether the next scene may begin with a cutscene.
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
