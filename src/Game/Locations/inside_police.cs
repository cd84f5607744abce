/*
 * Hands RunEveryDayPart a check that passes the story on to BaskorosArrest.
 */
namespace CoreGame.Locations;

/// <summary>The police station, where the player reports Baskoro.</summary>
public sealed class inside_police : localScriptBase
{
    public override void executeLocalScript() => RunEveryDayPart(daytimeScript);

    private static void daytimeScript()
    {
        // The quest must be taken, the report still at 0, and the first cutscene seen but not the
        // second.
        if (QuestManager.isAnyGuidanceQuestTaken(GuidanceQuestType.ReportToThePolice)
            && GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Reported] == 0
            && Seen(cutsceneTitleEnum.BaskoroArrested1) && !Seen(cutsceneTitleEnum.BaskoroArrested2))
            BaskorosArrest.CheckBaskoroArrested();
    }
}
