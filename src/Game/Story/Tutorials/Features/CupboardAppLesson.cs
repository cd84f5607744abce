namespace CoreGame;

/// The cupboard can be opened from the phone, which shows no other app meanwhile.
[Lesson(tutorialEnum.CupboardInstant)]
public sealed class CupboardAppLesson : Lesson
{
    protected override HudPart Hud => HudPart.Left;
    protected override Action[] Steps => [OpenTheApp];

    private static void OpenTheApp() => Stage.InstantiatePopup(popupName.hapeMain);

    protected override void Finish() => Opening.Reach(OpeningStep.QuickSale);
}
