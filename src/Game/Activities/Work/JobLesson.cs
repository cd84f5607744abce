namespace CoreGame;

/// <summary>The lesson about work, from the notice board to an hour of work. It comes twice on the second day: before and after the
/// player eats the fritters.</summary>
[Lesson(tutorialEnum.jobTutorial)]
public sealed class JobLesson : Lesson
{
    private readonly bool isFirstShift = GameData.INTRO_CUTSCENE_BRIDGE_STATE == IntroBridge.AtTheBoard;

    protected override HudPart Hud => HudPart.Left;
    protected override bool IsCounted => GameData.TUTORIAL_COMPLETED[0] == 0;
    protected override Action[] Steps => [WorkAnHour];

    private static bool IsOpen(jobBase job) => new JobCheck(job).CanStart;

    protected override void Begin() => Opening.Reach(isFirstShift ? OpeningStep.FirstShift : OpeningStep.LastHour);

    private void WorkAnHour()
    {
        // There is no lesson when the board has no work for the player, or when he should eat the fritters first
        if (JobLibrary.instance.OnBoard(popupName.jobselect1).FirstOrDefault(IsOpen) is not { } job
            || (isFirstShift && GameData.energy <= jobOnWorkPopup.NearlyTired))
        {
            GoOn();
            return;
        }
        Use("/objects/papanPengumuman", 0.2f, 1.6f);
        Say("tX_jobTutorial01");
        PointAt(Spot.InPopup<jobSelectionButton>(note => note.selectedJob == job, new(170, -20)));
        PointAt(Spot.InPopup<PushButton>(button => button is { Name: "work", Enabled: true }, new(130, 0)));
    }

    protected override void Finish()
    {
        var isAtWork = Stage.PopUpObject is jobOnWorkPopup;
        if (isFirstShift)
        {
            if (!isAtWork && !PopUpManager.isPopupQueueExist(popupName.cutsceneInstantiator)) Opening.Play("intro03_branch3");
            return;
        }
        Complete(0, 1, 2);
        SeeUpTo(cutsceneTitleEnum.intro05);
        Opening.Reach(OpeningStep.Errands);
        if (!isAtWork) Opening.Resume();
    }
}
