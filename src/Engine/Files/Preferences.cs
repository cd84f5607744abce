/*
 * Holds settings as strings in memory and writes the whole set as JSON after each change that
 * alters something. The constructor takes the main file, or the backup when that yields nothing;
 * afterwards reads touch only memory. File errors and bad JSON are logged, and the program goes on
 * with the values it has.
 */
using System.Globalization;
using System.Text.Json;

namespace Tirovan.Engine;

/// <summary>Small settings that outlive the game's saves, such as language and volume.</summary>
public sealed class Preferences
{
    private const string FileName = "preferences.json", BackupName = "preferences.bak";
    private readonly UserFiles files;
    private readonly Dictionary<string, string> values;
    /// <summary>A damaged file never becomes the backup.</summary>
    private bool isWhole;

    public Preferences(UserFiles files)
    {
        this.files = files;
        var found = Read(FileName);
        isWhole = found != null;
        // With a damaged main file and a good backup, the backup's values are used and isWhole
        // stays false, so the next save leaves the backup alone.
        values = found ?? Read(BackupName) ?? [];
    }

    public bool Has(string key) => values.ContainsKey(key);
    public string Get(string key, string fallback = "") => values.GetValueOrDefault(key, fallback);
    /// <summary>
    /// A missing key and a text that is no whole number both end in the fallback.
    /// </summary>
    public int Get(string key, int fallback) =>
        int.TryParse(Get(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number) ? number : fallback;

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, string value)
    {
        // An equal value costs no write to the disk.
        if (values.TryGetValue(key, out var old) && old == value) return;
        values[key] = value;
        Save();
    }

    public void Remove(string key)
    {
        if (values.Remove(key)) Save();
    }

    private Dictionary<string, string>? Read(string name)
    {
        try
        {
            var read = files.ReadText(name) is { } text ? JsonSerializer.Deserialize<Dictionary<string, string?>>(text) : null;
            // Entries with a JSON null are dropped, so values holds no nulls.
            return read?.Where(entry => entry.Value != null).ToDictionary(entry => entry.Key, entry => entry.Value!);
        }
        catch (Exception e) when (e is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{name} cannot be read: {e.Message}");
            return null;
        }
    }

    private void Save()
    {
        try
        {
            files.WriteText(FileName, JsonSerializer.Serialize(values), isWhole ? BackupName : null);
            isWhole = true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"{FileName} cannot be written: {e.Message}");
        }
    }
}
