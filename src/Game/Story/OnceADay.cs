namespace CoreGame;

/// What happens at most once a day, by its name.
public static class OnceADay
{
    /// True for the first who asks today.
    public static bool IsFirst(string what)
    {
        if (GameData.DONE_TODAY.Contains(what)) return false;
        GameData.DONE_TODAY.Add(what);
        return true;
    }
}
