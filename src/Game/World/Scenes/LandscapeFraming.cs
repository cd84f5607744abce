namespace CoreGame;

/// <summary>Moves the camera back to show the houses behind a street, but never so far that the land ends inside the window.</summary>
public sealed class LandscapeFraming(float zoom) : Component
{
    /// <summary>Houses and trees rise above the place where they stand, so more is worth seeing above the player than below him.</summary>
    private static readonly Vector2 lookAhead = new(0, 2.2f);

    public override void Created()
    {
        Scene.Camera.TargetOffset = lookAhead;
        Frame();
    }

    public override void Frame()
    {
        var filling = Scene.Camera.Size / Scene.Camera.Bounds!.Value.Size / Camera.UnitSize;
        Scene.Camera.Zoom = Math.Max(zoom, Math.Min(Math.Max(filling.X, filling.Y), 1));
    }
}
