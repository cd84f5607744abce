/*
 * Carries a trip's origin, speed and duration next to the destination scene, position and
 * direction, which go to the ReturnPacket base.
 */
namespace CoreGame;

/// <summary>A trip by car.</summary>
public sealed class travelingPacket(
    string originScene, string sceneToMoveTo, Vector2 position, Direction direction, float travelSpeed, int travelTime)
    : ReturnPacket(sceneToMoveTo, position, direction)
{
    public string[] loadingText = ["loading"];
    public string originScene = originScene;
    public float travelSpeed = travelSpeed;
    public int travelTime = travelTime;
}
