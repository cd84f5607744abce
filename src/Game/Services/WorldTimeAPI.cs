namespace CoreGame;

/// <summary>Asks the game's own server for its date, once a run. No rule of the game uses this date. It only marks the version in the
/// menu, so that support sees on a screenshot whether the player reaches the server.</summary>
public static class WorldTimeAPI
{
    private static Task? asked;
    private static DateTime? currentDate;

    public static bool IsTimeLoaded => currentDate != null;
    public static DateTime getCurrentDateNow() => currentDate ?? DateTime.MinValue;

    public static Task Start() => Service.WebApi.IsOutside ? asked ??= Fetch() : Task.CompletedTask;

    private static async Task Fetch()
    {
        var quitting = App.Quitting;
        quitting.Register(() => (asked, currentDate) = (null, null));
        if (await velkorServer.instance.GetServerTime() is { IsSuccess: true } time && !quitting.IsCancellationRequested)
            currentDate = time.Result;
    }
}
