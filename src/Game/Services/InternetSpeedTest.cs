using System.Diagnostics;

namespace CoreGame;

/// <summary>Measures the connection with one small page, so that advertisements load only where they load quickly.</summary>
public static class InternetSpeedTest
{
    private const double PauseSeconds = 600;
    private static double? lastCheck;
    private static bool alreadySpeedCheck;

    /// <summary>Whole kibibytes a second; 0 after a failed measurement.
    /// Without a page to measure with, the connection counts as good enough.</summary>
    public static float downloadSpeed { get; private set; } = 1;

    /// <summary>Called when the player comes back to the menu: measures until it has worked once,
    /// and not more often than every ten minutes.</summary>
    public static async Task MeasureNowAndThen()
    {
        if (alreadySpeedCheck || App.Time.Seconds - lastCheck < PauseSeconds || !adTool.CheckForInternetConnection()) return;
        lastCheck = App.Time.Seconds;
        await StartInternetSpeedTest();
    }

    public static async Task StartInternetSpeedTest()
    {
        if (Settings.Get("speed_test_page") is not { } page) return;
        App.Quitting.Register(() => (downloadSpeed, lastCheck, alreadySpeedCheck) = (1, null, false));
        var watch = Stopwatch.StartNew();
        var reply = await Web.Get(page, 1);
        downloadSpeed = reply.IsSuccess ? Speed(reply.Result!.Length, watch.Elapsed) : 0;
        alreadySpeedCheck |= reply.IsSuccess;
        Log.Info($"Connection: {downloadSpeed:0.00} KiB/s {reply.Message}");
    }

    internal static float Speed(long bytes, TimeSpan time) => (float)(bytes / 1024 / Math.Max(time.TotalSeconds, 0.001));
}
