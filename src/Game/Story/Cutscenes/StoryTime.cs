namespace CoreGame;

/// The hours that a story takes.
public static class StoryTime
{
    /// The clock goes on, never back.
    public static void PassUntil(int time)
    {
        GameData.currentTime = Math.Max(GameData.currentTime, time);
        LeaveInPeace();
    }

    /// On an evening to which a story has led, nobody speaks of presents.
    public static void LeaveInPeace() => GameData.presentIsWaiting = false;
}
