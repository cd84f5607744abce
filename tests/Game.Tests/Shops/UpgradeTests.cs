/*
 * Tests the shops that sell improvements, such as tools, cars, fridges, furniture levels and
 * coupons. Rows are tapped by their visible names, and a purchase is confirmed with "yes". Home,
 * garage and purse are set in GameData before a shop opens, since they decide what is offered or
 * refused. The base constructor has already loaded items and costumes, and this class adds the
 * resources.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Shops;

public sealed class UpgradeTests : ShopTest
{
    public UpgradeTests() => Finish(ResourceLibrary.instance.getLibrary());

    private static string[] Offered => [.. Stage.PopUpObject!.Tree().OfType<UpgradeRow>().Select(row => row.Name)];

    /// <summary>
    /// The number before the money is the home. Each case expects the message for its own obstacle,
    /// so the order in which a shop checks its conditions matters: without a garage the player
    /// hears about the garage and not about the price.
    /// </summary>
    [Theory]
    [InlineData(popupName.buyAbilityBangunan, "Watering Can", 0, 179, "tX_NomoneyAbility")]
    [InlineData(popupName.buyAbilityBangunan, "Toolbox", 1, 1500, "tX_toolboxNoBench")]
    [InlineData(popupName.buyCar, "Old Rattler", 3, 9999, "tX_NoHaveGarage")]
    [InlineData(popupName.upgradeKulkasPopUp, "Family Fridge", 1, 9999, "tX_BuyRefrigeratorRequirement")]
    [InlineData(popupName.UpgradeFurniturePopup, "Study corner, level 1", 1, 49, "tX_Nomoney")]
    public void A_refusal_says_why_and_costs_nothing(popupName shop, string goods, int home, int money, string reason)
    {
        (GameData.KOSAN, GameData.money) = (home, money);
        Open(shop);
        Tap(goods);
        Assert.Contains(TextLibrary.showText(reason), Seen);
        Press(Key.Enter);
        Assert.Equal((money, 0, 0), (GameData.money, GameData.ABILITIES_DATA.Sum(), GameData.REFRIGATOR_UNIT));
    }

    [Fact]
    public void A_car_is_sold_once_and_the_best_one_is_driven()
    {
        (GameData.GARAGE_COMPLETE, GameData.money) = (true, 150000);
        Open(popupName.buyCar);
        Buy("Dream Car");
        Buy("Family Car");
        // The Family Car was bought last, yet the elitecar stays in use. Tapping a car already
        // owned asks no question, and 150,000 - 84,000 leaves 66,000.
        Tap("Dream Car");
        Assert.Empty(Stage.PopUpObject!.Tree().OfType<ConfirmationPanel>());
        Assert.Equal((66000, 84000, carProfileEnum.elitecar), (GameData.money, GameData.expenditure, GameData.currentCarProfile));
    }

    [Fact]
    public void Coupons_can_be_bought_again_and_again_but_not_to_make_money()
    {
        (GameData.money, GameData.coupon) = (14300, 0);
        Open(popupName.buyCoupon);
        // Fifty coupons cost 4,750, so three purchases leave 50 of 14,300.
        for (var i = 0; i < 3; i++) Buy("50 coupons");
        Assert.Equal((50, 150), Purse);
        Open(popupName.pesugihanPopup);
        Tap(TextLibrary.showText("tX_Pesugihan", "3500"));
        Tap("yes");
        // A hundred coupons bring 3,500 here but cost 9,500 to buy, so going round in a circle
        // loses money.
        Assert.Equal((3550, 50), Purse);
    }

    [Fact]
    public void A_larger_fridge_takes_back_no_more_than_it_holds()
    {
        (GameData.KOSAN, GameData.money) = (2, 2500);
        Array.Fill(GameData.REFRIGATOR_ITEM, 1, 0, 15);
        // Fifteen slots are in use and 40 more are locked with two pieces each. The new fridge has
        // 40 slots, so 25 locked ones come back and 15 stay locked, which makes 30 pieces.
        Array.Fill(GameData.REFRIGATOR_ITEM_LOCKED, 2, 15, 40);
        Open(popupName.upgradeKulkasPopUp);
        Buy("Family Fridge");
        Assert.Equal((0, 40, 30),
            (GameData.money, GameData.REFRIGATOR_ITEM.Count(pieces => pieces > 0), GameData.REFRIGATOR_ITEM_LOCKED.Sum()));
    }

    [Fact]
    public void The_first_room_has_space_for_two_levels()
    {
        GameData.KOSAN = 1;
        Open(popupName.openingMebelPopUp);
        Buy("Training corner, level 1");
        Buy("Training corner, level 2");
        // After level 2 the training corner has no further row in this home, so only the study
        // corner is left.
        Assert.Equal(["Study corner, level 1"], Offered);
        Assert.Equal((850, 2), (GameData.money, GameData.FURNITURE_LEVEL[1, 0]));
    }

    [Fact]
    public void Owners_of_an_apartment_buy_from_the_catalogue()
    {
        GameData.localApartments.Add(new());
        GameData.money = 100000;
        Open(popupName.UpgradeFurniturePopup);
        Tap("Decoration");
        Assert.Equal(Goods.Order(StringComparer.Ordinal), Goods);
        var piece = itemLibrary.instance.ReferenceApartmentItemList.First(item => item.itemName[0] == Goods[0]);
        // Gives enough coupons for a piece that has a price in coupons as well.
        GameData.coupon = piece.couponBuyPrice;
        Buy(Goods[0]);
        Assert.Equal((100000 - piece.buyPrice, 1), (GameData.money, GameData.APARTMENT_INVENTORY[piece.libraryIndex]));
    }

    [Fact]
    public void Coupons_become_money_as_long_as_there_are_some()
    {
        GameData.coupon = 100;
        Open(popupName.secretStorePopup);
        Tap("Coupon Exchange");
        Buy("Rv 3,500");
        // The first exchange uses up all 100 coupons, so the second must add nothing to 1000 +
        // 3500.
        Buy("Rv 3,500");
        Assert.Equal((4500, 0), Purse);
    }

    /// <summary>
    /// Stands beside the Buy for items, because these rows carry texts and not an ItemEnum.
    /// </summary>
    private void Buy(string goods)
    {
        Tap(goods);
        Tap("yes");
    }
}
