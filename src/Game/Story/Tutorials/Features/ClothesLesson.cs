namespace CoreGame;

/// <summary>Clothes are changed in an app of the phone.</summary>
[Lesson(tutorialEnum.clothingTutorial)]
public sealed class ClothesLesson : Lesson
{
    /// <summary>Its place in `GameData.TUTORIAL_COMPLETED`.</summary>
    public const int Mark = 6;

    protected override HudPart Hud => HudPart.BottomRight;
    protected override Action[] Steps => [OpenTheApp];

    private void OpenTheApp()
    {
        Say("tX_newClothingTutorial01");
        PointAt(Spot.Of(Stage.hud!.HapeButton));
        ExpectReport();
    }

    protected override void Finish() => Complete(Mark);
}
