/*
 * Swaps the bag's contents for one tin can, waits until the first place no longer holds it, and
 * puts the saved slots back in CleanUp, which runs before Finish.
 */
namespace CoreGame;

/// <summary>Selling from the belt, tried with a tin can while the player's own things are put aside.</summary>
[Lesson(tutorialEnum.jualInstant)]
public sealed class QuickSellLesson : Lesson
{
    private BagSlot[]? ownThings;

    protected override bool IsDrag => true;
    protected override HudPart Hud => HudPart.Left;
    protected override Action[] Steps => [SellTheCan];

    protected override void Begin()
    {
        ownThings = [.. GameData.Backpack];
        for (var place = itemLibrary.countBackpackItem() - 1; place >= 0; place--) itemLibrary.EmptyBagPlace(place);
        StoryThings.Give(ItemEnum.SampahKaleng);
    }

    private void SellTheCan()
    {
        SpawnInstruction(WithKeys("tX_jualInstantTutorial01", ItemEnum.SampahKaleng), top: true);
        ShowDrag(Spot.OfItem(ItemEnum.SampahKaleng), Spot.InPopup<sellButton>());
        // Begin has emptied the bag, so the can is looked for in place 0 only.
        WaitUntil(() => GameData.Backpack[0].Item != (int)ItemEnum.SampahKaleng);
    }

    protected override void Finish() => Opening.Reach(OpeningStep.Over);

    /// <summary>
    /// Without a run of Begin there is nothing saved, and the bag stays as it is.
    /// </summary>
    protected override void CleanUp() => ownThings?.CopyTo(GameData.Backpack, 0);
}
