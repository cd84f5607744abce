namespace CoreGame.Locations;

/// <summary>Nobody leaves the bicycle shop for the first time without a bicycle to try.</summary>
public sealed class inside_tokoSepeda : localScriptBase
{
    public override void executeLocalScript()
    {
        if (GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.sepedaTutorial] == 0)
            tutorialManager.prepareToStartTutorial(tutorialEnum.sepedaTutorial);
    }
}
