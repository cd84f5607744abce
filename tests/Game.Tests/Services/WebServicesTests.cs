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
        server.Answer(path => throw new InvalidOperationException($"asked for {path}"));
        Finish(GameManager.Initialize());
        Assert.True(velkorServer.instance.IsTimeLoaded);
        Assert.Equal(App.Clock.Now, velkorServer.instance.currentDate);
        Assert.False(velkorServer.instance.IsVersionLoaded);
        Assert.True(adTool.CheckForInternetConnection());
        Assert.True(Finish(SYSTEM.IsConnectToInternet()));
        Assert.False(Finish(adTool.ShowRewardedAd(RewardAdType.RewardAd_Tv)));
    }

    [Fact]
    public void The_newest_version_comes_from_the_server_in_the_settings()
    {
        App.Files.WriteText("settings.json", """{"web_api": "https://town.example"}""");
        server.Answer(path => path == "/version_androidRelease" ? PlayedServer.Text("1.10.2\n") : null);
        Finish(GameManager.Initialize());
        Assert.Equal("1.10.2", velkorServer.instance.OnlineVersionData);
    }

    [Theory]
    [InlineData("http://town.example/", "no https address")]
    [InlineData("https://town.example/silent", "time out")]
    [InlineData("https://town.example/missing", "404")]
    [InlineData("https://town.example/empty", "no data")]
    [InlineData("https://town.example/broken", "cable")]
    public void A_request_that_fails_says_why(string address, string reason)
    {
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

    [Fact]
    public void Speed_counts_whole_kibibytes_a_second()
    {
        Assert.Equal(120, InternetSpeedTest.Speed(50_000, TimeSpan.FromSeconds(0.4)));
        Assert.Equal(0, InternetSpeedTest.Speed(1023, TimeSpan.FromSeconds(0.1)));
    }

    [Theory]
    [InlineData("news", true)]
    [InlineData("news?from=friend", true)]
    [InlineData("News", false)]
    [InlineData("news&x", false)]
    public void A_link_can_ask_for_the_news(string query, bool asked)
    {
        var count = 0;
        void Count() => count++;
        DeepLinkManager.NewsAsked += Count;
        DeepLinkManager.initializeDeepLink("--windowed", DeepLinkManager.Prefix + query);
        DeepLinkManager.initializeDeepLink("other://game?" + query);
        DeepLinkManager.initializeDeepLink();
        DeepLinkManager.NewsAsked -= Count;
        Assert.Equal(asked ? 1 : 0, count);
    }

    [Fact]
    public void The_question_before_quitting_is_asked_once()
    {
        var question = ExitConfirmation.ShowExitConfirmation()!;
        Assert.Null(ExitConfirmation.ShowExitConfirmation());
        question.clickNoButton();
        Assert.False(App.QuitRequested);
        ExitConfirmation.ShowExitConfirmation()!.clickQuitButton();
        Assert.True(App.QuitRequested);
    }
}
