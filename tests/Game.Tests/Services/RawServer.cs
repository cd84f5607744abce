using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tirovan.Tests;

/// <summary>A server on this computer that sends whatever it is told to, however little that has to do with HTTP.</summary>
internal sealed class RawServer : IDisposable
{
    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly CancellationTokenSource ended = new(TimeSpan.FromMinutes(1));
    private readonly Func<Stream, CancellationToken, Task> answer;

    public RawServer(Func<Stream, CancellationToken, Task> answer)
    {
        this.answer = answer;
        listener.Start();
        Task.Run(async () =>
        {
            while (!ended.IsCancellationRequested) _ = Serve(await listener.AcceptTcpClientAsync(ended.Token));
        });
    }

    public string Address => $"http://{listener.LocalEndpoint}";
    /// <summary>The first line and the headers of every request.</summary>
    public ConcurrentQueue<string> Heard { get; } = [];

    /// <summary>Sends an answer. `promised` is a length for the header that may be more than the body has.</summary>
    public static Task Send(Stream line, string body, int status = 200, int? promised = null) => line.WriteAsync(Encoding.UTF8.GetBytes(
        $"HTTP/1.1 {status} So\r\nConnection: close\r\nContent-Length: {promised ?? body.Length}\r\n\r\n{body}")).AsTask();

    public void Dispose()
    {
        ended.Cancel();
        listener.Dispose();
    }

    private async Task Serve(TcpClient client)
    {
        using var reader = new StreamReader(client.GetStream(), Encoding.Latin1);
        var (head, length) = ("", 0);
        while (await reader.ReadLineAsync(ended.Token) is { Length: > 0 } line)
        {
            head += line + "\n";
            if (line.Split(": ") is ["Content-Length", var number]) length = int.Parse(number);
        }
        if (length > 0) await reader.ReadBlockAsync(new char[length], ended.Token);
        Heard.Enqueue(head);
        await answer(reader.BaseStream, ended.Token);
    }
}
