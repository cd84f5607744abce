namespace CoreGame;

/// <summary>An activity that takes a while and is not shown.</summary>
internal static class Pause
{
    /// <summary>Lets the time pass in the intermission scene. Then the player is back where he stood, and reads what it has
    /// brought.</summary>
    public static void Take(gameBase scene, breakEnum mode, int minutes, params string[] news)
    {
        GameData.currentTime += minutes;
        GameData.passedData = new generalBreakPacket(scene.GetSceneName(), scene.PlayerPlace, Direction.front, mode, news);
        scene.instantlyGoToScene(nameof(sceneName.breakScene));
    }
}
