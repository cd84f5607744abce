namespace CoreGame.Locations;

/// <summary>The garden behind the storehouse, where gardening is taught.</summary>
public sealed class garden_gudang : localScriptBase
{
    private const string Intro = "GardeningIntro";

    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    /// <summary>Pak Soleh brings his pot and his seed once.
    /// That counts from when he is seen, not while he still waits for his turn.</summary>
    public override void LateFrame()
    {
        if (CutsceneManager.instance?.Playing == Intro) GameData.TUTORIAL_COMPLETED[GardeningLesson.Flag] = 1;
    }

    private static void daytimeScript()
    {
        if (GameData.TUTORIAL_COMPLETED[GardeningLesson.Flag] < 1) CutsceneManager.CheckAndRunCutsceneManual(Intro, runImmediately: true);
    }
}
