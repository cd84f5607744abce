namespace CoreGame;

/// <summary>The committee sells tickets for the feast.</summary>
[Popup(popupName.buyIdulAdha)]
public sealed class BuyMenuIdulAdha() : BuyMenuItem(nameof(sceneName.IdulAdhaScene), ItemEnum.tiketKurban)
{
    protected override string Keeper => "panitiaKurban";
}

/// <summary>A shop at the feast that takes only tickets.</summary>
public abstract class buyMenuIdulAdhaItem(ItemEnum good, string keeper) : BuyMenuItem(nameof(sceneName.IdulAdhaScene), good)
{
    protected override string Keeper => keeper;

    public override void Start()
    {
        frame.ShowTickets();
        base.Start();
    }

    protected override Price? PriceOf(InventoryItemBase item) => new(CurrencyType.Ticket, item.tiketBuyPrice);

    /// <summary>Adds the item's price to the expenditure, because the player has paid money for the tickets.</summary>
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
