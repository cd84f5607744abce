/*
 * Measures from the start of the process until area01 is open, so anything run earlier in the same
 * process would count too.
 */
using System.Diagnostics;

namespace Tirovan.Tools;

internal static class FirstFrame
{
    public static void Measure()
    {
        using var host = Stage.Open("area01");
        var since = DateTime.Now - Process.GetCurrentProcess().StartTime;
        Report.Line("first frame of area01 after start", since.TotalMilliseconds, "ms", atMost: 1500);
    }
}
