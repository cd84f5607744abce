using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Text.Json;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// The date and newer texts, asked from a server that this test plays.
public sealed class OnlineTests : GameTest
{
    private readonly HttpListener server = new();
    private readonly Dictionary<string, string> replies = [];

    public OnlineTests()
    {
        TextLibrary.Unload();
        var address = $"http://127.0.0.1:{FreePort()}/";
        server.Prefixes.Add(address);
        server.Start();
        _ = Task.Run(Serve);
        App.Files.WriteText("settings.json", JsonSerializer.Serialize(new Dictionary<string, string>
        {
            ["date_server"] = address + "date", ["content_server"] = address,
        }));
    }

    public override void Dispose()
    {
        server.Close();
        TextLibrary.Unload();
        base.Dispose();
    }

    [Theory]
    [InlineData("""{"Year":2024,"Month":12,"Day":25,"Hour":8,"Minute":30,"Second":0}""", true, "2024-12-25T08:30:00")]
    [InlineData("""{"Year":2024,"Month":12,"Day":25,"Hour":8,"Minute":30}""", false, "2025-03-10T09:00:00")]
    [InlineData("""{"Year":2024,"Month":13,"Day":25,"Hour":8,"Minute":30,"Second":0}""", false, "2025-03-10T09:00:00")]
    [InlineData("sorry", false, "2025-03-10T09:00:00")]
    public void The_date_of_the_server_counts_when_there_is_one(string reply, bool obtained, string date)
    {
        replies["/date"] = reply;
        var (gotIt, today) = Finish(timeTool.getCurrentTime());
        Assert.Equal(obtained, gotIt);
        Assert.Equal(DateTime.Parse(date), today, TimeSpan.FromMinutes(1));
    }

    [Fact]
    public void Newer_texts_are_fetched_once_and_stay()
    {
        replies["/version_textlibraryJson"] = "1.0.3";
        replies["/download_textlibraryJson"] = """[{"TextName":"UIX_OK","TextByLanguage":["Fine","Baik"]}]""";
        Assert.Equal("OK", TextLibrary.showText("UIX_OK"));
        Refresh();
        Assert.Equal("Fine", TextLibrary.showText("UIX_OK"));
        GameData.language = (int)languageCode.Indonesia;
        Assert.Equal("Baik", TextLibrary.showText("UIX_OK"));

        replies["/download_textlibraryJson"] = """[{"TextName":"UIX_OK","TextByLanguage":["Again"]}]""";
        Refresh();
        Assert.Equal("Baik", TextLibrary.showText("UIX_OK"));
    }

    private void Refresh() => Finish(JsonTextLib.InitTextLibraryFromJson().ContinueWith(task => task.IsCompletedSuccessfully));

    private async Task Serve()
    {
        while (server.IsListening)
        {
            var request = await server.GetContextAsync();
            var reply = replies.GetValueOrDefault(request.Request.Url!.AbsolutePath);
            request.Response.StatusCode = reply is null ? 404 : 200;
            request.Response.Close(Encoding.UTF8.GetBytes(reply ?? ""), false);
        }
    }

    private static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
