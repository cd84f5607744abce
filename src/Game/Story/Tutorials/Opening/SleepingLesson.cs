namespace CoreGame;

/// <summary>The first night, on the cardboard bed.</summary>
[Lesson(tutorialEnum.Sleeping)]
public sealed class SleepingLesson : Lesson
{
    protected override Action[] Steps => [GoToBed, LieDown];

    protected override void Begin() => Opening.Reach(OpeningStep.FirstNight);

    private void GoToBed()
    {
        Use("/objects/kasurKardus", 0, 0.5f);
        Say("tX_sleepTutorial01");
    }

    /// <summary>The popup reports both answers, so either of them ends the lesson.</summary>
    private static void LieDown()
    {
        Stage.InstantiatePopup(popupName.sleeping);
        Manager.AddTarget(nameof(popupName.sleeping));
        PointAt(Spot.InPopup<Button>(answer => answer.Name == "sleep", new(-118, -32)));
    }

    protected override void Finish()
    {
        GameData.TUTORIAL_SLEEP = [1, 1];
        Stage.ComeBackHere(nameof(cutsceneTitleEnum.intro05));
    }
}
