namespace CoreGame;

/// <summary>The very first lesson: a last word with Mother.</summary>
[Lesson(tutorialEnum.basicInteraction)]
public sealed class FarewellLesson : Lesson
{
    /// <summary>The end is counted later, when the player has come to town.</summary>
    protected override bool IsEndCounted => false;
    protected override Action[] Steps => [TurnToMother, Listen];

    private void TurnToMother()
    {
        Use("/characters/ibu", 0, 0.5f);
        Say("tX_basicTutorial01");
        WaitUntil(() => Stage.PopUpObject is DialogueSystem);
    }

    private static void Listen()
    {
        Manager.Hints.RemoveInstruction();
        WaitUntil(() => Stage.CanUseThings);
    }

    protected override void Finish()
    {
        Complete(1);
        SeeUpTo(cutsceneTitleEnum.intro01);
        // The player takes his luggage with him
        Stage.Scene.Find("/groups/luggage")?.Active = false;
        TutorialManagerGlobal.StartIntro01ToArea01(0);
    }
}
