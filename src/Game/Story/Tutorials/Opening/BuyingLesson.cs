/*
 * Teaches buying with one coffee, in three steps: to the till, through Isma's introduction, and to
 * the right row of the shop popup. CoffeeGuidance starts it. Finish notes HasCoffee and hands
 * control back to that guidance at GuidanceIsDone, where it ends.
 */
namespace CoreGame;

/// <summary>The player buys a coffee for Tio.</summary>
[Lesson(tutorialEnum.buyingItem)]
public sealed class BuyingLesson : Lesson
{
    private const int BeforeTheTill = 1, GuidanceIsDone = 3;

    protected override tutorialStyle Style => tutorialStyle.freestyle;
    protected override Action[] Steps => [GoToTheTill, HearIsma, Buy];

    protected override void Begin()
    {
        Introduce(NPCAlias.Isma);
        MakeRoomInTheBag();
    }

    private void GoToTheTill()
    {
        if (Use("/objects/shopCashier", 0, 0.5f) == null) return;
        SpawnInstruction(Text("tX_BuyRotiToOmegamart1", itemLibrary.GetItemName(ItemEnum.Kopi)), top: true);
        // The player may also talk to the clerk instead of going to the till
        PointAtShop(popupName.buyIndomarket, ItemEnum.Kopi);
    }

    private static void HearIsma()
    {
        Stage.playerObject!.Get<MoveAndAnimateCharacter>()!.setDirection(Direction.back);
        gameBase.StartExtraDialogue("IsmaExtraDialogue", "Isma_Intro03ToIndomarket", null);
        WaitUntil(() => Stage.CanUseThings);
    }

    private void Buy()
    {
        Stage.InstantiatePopup(popupName.buyIndomarket);
        PointAtGoods(ItemEnum.Kopi);
        // When things can be used again during this step, the shop has closed before the lesson
        // went on, so the lesson starts again from step 1 instead of leaving the player without a
        // goal.
        When(() => Stage.CanUseThings, () => tutorialManager.startTutorial(Name, BeforeTheTill));
    }

    protected override void Finish()
    {
        Stage._popupmanager.CloseCurrentPopup(false);
        Opening.Reach(OpeningStep.HasCoffee);
        TutorialManagerGlobal.StartIntro03ToIndomarket(GuidanceIsDone);
        Stage.GoToScene(nameof(sceneName.area01));
    }
}
