namespace CoreGame;

/// <summary>The committee's table, where money becomes tickets.</summary>
[Popup(popupName.buyIdulAdha)]
public sealed class BuyMenuIdulAdha() : BuyMenuItem(nameof(sceneName.IdulAdhaScene), ItemEnum.tiketKurban)
{
    protected override string Keeper => "panitiaKurban";
}

/// <summary>The kitchens of the feast take no money, only the committee's tickets.</summary>
public abstract class buyMenuIdulAdhaItem(ItemEnum good, string keeper) : BuyMenuItem(nameof(sceneName.IdulAdhaScene), good)
{
    protected override string Keeper => keeper;

    public override void Start()
    {
        frame.ShowTickets();
        base.Start();
    }

    protected override Price? PriceOf(InventoryItemBase item) => new(CurrencyType.Ticket, item.tiketBuyPrice);

    /// <summary>The tickets were paid for, too.</summary>
    protected override void Buy(InventoryItemBase item, Price price)
    {
        GameData.expenditure += item.buyPrice;
        base.Buy(item, price);
    }
}

[Popup(popupName.buyKurbanDaging)]
public sealed class BuyMenuKurbanDaging() : buyMenuIdulAdhaItem(ItemEnum.daging, "PremanPensiun");

[Popup(popupName.buyKurbanSate)]
public sealed class BuyMenuKurbanSate() : buyMenuIdulAdhaItem(ItemEnum.sate, "penjagaToko/outdoorStoreGerobakSate");
