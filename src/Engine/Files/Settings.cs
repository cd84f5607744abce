using System.Text.Json;

namespace Tirovan.Engine;

/// Addresses and keys of outside services. The program contains none: they come from settings.json in the data folder
/// or from environment variables that start with TIROVAN_.
public static class Settings
{
    public static string? Get(string name)
    {
        if (Environment.GetEnvironmentVariable("TIROVAN_" + name.ToUpperInvariant()) is { Length: > 0 } set)
            return set;
        try
        {
            return App.Files.ReadText("settings.json") is { } text
                ? JsonSerializer.Deserialize<Dictionary<string, string>>(text)?.GetValueOrDefault(name)
                : null;
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warn($"settings.json cannot be read: {e.Message}");
            return null;
        }
    }
}
