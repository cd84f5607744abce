namespace CoreGame.Locations;

/// The first home, and the first night in it.
public sealed class gudangPakRT : localScriptBase
{
    public override void executeLocalScript()
    {
        GameData.isLookingForHome = false;
        ref var lesson = ref GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.kosan];
        ref var firstNight = ref GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.CobaFiturKosan];
        var isFirstDay = GameData.DAY == 0 && GameData.CURRENT_WEEK == 1;
        var isKnown = lesson != 0 && firstNight != 0;
        (lesson, firstNight) = (1, 1);
        if (isFirstDay && !isKnown) tutorialManager.startTutorial(tutorialEnum.Sleeping, 0);
    }
}
