namespace CoreGame;

/// <summary>Moves the clock for the stories.</summary>
public static class StoryTime
{
    /// <summary>Moves the clock forward to `time`, but never back.</summary>
    public static void PassUntil(int time)
    {
        GameData.currentTime = Math.Max(GameData.currentTime, time);
        LeaveInPeace();
    }

    /// <summary>A day that a story takes ends in its evening, however late it began.</summary>
    public static void SkipToEvening() => PassUntil(Math.Min(GameData.currentTime + 14 * 60, 23 * 60));

    /// <summary>Cancels the reminder of the day's present, which would disturb the evening of a story.</summary>
    public static void LeaveInPeace() => GameData.presentIsWaiting = false;
}
