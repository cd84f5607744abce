using System.Collections.Concurrent;

namespace CoreGame;

/// <summary>Reports faults, with the last lines of the log before them.</summary>
public sealed class CrashlyticsHandler(string userId)
{
    private const int NotesKept = 50;
    private readonly ConcurrentQueue<string> notes = [];
    private readonly ConcurrentDictionary<string, bool> reported = [];

    public void Log(string message)
    {
        if (!string.IsNullOrWhiteSpace(message)) notes.Enqueue(message);
        if (notes.Count > NotesKept) notes.TryDequeue(out _);
    }

    public void Log(Exception e) => ReportOnce($"{e}");

    /// <summary>Reports a fault only once, because some faults come back in every frame.</summary>
    internal void ReportOnce(string fault)
    {
        if (reported.TryAdd(fault, true)) _ = Report(fault, isFatal: false);
    }

    /// <summary>Reports the fault that ends the program. It waits for the report, but not longer than two seconds.</summary>
    internal void ReportFatal(object fault) => Task.Run(() => Report($"{fault}", isFatal: true)).Wait(TimeSpan.FromSeconds(2));

    private Task Report(string fault, bool isFatal) =>
        OutsideServices.Analytics.Report(userId, string.Join('\n', [.. notes.Where(note => note != fault), fault]), isFatal);
}
