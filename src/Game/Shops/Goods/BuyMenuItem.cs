namespace CoreGame;

/// <summary>A shop that sells items, as opposed to clothes, furniture or tools.</summary>
public abstract class BuyMenuItem(string place, params ItemEnum[] goods) : BuyMenu(outdoorStore.NameOf(place))
{
    /// <summary>The goods that the shop has only today; null when it has none.</summary>
    protected virtual DayStock? Today => null;
    protected override string Keeper => Shopkeepers.LookOf(place);

    public override void Start()
    {
        base.Start();
        frame.Bag.Visible = true;
        AddTabs();
        generateInventory();
        frame.RollDown();
        // The player cannot leave a lesson's shop without the thing that the lesson is about, unless he cannot pay for it
        frame.CloseButton.Enabled = !ShopLessons.IsOn || !frame.Rows.Children.Any(row => row is { Enabled: true });
    }

    /// <summary>What is on sale now, from top to bottom.</summary>
    protected virtual IEnumerable<ItemEnum> listInventory() => ShoppingForTheChild().Concat(goods).Concat(Today?.Left ?? []);

    /// <summary>Goods that this shop sells for its own price in coupons. With 0 coupons, the usual price counts.</summary>
    protected virtual IEnumerable<(ItemEnum Item, int Coupons)> listCustomInventory() => [];

    /// <summary>The price of an item; null when the shop does not sell it for money or coupons.</summary>
    protected virtual Price? PriceOf(InventoryItemBase item) =>
        item.couponBuyPrice > 0 ? Price.Coupons(item.couponBuyPrice)
        : Price.Money(ShopLessons.IsAboutCoffee && item.libraryIndex == (int)ItemEnum.Kopi ? 0 : item.GetBuyPrice());

    public override void inventorySelected(InventoryItemBase item, int index, int coinOverride, int couponOverride)
    {
        if ((couponOverride > 0 ? Price.Coupons(couponOverride) : PriceOf(item)) is not { } price) return;
        Ask(TextLibrary.showText(item.itemName), TextLibrary.showText(item.descriptionArray), Icons.Item(item), price,
            () => Buy(item, price), NoMoneyOrCoupons(price, "tX_noMoneyItem"));
    }

    protected virtual void AddTabs() => frame.Tab(TextDisplayHelper.DisplayUIText(UITextDisplay.BUY), () => { });

    /// <summary>Adds a button that opens the page with the shop's goods for each day of the week.</summary>
    protected void AddSchedule(string textKey, string shop) => frame.Button(TextLibrary.showText(textKey),
        () => LookUp(popupName.warungHint, shop), ButtonKind.Other);

    protected void generateInventory() => frame.Refill(() =>
    {
        foreach (var item in listInventory()) Offer(item, null);
        foreach (var (item, coupons) in listCustomInventory()) Offer(item, coupons > 0 ? Price.Coupons(coupons) : null);
    });

    private void Offer(ItemEnum name, Price? ownPrice)
    {
        var item = itemLibrary.Get(name);
        frame.Rows.Add(new vendorButton(frame.Rows.RowWidth, item, this, ownPrice ?? PriceOf(item), isOwnPrice: ownPrice != null)
        {
            Enabled = !ShopLessons.IsOn || (ShopLessons.IsAbout(item) && PriceOf(item) is { CanPay: true }),
        });
    }

    protected virtual void Buy(InventoryItemBase item, Price price)
    {
        // If the bag is full, the item goes to the cupboard, and a notice says so
        if (itemLibrary.getAvailableBackpackSlotIndex() >= 0) HandOver(Icons.Item(item), frame.Bag);
        DataLoader.addItem(item);
        // Goods for coupons are not part of today's stock
        if (price.Currency == CurrencyType.Rv) Today?.Take(item);
        TellQuests(item);
        if (!ShopLessons.GoesOnAfter(item, this)) generateInventory();
    }

    /// <summary>The thing that the child wishes for, if this is the shop that has it.</summary>
    private IEnumerable<ItemEnum> ShoppingForTheChild() =>
        QuestManager.takenChildGrowthQuest.FirstOrDefault()
            is { questType: ChildGrowthQuestType.huntShoppingItem, itemShopDone: false, itemToShop: >= 0 } quest
        && quest.itemToShopLocation.ToString() == Name ? [(ItemEnum)quest.itemToShop] : [];

    private static void TellQuests(InventoryItemBase item)
    {
        if (QuestManager.takenChildGrowthQuest.FirstOrDefault() is { questType: ChildGrowthQuestType.huntShoppingItem } shopping
            && shopping.itemToShop == item.libraryIndex) shopping.itemShopDone = true;
        if (item.libraryIndex != (int)ItemEnum.CincinNikah) return;
        if (QuestManager.GetGuidanceQuest(GuidanceQuestType.MarriedAnyGirls) is not { } proposal) return;
        proposal.reqItemsAmount = new() { [ItemEnum.CincinNikah] = 1 };
        QuestManager.addQuestToNewNotice(proposal);
        QuestManager.normalizeGuidanceQuestOwner();
    }
}
