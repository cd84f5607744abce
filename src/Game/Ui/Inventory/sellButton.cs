namespace CoreGame;

/// <summary>A button that sells ordinary items: food, presents and scrap.</summary>
public sealed class sellButton(InventoryPopup window, float width) : BagTarget(window, "sell", width)
{
    public override string Hint => TextLibrary.showText("tX_dragSell");

    /// <summary>Sells by keys. Names the price first, since a wrong key is easily pressed; only the lesson sells at once.</summary>
    public void Offer(int place)
    {
        if (itemLibrary.getBackpackItem(place) is { } item && trashButton.IsOrdinary(item)
            && !tutorialManager.WantsADrag && !BagLessons.KeepsItems(_inventorypopup))
            Ask(TextLibrary.showText("tX_sureConfirmSell", Written.Money(item.GetSellPrice())), item, place, Use);
        else Use(place);
    }

    protected override void Take(InventoryItemBase item, int place)
    {
        if (!trashButton.IsOrdinary(item)) Tell(TextLibrary.showText("tX_cantSell"));
        else if (BagLessons.KeepsItems(_inventorypopup)) Tell(TextLibrary.showText("tX_cantSellNow"));
        else
        {
            var price = item.GetSellPrice();
            GameData.Earn(price);
            soundLibrary.playSound(soundEnum.money);
            itemLibrary.TakeFromBag(place);
            Tell($"{TextLibrary.showText("tX_money")} +{price}");
        }
    }
}
