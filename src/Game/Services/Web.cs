using System.Text;
using System.Text.Json;

namespace CoreGame;

/// <summary>The only way out of the game. A request goes over https, over plain http to this computer only, or to the stand-in
/// (`Service.At` gives the address). Every request has a time limit, and a failure is a result, not an exception.</summary>
internal static class Web
{
    public const string TimeOut = "Request time out";
    public const string KeyHeader = "api-key";
    public const int LargestBody = 16 << 20;
    private const int Glimpse = 80;

    private static HttpClient? outside, loopback;

    /// <summary>A factor for all time limits. Tests make it small, so that they need not wait for whole time-outs.</summary>
    internal static float Patience { get; set; } = 1;

    internal static HttpClient Client
    {
        get => outside ??= NewClient(useProxy: true);
        set => outside = value;
    }

    /// <summary>Options for reading replies: a null is refused where a record does not allow it.</summary>
    public static JsonSerializerOptions Strict => field ??= new() { RespectNullableAnnotations = true };

    /// <summary>Gets a reply of one line.</summary>
    public static async Task<AsyncResult<string>> GetText(string address)
    {
        var reply = await Get(address);
        return reply.IsFail
            ? AsyncResult<string>.Fail(reply.Message, reply.ErrorCode)
            : AsyncResult<string>.Success(Encoding.UTF8.GetString(reply.Result!).Trim());
    }

    public static async Task<AsyncResult<byte[]>> Get(
        string address, float seconds = 5, string? apiKey = null, Action<float>? progress = null)
    {
        var reply = BodyOf(await Send(HttpMethod.Get, address, seconds, null, progress, (KeyHeader, apiKey)));
        return reply.Result is [] ? AsyncResult<byte[]>.Fail("no data") : reply;
    }

    /// <summary>The size in bytes of what an address would give; 0 when the server does not tell it.</summary>
    public static async Task<AsyncResult<long>> GetSize(string address, float seconds)
    {
        var reply = await Send(HttpMethod.Head, address, seconds, null, null);
        return reply.IsSuccess
            ? AsyncResult<long>.Success(reply.Result!.Length)
            : AsyncResult<long>.Fail(reply.Message, reply.ErrorCode);
    }

    /// <summary>Tells whether a page answers: its first 80 characters, filled up with zeros, or an empty text.</summary>
    public static async Task<string> GetHtmlFromUri(string address) => (await Send(address, 5, null)).Result is { Status: < 299 } reply
        ? Encoding.UTF8.GetString(reply.Body).PadRight(Glimpse, '\0')[..Glimpse]
        : "";

    /// <summary>Sends a form. The reply may be empty.</summary>
    public static async Task<AsyncResult<byte[]>> Post(string address, float seconds, (string Name, string Value)[] fields)
    {
        var form = new FormUrlEncodedContent(fields.Select(field => KeyValuePair.Create(field.Name, field.Value)));
        return BodyOf(await Send(address, seconds, form));
    }

    public static HttpContent Json(string json) =>
        new ByteArrayContent(Encoding.UTF8.GetBytes(json)) { Headers = { ContentType = new("application/json") } };

    /// <summary>Sends a POST when there is a body, otherwise a GET. Headers without a value are left out. The result is a success for
    /// a status from 200 to 299.</summary>
    public static Task<AsyncResult<Reply>> Send(
        string address, float seconds, HttpContent? body, params (string Name, string? Value)[] headers) =>
        Send(body == null ? HttpMethod.Get : HttpMethod.Post, address, seconds, body, null, headers);

    private static async Task<AsyncResult<Reply>> Send(
        HttpMethod method, string address, float seconds, HttpContent? body, Action<float>? progress,
        params (string Name, string? Value)[] headers)
    {
        using var request = new HttpRequestMessage { Method = method, Content = body };
        // The message does not repeat the address, because somebody may have written a key into it
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || !IsAllowed(uri))
            return AsyncResult<Reply>.Fail("The settings name no https address", ErrorCode.AddressNotFound);
        request.RequestUri = uri;
        try
        {
            foreach (var (name, value) in headers.Where(header => !string.IsNullOrEmpty(header.Value)))
                request.Headers.Add(name, value);
        }
        catch (FormatException)
        {
            return AsyncResult<Reply>.Fail("The key in the settings cannot be sent", ErrorCode.AddressNotFound);
        }
        var reply = uri.Scheme == StandIn.Scheme
            ? AsyncResult<Reply>.Success(await StandIn.Ask(request))
            : await Ask(request, seconds, progress);
        return reply.Result is { IsSuccess: false } refusal ? AsyncResult<Reply>.Fail(refusal.StatusText, ErrorCode.ServerFailure) : reply;
    }

    /// <summary>True when a request to this address goes through a network.</summary>
    public static bool IsRemote(string? address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme != StandIn.Scheme && !uri.IsLoopback;

    private static bool IsAllowed(Uri uri) =>
        uri.Scheme == Uri.UriSchemeHttps || uri.Scheme == StandIn.Scheme || (uri.Scheme == Uri.UriSchemeHttp && uri.IsLoopback);

    private static async Task<AsyncResult<Reply>> Ask(HttpRequestMessage request, float seconds, Action<float>? progress)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(App.Quitting);
        limit.CancelAfter(TimeSpan.FromSeconds(seconds * Patience));
        try
        {
            var client = request.RequestUri!.IsLoopback ? loopback ??= NewClient(useProxy: false) : Client;
            using var reply = await client.SendAsync(
                request, progress == null ? HttpCompletionOption.ResponseContentRead : HttpCompletionOption.ResponseHeadersRead, limit.Token);
            var body = progress == null
                ? await reply.Content.ReadAsByteArrayAsync(limit.Token)
                : await Read(reply.Content, progress, limit.Token);
            return AsyncResult<Reply>.Success(new((int)reply.StatusCode, body)
            {
                Length = reply.Content.Headers.ContentLength ?? 0,
            });
        }
        catch (OperationCanceledException)
        {
            return AsyncResult<Reply>.Fail(TimeOut);
        }
        catch (HttpRequestException e)
        {
            var isCut = e.InnerException is IOException && e.HttpRequestError != HttpRequestError.SecureConnectionError;
            return AsyncResult<Reply>.Fail(isCut ? "The connection broke off" : e.Message, ErrorCode.NoInternet);
        }
    }

    /// <summary>Reads the reply in pieces. After each piece `progress` gets the share that has come, if the server has told the
    /// size.</summary>
    private static async Task<byte[]> Read(HttpContent content, Action<float> progress, CancellationToken cancel)
    {
        using var stream = await content.ReadAsStreamAsync(cancel);
        var (body, part) = (new MemoryStream(), new byte[64 << 10]);
        while (await stream.ReadAsync(part, cancel) is var length and > 0)
        {
            if (body.Length + length > LargestBody) throw new HttpRequestException("The reply is too large");
            body.Write(part, 0, length);
            if (content.Headers.ContentLength is > 0 and var all) progress((float)body.Length / all);
        }
        return body.ToArray();
    }

    private static AsyncResult<byte[]> BodyOf(AsyncResult<Reply> reply) =>
        reply.IsSuccess ? AsyncResult<byte[]>.Success(reply.Result!.Body) : AsyncResult<byte[]>.Fail(reply.Message, reply.ErrorCode);

    /// <summary>Makes a client that follows no redirections: they would carry the key to an address that the settings do not
    /// name.</summary>
    private static HttpClient NewClient(bool useProxy) => new(new SocketsHttpHandler { AllowAutoRedirect = false, UseProxy = useProxy })
    {
        Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = LargestBody,
    };
}
