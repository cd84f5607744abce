namespace CoreGame.Locations;

/// The garden behind the storehouse, where gardening is taught.
public sealed class garden_gudang : localScriptBase
{
    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    private static void daytimeScript()
    {
        if (GameData.TUTORIAL_COMPLETED[8] < 1) CutsceneManager.CheckAndRunCutsceneManual("GardeningIntro", runImmediately: true);
    }
}
