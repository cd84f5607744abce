using System.Text.Json;

namespace CoreGame;

public static partial class timeTool
{
    private const float longestWait = 3.5f;

    /// The date of the server in the setting "date_server", else the computer's. Always answers; obtained is false when a
    /// server is set and gave no date in time.
    public static async Task<(bool obtained, DateTime date)> getCurrentTime()
    {
        if (Settings.Get("date_server") is not { } address) return (true, App.Clock.Now);

        var reply = await Web.Get(address, longestWait, Settings.Get("database_key"));
        var problem = reply.Message;
        if (reply.IsSuccess)
            try
            {
                var date = JsonSerializer.Deserialize(reply.Result, TextJson.Default.DictionaryStringInt32)!;
                return (true, new(date["Year"], date["Month"], date["Day"], date["Hour"], date["Minute"], date["Second"]));
            }
            catch (Exception e) when (e is JsonException or KeyNotFoundException or ArgumentOutOfRangeException)
            {
                problem = e.Message;
            }
        Log.Warn($"The date server gave no date: {problem}");
        return (false, App.Clock.Now);
    }
}
