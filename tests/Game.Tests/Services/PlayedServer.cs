using System.Net;
using CoreGame;

namespace Tirovan.Tests;

/// <summary>Takes the place of all servers until it is disposed.</summary>
internal sealed class PlayedServer : HttpMessageHandler
{
    private readonly HttpClient before = Web.Client;
    private Func<string, HttpResponseMessage?> answer = _ => null;

    public PlayedServer() => Web.Client = new(this) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Gives the reply to a path; without one the server stays silent.</summary>
    public void Answer(Func<string, HttpResponseMessage?> reply) => answer = reply;

    /// <summary>The form of the request that is being answered, or was answered last.</summary>
    public string Form { get; private set; } = "";

    public static HttpResponseMessage Text(string text) => new(HttpStatusCode.OK) { Content = new StringContent(text) };

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        Form = request.Content == null ? "" : await request.Content.ReadAsStringAsync(cancel);
        if (answer(request.RequestUri!.PathAndQuery) is { } reply) return reply;
        await Task.Delay(Timeout.Infinite, cancel);
        throw new InvalidOperationException();
    }

    protected override void Dispose(bool disposing)
    {
        Web.Client = before;
        base.Dispose(disposing);
    }
}
