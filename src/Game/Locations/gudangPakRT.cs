namespace CoreGame.Locations;

/// <summary>The first home, and the first night in it.</summary>
public sealed class gudangPakRT : localScriptBase
{
    public override void executeLocalScript()
    {
        ref var lesson = ref GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.kosan];
        ref var firstNight = ref GameData.Seen(cutsceneTitleEnum.CobaFiturKosan);
        var isFirstDay = GameData.DAY == 0 && GameData.CURRENT_WEEK == 1;
        var isKnown = lesson != 0 && firstNight != 0;
        (lesson, firstNight) = (1, 1);
        if (!isFirstDay || isKnown || GameData.OPENING == OpeningStep.Over) return;
        Opening.Reach(OpeningStep.FirstNight);
        // The tutorial about the room ends at the bed
        tutorialManager.startTutorial(tutorialEnum.roomInteraction, 0);
    }
}
