namespace CoreGame;

/// Ways out of the scene.
public sealed partial class gameBase
{
    public void GoToScene(string scene, Vector2 position, Direction playerDirection)
    {
        _popupmanager.CloseCurrentPopup(true);
        instantlyGoToScene(scene, position, playerDirection);
    }

    /// The position 0, 0 leaves the place to the next scene.
    public void instantlyGoToScene(string scene, Vector2 position, Direction playerDirection)
    {
        App.Tweens.CancelAll();
        if (position != Vector2.Zero) GameData.playerPosition = position;
        GameData.playerDirection = playerDirection;
        App.Scenes.Load(scene);
    }
}
