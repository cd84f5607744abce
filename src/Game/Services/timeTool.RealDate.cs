using System.Text.Json;

namespace CoreGame;

public static partial class timeTool
{
    private const float longestWait = 3.5f;

    /// <summary>True when a server can tell the date. The stand-in inside the game only knows the computer's own clock.</summary>
    internal static bool HasDateServer => Service.Database.IsOutside || Settings.Get("date_server") != null;

    /// <summary>The date of the server in the setting "date_server" or of the database, otherwise the computer's. `obtained` is false
    /// when there is a server but it gave no date in time.</summary>
    public static async Task<(bool obtained, DateTime date)> getCurrentTime(CancellationToken token = default)
    {
        if (!HasDateServer) return (true, App.Clock.Now);
        try
        {
            var reply = await Web.Get(MongoHelper.GETDATE_FUNCTION_URL, longestWait, MongoHelper.APIKEY).WaitAsync(token);
            if (reply.IsSuccess) return (true, ReadDate(reply.Result!));
            Log.Warn($"Error [{reply.ErrorCode}] While Sending: {reply.Message}");
        }
        catch (OperationCanceledException e)
        {
            Log.Warn($"Task get server time was canceled due to overtime : {e.Message}");
        }
        catch (Exception e) when (e is JsonException or KeyNotFoundException or ArgumentOutOfRangeException)
        {
            Log.Warn($"Get current time Error {e.Message}");
        }
        return (false, App.Clock.Now);
    }

    /// <summary>Gets the date that holidays and daily rewards follow.</summary>
    public static async Task FetchRealDate()
    {
        var quitting = App.Quitting;
        var (known, date) = await getCurrentTime();
        quitting.ThrowIfCancellationRequested();
        // Without a server the two dates come from the same clock, and would still differ a little
        if (HasDateServer) RealDate.Take(known, date);
        else RealDate.Forget();
    }

    private static DateTime ReadDate(byte[] json)
    {
        var date = JsonSerializer.Deserialize(json, TextJson.Default.DictionaryStringInt32) ?? [];
        return new(date["Year"], date["Month"], date["Day"], date["Hour"], date["Minute"], date["Second"]);
    }
}
