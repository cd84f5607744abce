namespace CoreGame;

/// While the button is held the player follows the pointer, so that nobody has to click all the time.
public sealed class PointerSteering(Minigame game) : Component
{
    private bool isSteering;

    public override void Created() => Scene.Pressed += _ => isSteering = true;

    public override void Frame()
    {
        isSteering &= App.Input.PointerDown;
        if (isSteering && game.Stage.CanWalk) game.Player!.Entity.Get<PlayerSteering>()!.GoTo(Scene.Camera.ToWorld(App.Input.Pointer));
    }
}
