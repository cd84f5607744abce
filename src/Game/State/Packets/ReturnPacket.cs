namespace CoreGame;

/// <summary>Says where the player goes on when the next scene has done its part.</summary>
public abstract class ReturnPacket(string sceneToMoveTo = "", Vector2 playerPosition = default, Direction playerDirection = default)
    : IHandOver
{
    public string sceneToMoveTo = sceneToMoveTo;
    public Vector2 playerPosition = playerPosition;
    public Direction playerDirection = playerDirection;
    /// <summary>Told one after another on arrival.</summary>
    public string[]? thingsToAnnounce;
}
