using System.Net;
using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Nodes;
using CoreGame;

namespace Tirovan.Tools;

/// <summary>The stand-in behind a port of this computer.</summary>
public sealed class Server : IDisposable
{
    private const int LargestBody = 16 << 20, KeyLength = 64;
    private static readonly Service[] services = [Service.WebApi, Service.Content, Service.Database, Service.Saves];
    private readonly HttpListener listener = new();
    private readonly StandIn standIn;

    public Server(string folder, int port)
    {
        (Address, SettingsFile) = ($"http://127.0.0.1:{port}/", Path.Combine(folder, "settings.json"));
        listener.Prefixes.Add(Address);
        listener.Start();
        Directory.CreateDirectory(folder);
        standIn = new(folder, WriteSettings());
        Running = Task.Run(Listen);
    }

    public string Address { get; }
    /// <summary>What a game needs to find this server.</summary>
    public string SettingsFile { get; }
    public Task Running { get; }

    public void Dispose()
    {
        listener.Close();
        standIn.Close();
    }

    /// <summary>The key is drawn at the first start and kept from then on; only the keeper can read it.</summary>
    private string WriteSettings()
    {
        var settings = (File.Exists(SettingsFile) ? JsonNode.Parse(File.ReadAllText(SettingsFile)) as JsonObject : null) ?? [];
        var key = settings["database_key"]?.ToString() is { Length: > 0 } kept ? kept : RandomNumberGenerator.GetHexString(KeyLength);
        (settings["database_key"], settings["serverKey"]) = (key, key);
        foreach (var service in services) settings[service.Setting] = Address + service.Setting;
        var privately = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) privately.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new StreamWriter(SettingsFile, privately);
        file.WriteLine(settings.ToJsonString(new JsonSerializerOptions { WriteIndented = true }));
        return key;
    }

    private async Task Listen()
    {
        try
        {
            while (listener.IsListening)
            {
                var call = await listener.GetContextAsync();
                _ = Task.Run(() => Answer(call.Request, call.Response));
            }
        }
        catch (Exception e) when (e is HttpListenerException or ObjectDisposedException && !listener.IsListening)
        {
            // It was told to end
        }
    }

    private async Task Answer(HttpListenerRequest request, HttpListenerResponse response)
    {
        try
        {
            var reply = await ReplyTo(request);
            (response.StatusCode, response.ContentType, response.ContentLength64) = (reply.Status, reply.ContentType, reply.Body.Length);
            if (request.HttpMethod != "HEAD") await response.OutputStream.WriteAsync(reply.Body);
            response.Close();
        }
        catch (Exception e) when (e is HttpListenerException or IOException or ObjectDisposedException)
        {
            // The game has hung up. A request that did not arrive whole has not been acted on
            response.Abort();
        }
    }

    private async Task<Reply> ReplyTo(HttpListenerRequest request)
    {
        var length = request.HasEntityBody ? request.ContentLength64 : 0;
        if (length is < 0 or > LargestBody) return Reply.Text("", length < 0 ? 411 : 413);
        var body = new byte[length];
        await request.InputStream.ReadExactlyAsync(body);
        return standIn.Answer(request.Url!, body, request.Headers["api-key"], DateTime.Now);
    }
}
