namespace CoreGame;

/// <summary>The hours that a story takes.</summary>
public static class StoryTime
{
    /// <summary>The clock goes on, never back.</summary>
    public static void PassUntil(int time)
    {
        GameData.currentTime = Math.Max(GameData.currentTime, time);
        LeaveInPeace();
    }

    /// <summary>A day that a story takes ends in its evening, however late it began.</summary>
    public static void SkipToEvening() => PassUntil(Math.Min(GameData.currentTime + 14 * 60, 23 * 60));

    /// <summary>On an evening to which a story has led, nobody speaks of presents.</summary>
    public static void LeaveInPeace() => GameData.presentIsWaiting = false;
}
