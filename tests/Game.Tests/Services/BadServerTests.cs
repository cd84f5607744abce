/*
 * Runs the clients of online services against a local RawServer that misbehaves in one chosen way,
 * and checks that each gives a reason for its failure, leaves the game state as it was and keeps
 * the key to itself. The table servers holds the misbehaviours and clients the calls, each boiled
 * down to a failure text or null. The main test points the settings at the server, runs the
 * clients at once and pairs their names with their texts. Two more tests look at single bad
 * documents and at the way of the key.
 */
using System.Collections.Concurrent;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Every client against every way in which a server can misbehave. A new client gets a line in `clients`.</summary>
public sealed class BadServerTests : ContentTest
{
    /// <summary>
    /// Stands in the settings as both keys, so that the test can search messages, log lines and
    /// requests for it.
    /// </summary>
    private const string Key = "0a1b2c3d";
    private static readonly RequestPipeline rooms = new("Rooms", "Apartments");

    /// <summary>
    /// Each entry gets the stream of a connection and a token that ends its waiting. An entry that
    /// returns has finished its answer. Where `promised` is given, the header announces more bytes
    /// than are sent, so the client goes on waiting or sees the answer cut off.
    /// </summary>
    private static readonly Dictionary<string, Func<Stream, CancellationToken, Task>> servers = new()
    {
        ["silent"] = (_, ended) => Task.Delay(Timeout.Infinite, ended),
        ["slow"] = async (line, ended) =>
        {
            await RawServer.Send(line, "", promised: 1000);
            // One byte every 50 milliseconds makes 50 seconds in all. A time-out that began anew
            // with each byte would not end this.
            for (var i = 0; i < 1000; i++)
            {
                await line.WriteAsync(" "u8.ToArray(), ended);
                await Task.Delay(50, ended);
            }
        },
        ["hanging up"] = (_, _) => Task.CompletedTask,
        ["cut off"] = (line, _) => RawServer.Send(line, """{"document":null,"message":"Savegame Not Found"}""", promised: 500),
        ["no http"] = (line, ended) => line.WriteAsync("220 mail is ready\r\n\r\n"u8.ToArray(), ended).AsTask(),
        ["broken"] = (line, _) => RawServer.Send(line, "1.0.0", 500),
        ["empty"] = (line, _) => RawServer.Send(line, ""),
        ["a web page"] = (line, _) => RawServer.Send(line, "<html>Log in to the hotel's network</html>"),
        ["quoting the key"] = (line, _) => RawServer.Send(line, $"Cannot make sense of keyID={Key}"),
        ["members twice"] = (line, _) => RawServer.Send(line, """{"document":{"_id":"a","_id":"b"}}"""),
        ["other json"] = (line, _) => RawServer.Send(line, """{"document":7,"documents":"none","Year":1}"""),
        ["no counts"] = (line, _) => RawServer.Send(line, """{"matchedCount":null,"deletedCount":"some"}"""),
        ["no id"] = (line, _) => RawServer.Send(line, """{"insertedId":null}""", 201),
        ["a json list"] = (line, _) => RawServer.Send(line, """[1,{"key":2}]""", 201),
    };

    /// <summary>Each answers with the text of its failure, or with nothing when it believes that all went well.</summary>
    private static readonly Dictionary<string, Func<Task<string?>>> clients = new()
    {
        ["insert"] = async () => Failure(await MongoHelper.InsertOne(rooms with { document = new { Name = "a" } })),
        ["find one"] = async () => Failure(await MongoHelper.FindOne(rooms)),
        ["find"] = async () => Failure(await MongoHelper.FindAll(rooms)),
        ["aggregate"] = async () => Failure(await MongoHelper.FindByAggregate(rooms)),
        ["update"] = async () => Failure(await MongoHelper.UpdateOne(rooms)),
        ["delete one"] = async () => Failure(await MongoHelper.DeleteOne(rooms)),
        ["delete many"] = async () => Failure(await MongoHelper.DeleteMany(rooms)),
        ["profile"] = async () =>
        {
            await AnalyticsHelper.ReadOrCreate();
            // ReadOrCreate gives no result to judge by, so an empty profile is what counts as the
            // failure.
            return AnalyticsHelper.currentUserProfile == null ? "none is held" : null;
        },
        ["daily rewards"] = async () => (await DailyRewardManager.instance.GetRewardEntryData()).ok
            ? null
            : DailyRewardManager.instance.resultString,
        ["mentors"] = async () => Failure(await UserReferalInitialize.Get("5a67f44a")),
        ["gift code"] = async () => (await GiftCode.Redeem("TEH")) is { Claim: null, Refusal: var refusal } ? refusal : null,
        ["mini-games' prizes"] = async () =>
        {
            var manager = new MiniGameRewardsManager();
            return (await manager.GetMiniGameRewards()).ok ? null : manager.resultString;
        },
        ["date function"] = async () => (await timeTool.getCurrentTime()).obtained ? null : "not obtained",
        ["date"] = async () => Failure(await velkorServer.instance.GetServerTime()),
        ["version"] = async () => Failure(await velkorServer.instance.GetOnlineAppVersion()),
        ["link"] = async () => Failure(await webLinkCaller.getLink(linkToCall.craftingTableHint_en)),
        ["download"] = async () => Failure(await new SaveService().Download(1)),
        ["upload"] = async () => Failure(await new SaveService().Upload(1, false, [new("a", "b")])),
        ["delete slot"] = async () => Failure(await new SaveService().Delete(1, false)),
        ["advertisement"] = async () => Failure(await AdNetwork.Load("any")),
        ["login"] = async () => await FBHelper.LogIn() || FBHelper.isFbLoading ? null : "logged out",
        ["texts"] = async () => await new JsonPetData().Refresh() == RefreshResult.Failed ? "failed" : null,
        ["newspaper"] = async () =>
        {
            // Without this the picture would not be asked from the server under test.
            CGSceneLibrary.PictureServer = new ContentPictures();
            return await CGSceneLibrary.downloadImage("news") == null ? "none" : null;
        },
        ["translation"] = async () =>
            (await VelkoranTranslate.TranslateAsync("Tea", VelkoranTranslate.Language.Thai)).OutputLanguage == null ? "none" : null,
        ["device table"] = async () =>
        {
            await Devices.loadJson();
            // A refused table shows only in that the built-in one is still in use, so the two are
            // compared as JSON.
            return Devices.Table.ToJson().SequenceEqual(DeviceTable.BuiltIn().ToJson()) ? "the built-in one holds" : null;
        },
    };

    public static TheoryData<string> Servers => [.. servers.Keys];

    public override void Dispose()
    {
        // Patience is shared by the whole process and would otherwise change the time-outs of
        // later tests.
        Web.Patience = 1;
        base.Dispose();
    }

    [Theory, MemberData(nameof(Servers))]
    public void Every_client_ends_in_time_says_why_and_changes_nothing(string misbehaviour)
    {
        // Comes before the settings name the bad server and before the state is noted, so nothing
        // that it changes is counted against the clients.
        Finish(GameManager.Initialize());
        using var server = new RawServer(servers[misbehaviour]);
        App.Files.WriteText("settings.json", $$"""
            {"web_api": "{{server.Address}}", "database": "{{server.Address}}", "save_service": "{{server.Address}}",
             "content_server": "{{server.Address}}", "ad_network": "{{server.Address}}", "social_service": "{{server.Address}}",
             "translate_server": "{{server.Address}}", "database_key": "{{Key}}", "serverKey": "{{Key}}"}
            """);
        // For silent and slow servers the longest time-out, of 15 seconds, becomes one and a half, far less than `Finish` waits. All
        // other servers answer, and a busy machine must not turn that into a time-out
        var staysAway = misbehaviour is "silent" or "slow";
        Web.Patience = staysAway ? 0.1f : 10;
        var before = GameState();
        // The clients run side by side and may log from several threads at once.
        ConcurrentQueue<string> logged = [];

        Log.Written += logged.Enqueue;
        // WhenAll gives the texts in the order of its tasks, which is the order of the table. The
        // Zip below relies on that to put the right name to each text.
        var texts = Finish(Task.WhenAll(clients.Values.Select(client => client())));
        Log.Written -= logged.Enqueue;

        // Null means that a client took the bad answer for a good one, and a blank text that it
        // failed without saying why. A text that quotes the key is a fault as well.
        Faults.None(clients.Keys.Zip(texts).Where(end => string.IsNullOrWhiteSpace(end.Second) || end.Second.Contains(Key))
            .Select(end => $"{end.First}: {end.Second ?? "reports success"}"));
        // These servers answer or hang up, so a time-out would be the wrong reason to give.
        if (!staysAway) Assert.DoesNotContain(Web.TimeOut, texts);
        Assert.Equal(before, GameState());
        // At least one request for each client shows that none failed before it had asked. There
        // is no upper limit, as a client may ask more than once.
        if (!staysAway) Assert.InRange(server.Heard.Count, clients.Count, int.MaxValue);
        Assert.DoesNotContain(logged, line => line.Contains(Key));
        // Only the first line of a request, with its address, is searched, since the key may
        // travel in a header.
        Assert.DoesNotContain(server.Heard, head => head.Split('\n')[0].Contains(Key));
    }

    [Fact]
    public void A_document_that_makes_no_sense_costs_only_itself()
    {
        // The first document has a member twice, one level down, and the last holds half of a
        // surrogate pair, which is no valid text. Both become null in their places and the good
        // one stays between them.
        const string list = """{"documents":[{"_id":"a","x":{"y":1,"y":2}},{"_id":"good"},{"_id":"\ud800"}]}""";
        using var server = new RawServer((line, _) => RawServer.Send(line, list));
        App.Files.WriteText("settings.json", $$"""{"database": "{{server.Address}}"}""");
        Assert.Equal("""[null,{"_id":"good"},null]""", Finish(MongoHelper.FindAll(rooms)).Data!["documents"]!.ToJsonString());
    }

    [Fact]
    public void The_key_goes_to_the_database_and_never_through_the_proxy()
    {
        using var server = new RawServer((line, _) => RawServer.Send(line, """{"insertedId":"1"}"""));
        App.Files.WriteText("settings.json", $$"""
            {"database": "{{server.Address}}", "database_proxy": "{{server.Address}}/app.php?url=", "database_key": "{{Key}}"}
            """);
        // Only through the proxy may an insert be answered with 200
        Assert.False(Finish(MongoHelper.InsertOne(rooms)).Success);
        Assert.True(Finish(MongoHelper.InsertOne(rooms, useProxy: true)).Success);
        // The first request went straight to the database and carries the key in a header. The
        // last went through the proxy, and there the whole request is searched for the key.
        Assert.Contains($"api-key: {Key}", server.Heard.First());
        Assert.StartsWith($"POST /app.php?url={server.Address}/action/insertOne", server.Heard.Last());
        Assert.DoesNotContain(Key, server.Heard.Last());
    }

    /// <summary>
    /// Writes each value with its key, so that a failed comparison names what was changed.
    /// </summary>
    private static string[] GameState() => [.. GameData.All.Select(value => $"{value.Key}={value.ToText()}")];
    /// <summary>
    /// Null stands for success. A failure without a message gives an empty text instead, so that it
    /// is still reported as a fault.
    /// </summary>
    private static string? Failure(NetworkResult result) => result.Success ? null : result.Exception?.Message ?? "";
    private static string? Failure<T>(AsyncResult<T> result) => result.IsSuccess ? null : result.Message;
}
