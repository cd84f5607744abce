/*
 * Tests the sell popup, first with things from the bag and then with furniture from an apartment.
 * The goods are put into GameData before the popup opens, and a sale has to raise the money and
 * take away exactly one piece.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Shops;

public sealed class SellingTests : ShopTest
{
    [Fact]
    public void The_bag_sells_food_presents_and_scrap()
    {
        foreach (var item in (ItemEnum[])[ItemEnum.CincinNikah, ItemEnum.IkanLele, ItemEnum.IkanLele])
            DataLoader.addItem(itemLibrary.Get(item));
        var price = itemLibrary.Get(ItemEnum.IkanLele).sellPrice;
        Open(popupName.sell);
        // Both rows are IkanLele, one for each piece, and the ring gets none. That is why one row
        // is left after one sale.
        Assert.Equal(2, Goods.Length);
        Buy(ItemEnum.IkanLele);

        Assert.Equal((1000 + price, price), (GameData.money, GameData.revenue));
        Assert.Single(Goods);
        Assert.True(itemLibrary.checkBackpackItem(ItemEnum.CincinNikah));
    }

    [Fact]
    public void Nothing_is_paid_for_what_has_gone_meanwhile()
    {
        DataLoader.addItem(itemLibrary.Get(ItemEnum.IkanLele));
        Open(popupName.sell);
        Choose(ItemEnum.IkanLele);
        // The item disappears between the question and the answer, so the sale has to look at the
        // bag again when "yes" comes.
        DataLoader.removeBackpackItemFromIndex(0);
        Tap("yes");

        Assert.Equal(1000, GameData.money);
    }

    /// <summary>The next tab would have things for him to buy.</summary>
    [Fact]
    public void The_key_that_sells_the_last_thing_leads_out_of_the_shop()
    {
        DataLoader.addItem(itemLibrary.Get(ItemEnum.IkanLele));
        Open(popupName.sell);
        // More presses than one sale needs: the extra ones must close the popup and not move on to
        // buying.
        for (var i = 0; i < 5; i++)
        {
            Press(Key.E);
            Host.Run(0.4f);
        }
        Assert.Null(Stage.PopUpObject);
    }

    /// <summary>
    /// Not a plain percentage: 100 brings 31 and 200 brings 61, but 150 brings 45. A change to the
    /// arithmetic or its rounding shows up here.
    /// </summary>
    [Theory]
    [InlineData(15, 5), InlineData(50, 16), InlineData(100, 31), InlineData(150, 45), InlineData(200, 61), InlineData(0, 0)]
    public void Used_furniture_brings_a_part_of_its_price(int bought, int sold) =>
        Assert.Equal(sold, sellMenu.SellPriceOf(new() { buyPrice = bought }));

    /// <summary>
    /// Pieces of type Wall share the tab of the wall decorations.
    /// </summary>
    [Theory]
    [InlineData(apartmentItemType.Furniture, "Furniture")]
    [InlineData(apartmentItemType.WallDecoration, "Wall Decoration")]
    [InlineData(apartmentItemType.Wall, "Wall Decoration")]
    public void Furniture_is_sold_piece_by_piece_to_owners_of_an_apartment(apartmentItemType type, string tab)
    {
        // Takes the first piece of this type that has a price and may be bought more than once.
        var chair = itemLibrary.instance.ReferenceApartmentItemList
            .First(item => item.type == type && item is { buyPrice: > 0, onlyBuyOnce: false });
        GameData.APARTMENT_INVENTORY[chair.libraryIndex] = 2;
        GameData.localApartments.Add(new());
        Open(popupName.sell, apartmentItemType.Furniture);
        Tap(tab);
        Tap(TextLibrary.showText(chair.itemName));
        Tap("yes");

        Assert.Equal((1000 + sellMenu.SellPriceOf(chair), 1), (GameData.money, GameData.APARTMENT_INVENTORY[chair.libraryIndex]));
    }
}
