namespace CoreGame;

/// <summary>Shows a scene that is only a picture. A landscape fills the window whatever its shape; a room is shown whole.</summary>
public sealed class WholePicture(bool isRoom) : Component
{
    public override void Frame()
    {
        if (Scene.Camera.Bounds is not { } picture) return;
        var window = Scene.Camera.Size;
        var (across, down) = (window.X / picture.Width, window.Y / picture.Height);
        Scene.Camera.Zoom = (isRoom ? Math.Min(across, down) : Math.Max(across, down)) / Camera.UnitSize;
        Scene.Camera.Position = picture.Center;
    }
}
