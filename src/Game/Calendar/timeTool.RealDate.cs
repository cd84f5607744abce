using System.Net.Http.Json;

namespace CoreGame;

public static partial class timeTool
{
    private const float LongestWait = 3.5f;

    /// The date of the server in the setting "date_server", else the computer's. Always answers; obtained is false when a
    /// server is set and gave no date in time.
    public static async Task<(bool obtained, DateTime date)> getCurrentTime(CancellationToken token = default)
    {
        if (Settings.Get("date_server") is not { } address) return (true, App.Clock.Now);

        var reply = await Wait.AtMost(AskServer(address, token), LongestWait, null);
        return reply is { } date ? (true, date) : (false, App.Clock.Now);
    }

    private static async Task<DateTime?> AskServer(string address, CancellationToken token)
    {
        using var client = new HttpClient();
        if (Settings.Get("database_key") is { } key) client.DefaultRequestHeaders.Add("api-key", key);
        var reply = await client.GetFromJsonAsync<Dictionary<string, int>>(address, token);
        return reply is null
            ? null
            : new(reply["Year"], reply["Month"], reply["Day"], reply["Hour"], reply["Minute"], reply["Second"]);
    }
}
