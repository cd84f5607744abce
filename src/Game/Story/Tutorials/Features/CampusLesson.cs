namespace CoreGame;

/// <summary>Shows the player that the courses hang on the notice board.</summary>
[Lesson(tutorialEnum.kampusTutorial)]
public sealed class CampusLesson : Lesson
{
    protected override HudPart Hud => HudPart.Left | HudPart.Mid;
    protected override Action[] Steps => [ReadTheBoard];

    private void ReadTheBoard()
    {
        Say("tX_campusTutorial01");
        Use("/mading", 0, 1);
        WaitFor(popupName.collegeTraining);
    }
}
