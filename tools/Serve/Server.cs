using System.Net;
using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Nodes;
using CoreGame;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Http.Features;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.AspNetCore.Server.Kestrel.Transport.Sockets;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Options;

namespace Tirovan.Tools;

/// <summary>Runs the stand-in behind a port of this computer.
/// It answers under any host name, so that any web server can pass requests on to it.</summary>
public sealed class Server : IDisposable
{
    private const int LargestBody = 16 << 20, KeyLength = 64;
    private static readonly Service[] services = [Service.WebApi, Service.Content, Service.Database, Service.Saves];
    private readonly KestrelServer listener;
    private readonly StandIn standIn;

    public Server(string folder, int port)
    {
        (Address, SettingsFile) = ($"http://127.0.0.1:{port}/", Path.Combine(folder, "settings.json"));
        Directory.CreateDirectory(folder);
        var settings = ReadSettings();
        standIn = new(folder, $"{settings["database_key"]}");
        var options = new KestrelServerOptions { Limits = { MaxRequestBodySize = LargestBody } };
        options.Listen(IPAddress.Loopback, port);
        var quiet = NullLoggerFactory.Instance;
        listener = new(Options.Create(options), new SocketTransportFactory(Options.Create(new SocketTransportOptions()), quiet), quiet);
        listener.StartAsync(new Application(Answer), default).GetAwaiter().GetResult();
        Write(settings);
    }

    public string Address { get; }
    /// <summary>The file with the settings that a game needs to find this server.</summary>
    public string SettingsFile { get; }

    public void Dispose()
    {
        // Requests that are still open are cancelled
        listener.StopAsync(new(canceled: true)).GetAwaiter().GetResult();
        listener.Dispose();
        standIn.Close();
    }

    /// <summary>The key is made at the first start and kept. Addresses that were written into the file by hand are kept, too, unless they
    /// lead to this computer.</summary>
    private JsonObject ReadSettings()
    {
        var settings = (File.Exists(SettingsFile) ? JsonNode.Parse(File.ReadAllText(SettingsFile)) as JsonObject : null) ?? [];
        var key = settings["database_key"]?.ToString() is { Length: > 0 } kept ? kept : RandomNumberGenerator.GetHexString(KeyLength);
        (settings["database_key"], settings["serverKey"]) = (key, key);
        foreach (var service in services)
            if (!Uri.TryCreate(settings[service.Setting]?.ToString(), UriKind.Absolute, out var given) || given.IsLoopback)
                settings[service.Setting] = Address + service.Setting;
        return settings;
    }

    /// <summary>Writes the file so that only the user who runs the server can read it.</summary>
    private void Write(JsonObject settings)
    {
        var privately = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) privately.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new StreamWriter(SettingsFile, privately);
        file.WriteLine(settings.ToJsonString(new JsonSerializerOptions { WriteIndented = true }));
    }

    private async Task Answer(HttpContext call)
    {
        var body = new MemoryStream();
        // A request that does not arrive whole is not acted on
        await call.Request.Body.CopyToAsync(body);
        var asked = new Uri(Address + call.Request.Path.ToUriComponent().TrimStart('/') + call.Request.QueryString);
        var reply = standIn.Answer(asked, body.ToArray(), call.Request.Headers["api-key"], DateTime.Now);
        (call.Response.StatusCode, call.Response.ContentType, call.Response.ContentLength) = (reply.Status, reply.ContentType, reply.Body.Length);
        if (call.Request.Method != HttpMethods.Head) await call.Response.Body.WriteAsync(reply.Body);
    }

    /// <summary>The least that the listener asks for: it passes every request on.</summary>
    private sealed class Application(RequestDelegate answer) : IHttpApplication<HttpContext>
    {
        public HttpContext CreateContext(IFeatureCollection request) => new DefaultHttpContext(request);
        public Task ProcessRequestAsync(HttpContext call) => answer(call);
        public void DisposeContext(HttpContext call, Exception? failure) { }
    }
}
