using CoreGame;

namespace Mainmenu;

/// <summary>Runs the steps of the start-up, one after the other, behind the loading screen. Does so only once: when the player comes back
/// to the menu from a game, everything is already loaded.</summary>
public sealed class ScriptLoader(IReadOnlyList<StartStep> steps) : Component
{
    private const int Attempts = 3;
    private const float FirstWait = 3, WaitShare = 0.9f, LongStep = 3, StepLimit = 20, FadeSeconds = 0.5f;
    private static bool isDone;
    private readonly List<string> scriptErrorList = [];
    private loadingScreenMenu loadObj = null!;

    /// <summary>The sequence that has opened this menu; null when the player came from a game.</summary>
    public static ScriptLoader? instance { get; private set; }

    public override void Created()
    {
        if (isDone) return;
        loadObj = Scene.Interface.Cover.Add(new loadingScreenMenu { loadText = TextLibrary.showText("tX_start_collecting") });
        App.Quitting.Register(() => isDone = false);
        (instance, isDone) = (this, true);
    }

    public override void Start()
    {
        if (instance == this) Run(scriptSequence);
    }

    protected override void Ended()
    {
        if (instance == this) instance = null;
    }

    private async Task scriptSequence(CancellationToken cancel)
    {
        // The town is drawn once, so that it is ready, and then rests behind the loading screen
        await Wait.NextFrame(cancel);
        Scene.View.Visible = false;
        var collecting = loadObj.loadText;
        while (loadObj.pBar < WaitShare && !loadObj.WasTouched && !intro.WasSkipped)
        {
            loadObj.pBar += App.Time.Delta / FirstWait * WaitShare;
            loadObj.loadText = ContentRefresh.progressText is "" ? collecting : ContentRefresh.progressText;
            await Wait.NextFrame(cancel);
        }
        foreach (var (i, step) in steps.Index())
        {
            loadObj.pBar = WaitShare + (1 - WaitShare) * i / steps.Count;
            if (!await runScript(step, cancel)) scriptErrorList.Add(step.Name);
        }
        foreach (var name in scriptErrorList) Log.Warn($"Script {name} need to be repair");
        if (scriptErrorList.Count > 0)
            MainmenuScript.instance!.Tell(TextLibrary.showText("tX_gameDataMissing", string.Join(", ", scriptErrorList)));
        (loadObj.pBar, loadObj.loadText, Scene.View.Visible) = (1, "", true);
        App.Tweens.Run(loadObj, 1, 0, FadeSeconds, share => loadObj.Opacity = share).Then(loadObj.Remove);
    }

    /// <summary>Runs a step. False when it is given up: after the third failure, or at once when it does not end in time.</summary>
    private async Task<bool> runScript(StartStep step, CancellationToken cancel)
    {
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            loadObj.loadText = TextLibrary.showText("tX_start_loading", step.Name);
            var work = Begin();
            if (!await Wait.Until(() => work.IsCompleted, LongStep, cancel))
            {
                loadObj.loadText = TextLibrary.showText("tX_start_pleaseWait") + loadObj.loadText;
                if (!await Wait.Until(() => work.IsCompleted, StepLimit - LongStep, cancel)) return false;
            }
            if (work.IsCompletedSuccessfully)
            {
                Log.Info($"Finish Run script {step.Name}");
                return true;
            }
            Log.Error($"{step.Name} has failed", work.Exception?.InnerException);
        }
        return false;

        // Inside an async method, so that an exception thrown before the first await also ends up in the task
        async Task Begin() => await step.Start();
    }
}
