namespace CoreGame;

/// Shows a scene that is a picture: all of it, and nothing beside it whatever shape the window has.
public sealed class WholePicture : Component
{
    public override void Frame()
    {
        if (Scene.Camera.Bounds is not { } picture) return;
        var window = App.Screen.Visible;
        Scene.Camera.Zoom = Math.Max(window.Width / picture.Width, window.Height / picture.Height) / Camera.UnitSize;
        Scene.Camera.Position = picture.Center;
    }
}
