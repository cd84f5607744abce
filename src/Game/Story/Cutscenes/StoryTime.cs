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

    /// <summary>On an evening to which a story has led, nobody speaks of presents.</summary>
    public static void LeaveInPeace() => GameData.presentIsWaiting = false;
}
