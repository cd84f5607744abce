/*
 * Fetches the remote configuration and posts events and crash reports as JSON. FetchConfig hands
 * failures to its caller as results, while Send starts its post without awaiting it. Send and
 * Report share Post, which looks for an outside server at each call.
 */
using System.Text.Json;

namespace CoreGame;

/// <summary>Events, crash reports and the remote configuration. Unless the setting "analytics_service" names a server, events stay in
/// the game's own log and nothing leaves the computer.</summary>
public sealed class AnalyticsService : IAnalytics
{
    private const float Limit = 5;

    public async Task<AsyncResult<Dictionary<string, string>>> FetchConfig()
    {
        // Success with no entries, so that a missing server does not look like a failure.
        if (!Service.Analytics.IsOutside) return AsyncResult<Dictionary<string, string>>.Success([]);
        var reply = await Web.Get(Service.Analytics.At("/config"), Limit);
        if (reply.IsFail) return AsyncResult<Dictionary<string, string>>.Fail(reply.Message, reply.ErrorCode);
        try
        {
            var values = JsonSerializer.Deserialize<Dictionary<string, JsonElement>>(reply.Result!) ?? [];
            // Values that are not strings become text too: 5 gives "5", true gives "True", and a
            // nested object gives its JSON.
            return AsyncResult<Dictionary<string, string>>.Success(values.ToDictionary(pair => pair.Key, pair => pair.Value.ToString()));
        }
        catch (JsonException e)
        {
            return AsyncResult<Dictionary<string, string>>.Fail(e.Message, ErrorCode.ServerFailure);
        }
    }

    public void Send(string name, params (string Name, object Value)[] parameters)
    {
        Log.Info($"{name} {string.Join(", ", parameters.Select(p => $"{p.Name}={p.Value}"))}");
        // Names must differ within one call, because ToDictionary throws on a duplicate.
        Wait.Run(() => Post("/event", new { name, parameters = parameters.ToDictionary() }));
    }

    public Task Report(string userId, string text, bool isFatal) => Post("/crash", new { userId, text, isFatal });

    private static Task Post(string path, object message) => Service.Analytics.IsOutside
        ? Web.Send(Service.Analytics.At(path), Limit, Web.Json(JsonSerializer.Serialize(message)))
        : Task.CompletedTask;
}
