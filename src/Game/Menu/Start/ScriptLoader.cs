using CoreGame;

namespace Mainmenu;

/// Gets everything ready behind the loading screen, one step after the other. It works once; whoever comes back to the menu
/// from a game finds it done.
public sealed class ScriptLoader(params ContentLibrary[] libraries) : Component
{
    private const int Attempts = 3;
    private const float FirstWait = 3, WaitShare = 0.9f, StepLimit = 20, LongStep = 3, LastLook = 0.5f;
    private static bool isDone;
    private readonly List<string> failed = [];
    private loadingScreenMenu loadObj = null!;

    /// The sequence that is running; none when the menu was opened from a game.
    public static ScriptLoader? instance { get; private set; }

    /// Steps that were given up.
    public IReadOnlyList<string> scriptErrorList => failed;

    public override void Created()
    {
        if (isDone) return;
        App.Quitting.Register(() => isDone = false);
        (instance, isDone) = (this, true);
        loadObj = Scene.Interface.Cover.Add(new loadingScreenMenu { loadText = "Collecting Script..." });
        loadObj.Add(new MenuLogo());
        Run(initializeScript);
    }

    protected override void Ended()
    {
        if (instance == this) instance = null;
    }

    private async Task initializeScript(CancellationToken cancel)
    {
        var systems = GameManager.Initialize();
        var start = App.Time.Seconds;
        while (App.Time.Seconds - start < FirstWait && !loadObj.WasTouched)
        {
            loadObj.pBar = (float)(App.Time.Seconds - start) / FirstWait * WaitShare;
            await Wait.NextFrame(cancel);
        }
        await Wait.Until(() => systems.IsCompleted, StepLimit, cancel);

        foreach (var (i, library) in libraries.Index())
        {
            loadObj.pBar = WaitShare + (1 - WaitShare) * i / libraries.Length;
            await runScript(library, cancel);
        }
        loadObj.pBar = 1;
        MainmenuScript.instance?.ActivateScreen();
        if (failed.Count > 0)
            MainmenuScript.instance?.Tell(TextLibrary.showText("tX_gameDataMissing", string.Join(", ", failed)));
        DeepLinkManager.initializeDeepLink(GameStart.Arguments);
        await Wait.Seconds(LastLook, cancel);
        App.Tweens.Run(loadObj, 1, 0, LastLook, share => loadObj.Opacity = share).Then(loadObj.Remove);
    }

    private async Task runScript(ContentLibrary library, CancellationToken cancel)
    {
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            if (library.isReady) return;
            loadObj.loadText = $"Loading {library.Name}";
            var reading = library.getLibrary();
            if (await Wait.Until(() => reading.IsCompleted, LongStep, cancel)) continue;
            loadObj.loadText = $"Please wait...Loading {library.Name}";
            await Wait.Until(() => reading.IsCompleted, StepLimit, cancel);
        }
        if (library.isReady) return;
        failed.Add(library.Name);
        Log.Warn($"Script {library.Name} need to be repair");
    }
}
