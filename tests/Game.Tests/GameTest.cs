using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// A test that needs the running program: no window, a data folder of its own, always the same random numbers.
public abstract class GameTest : IDisposable
{
    /// With this variable set, tests that look at screens leave pictures of them in that folder.
    protected static readonly string? ShotFolder = Environment.GetEnvironmentVariable("TIROVAN_SHOTS");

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
        (GameData.passedData, GameData.playerName) = (null, "Ujang");
        GameData.language = (int)languageCode.English;
    }

    /// Plays on until the work is done, for at most ten real seconds.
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
