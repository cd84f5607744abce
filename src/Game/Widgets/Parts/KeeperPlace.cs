namespace CoreGame;

/// <summary>The place beside a window for the person who serves: on the lower edge of the picture, however tall that is.</summary>
public sealed class KeeperPlace(Vector2 atUsualHeight) : Widget
{
    protected override void Update() =>
        Position = atUsualHeight + new Vector2(0, App.Screen.Visible.Bottom + Screen.CanvasHeight / 2);
}
