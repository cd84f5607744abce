/*
 * Tests how the game takes its date and newer texts from a server, and what it falls back on when
 * the answer is bad or missing. A test puts bodies into `replies` under their request path, runs
 * the asynchronous call to its end with `Finish`, and then looks at what the game knows or shows.
 * The settings written in the constructor point both addresses at one host, so a single
 * `PlayedServer` answers for both. Date and texts are static state, which is why they are cleared
 * around the tests.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>The date and newer texts, asked from a server that this test plays.</summary>
public sealed class OnlineTests : GameTest
{
    private readonly PlayedServer server = new();
    private readonly Dictionary<string, string> replies = [];

    public OnlineTests()
    {
        TextLibrary.Unload();
        App.Files.WriteText("settings.json", """{"date_server": "https://town.example/date", "content_server": "https://town.example/"}""");
        // The lookup runs at each request, so a test can fill or change `replies` after
        // construction. A path without an entry yields null.
        server.Answer(path => replies.TryGetValue(path, out var reply) ? PlayedServer.Text(reply) : null);
    }

    public override void Dispose()
    {
        server.Dispose();
        RealDate.Forget();
        TextLibrary.Unload();
        base.Dispose();
    }

    /// <summary>
    /// A missing second, month 13, a JSON null and plain text all count as no date: the result is
    /// false with 2025-03-10 09:00.
    /// </summary>
    [Theory]
    [InlineData("""{"Year":2024,"Month":12,"Day":25,"Hour":8,"Minute":30,"Second":0}""", true, "2024-12-25T08:30:00")]
    [InlineData("""{"Year":2024,"Month":12,"Day":25,"Hour":8,"Minute":30}""", false, "2025-03-10T09:00:00")]
    [InlineData("""{"Year":2024,"Month":13,"Day":25,"Hour":8,"Minute":30,"Second":0}""", false, "2025-03-10T09:00:00")]
    [InlineData("null", false, "2025-03-10T09:00:00")]
    [InlineData("sorry", false, "2025-03-10T09:00:00")]
    public void The_date_of_the_server_counts_when_there_is_one(string reply, bool obtained, string date)
    {
        replies["/date"] = reply;
        var (gotIt, today) = Finish(timeTool.getCurrentTime());
        Assert.Equal(obtained, gotIt);
        Assert.Equal(DateTime.Parse(date), today, TimeSpan.FromMinutes(1));
    }

    [Fact]
    public void A_silent_server_is_given_up_and_the_holidays_pause()
    {
        Assert.True(timeTool.isOnRamadhan());
        Assert.False(Finish(timeTool.getCurrentTime(new(canceled: true))).obtained);
        // `replies` is empty here, so the fetch ends without a date, and that turns off the
        // Ramadhan shown two lines earlier.
        Finish(timeTool.FetchRealDate());
        Assert.False(timeTool.isOnRamadhan());
        Assert.False(timeTool.checkValidKurbanReward());
    }

    /// <summary>
    /// 1.0.3 is newer than the built-in version, so the download is tried. The stored version must
    /// stay the built-in one, or the failed texts would count as installed.
    /// </summary>
    [Theory]
    [InlineData("ERROR")]
    [InlineData("[null]")]
    [InlineData("[{")]
    public void A_bad_download_changes_nothing(string reply)
    {
        (replies["/version_textlibraryJson"], replies["/download_textlibraryJson"]) = ("1.0.3", reply);
        Assert.Equal("OK", TextLibrary.showText("UIX_OK"));
        Refresh();
        Assert.Equal("OK", TextLibrary.showText("UIX_OK"));
        Assert.Equal(GameData.jsonTextLibraryVersion, JsonConvertionHelper.GetLocalJsonVersion(JsonTextLib.VersionFile));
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

        // The server still names version 1.0.3, which is installed by now, so this changed
        // download must be ignored.
        replies["/download_textlibraryJson"] = """[{"TextName":"UIX_OK","TextByLanguage":["Again"]}]""";
        Refresh();
        Assert.Equal("Baik", TextLibrary.showText("UIX_OK"));
    }

    private void Refresh() => Finish(new JsonInterfaceTexts().Refresh());
}
