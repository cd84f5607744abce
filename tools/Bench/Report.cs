/*
 * Prints measurements in aligned columns and times a piece of work by the wall clock.
 */
using System.Diagnostics;
using System.Globalization;

namespace Tirovan.Tools;

internal static class Report
{
    public static void Line(string what, double value, string unit, double? atMost = null)
    {
        // The unrounded value is compared: 50 against a limit of 50 passes, 50.004 prints as 50.00
        // and MISSED.
        var limit = atMost is { } most
            ? string.Create(CultureInfo.InvariantCulture, $"   (at most {most:0.##} {unit}{(value > most ? ", MISSED" : "")})")
            : "";
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{what,-46} {value,9:0.00} {unit}{limit}"));
    }

    /// <summary>The time that the work takes, in milliseconds.</summary>
    public static double Time(Action work)
    {
        var start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
