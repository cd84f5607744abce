/*
 * Sells to the wife on top of the shared list. Start first clears a dress that she wears without
 * owning, then lets the base class build the rows, and last handles a dress handed over in
 * storedData. Buying marks the costume as owned and passes it to useCostume, which dresses her and
 * refills the list.
 */
namespace CoreGame;

/// <summary>The boutique sells clothes for the wife, for coupons. What is bought she wears at once.</summary>
[Popup(popupName.buyWifeClothing, NeedsWife = true)]
public sealed class buyWifeCostumeMenu() : WifeCostumeMenu("tX_BuyWifeClothing")
{
    private const int TravelOutfit = 6;

    protected override string Keeper => Shopkeepers.LookOf(nameof(sceneName.inside_buTik));

    /// <summary>
    /// The row and the purchase both take the price from here, so the free honeymoon outfit costs 0
    /// in both places.
    /// </summary>
    public static Price PriceOf(wifeCostume costume) =>
        Price.Coupons(costume.costumeIndex == TravelOutfit && timeTool.IsValidFreeHoneymoon() ? 0 : costume.price);

    public override void Start()
    {
        // Must come before base.Start: a row for worn clothes has no buttons, so a dress still on
        // trial could not be bought.
        if (Costumes.Any(costume => costume is { IsWorn: true, IsOwned: false })) GameData.CURRENTWIVECOSTUME = 0;
        base.Start();
        // The player comes back from trying on clothes, so offer these
        if (storedData is not int tried || Costumes.ElementAtOrDefault(tried) is not { } liked) return;
        if (liked.IsOwned) useCostume(liked);
        else costumeSelected(liked);
    }

    public void costumeSelected(wifeCostume costume) =>
        Ask(TextLibrary.showText(costume.CostumeName), "", FigureArt.Clip(costume.costumeSprite, "stand", Direction.front)[0],
            PriceOf(costume), () =>
            {
                costume.IsOwned = true;
                useCostume(costume);
            }, "tX_noCouponItem", "tX_sureConfirmBuyClothes");

    protected override IEnumerable<buyWifeClothingButton> Rows(float width) =>
        Costumes.Select(costume => new buyWifeClothingButton(width, costume, this));
}
