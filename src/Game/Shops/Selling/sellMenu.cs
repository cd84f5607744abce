/*
 * Lists what the player can sell and pays him for it, in two views that share one frame: the bag
 * and the apartment furniture. `Start` picks the view from the stored data, and buttons switch
 * between them. A click on a row of either view ends in `Sell`, which asks for confirmation, takes
 * the thing away, pays, and then runs the caller's follow-up, normally a refill of the list.
 */
namespace CoreGame;

/// <summary>Pak Tatang buys food, presents and scrap from the player's bag, and furniture from his store.</summary>
[Popup(popupName.sell)]
public sealed partial class sellMenu() : BuyMenu(TextDisplayHelper.DisplayUIText(UITextDisplay.SELL))
{
    private const float LessonPause = 0.5f;
    private const int IsSold = 3;

    protected override string Keeper => nameof(NPCAlias.PakTatang);

    public override void Start()
    {
        base.Start();
        // Only the type of the stored data counts, not which furniture category it holds. Without
        // an apartment, the bag is shown.
        if (storedData is apartmentItemType && GameData.localApartments.Count > 0) showApartmentFurniture();
        else showCommonSell();
        frame.Empty.TextKey = "tX_nothingToSell";
        frame.Bag.Visible = true;
        frame.CloseButton.Visible = !ShopLessons.IsAboutSelling;
        frame.RollDown();
    }

    public void showCommonSell()
    {
        frame.ClearChoices();
        frame.Title = TextDisplayHelper.DisplayUIText(UITextDisplay.SELL);
        TatangPopup.AddTabs(frame, popupName.sell);
        if (GameData.localApartments.Count > 0)
            frame.Button(TextLibrary.showText("tX_apartmenteditor_furniture"), showApartmentFurniture, ButtonKind.Other);
        refreshInventory();
    }

    /// <summary>
    /// `index` is the place in the bag, which the check and the removal both rely on. The two
    /// overrides are ignored: the price is the item's own selling price.
    /// </summary>
    public override void inventorySelected(InventoryItemBase item, int index, int coinOverride, int couponOverride)
    {
        var price = item.GetSellPrice();
        Sell(TextLibrary.showText(item.itemName), Icons.Item(item), price, () =>
        {
            // Pay only if the item is still in the bag
            if (itemLibrary.getBackpackItem(index) != item) return false;
            DataLoader.removeBackpackItemFromIndex(index);
            return true;
        }, ShopLessons.IsAboutSelling ? EndLesson : refreshInventory);
    }

    private void refreshInventory() => frame.Refill(() =>
    {
        for (var place = 0; place < GameData.Backpack.Length; place++)
            if (itemLibrary.getBackpackItem(place) is { } item && trashButton.IsOrdinary(item))
                frame.Rows.Add(new vendorButton(frame.Rows.RowWidth, item, this, Price.Money(item.GetSellPrice()), place, isIncome: true));
    });

    /// <summary>
    /// `handOver` must remove the thing and return true, or change nothing and return false; money
    /// is paid only on true. `sold` runs in both cases, so a list that was out of date is refilled.
    /// </summary>
    private void Sell(string name, Picture icon, int price, Func<bool> handOver, Action sold)
    {
        var question = Confirm(() =>
        {
            if (handOver())
            {
                GameData.Earn(price);
                soundLibrary.playSound(soundEnum.money);
                HandOver(Icons.Get("coin"), frame.Money);
            }
            sold();
        });
        question.SetInfo(name, "", icon, Price.Money(price), "tX_sureConfirmSell");
    }

    private void EndLesson()
    {
        refreshInventory();
        // The pause lets the player see the emptied row before the menu closes and the lesson
        // moves on to step 3.
        Run(async cancel =>
        {
            await Wait.Seconds(LessonPause, cancel);
            closeMenu();
            tutorialManager.startTutorial(tutorialEnum.sellingItem, IsSold);
        });
    }
}
