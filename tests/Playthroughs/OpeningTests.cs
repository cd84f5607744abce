/*
 * Plays the opening from the menu to the first Sunday, by following the guidance, by random clicks
 * with reloads, and from a save on the first night. Begin makes the player and a Newcomer, whose
 * FollowUntil does what the game asks until a condition holds. Moment names the current step from
 * several static sources; the random test uses it to disturb each step once, and TakePictures to
 * photograph each step once.
 */
using System.Numerics;
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>A new game from the menu on, played by what the screen shows.</summary>
public class OpeningTests
{
    /// <summary>With this variable set, a picture of every step is left in that folder.</summary>
    private static readonly string? shots = Environment.GetEnvironmentVariable("TIROVAN_SHOTS");

    /// <summary>
    /// The caller must dispose of the player. Without pictures the screen is only 192 by 108, and
    /// with them 1280 by 720.
    /// </summary>
    private static Player Begin(string language, bool byKeys, out Newcomer newcomer, int seed = 1)
    {
        var width = shots == null ? 192 : 1280;
        var player = new Player(new() { Language = language, Seed = seed, Width = width, Height = width * 9 / 16 });
        newcomer = new(player, byKeys);
        newcomer.BeginNewGame();
        return player;
    }

    /// <summary>Changes with every step of a lesson or a cutscene.</summary>
    private static string Moment => string.Join('-', GameData.OPENING, App.Scenes.Current!.Name, CutsceneManager.instance?.Playing,
        gameBase.instance is { tutorialIsRunning: true } ? tutorialManager.currentStep : "", TutorialManagerGlobal.currentStep);

    [Theory]
    [InlineData("English", false)]
    [InlineData("English", true)]
    [InlineData("Thai", false)]
    public void A_newcomer_is_led_from_the_yard_to_his_first_Sunday(string language, bool byKeys)
    {
        using var player = Begin(language, byKeys, out var newcomer);
        if (shots != null) TakePictures(player, newcomer, $"{language}{(byKeys ? "Keys" : "")}");
        newcomer.FollowUntil(() => GameData.OPENING == OpeningStep.Errands);
        Assert.Equal(((int)dayEnum.Tuesday, 1), (GameData.DAY, GameData.CURRENT_WEEK));
        newcomer.FollowUntil(() => itemLibrary.checkBackpackItem(ItemEnum.Roti));
        player.Wait(1);
        // One second after the bread is in the bag, nothing may be left of the veil over the
        // screen.
        Assert.Equal(0, player.Scene.Interface.Veil.Strength);
        newcomer.FollowUntil(() => GameData.OPENING == OpeningStep.QuickSale);
        Assert.Single(GameData.CITIZEN_LETTERS_NPC, letter => letter == 1);
        newcomer.ReadOn();
        Assert.Contains(ArrowPointer.TargetNPC, LetterGuide.Waiting);

        // Each round delivers letters and goes to bed. The night ends with an idle newcomer or,
        // before Sunday, with the summary of the week, which is checked after the loop.
        while (GameData.DAY < (int)dayEnum.Sunday)
        {
            new LetterRound(player, newcomer).CarryOn();
            newcomer.GoToBed();
            newcomer.FollowUntil(() => Habits.Popup is weekSummary || newcomer.IsIdle);
        }
        Assert.IsType<weekSummary>(Habits.Popup);
        // Nobody who is in town may still be waiting for a letter.
        Assert.DoesNotContain(LetterGuide.Waiting, NPCScheduleLibrary.IsInTown);
        Assert.Empty(player.Errors);
    }

    [Theory]
    [InlineData(26, false)]
    [InlineData(38, false)]
    [InlineData(3, true)]
    [InlineData(17, true)]
    public void Whoever_clicks_at_random_and_is_reloaded_at_every_step_still_gets_through(int seed, bool reloads)
    {
        using var player = Begin("English", byKeys: false, out var newcomer, seed);
        // The same seed drives the game and the random clicks, which helps to repeat a failing
        // run.
        var (chance, steps) = (new Random(seed), new HashSet<string>());
        while (GameData.OPENING is not (OpeningStep.QuickSale or OpeningStep.Over))
        {
            // Add returns true only for a moment not seen before, so following stops at each new
            // step once. It is asked only when the game is ready.
            newcomer.FollowUntil(() => GameData.OPENING == OpeningStep.QuickSale
                || (gameBase.instance is { gameIsReady: true } && steps.Add(Moment)));
            Fiddle(player, chance);
            if (reloads && gameBase.instance is { gameIsReady: true }) Reload(player);
        }
        Assert.Contains(1, GameData.CITIZEN_LETTERS_NPC);
        Assert.InRange(GameData.DAY, (int)dayEnum.Tuesday, (int)dayEnum.Wednesday);
        // Guards against a run that passes because hardly any steps were noticed and disturbed.
        Assert.True(steps.Count > 30, $"Only {steps.Count} steps were tried");
    }

    [Fact]
    public void A_game_saved_on_the_first_night_goes_on_with_the_second_morning()
    {
        using var player = Begin("English", byKeys: false, out var newcomer);
        newcomer.FollowUntil(() => Habits.Popup is sleepingPopup);
        player.Wait(0.3f);
        newcomer.Press("saveAndSleep");
        player.SaveInFirstSlot();
        // The first run simply plays on after saving, and the second loads the save. Both must
        // reach the same morning, at 6 * 60 = 360 minutes.
        for (var run = 0; run < 2; run++)
        {
            if (run > 0) player.Restart();
            newcomer.FollowUntil(() => CutsceneManager.instance?.Playing == "intro05");
            Assert.Equal(((int)dayEnum.Tuesday, 6 * 60), (GameData.DAY, GameData.currentTime));
            newcomer.FollowUntil(() => GameData.OPENING == OpeningStep.Eat);
        }
    }

    /// <summary>Clicks, drags and presses keys anywhere, short of leaving for the menu.</summary>
    private static void Fiddle(Player player, Random chance)
    {
        Vector2 Anywhere() => new(chance.Next(-950, 950), chance.Next(-530, 530));
        string[] keys = ["W", "A", "S", "D", "E", "Enter", "Tab", "Escape", "D1", "D2", "B", "P", "M"];
        // Up to 25 actions are tried, but these popups end the round at once, since a further
        // click there could leave the game or save it.
        for (var i = 0; i < 25 && Habits.Popup is not (ExitToMainmenuPopup or optionMenu or savegamePopup); i++)
        {
            // The widgets are gathered again each time because any action may change them. With
            // none to click, a random point is used.
            var widgets = player.Scene.Interface.All.Where(widget => widget is { CanClick: true, IsOnScreen: true }).ToArray();
            var somePart = widgets.Length == 0 ? Anywhere() : widgets[chance.Next(widgets.Length)].ToCanvas(Vector2.Zero);
            // Tapping anywhere, tapping a widget and dragging take one fifth each. The default
            // covers 3 and 4, so keys get two fifths, each held for less than a second.
            switch (chance.Next(5))
            {
                case 0: player.Tap(Anywhere()); break;
                case 1: player.Tap(somePart); break;
                case 2: player.Drag(somePart, chance.Next(2) == 0 ? Anywhere() : Vector2.Zero); break;
                default: player.Press(keys[chance.Next(keys.Length)], chance.NextSingle()); break;
            }
        }
    }

    /// <summary>Saves and loads, although the game itself offers this at few of these moments.</summary>
    private static void Reload(Player player)
    {
        // The current scene is noted as the place to return to, unless a cutscene is already set
        // for that.
        if (GameData.MOVEBACK_CUTSCENE_AFTER_SAVE.Length == 0)
            (GameData.cachedLastSceneSaved, GameData.changingDay) = (player.Scene.Name, false);
        var saving = saveHelper.savingData(0, toLocalSave: true);
        // Saving needs the game to run on, and a restart before its end could load an incomplete
        // save.
        player.Until(() => saving.IsCompleted, "the end of saving", 10);
        player.Restart();
    }

    private static void TakePictures(Player player, Newcomer newcomer, string prefix)
    {
        var seen = new HashSet<string>();
        newcomer.Looks = () =>
        {
            var moment = $"{Moment}-{newcomer.Seen<Window>(window => window is not beltItemUI)?.GetType().Name}";
            // A moment that was pictured already is skipped. The size of the set then numbers the
            // files in the order of the steps.
            if (!seen.Add(moment)) return;
            player.Wait(0.7f);
            player.Shot(Path.Combine(shots!, $"{prefix}-{seen.Count:000}-{moment}.png"));
        };
    }
}
