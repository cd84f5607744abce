namespace CoreGame;

/// <summary>Follows the climber up and down, with more to be seen above him than below.</summary>
public sealed class panjatPinangcamera(panjatPinangPlayer playerPos, float offset) : Component
{
    public override void LateFrame() => Scene.Camera.Position = Scene.Camera.InBounds(new(0, playerPos.Height + offset));
}
