namespace CoreGame;

/// <summary>Leads the player out of the bicycle shop, for his first ride.</summary>
[Lesson(tutorialEnum.sepedaTutorial)]
public sealed class RideOutGuidance : Guidance
{
    public override void Run(int step)
    {
        if (step == 0)
        {
            Stage.isDisableUI = true;
            ArrowPointer.SetTarget(sceneName.area04);
            return;
        }
        // The lesson of the shop counts as running again, so that the door hands it over to the street
        (TutorialManagerGlobal.isRunning, Stage.tutorialIsRunning) = (false, true);
    }
}
