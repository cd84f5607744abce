using System.Net;
using System.Net.Sockets;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>The stand-in on a free port, with the running game's settings pointing at it.</summary>
internal sealed class ServedFolder : IDisposable
{
    private readonly Server server;

    public ServedFolder()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        var port = ((IPEndPoint)probe.LocalEndpoint).Port;
        probe.Stop();
        server = new(Files.Folder, port);
        App.Files.WriteText("settings.json", File.ReadAllText(server.SettingsFile));
    }

    public UserFiles Files { get; } = new(App.Files.PathOf("served"));

    public void Dispose() => server.Dispose();
}
