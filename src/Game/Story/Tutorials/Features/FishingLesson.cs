namespace CoreGame;

/// <summary>The first cast, at the river behind Pak Tatang's stall.</summary>
[Lesson(tutorialEnum.fishingTutorial)]
public sealed class FishingLesson : Lesson
{
    private const int FirstCast = 4, AtTheWater = 2;

    protected override HudPart Hud => HudPart.Right;
    protected override Action[] Steps => [WalkToTheWater, Cast];

    /// <summary>The player has pulled. True when that was the lesson's cast, which never brings rubbish.</summary>
    public static bool HooksFish() => tutorialManager.IsRunning(tutorialEnum.fishingTutorial)
        && tutorialManager.currentStep == AtTheWater && tutorialManager.ReportPacket();

    private void WalkToTheWater()
    {
        Use("/tutorialObject/tutorialPoint04");
        Say("tX_fishingTutorial01");
    }

    private void Cast()
    {
        Say("tX_fishingTutorial02");
        ExpectReport();
        if (Stage.hud is not { FishingButton: var button }) return;
        PointAt(Spot.Of(button));
        // Whoever walks off is sent back to the water
        When(() => !button.Visible, () => tutorialManager.startTutorial(Name, FirstStep));
    }

    protected override void Finish() => Complete(FirstCast);
}
