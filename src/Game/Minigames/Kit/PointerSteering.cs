namespace CoreGame;

/// While the button is held the player follows the pointer, so that nobody has to click all the time.
public sealed class PointerSteering(Minigame game) : Component
{
    private bool isSteering;

    /// Whoever clicks on somebody wants to go up to him, not to the place behind him.
    public override void Created() => Scene.Pressed += place => isSteering = game.Stage.Aim.ThingAt(place) == null;

    public override void Frame()
    {
        isSteering &= App.Input.PointerDown;
        if (isSteering && game.Stage.CanWalk) game.Player!.Entity.Get<PlayerSteering>()!.GoTo(Scene.Camera.ToWorld(App.Input.Pointer));
    }
}
