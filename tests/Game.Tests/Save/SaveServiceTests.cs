/*
 * Tests the real SaveService, and saveHelper on top of it, against a PlayedServer that answers its
 * requests. The constructor writes the settings before the game is initialized. A test sets its
 * reply with server.Answer and may look at server.Form for what was sent. The cases run from a
 * whole round of upload, download and deletion to useless replies, overtime and incomplete
 * settings.
 */
using System.Net;
using System.Web;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class SaveServiceTests : GameTest
{
    private readonly PlayedServer server = new();
    /// <summary>
    /// The short limit lets the test of an overdue deletion end quickly.
    /// </summary>
    private readonly SaveService service = new() { DeleteLimit = 0.2f };

    public SaveServiceTests()
    {
        App.Files.WriteText("settings.json", """{"save_service": "https://saves.test/saveGame/", "serverKey": "0a1b", "appID": "town"}""");
        Finish(GameManager.Initialize());
    }

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void A_game_goes_to_the_service_comes_back_and_is_deleted()
    {
        var kept = new Dictionary<string, string>();
        server.Answer(path =>
        {
            var form = HttpUtility.ParseQueryString(server.Form);
            // The raw text is compared here, so the order of the fields counts as well as their
            // values.
            Assert.StartsWith("keyID=0a1b&appID=town&userUniqueID=", server.Form);
            var user = form["userUniqueID"]!;
            if (path == "/saveGame/upload") kept[user] = form["data"]!;
            return PlayedServer.Text(path switch
            {
                "/saveGame/upload" => """{"id":1,"message":"kept"}""",
                "/saveGame/download" => kept.GetValueOrDefault(user, "Savegame Not Found"),
                "/saveGame/deleteOneSaveGame" when kept.Remove(user) => "",
                _ => throw new InvalidOperationException(path),
            });
        });
        (GameData.coupon, GameData.saveTitle) = (12, "Savegame Not Found");
        Assert.True(Finish(saveHelper.savingData(4, toLocalSave: false)));
        // The service keeps a game under the user's ID followed by the slot, here "_4".
        Assert.Contains("""{"key":"COUPON_4","value":"12"}""", kept[SYSTEM.User.ID + "_4"]);

        GameData.Reset();
        // Two calls at once must count ten attempts, not twenty. The nine slots that aren't found
        // count as successes too.
        Finish(Task.WhenAll(saveHelper.initializeOnlineServices(), saveHelper.initializeOnlineServices()));
        Assert.Equal((10, 10), (GameData.connectionAttempt, GameData.serverResponseCountSuccess));
        Assert.True(saveHelper.Load(new("_4", isOfflineSave: false)));
        Assert.Equal(12, GameData.coupon);

        Assert.Equal(TextLibrary.showText("tX_deleteSuccess"), Finish(saveHelper.deleteSaveGame(new("_4", isOfflineSave: false))));
        Assert.False(saveHelper.isSafeslotDataExist(4, isOffline: false));
    }

    /// <summary>
    /// A full reply that makes no sense is a fault of the server. An empty one or a status of 500
    /// counts as no connection, even if the body of the latter has a known message.
    /// </summary>
    [Theory]
    [InlineData(200, "[]", ErrorCode.ServerFailure)]
    [InlineData(200, "<html>", ErrorCode.ServerFailure)]
    [InlineData(200, "null", ErrorCode.ServerFailure)]
    [InlineData(200, "", ErrorCode.NoInternet)]
    [InlineData(500, """{"message":"Savegame Not Found"}""", ErrorCode.NoInternet)]
    public void A_reply_of_no_use_is_a_failure(int status, string body, ErrorCode failure)
    {
        server.Answer(_ => new((HttpStatusCode)status) { Content = new StringContent(body) });
        Assert.Equal(failure, Finish(service.Download(1)).ErrorCode);
        Assert.Equal(failure, Finish(service.Upload(1, false, [])).ErrorCode);
    }

    [Fact]
    public void A_deletion_that_fails_or_takes_too_long_says_so()
    {
        // The deletion goes through saveHelper, so the service with the short limit has to be put
        // there first.
        saveHelper.OnlineSaves = service;
        var slot = new gameSavePacket("_2", isOfflineSave: false);
        // No answer has been set on the server yet, so this deletion runs into the limit of 0.2.
        Assert.StartsWith("Task Delete save game was canceled due to overtime : ", Finish(saveHelper.deleteSaveGame(slot)));
        server.Answer(_ => new(HttpStatusCode.Forbidden));
        Assert.StartsWith("Delete Fail : the service doesn't answer", Finish(saveHelper.deleteSaveGame(slot)));
        saveHelper.OnlineSaves = new SaveService();
    }

    [Theory]
    [InlineData("{}")]
    [InlineData("""{"save_service": "https://saves.test/saveGame/"}""")]
    [InlineData("""{"save_service": "http://saves.test/saveGame/", "serverKey": "0a1b"}""")]
    public void Nothing_is_sent_without_a_safe_address_and_a_key(string settings)
    {
        // This replaces the settings from the constructor after the game was initialized, so they
        // have to be read when the save begins. The cases lack the address and key, the key alone,
        // or https.
        App.Files.WriteText("settings.json", settings);
        Assert.False(Finish(saveHelper.savingData(1, toLocalSave: false)));
        // An empty form shows that the save was given up before a request went out.
        Assert.Equal("", server.Form);
    }
}
