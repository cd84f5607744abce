namespace CoreGame;

/// Sends the player through the intermission scene and on to the next place.
public sealed class generalBreakPacket(
    string sceneToMoveTo, Vector2 playerPosition, Direction playerDirection, breakEnum breakMode, string[]? thingsToAnnounce)
{
    public string originScene = "";
    public string sceneToMoveTo = sceneToMoveTo;
    public Vector2 playerPosition = playerPosition;
    public Direction playerDirection = playerDirection;
    public breakEnum breakMode = breakMode;
    public string[]? thingsToAnnounce = thingsToAnnounce;
    public object? passedData;
    public bool checkCutscene = true;

    public generalBreakPacket(string originScene, string sceneToMoveTo, Vector2 playerPosition, Direction playerDirection,
        breakEnum breakMode, string[]? thingsToAnnounce)
        : this(sceneToMoveTo, playerPosition, playerDirection, breakMode, thingsToAnnounce) =>
        this.originScene = originScene;

    public generalBreakPacket(object? passedData, string originScene, string sceneToMoveTo, Vector2 playerPosition,
        Direction playerDirection, breakEnum breakMode, string[]? thingsToAnnounce)
        : this(originScene, sceneToMoveTo, playerPosition, playerDirection, breakMode, thingsToAnnounce) =>
        this.passedData = passedData;
}
