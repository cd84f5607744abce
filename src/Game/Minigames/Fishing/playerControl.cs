namespace CoreGame;

/// <summary>Steers the ring by the walking keys or after the pointer, whichever was used last. Both move it equally fast.</summary>
public sealed class playerControl(Fishing_CrossHair crosshair)
{
    private const float FullPushFrom = 0.35f;
    private Vector2 pointer = App.Input.Pointer;
    private bool followsPointer;

    public Vector2 Read()
    {
        var (input, keys) = (App.Input, App.Input.Direction);
        followsPointer = keys == Vector2.Zero && (followsPointer || input.Pointer != pointer || input.PointerDown);
        pointer = input.Pointer;
        if (!followsPointer) return new(Math.Sign(keys.X), Math.Sign(keys.Y));
        var way = crosshair.Scene.Camera.ToWorld(pointer) - crosshair.Coasts;
        return way / Math.Max(FullPushFrom, Math.Max(Math.Abs(way.X), Math.Abs(way.Y)));
    }
}
