using System.Globalization;

namespace Tirovan.Engine;

/// <summary>One log file for each start of the program, beside that of the start before;
/// warnings and errors also go to the console.</summary>
public static class Log
{
    private static readonly Lock gate = new();
    private static StreamWriter? file;
    /// <summary>When each error last came, in milliseconds.</summary>
    private static readonly Dictionary<string, long> lastErrors = [];
    private static bool quiet;

    /// <summary>Every line as it is written, for tests and the developers' tools.</summary>
    public static event Action<string>? Written;
    /// <summary>Like `Written`, but only for errors.</summary>
    public static event Action<string>? ErrorWritten;

    internal static void Open(UserFiles files, bool beQuiet)
    {
        lock (gate)
        {
            quiet = beQuiet;
            lastErrors.Clear();
            Close();
            try
            {
                Directory.CreateDirectory(files.Folder);
                // After a crash the old log is still there when the game is started once more
                if (files.Exists("log.txt")) files.Move("log.txt", "log-before.txt");
                var stream = new FileStream(files.PathOf("log.txt"), FileMode.Create, FileAccess.Write, FileShare.ReadWrite, bufferSize: 0);
                file = new(stream) { AutoFlush = true };
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Console.Error.WriteLine($"No log file: {e.Message}");
            }
        }
    }

    public static void Info(string text) => Write("      ", text, false);
    public static void Warn(string text) => Write("WARN  ", text, true);

    /// <summary>Logs an error. A damaged or missing file needs only its message; all other errors are logged with their stack trace. An
    /// error that comes again and again is logged once.</summary>
    public static void Error(string text, Exception? e = null)
    {
        if (e != null) text += e is InvalidDataException or FileNotFoundException ? $": {e.Message}" : $": {e}";
        if (e != null && IsRepeated(text)) return;
        Write("ERROR ", text, true);
        ErrorWritten?.Invoke(text);
    }

    private static bool IsRepeated(string error)
    {
        const int pause = 60_000;
        lock (gate)
        {
            var now = Environment.TickCount64;
            var isRepeated = lastErrors.TryGetValue(error, out var last) && now - last < pause;
            lastErrors[error] = now;
            return isRepeated;
        }
    }

    /// <summary>Runs work that must not stop other work: an error in it is only logged.</summary>
    public static void Try(Action work, string? failure = null)
    {
        try
        {
            work();
        }
        catch (Exception e)
        {
            Error(failure ?? $"{work.Method.DeclaringType?.Name}.{work.Method.Name} failed", e);
        }
    }

    private static void Write(string level, string text, bool show)
    {
        lock (gate)
        {
            try
            {
                if (show && !quiet) Console.Error.WriteLine(text);
                file?.WriteLine($"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {level}{text}");
            }
            catch (IOException)
            {
                // A full disk ends the log, not the game
                Close();
            }
        }
        Written?.Invoke(text);
    }

    /// <summary>Every line is flushed as it is written, so only the stream is left to close.</summary>
    private static void Close()
    {
        file?.BaseStream.Dispose();
        file = null;
    }
}
