/*
 * Tests the way from the start of the program to an open main menu: how long it takes, what
 * happens when a loading step fails or hangs, and what the player is told about it. RunSteps
 * builds the menu scene with steps of the test's own and loads it. Those steps write their names
 * to the shared list, which then shows the order and the number of tries. Errors that a test
 * provokes are announced to LoggedErrors before the steps run.
 */
using CoreGame;
using Mainmenu;
using Tirovan.Engine;

namespace Tirovan.Tests.Menu;

public sealed class StartSequenceTests : MenuTest
{
    private readonly List<string> started = [];

    /// <summary>Logo, loading screen and its fading take 6.05 s on purpose; nothing else may add to them. One key ends both.</summary>
    [Theory]
    [InlineData(false, 6, 6.3), InlineData(true, 1, 1.4)]
    public void The_menu_waits_for_no_server(bool inAHurry, double earliest, double latest)
    {
        using var silent = new PlayedServer();
        App.Files.WriteText("settings.json", """{"web_api": "https://town.example", "date_server": "https://town.example/date"}""");
        GameStart.Begin();
        // Lets the sequence get under way before the key is pressed.
        Host.Run(0.1f);
        if (inAHurry) App.Input.KeyDown(Key.Space);
        Until(() => IsOpen);
        Assert.InRange(App.Time.Seconds, earliest, latest);
        // No language has been chosen yet, so the menu asks for it first. RunSteps sets one to
        // keep this question away.
        Assert.Equal("language", Open);
        Tap("English");
        Assert.Null(Open);
    }

    [Fact]
    public void A_step_gets_three_tries_and_what_is_set_aside_is_named()
    {
        LoggedErrors.Expect("as expected");
        LoggedErrors.Expect("assets/lost");
        RunSteps(Failing("shaky", times: 2), StartStep.Of("Broken_Library", new BrokenLibrary(started)), Failing("good", times: 0),
            StartStep.OfFolder("items"), StartStep.OfFolder("lost"));
        Until(() => IsOpen);
        // "shaky" succeeds at its third try and is not reported. The library fails three times and
        // is set aside, and the steps after it still run.
        Assert.Equal(["shaky", "shaky", "shaky", "library", "library", "library", "good"], started);
        Assert.Contains("Part of the game is missing: Broken_Library, assets/lost", Seen);
        Tap("OK");
        Tap("New Game");
        Assert.Equal("newGame", Open);
    }

    [Fact]
    public void A_step_that_never_answers_has_an_end_too()
    {
        // A task that nobody completes: it neither fails nor ends, so only a time limit can get
        // past it.
        RunSteps(new StartStep("Silent", () => new TaskCompletionSource().Task));
        Host.Run(10);
        Assert.Contains("Please wait...Loading Silent", Seen);
        Until(() => IsOpen);
        Assert.Contains("Part of the game is missing: Silent", Seen);
    }

    [Fact]
    public void A_menu_that_cannot_be_built_says_why()
    {
        LoggedErrors.Expect("lostMenu");
        App.Scenes.Build = _ => MenuScenes.MainMenu([], "lostMenu");
        App.Scenes.Load("mainMenu");
        Host.Run(0.5f);
        Assert.Contains(Seen, text => text.Contains("lostMenu"));
        App.Input.KeyDown(Key.Escape);
        Assert.True(App.QuitRequested);
    }

    [Fact]
    public void Whoever_comes_back_from_a_game_finds_the_menu_at_once()
    {
        RunSteps(Failing("once", times: 0));
        Until(() => IsOpen);
        App.Scenes.Load("mainMenu");
        Host.Run(0.1f);
        // The step ran for the first visit only. Loading the menu again goes straight to it within
        // a tenth of a second.
        Assert.Equal(["once"], started);
        Assert.True(IsOpen);
        Assert.Contains("New Game", Seen);
    }

    private void RunSteps(params StartStep[] steps)
    {
        App.Preferences.Set("language", (int)languageCode.English);
        // The menu's own step comes last, after the steps under test.
        App.Scenes.Build = _ => MenuScenes.MainMenu([.. steps, StartStep.MainMenu]);
        App.Scenes.Load("mainMenu");
    }

    /// <summary>
    /// The closure keeps its own countdown across the tries. With times at 2 the first two calls
    /// throw and the third completes.
    /// </summary>
    private StartStep Failing(string name, int times) => new(name, () =>
    {
        started.Add(name);
        return times-- > 0 ? throw new InvalidOperationException("as expected") : Task.CompletedTask;
    });

    /// <summary>
    /// Gets the list handed in, because a nested class has no access to the fields of the test
    /// instance.
    /// </summary>
    private sealed class BrokenLibrary(List<string> started) : ContentLibrary
    {
        protected override void Load()
        {
            started.Add("library");
            throw new InvalidDataException("as expected");
        }
    }
}
