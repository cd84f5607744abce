namespace CoreGame;

/// Steps back until a room is seen whole, whatever the window's shape. In a hall too large for that the camera follows the player.
public sealed class RoomFraming : Component
{
    /// From further away faces could not be told apart.
    private const float Farthest = 0.57f;

    public override void Created() => Frame();

    public override void Frame() =>
        Scene.Camera.Zoom = Math.Clamp(Scene.Camera.Size.Y / Scene.Camera.Bounds!.Value.Height / Camera.UnitSize, Farthest, 1);
}
