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
        Assert.Contains("เล่นต่อ", Seen);

        App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true });
        Start(askForLanguage: true);
        Assert.Equal("saveLocalContent", Open);
        Tap("no");
        Assert.Equal((0, true), (GameData.DOWNLOAD_TO_LOCAL_STATE, App.Preferences.Has("DOWNLOAD_TO_LOCAL_STATE")));
        Assert.Equal((int)languageCode.Thai, GameData.language);
    }

    /// The logo and the loading screen show for a while on purpose; whoever is in a hurry need not wait.
    [Theory]
    [InlineData(false, 7.5), InlineData(true, 2)]
    public void The_menu_comes_without_a_network(bool inAHurry, double latest)
    {
        GameStart.Begin();
        Until(() =>
        {
            if (inAHurry) App.Input.KeyDown(Key.Space);
            App.Input.KeyUp(Key.Space);
            return IsOpen;
        });
        Assert.InRange(App.Time.Seconds, 0, latest);
    }

    [Fact]
    public void A_library_that_cannot_be_read_is_named_and_the_menu_opens()
    {
        App.Scenes.Build = _ => MenuScenes.MainMenu([new BrokenLibrary()]);
        App.Scenes.Load("mainMenu");
        Until(() => IsOpen);
        Assert.Equal(3, BrokenLibrary.Attempts);
        while (Open == "language") Popups.CloseCurrentPopup(true);
        Host.Run(0.5f);
        Assert.Contains(Seen, text => text.Contains("BrokenLibrary"));
    }

    private sealed class BrokenLibrary : ContentLibrary
    {
        public static int Attempts { get; private set; }
        protected override void Load()
        {
            Attempts++;
            throw new InvalidDataException("as expected");
        }
    }

    [Theory]
    [InlineData("1.10.0", "1.9.2", true), InlineData("1.81.0r", "1.80.2b", true), InlineData("1.80.2r", "1.80.2", false)]
    [InlineData("1.9", "1.10", false), InlineData("soon", "1.0", false)]
    public void Versions_are_compared_number_by_number(string online, string own, bool isNewer) =>
        Assert.Equal(isNewer, MainmenuScript.IsNewer(online, own));

    [Fact]
    public void Popups_wait_for_each_other()
    {
        Start();
        foreach (var message in (string[])["one", "two", "three"]) MainmenuScript.instance!.Tell(message);
        Host.Run(0.3f);
        Assert.Contains("one", Seen);
        Tap("OK");
        Assert.Contains("two", Seen);

        Popups.queuePopup(popupName.creditScreen, closeCurrentPopup: true);
        Host.Run(0.3f);
        Assert.Contains("three", Seen);
        App.Input.KeyDown(Key.Enter);
        Assert.Equal("creditScreen", Open);
        Host.Run(0.3f);
        App.Input.KeyDown(Key.Escape);
        Assert.False(Popups.CloseCurrentPopup(true));
    }

    [Theory]
    [InlineData(5, 59, dayPart.midnight), InlineData(6, 0, dayPart.morning), InlineData(10, 59, dayPart.morning)]
    [InlineData(11, 0, dayPart.day), InlineData(15, 0, dayPart.afternoon), InlineData(18, 0, dayPart.night)]
    [InlineData(20, 59, dayPart.night), InlineData(21, 0, dayPart.midnight)]
    public void The_town_shows_the_real_time(int hour, int minute, dayPart part) =>
        Assert.Equal(part, sceneAnimator.DayPartAt(new(2026, 3, 10, hour, minute, 0)));

    [Fact]
    public void A_name_needs_three_plain_letters()
    {
        Start();
        Tap("New Game");
        foreach (var letter in "Jö!o") App.Input.Text($"{letter}");
        Tap("start");
        Assert.Equal("newGame", Open);
        Tap("name");
        App.Input.Text("jo1234567890");
        App.Input.KeyDown(Key.Enter);
        Host.Frame();
        Assert.Equal(("Jojo12345678", "dataLoader"), (GameData.playerName, App.Scenes.Current!.Name));
    }

    [Fact]
    public void The_keyboard_reaches_everything_and_escape_asks_before_the_end()
    {
        Start();
        App.Input.KeyDown(Key.Down);
        App.Input.KeyDown(Key.Down);
        App.Input.KeyDown(Key.Down);
        App.Input.KeyDown(Key.Enter);
        Host.Run(0.3f);
        Assert.Equal("creditScreen", Open);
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
