/*
 * Lets the player try six pieces of furniture, one per step, by running LookRound for each entry
 * of the array. When all steps are done, Finish leads straight into SleepingLesson.
 */
namespace CoreGame;

/// <summary>A look round the first room, in any order. Each thing says what it is for.</summary>
[Lesson(tutorialEnum.roomInteraction)]
public sealed class RoomLesson : Lesson
{
    private static readonly (string Name, float Height)[] furniture =
        [("kasurKardus", 0.5f), ("lemari", 1), ("kaca", 1), ("barbel", 0.2f), ("mejaBlajar", 0.5f), ("pintuKebun", 1)];

    protected override tutorialStyle Style => tutorialStyle.freestyle;
    protected override Action[] Steps => [.. furniture.Select(_ => (Action)LookRound)];

    private void LookRound()
    {
        // Offers only what has not been used yet: after two pieces, four remain. The names must
        // therefore equal those in clearedTargets.
        foreach (var (name, height) in furniture.ExceptBy(Manager.clearedTargets, thing => thing.Name)) Use($"/objects/{name}", 0, height);
        Say(tutorialManager.currentStep == FirstStep ? "tX_roomTutorial01" : "tX_roomTutorial02");
    }

    protected override void Finish()
    {
        Complete(1, 2);
        SeeUpTo(cutsceneTitleEnum.CobaFiturKosan);
        tutorialManager.startTutorial(tutorialEnum.Sleeping, 0);
    }
}
