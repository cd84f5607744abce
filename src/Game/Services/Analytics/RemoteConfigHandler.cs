using System.Globalization;
using System.Text.Json;

namespace CoreGame;

/// <summary>Values that can be changed on the server. They are fetched once and stay the same until the program ends.</summary>
public sealed class RemoteConfigHandler
{
    private Dictionary<string, string> values = [];

    internal async Task<bool> InitializeAsync()
    {
        var reply = await OutsideServices.Analytics.FetchConfig();
        if (reply.IsFail) Log.Warn($"The remote configuration is not known: {reply.Message}");
        values = reply.Result ?? [];
        return reply.IsSuccess;
    }

    public string GetString(string configId, string usual) => values.GetValueOrDefault(configId, usual);
    public int GetInt(string configId, int usual) => unchecked((int)GetLong(configId, usual));
    public bool GetBool(string configId, bool usual) => bool.TryParse(GetString(configId, ""), out var value) ? value : usual;
    public long GetLong(string configId, long usual) =>
        long.TryParse(GetString(configId, ""), CultureInfo.InvariantCulture, out var value) ? value : usual;

    /// <summary>A value that is a record; null when the key is missing or the value is no such record.</summary>
    public T? GetObject<T>(string configId) where T : class
    {
        try
        {
            return values.TryGetValue(configId, out var text) ? JsonSerializer.Deserialize<T>(text) : null;
        }
        catch (JsonException e)
        {
            Log.Warn($"{configId}: {e.Message}");
            return null;
        }
    }
}

/// <summary>The advertisement unit for one place in the game, as the configuration gives it.</summary>
public readonly record struct AdsUnit(string? placement, bool active, string? ad_unit_id)
{
    /// <summary>The id of the unit; null when it is not in use.</summary>
    public string? Id => active && !string.IsNullOrEmpty(ad_unit_id) ? ad_unit_id : null;
}

/// <summary>A list of units, of which only the first one counts.</summary>
public sealed record AdsConfig(AdsUnit[]? admob_ads)
{
    public AdsUnit Unit => admob_ads is [{ active: true } first, ..] ? first : default;
}

/// <summary>Models of computers that get no advertisements from the network.</summary>
public sealed record AnrDevice(bool active, string?[]? models);
