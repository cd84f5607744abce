namespace CoreGame;

/// <summary>Pak Tatang has presents, and whatever it takes to go out or to marry.</summary>
[Popup(popupName.buyTatang)]
public sealed class BuyMenuTatang() : BuyMenuItem(TatangPopup.Stall, ItemEnum.Bunga, ItemEnum.parcelHadiah, ItemEnum.parcelHadiahIstimewa)
{
    protected override DayStock? Today => DayStock.Tatang;
    protected override string Keeper => nameof(NPCAlias.PakTatang);

    /// <summary>Neither married nor about to marry, so he can ask somebody out.</summary>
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

    /// <summary>He wants dishes and no money for the journey. With Isma it is his present for a while.</summary>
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

    /// <summary>The journey is not for sale: Pak Tatang wants a favour for it.</summary>
    public override void inventorySelected(InventoryItemBase item, int index, int coinOverride, int couponOverride)
    {
        if (item.libraryIndex != (int)ItemEnum.travelPaket) base.inventorySelected(item, index, coinOverride, couponOverride);
        else if (QuestManager.PaketTravelCommonQuest() is { } favour)
            _gamebase.InstantiatePopup(popupName.startQuest, new giveQuestAspect(favour, QuestManagerType.None));
    }
}
