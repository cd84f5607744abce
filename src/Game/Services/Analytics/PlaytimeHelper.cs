namespace CoreGame;

/// <summary>The whole seconds that the game has run on this computer. They are added up whenever an event is sent.</summary>
public static class PlaytimeHelper
{
    private const string Key = "analytics_playTime";
    private static double playTimeCheckpoint;

    public static int getPlaytime() => App.Preferences.Get(Key, 0);
    public static void resetPlaytimeCheckpoint() => playTimeCheckpoint = 0;

    public static void checkpointPlaytime()
    {
        var seconds = (int)(App.Time.Seconds - playTimeCheckpoint);
        playTimeCheckpoint = App.Time.Seconds;
        if (seconds > 0) App.Preferences.Set(Key, getPlaytime() + seconds);
    }
}
