namespace CoreGame;

/// Reports what went wrong, with the last notes that led there.
public sealed class CrashlyticsHandler(string userId)
{
    private const int NotesKept = 50;
    private readonly System.Collections.Concurrent.ConcurrentQueue<string> notes = [];

    public void Log(string message)
    {
        if (!string.IsNullOrWhiteSpace(message)) notes.Enqueue(message);
        if (notes.Count > NotesKept) notes.TryDequeue(out _);
    }

    public void Log(Exception e) => Wait.Run(() => Report(e, isFatal: false));

    /// The program is going down, so the report gets a moment on a thread of its own.
    internal void ReportFatal(object sender, UnhandledExceptionEventArgs crash) =>
        Task.Run(() => Report(crash.ExceptionObject, isFatal: true)).Wait(TimeSpan.FromSeconds(2));

    private Task Report(object fault, bool isFatal) =>
        OutsideServices.Analytics.Report(userId, string.Join('\n', [.. notes, fault.ToString()]), isFatal);
}
