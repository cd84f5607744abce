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
        // The shop's lesson counts as running again, so that it goes on in the street when the player has left through the door
        (TutorialManagerGlobal.isRunning, Stage.tutorialIsRunning) = (false, true);
    }
}
