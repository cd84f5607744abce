/*
 * Guides the player to the stall and through the sale, in steps that are started from several
 * places. The talk at the stall starts step 2, and the sell menu starts step 3 once the sale is
 * confirmed.
 */
namespace CoreGame;

/// <summary>The lesson in which the player sells his mother's necklace to Pak Tatang.</summary>
[Lesson(tutorialEnum.sellingItem)]
public sealed class SellingLesson : Lesson
{
    private const int BeforeTheStall = 1;

    protected override Action[] Steps => [GoToTheStall, Sell];

    protected override void Begin() => Introduce(NPCAlias.PakTatang);

    private void GoToTheStall()
    {
        if (Use($"/objects/{TatangPopup.Stall}", 0.5f, 1.5f) == null) return;
        Say("tX_sellTutorial01");
        Provide(ItemEnum.Kalung);
    }

    private void Sell()
    {
        Manager.Hints.RemoveInstruction();
        PointAt(Spot.InPopup<AnswerButton>(answer => answer.Enabled, AtTheEndOfAnAnswer));
        PointAtGoods(ItemEnum.Kalung);
        // Once the player can use things on the stage again, as after leaving the menus without
        // selling, the lesson returns to step 1.
        When(() => Stage.CanUseThings, () => tutorialManager.startTutorial(Name, BeforeTheStall));
    }

    protected override void Finish()
    {
        SeeUpTo(cutsceneTitleEnum.intro02);
        Opening.Reach(OpeningStep.NecklaceSold);
        Opening.Play("intro03");
    }
}
