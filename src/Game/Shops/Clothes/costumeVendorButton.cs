/*
 * Settles its buttons once from OWNED_COSTUME: owned clothes can be used, others show a price and
 * can be bought. The index must be the costume's place in the library list, since the shop stores
 * it.
 */
namespace CoreGame;

/// <summary>Clothes for the player.</summary>
public sealed class costumeVendorButton : ClothesRow
{
    public costumeVendorButton(float width, costumeBase costume, buyClothingMenu shop, int index)
        : base(width, costume.costumeIcon, costume.CostumeName)
    {
        Offer(UITextDisplay.TRY, () => shop.tryingCloth(index));
        if (GameData.OWNED_COSTUME[index] != 0) Offer(UITextDisplay.USE, () => shop.usingOwnedCloth(index));
        else
        {
            Show(Price.Money(costume.price));
            Offer(UITextDisplay.BUY, () => shop.costumeSelected(costume, index));
        }
    }
}
