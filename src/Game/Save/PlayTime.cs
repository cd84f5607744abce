namespace CoreGame;

/// <summary>Who has played the game, with which version and for how many seconds.</summary>
internal static class PlayTime
{
    private static double countedTo;

    public static void Begin() => countedTo = App.Time.Seconds;

    public static void Note()
    {
        var (logs, user) = (GameData.PLAYER_LOGS_LIST, SYSTEM.User.ID);
        var log = logs.Find(log => log.GoogleId == user && log.FacebookId == FBHelper.myFbId);
        if (log == null)
        {
            var last = logs.MaxBy(log => log.SequenceId);
            log = new()
            {
                SequenceId = (last?.SequenceId ?? 0) + 1, PlayerGameSession = last?.PlayerGameSession ?? 0,
                GoogleId = user, FacebookId = FBHelper.myFbId,
            };
            logs.Add(log);
        }
        // Count whole seconds only; the rest is counted next time
        var seconds = Math.Max(0, (long)(App.Time.Seconds - countedTo));
        countedTo = Math.Min(countedTo + seconds, App.Time.Seconds);
        log.PlayerGameSession += seconds;
        (log.AppVersion, log.CurrentDateTick) = (GameManager.Version, RealDate.Now.Ticks);
        GameData.PLAYER_LOGS = log;
    }
}
