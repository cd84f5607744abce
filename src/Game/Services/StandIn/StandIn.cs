using System.Text.Json;

namespace CoreGame;

/// Answers in the place of all far ends: inside the game where the settings name none, and on a port in tools/Serve.
/// An address reads "/SERVICE/PATH", with the name of the service's setting first.
public sealed class StandIn(string folder)
{
    public const string Scheme = "stand-in";

    private static StandIn? inGame;

    private readonly Lock oneAtATime = new();
    private readonly IRoute[] routes =
    [
        new DateRoute(),
    ];

    /// Where it keeps what it is given, and looks for what its keeper has put there.
    public string Folder => folder;

    /// The game's own stand-in answers, in the background.
    internal static async Task<Reply> Ask(HttpRequestMessage request)
    {
        if (inGame == null)
        {
            inGame = new(App.Files.Folder);
            App.Quitting.Register(() => inGame = null);
        }
        var (standIn, address, now) = (inGame, request.RequestUri!, App.Clock.Now);
        var body = request.Content == null ? [] : await request.Content.ReadAsByteArrayAsync();
        return await Background.Run(() => standIn.Answer(address, body, null, now));
    }

    public Reply Answer(Uri address, byte[] body, string? key, DateTime now)
    {
        var service = address.AbsolutePath.Split('/')[1];
        var request = new Request(address.AbsolutePath[(service.Length + 1)..], address.Query, body, key, now);
        try
        {
            lock (oneAtATime)
                return routes.Where(route => route.Service.Setting == service).Select(route => route.Answer(request, this))
                    .FirstOrDefault(reply => reply != null) ?? Reply.NotFound;
        }
        catch (Exception e) when (e is FormatException or JsonException)
        {
            return Reply.Text(e.Message, 400);
        }
        catch (Exception e)
        {
            Log.Warn($"The stand-in cannot answer {address.AbsolutePath}: {e.Message}");
            return Reply.Text("", 500);
        }
    }
}
