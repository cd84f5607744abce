using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace CoreGame;

/// <summary>Answers in place of all servers: inside the game where the settings name none, and on a port in tools/Serve. An address
/// reads "/SERVICE/PATH", with the name of the service's setting first. Inside the game it needs no key.</summary>
public sealed class StandIn(string folder, string? key = null)
{
    public const string Scheme = "stand-in";

    private static StandIn? inGame;

    private readonly Lock oneAtATime = new();
    private readonly IRoute[] routes =
    [
        new WebApiRoute(),
        new GiftCodeRoute(),
        new DatabaseRoute(),
        new SavesRoute(),
        new FileRoute(Service.WebApi, "/version_deviceJson", "devices-version.txt", "0.0.0"),
        new FileRoute(Service.WebApi, "/download_deviceJson", "devices.json", "ERROR"),
        new FileRoute(Service.Analytics, "/config", "remote-config.json", "{}"),
        new FileRoute(Service.Ads, "/ad", "ad.json", "{}"),
        new ContentRoute(),
    ];

    private Documents? documents;
    private bool isClosed;

    /// <summary>The folder for the data of the stand-in, and for the files that its keeper adds.</summary>
    public string Folder => folder;

    /// <summary>The saved documents. They are opened only for a request that needs them. Changes are kept only when the route answers
    /// with a success.</summary>
    public Documents Documents => documents ??= new(folder);

    /// <summary>Lets the game's own stand-in answer, never on the game thread.</summary>
    internal static async Task<Reply> Ask(HttpRequestMessage request)
    {
        if (inGame is not { isClosed: false } standIn)
        {
            inGame = standIn = new(App.Files.Folder);
            App.Quitting.Register(standIn.Close);
        }
        var (address, now) = (request.RequestUri!, App.Clock.Now);
        var body = request.Content == null ? [] : await request.Content.ReadAsByteArrayAsync();
        Reply Work() => standIn.Answer(address, body, null, now);
        return SynchronizationContext.Current == null ? Work() : await Background.Run(Work);
    }

    public bool Admits(string? given) =>
        key == null || CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(given ?? ""), Encoding.UTF8.GetBytes(key));

    /// <summary>The text of a file in the folder, read anew for every request; null when there is no such file.</summary>
    public string? KeepersText(string name) =>
        Path.Combine(folder, name) is var file && File.Exists(file) ? File.ReadAllText(file).Trim() : null;

    public Reply Answer(Uri address, byte[] body, string? givenKey, DateTime now)
    {
        var service = address.AbsolutePath.Split('/')[1];
        var request = new Request(address.AbsolutePath[(service.Length + 1)..], address.Query, body, givenKey, now);
        lock (oneAtATime)
        {
            try
            {
                return isClosed ? Reply.Text("", 503) : Route(service, request);
            }
            catch (Exception e) when (e is FormatException or JsonException)
            {
                return Reply.Text(e.Message, 400);
            }
            catch (Exception e)
            {
                Log.Warn($"The stand-in cannot answer {address.AbsolutePath}: {e.Message}");
                if (Documents.IsDamage(e)) Documents.PutAside(folder);
                return Reply.Text("", 500);
            }
        }
    }

    /// <summary>Waits for the request that is being answered. Later requests are refused.</summary>
    public void Close()
    {
        lock (oneAtATime) isClosed = true;
    }

    private Reply Route(string service, Request request)
    {
        try
        {
            var reply = routes.Where(route => route.Service.Setting == service).Select(route => route.Answer(request, this))
                .FirstOrDefault(answer => answer != null) ?? Reply.NotFound;
            if (reply.IsSuccess) documents?.Commit();
            return reply;
        }
        finally
        {
            documents?.Dispose();
            documents = null;
        }
    }
}
