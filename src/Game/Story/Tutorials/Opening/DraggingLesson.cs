namespace CoreGame;

/// <summary>Things are dragged from the belt: on the first day the coffee to Tio,
/// on the second the fritters to the player himself.</summary>
[Lesson(tutorialEnum.draggingObject)]
public sealed class DraggingLesson : Lesson
{
    private readonly bool isForTio = GameData.INTRO_CUTSCENE_BRIDGE_STATE == IntroBridge.AtTheBoard;

    protected override bool IsDrag => true;
    protected override HudPart Hud => HudPart.Left;
    /// <summary>The two lessons count as one: the first begins it, and the second ends it.</summary>
    protected override bool IsCounted => isForTio;
    protected override bool IsEndCounted => !isForTio;
    protected override Action[] Steps => [isForTio ? GiveCoffee : EatFritters];

    protected override void Begin() => Opening.Reach(isForTio ? OpeningStep.GiveCoffee : OpeningStep.Eat);

    private void GiveCoffee()
    {
        var tio = Introduce(NPCAlias.Tio);
        tio.hasReceivedGift = false;
        AskFor(ItemEnum.Kopi, NPCPlacer.CheckAndSpawnPakTio(), "tX_dragTutorial01", (_, place) =>
        {
            DataLoader.removeBackpackItemFromIndex(place);
            tio.hasReceivedGift = true;
            tio.relationshipXp++;
            GoOn();
        });
    }

    private void EatFritters() => AskFor(ItemEnum.Gorengan, Stage.playerObject!, "tX_dragTutorial02", (fritters, place) =>
    {
        Stage.ConsumeItem(fritters, place);
        GoOn();
    });

    protected override void Finish()
    {
        Opening.Reach(isForTio ? OpeningStep.CoffeeGiven : OpeningStep.HasEaten);
        Opening.Play(isForTio ? "intro04" : "intro03_branch4");
    }
}
