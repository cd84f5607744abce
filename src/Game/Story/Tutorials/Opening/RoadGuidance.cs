namespace CoreGame;

/// <summary>Leads the player from his parents' yard along the rice fields to town.</summary>
[Lesson(tutorialEnum.basicInteraction)]
public sealed class RoadGuidance : Guidance
{
    private const int OnTheRoad = 0, BusArrives = 11 * 60;

    public override void Run(int step)
    {
        if (step == OnTheRoad)
        {
            Refresh(step);
            return;
        }
        GameData.currentTime = BusArrives;
        End();
    }

    public override void Refresh(int step)
    {
        Stage.isDisableUI = true;
        Lead(Text("tX_basicTutorial02_keyboard"), () => ArrowPointer.SetTarget(sceneName.area01));
    }
}
