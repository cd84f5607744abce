namespace CoreGame;

/// <summary>Pak Tatang sells presents, and the things that the player needs for a date or a wedding.</summary>
[Popup(popupName.buyTatang)]
public sealed class BuyMenuTatang() : BuyMenuItem(TatangPopup.Stall, ItemEnum.Bunga, ItemEnum.parcelHadiah, ItemEnum.parcelHadiahIstimewa)
{
    protected override DayStock? Today => DayStock.Tatang;
    protected override string Keeper => nameof(NPCAlias.PakTatang);

    /// <summary>True when the player is not married and has no wedding planned, so he can ask for a date.</summary>
    internal static bool IsFree =>
        GameData.SCHEDULED_FOR_MARRIED == 0 && GameData.SCHEDULER_FOR_MARRIED_NEXT_WEEK == 0 && GameData.MARRIED == 0;

    private static bool IsHoneymoonOpen => NPCDataLibrary.Wife is { } wife && Honeymoon.CanBook(wife)
        && !QuestManager.isAnyCommonQuestTaken(CommonQuestType.QuestTravelPaket)
        && itemLibrary.getTotalItemCount(ItemEnum.travelPaket) == 0;

    public override void Start()
    {
        base.Start();
        AddSchedule("tX_SeeTatangSellSchedule", "Tatang");
        if (GameData.localApartments.Count > 0)
            frame.Button(TextLibrary.showText("tX_apartmenteditor_furniture"),
                () => _gamebase.InstantiatePopup(popupName.sell, apartmentItemType.Furniture), ButtonKind.Other);
    }

    /// <summary>Null for the travel package, which Pak Tatang gives for some dishes. During an offer, it is free for Isma's
    /// husband.</summary>
    protected override Price? PriceOf(InventoryItemBase item) =>
        item.libraryIndex != (int)ItemEnum.travelPaket ? base.PriceOf(item)
        : GameData.Wife == NPCAlias.Isma && timeTool.IsValidFreeHoneymoon() ? Price.Money(0)
        : null;

    protected override void AddTabs() => TatangPopup.AddTabs(frame, popupName.buyTatang);

    protected override IEnumerable<ItemEnum> listInventory()
    {
        var goods = base.listInventory();
        if (IsFree) goods = goods.Concat(itemData.dateTicketInventory);
        if (IsFree && !itemLibrary.checkBackpackItem(ItemEnum.CincinNikah) && !itemLibrary.checkInventoryItem(ItemEnum.CincinNikah))
            goods = goods.Append(ItemEnum.CincinNikah);
        return IsHoneymoonOpen ? goods.Concat(itemData.HoneymoonItems) : goods;
    }

    /// <summary>A click on the travel package opens the quest for it, in which Pak Tatang asks for the dishes.</summary>
    public override void inventorySelected(InventoryItemBase item, int index, int coinOverride, int couponOverride)
    {
        if (item.libraryIndex != (int)ItemEnum.travelPaket) base.inventorySelected(item, index, coinOverride, couponOverride);
        else if (QuestManager.PaketTravelCommonQuest() is { } favour)
            _gamebase.InstantiatePopup(popupName.startQuest, new giveQuestAspect(favour, QuestManagerType.None));
    }
}
