using System.Globalization;

namespace Tirovan.Engine;

/// One log file for each start of the program; warnings and errors also go to the console.
public static class Log
{
    private static readonly Lock gate = new();
    private static StreamWriter? file;
    private static bool quiet;

    /// Every line as it is written, for tests and the developers' tools.
    public static event Action<string>? Written;

    internal static void Open(UserFiles files, bool beQuiet)
    {
        lock (gate)
        {
            quiet = beQuiet;
            file?.Dispose();
            file = null;
            try
            {
                Directory.CreateDirectory(files.Folder);
                var stream = new FileStream(files.PathOf("log.txt"), FileMode.Create, FileAccess.Write, FileShare.ReadWrite);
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
    public static void Error(string text, Exception? e = null) => Write("ERROR ", e == null ? text : $"{text}: {e}", true);

    private static void Write(string level, string text, bool show)
    {
        lock (gate)
        {
            file?.WriteLine($"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {level}{text}");
            if (show && !quiet) Console.Error.WriteLine(text);
        }
        Written?.Invoke(text);
    }
}
