/*
 * Plays purchases in the item shops through their popups: open a shop, choose a row, answer the
 * question, then compare the purse, the bag and the rows that are left. Open, Choose, Buy, Goods
 * and Purse come from ShopTest, which also starts the player with 1000 in money and 10 coupons.
 * Quests, the weekday and the tutorial state are written straight into static game data before the
 * shop opens, because they decide which rows it shows.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Shops;

public sealed class BuyingTests : ShopTest
{
    [Theory]
    [InlineData(1024, 768)]
    [InlineData(2560, 1080)]
    public void Whoever_serves_stands_on_the_lower_edge_of_the_picture(int width, int height)
    {
        // One size is narrower than 1920 x 1080 in its proportions and the other is wider, so both
        // ways of fitting the picture are covered.
        App.Screen.Resize(width, height);
        foreach (var counter in (popupName[])[popupName.buyIndomarket, popupName.transactionBank])
        {
            Open(counter);
            var keeper = Stage.PopUpObject!.Tree().OfType<PortraitView>().Single();
            // The portrait's lower edge is turned into canvas coordinates first, since Box is
            // measured in the portrait's own space. A gap of up to 20 units is accepted.
            Assert.Equal(App.Screen.Visible.Bottom, keeper.ToCanvas(new(0, keeper.Box.Bottom)).Y, 20f);
            Popups.CloseCurrentPopup(false);
        }
        // The screen is static, so its usual size is put back for the tests that follow.
        App.Screen.Resize(1920, 1080);
    }

    /// <summary>
    /// Bread costs 11, so 10 is one too little: the money stays, the bag gets nothing and no
    /// expenditure is booked.
    /// </summary>
    [Theory]
    [InlineData(11, 0, true), InlineData(10, 10, false)]
    public void Bread_costs_its_price_and_goes_into_the_bag(int money, int left, bool isSold)
    {
        GameData.money = money;
        Open(popupName.buyOmegamart);
        Buy(ItemEnum.Roti);

        Assert.Equal((left, isSold), (GameData.money, itemLibrary.checkBackpackItem(ItemEnum.Roti)));
        Assert.Equal(money - left, GameData.expenditure);
    }

    [Fact]
    public void What_has_a_price_in_coupons_costs_coupons()
    {
        Open(popupName.buyMenuSecretStore);
        Buy(ItemEnum.tepung);

        Assert.Equal((1000, 9), Purse);
        Assert.Equal(0, GameData.expenditure);
        // A purchase with coupons is noted as amount, currency and item name, joined by "|||", and
        // does not count as expenditure.
        Assert.Equal("1|||Coupon|||Flour", Assert.Single(GameData.USING_COUPON_HISTORY));
    }

    [Fact]
    public void Who_says_no_keeps_his_money_and_a_quick_hand_pays_once()
    {
        Open(popupName.buyKlinik);
        Choose(ItemEnum.JamuHerbal);
        Tap("no");
        Assert.Equal((1000, 10), Purse);

        Choose(ItemEnum.JamuHerbal);
        // The button is looked up once and pressed twice with no frame in between, so the second
        // press arrives before the game has moved on. It must not buy a second piece.
        var yes = Stage.PopUpObject!.Tree().Last(widget => widget.Name == "yes");
        yes.Press();
        yes.Press();
        Assert.Equal(1, itemLibrary.getTotalItemCount(ItemEnum.JamuHerbal));
    }

    [Fact]
    public void A_full_bag_sends_the_purchase_to_the_cupboard()
    {
        // One flower for each slot leaves no room, and the burger has to turn up in
        // INVENTORY_ITEM.
        for (var i = 0; i < GameData.BACKPACK_SLOT; i++) DataLoader.addItem(itemLibrary.Get(ItemEnum.Bunga));
        Open(popupName.buyMekdi);
        Buy(ItemEnum.Burger);

        Assert.Equal(1, GameData.INVENTORY_ITEM[(int)ItemEnum.Burger]);
    }

    [Fact]
    public void There_is_one_surprise_egg_a_day()
    {
        Open(popupName.buyOmegamart);
        Buy(ItemEnum.SurpriseEgg);
        Assert.DoesNotContain(NameOf(ItemEnum.SurpriseEgg), Goods);
        // A second shop is opened because the limit belongs to the day and not to the counter
        // where the egg was bought.
        Open(popupName.buyIndomarket);
        Assert.DoesNotContain(NameOf(ItemEnum.SurpriseEgg), Goods);
    }

    [Fact]
    public void Todays_book_is_sold_once()
    {
        // The weekday picks the third book, which is Kamus on Wednesday. The other two rows stay
        // after it is sold.
        GameData.DAY = (int)dayEnum.Wednesday;
        Open(popupName.buyTokobuku);
        Assert.Equal([NameOf(ItemEnum.Notebook), NameOf(ItemEnum.MajalahCewek), NameOf(ItemEnum.Kamus)], Goods);
        Buy(ItemEnum.Kamus);
        Assert.Equal([NameOf(ItemEnum.Notebook), NameOf(ItemEnum.MajalahCewek)], Goods);
    }

    [Fact]
    public void Pak_Tatang_offers_tickets_and_a_ring_to_singles_only()
    {
        GameData.DAY = (int)dayEnum.Sunday;
        Open(popupName.buyTatang);
        Assert.Equal(14, Goods.Length);

        // The steps build on each other: 14 rows for a single player, 13 once he carries the ring,
        // and three when a wedding is scheduled.
        DataLoader.addItem(itemLibrary.Get(ItemEnum.CincinNikah));
        Open(popupName.buyTatang);
        Assert.Equal(13, Goods.Length);

        GameData.SCHEDULED_FOR_MARRIED = 1;
        Open(popupName.buyTatang);
        Assert.Equal([NameOf(ItemEnum.Bunga), NameOf(ItemEnum.parcelHadiah), NameOf(ItemEnum.parcelHadiahIstimewa)], Goods);
    }

    [Fact]
    public void The_ring_counts_for_the_proposal()
    {
        GameData.money = 5000;
        // The quest has to be taken before the purchase, because buying is what raises its count
        // for the ring.
        QuestManager.takenGuidanceQuest.Add(new() { questType = GuidanceQuestType.MarriedAnyGirls });
        Open(popupName.buyTatang);
        Buy(ItemEnum.CincinNikah);

        Assert.Equal(1, QuestManager.takenGuidanceQuest[0].reqItemsAmount[ItemEnum.CincinNikah]);
    }

    [Fact]
    public void The_child_finds_its_wish_in_one_shop_until_it_is_bought()
    {
        // The wish names an item and a shop, and the item gets a row only where both match. Buying
        // it sets itemShopDone, which takes the row away again.
        var wish = new ChildGrowthQuest
        {
            questType = ChildGrowthQuestType.huntShoppingItem, itemToShop = (int)ItemEnum.popok, itemToShopLocation = shopLocation.buyMekdi,
        };
        QuestManager.takenChildGrowthQuest.Add(wish);
        Open(popupName.buyKeefsi);
        Assert.DoesNotContain(NameOf(ItemEnum.popok), Goods);
        Open(popupName.buyMekdi);
        Buy(ItemEnum.popok);

        Assert.True(wish.itemShopDone);
        Assert.DoesNotContain(NameOf(ItemEnum.popok), Goods);
    }

    [Fact]
    public void In_the_first_lesson_there_is_only_free_coffee()
    {
        (Stage.tutorialIsRunning, GameData.INTRO_CUTSCENE_BRIDGE_STATE) = (true, 2);
        Open(popupName.buyIndomarket);
        Assert.Equal(NameOf(ItemEnum.Kopi), Goods[0]);
        // The egg still has a row, but choosing it only brings up something to close. The bag
        // checked below holds nothing but coffee.
        Choose(ItemEnum.Telur);
        Tap("close");
        Buy(ItemEnum.Kopi);

        Assert.Equal(1000, GameData.money);
        Assert.Equal([(int)ItemEnum.Kopi], GameData.Backpack.Where(slot => slot.HasItem).Select(slot => slot.Item));
        // After the lesson coffee has its price again
        Assert.Equal(10, itemLibrary.Get(ItemEnum.Kopi).buyPrice);
    }

    [Fact]
    public void Candied_fruit_is_for_everybody()
    {
        GameData.CANDIED_FRUITS_OWNED = 2;
        Open(popupName.buyIdulFitri);
        Buy(ItemEnum.Kolak);
        // The first purchase raises the count from 2 to 3. At 3 the same row opens a dialogue in
        // place of a sale, and the count stays.
        Choose(ItemEnum.Kolak);

        Assert.Equal(3, GameData.CANDIED_FRUITS_OWNED);
        Assert.IsType<DialogueSystem>(Stage.PopUpObject);
    }
}
