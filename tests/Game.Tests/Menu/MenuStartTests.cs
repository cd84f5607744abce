/*
 * Starts the program up to the main menu and checks what a player meets there, from the first
 * question about the language to the question before leaving. Start, from MenuTest, returns once
 * the loading screen is gone, and Tap, Seen and Open then act and look as a player would. A second
 * App.Begin over the same data folder plays the next start of the program. GameData is static and
 * outlives that, so some tests overwrite its values before the restart or put them back
 * afterwards.
 */
using System.Text;
using CoreGame;
using Mainmenu;
using Tirovan.Engine;
using popupName = Mainmenu.popupName;

namespace Tirovan.Tests.Menu;

public sealed class MenuStartTests : MenuTest
{
    [Fact]
    public void The_first_start_asks_for_the_language_and_the_second_for_downloads()
    {
        Start(askForLanguage: true);
        Assert.Equal("language", Open);
        Tap("ไทย");
        Assert.Null(Open);
        Assert.Contains("เกมใหม่", Seen);
        // Coming back to the menu within the same run must not ask anything.
        App.Scenes.Load("mainMenu");
        Host.Run(1);
        Assert.Null(Open);

        App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true });
        Start(askForLanguage: true);
        Assert.Equal("saveLocalContent", Open);
        Tap("no");
        // A "no" is stored as 0, so only the presence of the key tells it from a question that was
        // never answered.
        Assert.Equal((0, true), (GameData.DOWNLOAD_TO_LOCAL_STATE, App.Preferences.Has("DOWNLOAD_TO_LOCAL_STATE")));
        Assert.Equal((int)languageCode.Thai, GameData.language);
    }

    /// <summary>
    /// Compared as text, 1.10.0 would come before 1.9.2. A letter at the end does not make a
    /// version newer, and one that cannot be read, such as "soon", never counts as newer.
    /// </summary>
    [Theory]
    [InlineData("1.10.0", "1.9.2", true), InlineData("1.81.0r", "1.80.2b", true), InlineData("1.80.2r", "1.80.2", false)]
    [InlineData("1.9", "1.10", false), InlineData("soon", "1.0", false)]
    public void Versions_are_compared_number_by_number(string online, string own, bool isNewer) =>
        Assert.Equal(isNewer, GameManager.IsNewer(online, own));

    /// <summary>
    /// A version that ends in b is called a beta, and the ad profile adds its own two letters.
    /// </summary>
    [Theory]
    [InlineData("1.80.2b", adProfileEnum.limited, "1.80.2b (beta version).lm"), InlineData("2.0", adProfileEnum.offlineOnly, "2.0.oo")]
    public void The_version_tells_its_stage(string version, adProfileEnum ads, string line)
    {
        GameData.currentAdProfile = ads;
        var shown = MenuBoard.VersionLine(version);
        // Put back before the check, so that a failure does not leave the profile to later tests.
        GameData.currentAdProfile = adProfileEnum.allAds;
        Assert.Equal(line, shown);
    }

    /// <summary>
    /// Only a reply that reads as a date adds the .t; a web page in its place leaves the mark out.
    /// </summary>
    [Theory]
    [InlineData("4/3/2026/10/0/0", ".aa.t"), InlineData("<html>", ".aa")]
    public void The_version_is_marked_when_the_server_tells_its_date(string reply, string mark)
    {
        using var server = new PlayedServer();
        server.Answer(_ => PlayedServer.Text(reply));
        App.Files.WriteText("settings.json", """{"web_api": "https://town.example"}""");
        Start();
        Finish(WorldTimeAPI.Start());
        Host.Frame();
        Assert.Contains(Seen, text => text.EndsWith(GameManager.Version + mark, StringComparison.Ordinal));
    }

    [Fact]
    public void A_newer_version_is_announced()
    {
        using var server = new PlayedServer();
        App.Files.WriteText("settings.json", """{"web_api": "https://town.example"}""");
        // The time has a path of its own; any other request gets the version number.
        server.Answer(path => PlayedServer.Text(path == "/time_server" ? "1/2/2026/3/4/5" : "99.1.0"));
        Start();
        Finish(GameManager.Initialize());
        Host.Run(0.5f);
        Assert.Contains(Seen, text => text.Contains("Newest: 99.1.0"));
    }

    [Fact]
    public void Settings_made_in_the_menu_are_there_at_the_next_start()
    {
        Start();
        Tap("Settings");
        Tap("Music");
        (GameData.MUSIC_STATE, GameData.SOUND_STATE) = (true, true);
        // The line before has set both switches to true, so a false for the music can only come
        // from the stored preferences.
        App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true });
        // A stored language of 8 must not be taken over; the start falls back to English.
        App.Preferences.Set("language", 8);
        GameStart.Begin();
        var found = (GameData.MUSIC_STATE, GameData.SOUND_STATE, GameData.language);
        GameData.MUSIC_STATE = true;
        Assert.Equal((false, true, (int)languageCode.English), found);
    }

    [Fact]
    public void The_copied_id_can_be_read_by_the_support()
    {
        Start();
        Tap("copyId");
        // Undoes the steps of the copying in reverse order: Base64 first, then the game's own
        // format, then UTF-8.
        var text = Encoding.UTF8.GetString(MorluDataFormat.Decode(Convert.FromBase64String(Clipboard.Text))!);
        Assert.Equal($"ID Google : \n{SYSTEM.User.ID}\n\nFacebook not login yet", text);
    }

    /// <summary>
    /// The word must be exactly "news" in small letters. A further part after a question mark is
    /// allowed, one after an ampersand is not, and another scheme is ignored.
    /// </summary>
    [Theory]
    [InlineData("tirovan://game?news", true), InlineData("tirovan://game?news?from=friend", true)]
    [InlineData("tirovan://game?News", false), InlineData("tirovan://game?news&x", false), InlineData("other://game?news", false)]
    public void A_link_can_ask_for_the_news_in_the_menu_and_in_the_game(string link, bool asks)
    {
        App.Preferences.Set("language", (int)languageCode.English);
        GameStart.Begin(null, "--windowed", link);
        Until(() => IsOpen);
        // The link is remembered even when it asks for nothing.
        Assert.Equal((link, asks ? "newsPopup" : null), (DeepLinkManager.deeplinkURL, Open));

        // Outside the menu the same link has to go into the game's own popup queue.
        App.Scenes.Load("intro");
        Host.Frame();
        DeepLinkManager.onDeepLinkActivated(link);
        Assert.Equal(asks, CoreGame.PopUpManager.isPopupQueueExist(CoreGame.popupName.newsPopup));
    }

    [Fact]
    public void A_link_opened_while_the_game_runs_reaches_it()
    {
        Start();
        DeepLinkManager.PassOn(["tirovan://game?news"]);
        Host.Run(2);
        Assert.Equal("newsPopup", Open);
        // No link file may stay behind in the data folder once the link has arrived.
        Assert.Empty(Directory.GetFiles(App.Files.Folder, "*link*"));
    }

    [Fact]
    public void Troubles_are_told_in_the_language_that_the_player_has_just_chosen()
    {
        // A folder that already has the name trial.new stands in the way of a file of that name,
        // so the program finds that it cannot save.
        Directory.CreateDirectory(App.Files.PathOf("trial.new"));
        App.Files.WriteText("save03.sav", "no game at all");
        // The texts start out in Indonesian, so English ones below prove that the messages wait
        // for the player's choice.
        GameData.language = (int)languageCode.Indonesia;
        Start(askForLanguage: true);
        Tap("English");
        Assert.Contains(Seen, text => text.StartsWith("No game can be saved here", StringComparison.Ordinal));
        Tap("OK");
        Assert.Contains(Seen, text => text.Contains("This saved game is damaged.", StringComparison.Ordinal));
    }

    [Fact]
    public void Popups_wait_for_each_other()
    {
        // Announced beforehand, because the unknown popup queued further down logs this error.
        LoggedErrors.Expect("The menu has no popup");
        Start();
        foreach (var message in (string[])["one", "two", "three"]) MainmenuScript.instance!.Tell(message);
        Host.Run(0.3f);
        Assert.Contains("one", Seen);
        Tap("OK");
        Assert.Contains("two", Seen);

        Popups.queuePopup((popupName)99);
        // Closing the current popup removes "two", but "three" was queued earlier and comes first.
        // After it the unknown 99 is passed over, and the credits open.
        Popups.queuePopup(popupName.creditScreen, closeCurrentPopup: true);
        Host.Run(0.3f);
        Assert.Contains("three", Seen);
        App.Input.KeyDown(Key.Enter);
        Assert.Equal("creditScreen", Open);
        Host.Run(0.3f);
        App.Input.KeyDown(Key.Escape);
        // False means that nothing was left to close, so Escape has already closed the credits.
        Assert.False(Popups.CloseCurrentPopup(true));
    }

    /// <summary>
    /// The parts begin at 6, 11, 15, 18 and 21 o'clock; the last one runs on until 5:59.
    /// </summary>
    [Theory]
    [InlineData(5, 59, dayPart.midnight), InlineData(6, 0, dayPart.morning), InlineData(10, 59, dayPart.morning)]
    [InlineData(11, 0, dayPart.day), InlineData(15, 0, dayPart.afternoon), InlineData(18, 0, dayPart.night)]
    [InlineData(20, 59, dayPart.night), InlineData(21, 0, dayPart.midnight)]
    public void The_town_shows_the_real_time(int hour, int minute, dayPart part) =>
        Assert.Equal(part, sceneAnimator.DayPartAt(new(2026, 3, 10, hour, minute, 0)));

    [Fact]
    public void The_town_passes_by_and_notices_when_the_day_begins()
    {
        App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true, Date = new(2026, 3, 10, 5, 59, 0) });
        Start();
        var town = App.Scenes.Current!.First<sceneAnimator>()!;
        var (near, far) = (town.frontBuildings.PlaceOf(20), town.farBuildings.PlaceOf(20));
        Host.Run(2);
        // The near houses move 1.5 a second and the far ones 0.3, which makes 3 and 0.6 in two
        // seconds.
        Assert.Equal(3, near - town.frontBuildings.PlaceOf(20), 0.05);
        Assert.Equal(0.6, far - town.farBuildings.PlaceOf(20), 0.05);
        Assert.Equal(dayPart.midnight, town.currentDayColor);
        // The clock began at 5:59:00, so these 72 seconds surely carry it past six.
        Host.Run(72);
        Assert.Equal(dayPart.morning, town.currentDayColor);
    }

    [Fact]
    public void A_name_needs_three_plain_letters()
    {
        Start();
        Tap("New Game");
        // Only J and o are accepted, which makes two letters, so the start button leaves the
        // window open.
        foreach (var letter in "Jö!o") App.Input.Text($"{letter}");
        Tap("start");
        Assert.Equal("newGame", Open);
        Tap("name");
        App.Input.Text("jo1234567890");
        App.Input.KeyDown(Key.Enter);
        Host.Frame();
        // The typed text joins the "Jo" that is already there, and the whole is cut to twelve
        // characters.
        Assert.Equal(("Jojo12345678", "dataLoader"), (GameData.playerName, App.Scenes.Current!.Name));
        Until(() => App.Scenes.Current!.Name != "dataLoader");
        // The name has to survive the loading of the new game.
        Assert.Equal(("Jojo12345678", "kampungHalaman"), (GameData.playerName, App.Scenes.Current!.Name));
    }

    [Fact]
    public void The_keyboard_reaches_everything_and_escape_asks_before_the_end()
    {
        Start();
        App.Input.KeyDown(Key.Down);
        App.Input.KeyDown(Key.Down);
        App.Input.KeyDown(Key.Enter);
        Host.Run(0.3f);
        Assert.Equal("settings", Open);
        // The first Escape closes the settings, the second asks whether to leave. Another one
        // closes that question without ending the program.
        App.Input.KeyDown(Key.Escape);
        App.Input.KeyDown(Key.Escape);
        Host.Run(0.3f);
        Assert.Contains("Leave Tirovan for now?", Seen);
        App.Input.KeyDown(Key.Escape);
        Assert.False(App.QuitRequested);
        App.Input.KeyDown(Key.Escape);
        Host.Run(0.3f);
        Tap("yes");
        Assert.True(App.QuitRequested);
    }
}
