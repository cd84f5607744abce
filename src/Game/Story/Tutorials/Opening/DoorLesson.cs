/*
 * Points the player at the storehouse door in a single step, notes FindHome in the opening, and
 * marks lessons and cutscenes up to intro02 as passed.
 */
namespace CoreGame;

/// <summary>Leads the player into the storehouse, his first home.</summary>
[Lesson(tutorialEnum.goingToBuilding)]
public sealed class DoorLesson : Lesson
{
    protected override Action[] Steps => [GoIn];

    protected override void Begin()
    {
        GameData.KOSAN = 0;
        Opening.Reach(OpeningStep.FindHome);
    }

    private void GoIn()
    {
        Use("/objects/gudangPakRT", 0.4f, 1.7f);
        Say("tX_buildingTutorial01");
        Complete(1, 2);
        SeeUpTo(cutsceneTitleEnum.intro02);
    }
}
