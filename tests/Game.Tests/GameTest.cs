using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>A test that needs the running program: no window, a data folder of its own, always the same random numbers.</summary>
public abstract class GameTest : IDisposable
{
    /// <summary>With this variable set, tests that look at screens leave pictures of them in that folder.</summary>
    protected static readonly string? ShotFolder = Environment.GetEnvironmentVariable("TIROVAN_SHOTS");

    /// <summary>Seconds that a player needs to see what has come up. A second press before that was meant for something else.</summary>
    protected const float Glance = 0.45f;

    protected HeadlessHost Host { get; } = new(new()
    {
        Seed = 1, Quiet = true, Date = new(2025, 3, 10, 9, 0, 0), DataFolder = Directory.CreateTempSubdirectory("tirovan").FullName,
    }, ShotFolder == null ? 192 : 1280, ShotFolder == null ? 108 : 720);

    protected GameTest()
    {
        GameData.Reset();
        // The gallery outlasts a new game
        Array.Clear(GameData.CGDATA);
        TutorialManagerGlobal.DisableTutorial();
        ArrowPointer.DisableTarget();
        QuestManager.resetQuestData();
        NPCDataLibrary.resetNPCData(NPCAlias.none);
        // These outlive a reset
        saveHelper.ForgetValues();
        (GameData.passedData, GameData.playerName) = (null, "Ujang");
        GameData.language = (int)languageCode.English;
    }

    /// <summary>Everything that a player reads now.</summary>
    protected static string[] Seen =>
        [.. App.Scenes.Current!.Interface.All.Where(widget => widget.IsOnScreen).Select(widget => widget.VisibleText).OfType<string>()];

    /// <summary>Clicks a widget, found by its text or by its name.</summary>
    protected void Tap(string what, bool twice = false)
    {
        var widget = App.Scenes.Current!.Interface.All.LastOrDefault(w => w.IsOnScreen && (w.VisibleText == what || w.Name == what));
        Assert.True(widget != null, $"Nobody sees \"{what}\"");
        var at = widget.ToCanvas(default);
        for (var i = 0; i < (twice ? 2 : 1); i++)
        {
            if (i > 0) Host.Run(0.12f);
            App.Input.PointerPress(at);
            App.Input.PointerRelease(at);
        }
        Host.Run(Glance);
    }

    protected void Hold(Key key, float seconds = 0.06f)
    {
        App.Input.KeyDown(key);
        Host.Run(seconds);
        App.Input.KeyUp(key);
    }

    protected void Until(Func<bool> holds, float seconds = 20)
    {
        for (var end = App.Time.Seconds + seconds; !holds(); Host.Frame())
            Assert.True(App.Time.Seconds < end, $"It does not happen within {seconds} s; the scene is {App.Scenes.Current?.Name}, "
                + $"the popup {gameBase.instance?.PopUpObject?.Name}");
    }

    /// <summary>Plays on until the work is done, for at most ten real seconds.</summary>
    protected T Finish<T>(Task<T> work)
    {
        Finish((Task)work);
        return work.Result;
    }

    protected void Finish(Task work)
    {
        for (var i = 0; i < 1000 && !work.IsCompleted; i++)
        {
            Host.Frame();
            Thread.Sleep(10);
        }
        Assert.True(work.IsCompleted, "The work did not end");
        work.GetAwaiter().GetResult();
    }

    public virtual void Dispose()
    {
        Host.Dispose();
        Directory.Delete(App.Files.Folder, recursive: true);
        GC.SuppressFinalize(this);
    }
}
