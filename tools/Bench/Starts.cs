using System.Diagnostics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tools;

/// <summary>Measures what happens only once in a program.
/// It starts a new program for each measurement and counts the time from its call.</summary>
internal static class Starts
{
    private const int Runs = 5;

    public static void Measure()
    {
        Report.Line("first frame of the logo after start", Middle("intro"), "ms", atMost: 1500);
        Report.Line("first frame of area01 after start", Middle("area01"), "ms", atMost: 1500);
        Report.Line("all content libraries after start", Middle("content"), "ms", atMost: 1500);
    }

    /// <summary>Runs in the new program: does the work, and prints its name when it is done.</summary>
    public static void Play(string what)
    {
        using var host = what == "content" ? LoadContent() : Stage.Open(what);
        Console.WriteLine(what);
    }

    private static HeadlessHost LoadContent()
    {
        var host = Stage.Empty();
        for (var loading = ContentLibraries.LoadAll(); !loading.IsCompleted;) host.Frame();
        return ContentLibraries.AreReady ? host : throw new InvalidDataException(string.Join(", ", ContentLibraries.Failed));
    }

    private static double Middle(string what) => Enumerable.Range(0, Runs).Select(_ => Time(what)).Order().ElementAt(Runs / 2);

    private static double Time(string what)
    {
        var start = Stopwatch.GetTimestamp();
        using var program = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [what]) { RedirectStandardOutput = true })!;
        if (program.StandardOutput.ReadLine() != what) throw new InvalidOperationException($"The start of {what} has failed");
        var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        program.WaitForExit();
        return time;
    }
}
