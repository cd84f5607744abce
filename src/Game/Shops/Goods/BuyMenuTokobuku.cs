/*
 * Sells the fixed bookshop goods together with what is left of DayStock.Books, and adds a button
 * for the week's schedule.
 */
namespace CoreGame;

/// <summary>The bookshop has other books every day.</summary>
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
