namespace CoreGame.Locations;

/// <summary>The bicycle shop, where the player gets a bicycle to try on his first visit.</summary>
public sealed class inside_tokoSepeda : localScriptBase
{
    public override void executeLocalScript()
    {
        if (GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.sepedaTutorial] == 0)
            tutorialManager.prepareToStartTutorial(tutorialEnum.sepedaTutorial);
    }
}
