namespace CoreGame;

/// <summary>Starts remote configuration and crash reports, once a run. Before that both are null, and no events are sent.</summary>
public static class VelkorFirebase
{
    public static RemoteConfigHandler? RemoteConfig { get; private set; }
    public static CrashlyticsHandler? Crashlytics { get; private set; }

    /// <summary>False when the configuration could not be fetched: the defaults hold then, and events and reports go on.</summary>
    public static async Task<bool> InitializeAsync(string userId)
    {
        var (config, reports) = (RemoteConfig, Crashlytics) = (new RemoteConfigHandler(), new CrashlyticsHandler(userId));
        AppDomain.CurrentDomain.UnhandledException += ReportCrash;
        Log.Written += reports.Log;
        Log.ErrorWritten += reports.ReportOnce;
        App.Quitting.Register(() =>
        {
            AppDomain.CurrentDomain.UnhandledException -= ReportCrash;
            Log.Written -= reports.Log;
            Log.ErrorWritten -= reports.ReportOnce;
            (RemoteConfig, Crashlytics) = (null, null);
        });
        return await config.InitializeAsync();

        void ReportCrash(object sender, UnhandledExceptionEventArgs crash) => reports.ReportFatal(crash.ExceptionObject);
    }
}
