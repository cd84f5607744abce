/*
 * Lists only clothes that the wife owns, so no row here carries a price, and repeats the choice on
 * the portrait beside the list.
 */
namespace CoreGame;

/// <summary>The wife's wardrobe at home. She stands beside it in whatever is chosen.</summary>
[Popup(popupName.useWifeClothing, Caption = "tX_UseWifeClothing", NeedsWife = true)]
public sealed class useWifeCostumeMenu() : WifeCostumeMenu("tX_UseWifeClothing")
{
    /// <summary>
    /// The menu can start without a wife, so her portrait is looked up only when there is one.
    /// </summary>
    protected override string Keeper => StoryFacts.HasWife ? NPCPortraitLibrary.LookOf(nameof(portraitOption.Wife)) : "";
    protected override string Greeting => "";

    public override void useCostume(wifeCostume costume)
    {
        // Runs first, so that Keeper is evaluated after she has been dressed.
        base.useCostume(costume);
        (portraitAnimation.Look, portraitAnimation.Expression) = (Keeper, expressionOption.Happy);
    }

    protected override IEnumerable<buyWifeClothingButton> Rows(float width) =>
        Costumes.Where(costume => costume.IsOwned).Select(costume => new buyWifeClothingButton(width, costume, this));
}
