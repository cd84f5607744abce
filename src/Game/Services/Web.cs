namespace CoreGame;

/// Requests to addresses from the settings. Only https is spoken, and every request has an end.
internal static class Web
{
    internal static HttpClient Client { get; set; } = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = 16 << 20 };

    public static async Task<AsyncResult<byte[]>> Get(string address, float seconds = 5, string? apiKey = null)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme != Uri.UriSchemeHttps)
            return AsyncResult<byte[]>.Fail($"\"{address}\" is no https address", ErrorCode.AddressNotFound);
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(App.Quitting);
        limit.CancelAfter(TimeSpan.FromSeconds(seconds));
        try
        {
            using var request = new HttpRequestMessage(HttpMethod.Get, uri);
            if (apiKey != null) request.Headers.Add("api-key", apiKey);
            using var reply = await Client.SendAsync(request, limit.Token);
            if (!reply.IsSuccessStatusCode)
                return AsyncResult<byte[]>.Fail($"{(int)reply.StatusCode} {reply.ReasonPhrase}", ErrorCode.ServerFailure);
            var body = await reply.Content.ReadAsByteArrayAsync(limit.Token);
            return body.Length == 0 ? AsyncResult<byte[]>.Fail("no data") : AsyncResult<byte[]>.Success(body);
        }
        catch (OperationCanceledException)
        {
            return AsyncResult<byte[]>.Fail("Request time out");
        }
        catch (HttpRequestException e)
        {
            return AsyncResult<byte[]>.Fail(e.Message, ErrorCode.NoInternet);
        }
    }
}
