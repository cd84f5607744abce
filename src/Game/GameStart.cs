namespace CoreGame;

/// Puts the game on the engine and opens its first scene.
public static class GameStart
{
    public static void Begin(string? scene = null)
    {
        SceneBuilder.Install();
        App.Scenes.Load(scene ?? "area01");
    }
}
