namespace CoreGame.Locations;

/// The garden behind the storehouse, where gardening is taught.
public sealed class garden_gudang : localScriptBase
{
    private const int GardeningLesson = 8;

    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    /// Pak Soleh brings his pot and his seed once.
    private static void daytimeScript()
    {
        ref var lesson = ref GameData.TUTORIAL_COMPLETED[GardeningLesson];
        if (lesson < 1 && CutsceneManager.CheckAndRunCutsceneManual("GardeningIntro", runImmediately: true)) lesson = 1;
    }
}
