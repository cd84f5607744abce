namespace CoreGame;

/// <summary>Where whoever serves stands beside a window: on the lower edge of the picture, however tall that is.</summary>
public sealed class KeeperPlace(Vector2 atUsualHeight) : Widget
{
    protected override void Update() =>
        Position = atUsualHeight + new Vector2(0, App.Screen.Visible.Bottom + Screen.CanvasHeight / 2);
}
