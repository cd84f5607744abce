namespace CoreGame.Locations;

/// <summary>The garden behind the storehouse, where gardening is taught.</summary>
public sealed class garden_gudang : localScriptBase
{
    private const string Intro = "GardeningIntro";

    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    /// <summary>Notes the lesson as done when its cutscene is playing, not while the cutscene still waits in the queue.</summary>
    public override void LateFrame()
    {
        if (CutsceneManager.instance?.Playing == Intro) GameData.TUTORIAL_COMPLETED[GardeningLesson.Flag] = 1;
    }

    private static void daytimeScript()
    {
        if (GameData.TUTORIAL_COMPLETED[GardeningLesson.Flag] < 1) CutsceneManager.CheckAndRunCutsceneManual(Intro, runImmediately: true);
    }
}
