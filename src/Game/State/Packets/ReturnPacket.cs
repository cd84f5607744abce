namespace CoreGame;

/// Says where the player goes on when the next scene has done its part.
public abstract class ReturnPacket(string sceneToMoveTo = "", Vector2 playerPosition = default, Direction playerDirection = default)
    : IHandOver
{
    public string sceneToMoveTo = sceneToMoveTo;
    public Vector2 playerPosition = playerPosition;
    public Direction playerDirection = playerDirection;
    /// Told one after another on arrival.
    public string[]? thingsToAnnounce;
}
