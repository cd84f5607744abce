/*
 * Runs the game against the tool's server over a real connection: online saves, date and version,
 * pictures, keys and gift codes. The constructor starts the server on its own folder and copies
 * the settings it wrote, with addresses and key, into the game's data. Tests put files into the
 * served folder or change the settings, call the game's own code and compare what comes back. Some
 * replace the server midway, so Dispose ends whichever one is current.
 */
using System.Text;
using System.Text.Json.Nodes;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>The game and tools/Serve, over real HTTP.</summary>
public sealed class ServedStandInTests : GameTest
{
    private static readonly RequestPipeline rooms = new("Rooms", "Apartments");
    private readonly string folder = Path.Combine(App.Files.Folder, "served");
    /// <summary>
    /// Kept in a field because a restarted server must answer at the address that the game's
    /// settings already name.
    /// </summary>
    private readonly int port = CutLine.FreePort();
    private Server server;

    public ServedStandInTests()
    {
        server = new(folder, port);
        App.Files.WriteText("settings.json", File.ReadAllText(server.SettingsFile));
    }

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void An_online_slot_is_written_outlives_the_server_is_read_and_deleted()
    {
        Finish(GameManager.Initialize());
        (GameData.coupon, GameData.saveTitle) = (12, "ไข่ & '; DROP TABLE documents; --");
        Assert.True(Finish(saveHelper.savingData(4, toLocalSave: false)));
        // A new server on the same folder has only the files to go by, so whatever is read
        // afterwards was really stored.
        server.Dispose();
        server = new(folder, port);

        // Clears the values in memory, so that the coupon and title checked below can only come
        // from the loaded slot.
        GameData.Reset();
        Finish(saveHelper.initializeOnlineServices());
        Assert.Equal(10, GameData.serverResponseCountSuccess);
        Assert.True(saveHelper.Load(new("_4", isOfflineSave: false)));
        Assert.Equal((12, "ไข่ & '; DROP TABLE documents; --"), (GameData.coupon, GameData.saveTitle));
        // A key that is missing gives back the default passed in, here -1.
        Assert.Equal((12, -1), (saveHelper.getLongKey("COUPON_4", -1, false), saveHelper.getLongKey("NOTHING_4", -1, false)));
        Assert.Equal([12], saveHelper.getLongArrayKey("COUPON_4", [], false));
        // Nine billion needs more than 32 bits and survives. The empty part and the x each become
        // 0, so the positions of the others do not shift.
        Assert.Equal([9_000_000_000, 0, 0, -1], saveHelper.SeparateStringsToUnsecuredLong("9000000000,,x,-1"));

        Assert.Equal(TextLibrary.showText("tX_deleteSuccess"), Finish(saveHelper.deleteSaveGame(new("_4", isOfflineSave: false))));
        Assert.False(saveHelper.isSafeslotDataExist(4, isOffline: false));
    }

    [Fact]
    public void An_address_that_its_keeper_has_written_for_others_stays()
    {
        server.Dispose();
        var settings = File.ReadAllText(server.SettingsFile);
        // Only the database address is changed to a foreign one. The next server gets another
        // port, so it has to renew its own web_api address while leaving the foreign one alone.
        File.WriteAllText(server.SettingsFile, settings.Replace(server.Address + "database", "https://town.example/database"));
        server = new(folder, CutLine.FreePort());
        var now = JsonNode.Parse(File.ReadAllText(server.SettingsFile))!;
        Assert.Equal(("https://town.example/database", server.Address + "web_api"), ($"{now["database"]}", $"{now["web_api"]}"));
    }

    [Fact]
    public void Date_version_links_and_numbers_come_from_it()
    {
        // The file's name is what the game asks for, and the line break at the end must not reach
        // the version.
        File.WriteAllText(Path.Combine(folder, "version_androidRelease.txt"), "1.2.0\n");
        File.WriteAllText(Path.Combine(folder, "craftingClue_id.txt"), "https://town.example/kriya\n");
        Finish(GameManager.Initialize());
        Assert.Equal(DateTime.Now, RealDate.Now, TimeSpan.FromMinutes(1));
        Assert.Equal(DateTime.Now, Finish(velkorServer.instance.GetServerTime()).Result, TimeSpan.FromMinutes(1));
        Assert.Equal("1.2.0", velkorServer.instance.OnlineVersionData);
        Assert.Equal("https://town.example/kriya", Finish(webLinkCaller.getLink(linkToCall.craftingTableHint_id)).Result);
        Assert.Equal("404 NotFound", Finish(webLinkCaller.getLink(linkToCall.craftingTableHint_en)).Message);

        // Eight requests run at once and each must get a number of its own. They may finish in any
        // order, hence the sorting, and up to 8 the first byte is the whole number.
        var asked = Enumerable.Range(0, 8).Select(_ => Web.Get(MongoHelper.SEQUENCE_FUNCTION_URL, 5, MongoHelper.APIKEY));
        Assert.Equal("12345678", string.Concat(Finish(Task.WhenAll(asked)).Select(reply => (char)reply.Result![0]).Order()));
    }

    [Fact]
    public void The_newspaper_comes_from_it_and_again_when_it_has_changed()
    {
        (CGSceneLibrary.PictureServer, GameData.DOWNLOAD_TO_LOCAL_STATE) = (new ContentPictures(), 1);
        var paper = Path.Combine(Directory.CreateDirectory(Path.Combine(folder, "content", "CGImages")).FullName, "news.jpg");
        Assert.Null(Finish(CGSceneLibrary.downloadImage("news")));
        // The second edition is the same photo with one more byte, so its size differs and the
        // game has to fetch it again instead of keeping its copy.
        foreach (var edition in (byte[][])[PictureServerTests.photo, [.. PictureServerTests.photo, 0]])
        {
            File.WriteAllBytes(paper, edition);
            Assert.NotNull(Finish(CGSceneLibrary.downloadImage("news")));
            Assert.Equal(edition, MorluDataFormat.Decode(App.Files.Read("SpriteAsset/news.txt")));
        }
        Assert.Equal(PictureServerTests.photo.Length + 1, Finish(new ContentPictures().GetSize("news")));
    }

    [Fact]
    public void Without_the_key_nothing_is_given_and_no_key_is_told()
    {
        var key = MongoHelper.APIKEY;
        Assert.True(Finish(MongoHelper.InsertOne(rooms with { document = new { RoomId = "1" } })).Success);
        Assert.DoesNotContain(key, MongoHelper.GETDATE_FUNCTION_URL + MongoHelper.SEQUENCE_FUNCTION_URL);

        // Only the game's settings get the wrong key, and they take effect without a new start.
        // The server still expects the right one.
        App.Files.WriteText("settings.json", File.ReadAllText(server.SettingsFile).Replace(key, "wrong-key"));
        List<string> logged = [];
        Log.Written += logged.Add;
        var found = Finish(MongoHelper.FindOne(rooms));
        // The event is static, so the handler has to be taken off again.
        Log.Written -= logged.Add;
        Assert.Equal((false, false, "401 Unauthorized"), (found.Success, found.IsError, found.Exception?.Message));
        Assert.DoesNotContain("wrong-key", Assert.Single(logged));
        Assert.Equal("401 Unauthorized", Finish(new SaveService().Upload(1, false, [new("a", "b")])).Message);
    }

    [Fact]
    public void A_gift_code_is_good_once_for_each_player()
    {
        File.WriteAllText(Path.Combine(folder, "gift-codes.json"), """{"TEH": {"RewardClaim": [{"Identifier": "money", "Ammount": 5}]}}""");
        // Validating does not use the code up; the update does. It is sent in small letters and
        // still counts for TEH.
        var gift = JsonNode.Parse(Send("validate", "ani", "TEH"))!;
        Assert.Equal(("PARTNER", """[{"Identifier":"money","Ammount":5}]"""), ($"{gift["GenerateBy"]}", $"{gift["RewardClaim"]}"));
        Send("update", "ani", "teh");
        Assert.Equal("No data found", Send("validate", "ani", "TEH"));
        // An unknown code gets the same reply as one that has been used.
        Assert.Equal("No data found", Send("validate", "budi", "KOPI"));
        Assert.Contains("money", Send("validate", "budi", "TEH"));

        string Send(string what, string player, string code) => Encoding.UTF8.GetString(
            Finish(Web.Post(Service.WebApi.At($"/{what}_newlootboy"), 5, [("userid", player), ("tokenid", code)])).Result!);
    }
}
