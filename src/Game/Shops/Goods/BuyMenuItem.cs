namespace CoreGame;

/// <summary>A shop that sells things of the catalogue.</summary>
public abstract class BuyMenuItem(string place, params ItemEnum[] goods) : BuyMenu(outdoorStore.NameOf(place))
{
    /// <summary>What only today's stock has; some shops have none.</summary>
    protected virtual DayStock? Today => null;
    protected override string Keeper => Shopkeepers.LookOf(place);

    public override void Start()
    {
        base.Start();
        frame.Bag.Visible = true;
        AddTabs();
        generateInventory();
        frame.RollDown();
        // Nobody leaves a lesson without what it is about, unless he cannot pay for it
        frame.CloseButton.Enabled = !ShopLessons.IsOn || !frame.Rows.Children.Any(row => row is { Enabled: true });
    }

    /// <summary>What is on sale now, from top to bottom.</summary>
    protected virtual IEnumerable<ItemEnum> listInventory() => ShoppingForTheChild().Concat(goods).Concat(Today?.Left ?? []);

    /// <summary>What is sold for coupons at prices of the shop's own; with 0 it costs what it always does.</summary>
    protected virtual IEnumerable<(ItemEnum Item, int Coupons)> listCustomInventory() => [];

    /// <summary>None for what the shop gives for something else.</summary>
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

    /// <summary>The way to the page about what the shop has on which day.</summary>
    protected void AddSchedule(string textKey, string shop) => frame.Button(TextLibrary.showText(textKey),
        () => _gamebase.InstantiatePopup(popupName.warungHint, new popupAutoScrollPacket(shop)), ButtonKind.Other);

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
        // With a full bag a notice tells that it lies in the cupboard
        if (itemLibrary.getAvailableBackpackSlotIndex() >= 0) HandOver(Icons.Item(item), frame.Bag);
        DataLoader.addItem(item);
        // What is paid with coupons comes from elsewhere
        if (price.Currency == CurrencyType.Rv) Today?.Take(item);
        TellQuests(item);
        if (!ShopLessons.GoesOnAfter(item, this)) generateInventory();
    }

    /// <summary>The child wishes for something that one certain shop has.</summary>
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
