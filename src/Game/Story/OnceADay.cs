namespace CoreGame;

/// <summary>What happens at most once a day, by its name.</summary>
public static class OnceADay
{
    /// <summary>True the first time that this is asked on a day.</summary>
    public static bool IsFirst(string what)
    {
        if (GameData.DONE_TODAY.Contains(what)) return false;
        GameData.DONE_TODAY.Add(what);
        return true;
    }
}
