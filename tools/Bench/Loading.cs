/*
 * Times the loading of all content libraries while the scene goes on, so the frames played until
 * it is completed count in the figure.
 */
using System.Diagnostics;
using CoreGame;

namespace Tirovan.Tools;

internal static class Loading
{
    public static void Measure()
    {
        using var host = Stage.Open("breakScene");
        var start = Stopwatch.GetTimestamp();
        var loading = ContentLibraries.LoadAll();
        while (!loading.IsCompleted) host.Frame();
        Report.Line("all content libraries", Stopwatch.GetElapsedTime(start).TotalMilliseconds, "ms", atMost: 1500);
    }
}
