/*
 * Settles the content of a row once, from the state of the costume: worn clothes get a note and no
 * buttons, others can be tried on, and owned ones can be put on. A price and a buy button appear
 * only when the menu is the boutique. A later change shows only when the menu builds its rows
 * again.
 */
namespace CoreGame;

/// <summary>Clothes for the wife, in the boutique or in her wardrobe. In those that she wears she waves.</summary>
public sealed class buyWifeClothingButton : ClothesRow
{
    public buyWifeClothingButton(float width, wifeCostume costume, WifeCostumeMenu menu)
        : base(width, costume.costumeSprite, costume.CostumeName)
    {
        if (costume.IsWorn)
        {
            (Chosen, figure.Pose) = (true, "wave");
            Note(TextLibrary.showText("tX_inUSe"));
            return;
        }
        Offer(UITextDisplay.TRY, () => menu.tryCostume(costume.costumeIndex));
        if (costume.IsOwned) Offer(UITextDisplay.USE, WithClick(() => menu.useCostume(costume)));
        else if (menu is buyWifeCostumeMenu shop)
        {
            Show(buyWifeCostumeMenu.PriceOf(costume));
            Offer(UITextDisplay.BUY, WithClick(() => shop.costumeSelected(costume)));
        }
    }

    private static Action WithClick(Action action) => () =>
    {
        soundLibrary.playSound(soundEnum.click01);
        action();
    };
}
