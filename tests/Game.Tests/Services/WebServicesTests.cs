/*
 * Checks the code that asks web servers for the date, the newest version and the line speed, with
 * PlayedServer answering in place of a network. The tests that need an address write it to
 * settings.json before the code under test runs, because that code takes its addresses from there.
 * Requests are driven to their end by Finish, and Host.Run lets game time pass. The offline switch
 * in adTool is static and shared, so a test that sets it also resets it.
 */
using System.Net;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class WebServicesTests : GameTest
{
    private readonly PlayedServer server = new();

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Without_addresses_nothing_is_asked_and_everything_is_ready()
    {
        // With no address known, the date falls back to App.Clock.Now and counts as loaded, while
        // the version stays unloaded.
        server.Answer(path => throw new InvalidOperationException($"asked for {path}"));
        Finish(GameManager.Initialize());
        Assert.True(velkorServer.instance.IsTimeLoaded);
        Assert.Equal(App.Clock.Now, velkorServer.instance.currentDate);
        Assert.False(velkorServer.instance.IsVersionLoaded);
        Assert.True(adTool.CheckForInternetConnection());
        Assert.True(Finish(SYSTEM.IsConnectToInternet()));
        Assert.False(Finish(adTool.ShowRewardedAd(RewardAdType.RewardAd_Tv)));
    }

    /// <summary>
    /// Parts are day, month, year, hour, minute, second. Further parts and a line break at the end
    /// are ignored, but five parts, the 31st of February or letters leave the date at
    /// DateTime.MinValue.
    /// </summary>
    [Theory]
    [InlineData("25/12/2024/8/30/0", "2024-12-25T08:30"), InlineData("05/01/2024/08/30/00/7/8\n", "2024-01-05T08:30")]
    [InlineData("25/12/2024/8/30", null), InlineData("31/2/2024/8/30/0", null), InlineData("a/b/c/d/e/f", null)]
    public void Date_and_newest_version_come_from_the_server_in_the_settings(string reply, string? date)
    {
        App.Files.WriteText("settings.json", """{"web_api": "https://town.example"}""");
        server.Answer(path => PlayedServer.Text(path switch { "/time_server" => reply, "/version_androidRelease" => "1.10.2\n", _ => "" }));
        Finish(GameManager.Initialize());
        var expected = date == null ? DateTime.MinValue : DateTime.Parse(date);
        Assert.Equal(expected, velkorServer.instance.GetCurrentDateNow(), TimeSpan.FromMinutes(1));
        Assert.Equal("1.10.2", velkorServer.instance.OnlineVersionData);
    }

    [Fact]
    public void Without_a_network_no_request_is_sent()
    {
        App.Files.WriteText("settings.json", """{"web_api": "https://town.example"}""");
        server.Answer(_ => PlayedServer.Text("1.10.2"));
        adTool.offlineInternet = true;
        var version = Finish(velkorServer.instance.GetOnlineAppVersion());
        // Reset before the assertion, so that a failure here does not leave later tests offline.
        adTool.offlineInternet = false;
        Assert.Equal((ErrorCode.NoInternet, "NoInternet"), (version.ErrorCode, version.Message));
    }

    [Theory]
    [InlineData("http://town.example/", "no https address")]
    [InlineData("https://town.example/silent", "time out")]
    [InlineData("https://town.example/missing", "404")]
    [InlineData("https://town.example/empty", "no data")]
    [InlineData("https://town.example/broken", "cable")]
    public void A_request_that_fails_says_why(string address, string reason)
    {
        // A null answer means that the server stays silent until the 0.1 second limit is over. The
        // http address has to be refused for its scheme: had it been asked, the last arm would
        // have answered "cable".
        server.Answer(path => path switch
        {
            "/silent" => null,
            "/missing" => new(HttpStatusCode.NotFound),
            "/empty" => PlayedServer.Text(""),
            _ => throw new HttpRequestException("cable"),
        });
        var reply = Finish(Web.Get(address, 0.1f));
        Assert.True(reply.IsFail);
        Assert.Contains(reason, reply.Message);
    }

    [Theory]
    [InlineData(200, 10, 80), InlineData(200, 500, 80), InlineData(299, 10, 0), InlineData(404, 10, 0)]
    public void A_page_that_answers_gives_eighty_characters(int status, int sent, int length)
    {
        server.Answer(_ => new((HttpStatusCode)status) { Content = new StringContent(new('a', sent)) });
        // A reply of 10 characters is filled up to 80 with '\0', and one of 500 is cut to 80.
        // Status 299 gives an empty text just as 404 does.
        Assert.Equal(new string('a', sent).PadRight(length, '\0')[..length], Finish(Web.GetHtmlFromUri("https://town.example")));
    }

    [Fact]
    public void Speed_counts_whole_kibibytes_a_second()
    {
        // Bytes are cut to whole kibibytes before the division: 50,000 bytes are 48, and 48 / 0.4
        // is 120. Dividing first would give 122.
        Assert.Equal(120, InternetSpeedTest.Speed(50_000, TimeSpan.FromSeconds(0.4)));
        Assert.Equal(0, InternetSpeedTest.Speed(1023, TimeSpan.FromSeconds(0.1)));
    }

    [Fact]
    public void No_commercial_interrupts_the_first_ten_minutes_and_the_line_is_measured()
    {
        App.Files.WriteText("settings.json", """{"speed_test_page": "https://town.example/page"}""");
        // Twenty characters hold no whole kibibyte, so the measured speed is 0.
        server.Answer(_ => PlayedServer.Text("less than a kibibyte"));
        adTool.initialize();
        Finish(Wait.Until(() => InternetSpeedTest.downloadSpeed == 0, 5));
        Assert.Equal(0, InternetSpeedTest.downloadSpeed);

        adTool.offlineInternet = true;
        var atFirst = adTool.enoughTimespanSinceLastAd();
        // One second more than ten minutes.
        Host.Run(601);
        var later = adTool.enoughTimespanSinceLastAd();
        adTool.offlineInternet = false;
        Assert.Equal((false, true), (atFirst, later));
    }
}
