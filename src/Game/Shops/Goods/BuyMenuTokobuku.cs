namespace CoreGame;

/// The bookshop has other books every day.
[Popup(popupName.buyTokobuku)]
public sealed class BuyMenuTokobuku() : BuyMenuItem("inside_tokoBuku", itemData.bookstoreMainInventory)
{
    protected override DayStock? Today => DayStock.Books;

    public override void Start()
    {
        base.Start();
        AddSchedule("tX_SeeBookstoreSellSchedule", "Bookstore");
    }
}
