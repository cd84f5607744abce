using System.Text;

namespace CoreGame;

/// Requests to addresses from the settings. Only https is spoken, and every request has an end.
internal static class Web
{
    public const string TimeOut = "Request time out";

    internal static HttpClient Client { get; set; } = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = 16 << 20 };

    /// A reply of one line.
    public static async Task<AsyncResult<string>> GetText(string address)
    {
        var reply = await Get(address);
        return reply.IsFail
            ? AsyncResult<string>.Fail(reply.Message, reply.ErrorCode)
            : AsyncResult<string>.Success(Encoding.UTF8.GetString(reply.Result!).Trim());
    }

    public static async Task<AsyncResult<byte[]>> Get(string address, float seconds = 5, string? apiKey = null)
    {
        using var request = new HttpRequestMessage();
        if (apiKey != null) request.Headers.Add("api-key", apiKey);
        var reply = await Send(request, address, seconds);
        return reply.Result is [] ? AsyncResult<byte[]>.Fail("no data") : reply;
    }

    /// Sends a form. The reply may be empty.
    public static async Task<AsyncResult<byte[]>> Post(string address, float seconds, (string Name, string Value)[] fields)
    {
        using var request = new HttpRequestMessage { Method = HttpMethod.Post };
        request.Content = new FormUrlEncodedContent(fields.Select(field => KeyValuePair.Create(field.Name, field.Value)));
        return await Send(request, address, seconds);
    }

    private static async Task<AsyncResult<byte[]>> Send(HttpRequestMessage request, string address, float seconds)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme != Uri.UriSchemeHttps)
            return AsyncResult<byte[]>.Fail($"\"{address}\" is no https address", ErrorCode.AddressNotFound);
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(App.Quitting);
        limit.CancelAfter(TimeSpan.FromSeconds(seconds));
        try
        {
            request.RequestUri = uri;
            using var reply = await Client.SendAsync(request, limit.Token);
            if (!reply.IsSuccessStatusCode)
                return AsyncResult<byte[]>.Fail($"{(int)reply.StatusCode} {reply.ReasonPhrase}", ErrorCode.ServerFailure);
            return AsyncResult<byte[]>.Success(await reply.Content.ReadAsByteArrayAsync(limit.Token));
        }
        catch (OperationCanceledException)
        {
            return AsyncResult<byte[]>.Fail(TimeOut);
        }
        catch (HttpRequestException e)
        {
            return AsyncResult<byte[]>.Fail(e.Message, ErrorCode.NoInternet);
        }
    }
}
