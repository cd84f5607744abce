using System.Text.Json;

namespace Tirovan.Engine;

/// <summary>Addresses and keys of outside services. The program contains none: they come from settings.json in the data folder
/// or from environment variables that start with TIROVAN_.</summary>
public static class Settings
{
    private const string FileName = "settings.json";
    private static readonly Lock gate = new();
    private static (string Path, DateTime Written, long Length) known;
    private static Dictionary<string, string> values = [];
    private static bool isDamaged;

    /// <summary>True when the settings file exists but cannot be read.</summary>
    public static bool AreDamaged
    {
        get
        {
            Read();
            return isDamaged;
        }
    }

    public static string? Get(string name)
    {
        if (Environment.GetEnvironmentVariable("TIROVAN_" + name.ToUpperInvariant()) is { Length: > 0 } set)
            return set;
        return Read().GetValueOrDefault(name);
    }

    /// <summary>The file is read again when it has changed.</summary>
    private static Dictionary<string, string> Read()
    {
        using var _ = gate.EnterScope();
        var file = new FileInfo(App.Files.PathOf(FileName));
        var now = (file.FullName, file.LastWriteTimeUtc, file.Exists ? file.Length : -1);
        if (known == now) return values;
        known = now;
        try
        {
            values = App.Files.ReadText(FileName) is { } text ? JsonSerializer.Deserialize<Dictionary<string, string>>(text) ?? [] : [];
            isDamaged = false;
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{FileName} cannot be read: {e.Message}");
            (values, isDamaged) = ([], true);
            // Another program may have the file open for a moment, so it is read again the next time
            if (e is IOException) known = default;
        }
        return values;
    }
}
