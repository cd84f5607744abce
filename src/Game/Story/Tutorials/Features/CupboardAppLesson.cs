namespace CoreGame;

/// <summary>The cupboard can be opened from the phone, which shows no other app meanwhile.</summary>
[Lesson(tutorialEnum.CupboardInstant)]
public sealed class CupboardAppLesson : Lesson
{
    protected override HudPart Hud => HudPart.Left;
    protected override Action[] Steps => [OpenTheApp];

    private static void OpenTheApp() => Stage.InstantiatePopup(popupName.hapeMain);

    /// <summary>When letters are in the bag, the arrow leads on. When they are still in the cupboard, a hand points at them.</summary>
    protected override void Finish()
    {
        Opening.Reach(OpeningStep.QuickSale);
        LetterGuide.LeadOn();
        if (GameData.INVENTORY_ITEM[(int)ItemEnum.SuratWarga] == 0 || !itemLibrary.HasBagRoomFor((int)ItemEnum.SuratWarga)) return;
        LetterGuidance.PointAtLetters();
        When(() => itemLibrary.checkBackpackItem(ItemEnum.SuratWarga) || Stage.CanUseThings, Manager.clearObjectives);
    }
}
