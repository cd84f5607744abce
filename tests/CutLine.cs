using System.Net;
using System.Net.Sockets;

namespace Tirovan.Tests;

/// <summary>The line between games and their server. It can break at any request: before that arrives, or before its answer does.</summary>
internal sealed class CutLine : IDisposable
{
    /// <summary>How many times longer than usual games wait for a server, since the machine may be busy.</summary>
    public const float Patience = 10;

    private static readonly string[] passedOn = ["api-key", "Content-Type"];
    private readonly HttpListener listener = new();
    private readonly HttpClient client = new(new SocketsHttpHandler { UseProxy = false });
    private readonly string server;
    private int cut;
    private bool isHeard, staysCut;
    private SemaphoreSlim? gate;

    public CutLine(string server)
    {
        (this.server, Address) = (server, $"http://127.0.0.1:{FreePort()}/");
        listener.Prefixes.Add(Address);
        listener.Start();
        Task.Run(Listen);
    }

    public string Address { get; }
    /// <summary>The number of requests since the line was last cut or mended.</summary>
    public int Requests { get; private set; }

    /// <summary>Cuts the line at this request, counted from 1 from now on. If it is heard, the server acts on it and only the answer is
    /// lost. If the line stays cut, it takes no more requests after that.</summary>
    public void Cut(int request, bool isHeard, bool staysCut = false) =>
        (cut, this.isHeard, this.staysCut, Requests) = (request, isHeard, staysCut, 0);

    public void Mend()
    {
        Cut(0, false);
        gate = null;
    }

    /// <summary>From now on each request waits until it is let through. The one that came first goes first.</summary>
    public void Hold() => gate = new(0);
    public void LetThrough() => gate?.Release();

    public static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }

    public void Dispose()
    {
        listener.Close();
        client.Dispose();
    }

    private async Task Listen()
    {
        try
        {
            while (listener.IsListening) _ = Serve(await listener.GetContextAsync());
        }
        catch (Exception e) when (e is HttpListenerException or ObjectDisposedException or InvalidOperationException)
        {
            // The test is over
        }
    }

    private async Task Serve(HttpListenerContext call)
    {
        try
        {
            await Pass(call);
        }
        catch (Exception e) when (e is HttpListenerException or HttpRequestException or IOException or ObjectDisposedException)
        {
            // One of the two ends has hung up
            call.Response.Abort();
        }
    }

    private async Task Pass(HttpListenerContext call)
    {
        var isLast = ++Requests == cut;
        if (gate != null) await gate.WaitAsync();
        var isCut = isLast || (staysCut && Requests > cut);
        using var reply = isCut && !(isLast && isHeard) ? null : await client.SendAsync(await Copy(call.Request));
        if (isCut)
        {
            // Otherwise the broken line would look like an empty answer
            call.Response.ContentLength64 = 1;
            call.Response.Abort();
            return;
        }
        var body = await reply!.Content.ReadAsByteArrayAsync();
        (call.Response.StatusCode, call.Response.ContentLength64) = ((int)reply.StatusCode, body.Length);
        await call.Response.OutputStream.WriteAsync(body);
        call.Response.Close();
    }

    private async Task<HttpRequestMessage> Copy(HttpListenerRequest request)
    {
        var copy = new HttpRequestMessage(new(request.HttpMethod), server.TrimEnd('/') + request.RawUrl);
        if (request.HasEntityBody)
        {
            var body = new MemoryStream();
            await request.InputStream.CopyToAsync(body);
            copy.Content = new ByteArrayContent(body.ToArray());
        }
        foreach (var name in passedOn)
            if (request.Headers[name] is { } value && !copy.Headers.TryAddWithoutValidation(name, value))
                copy.Content?.Headers.TryAddWithoutValidation(name, value);
        return copy;
    }
}
