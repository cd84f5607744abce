/*
 * Tests the stall whose rows come from two sources: its extra stock in GameData and the wishes of
 * quests already taken. Which source a row comes from decides how it is paid, so the tests compare
 * both halves of the purse. Quests and stock are set before the popup opens.
 */
using CoreGame;

namespace Tirovan.Tests.Shops;

/// <summary>What Bu Noer gets for coupons.</summary>
public sealed class WarungTests : ShopTest
{
    /// <summary>
    /// Two lists that belong together by index: the item and how many pieces of it are in stock.
    /// </summary>
    public WarungTests() => (GameData.BuNoerExtraInventory, GameData.BuNoerExtraInventoryAmount) = ([(int)ItemEnum.tepung], [1]);

    [Fact]
    public void Flour_costs_money_here_and_is_gone_when_sold()
    {
        Open(popupName.buyWarung);
        Assert.Equal([NameOf(ItemEnum.Telur), NameOf(ItemEnum.MieInstan), NameOf(ItemEnum.tepung)], Goods);
        Buy(ItemEnum.tepung);

        // Flour costs 14 in money and leaves the coupons alone. The only piece in stock is gone,
        // and its row with it.
        Assert.Equal((986, 10), Purse);
        Assert.DoesNotContain(NameOf(ItemEnum.tepung), Goods);
    }

    [Fact]
    public void A_craving_is_offered_piece_by_piece_at_half_its_price()
    {
        (GameData.MARRIED, GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.pregnant]) = (1, 1);
        var coffee = itemLibrary.Get(ItemEnum.Kopi);
        // Two entries for the same item give two rows. Coffee costs 10, so each piece takes 5
        // coupons, and the two use up all 10 without touching the money.
        QuestManager.takenNgidamQuest.Add(new() { requirement = [new(coffee, 1, false), new(coffee, 1, false)] });
        Open(popupName.buyWarung);
        Assert.Equal(2, Goods.Count(name => name == NameOf(ItemEnum.Kopi)));
        Buy(ItemEnum.Kopi);
        Buy(ItemEnum.Kopi);

        Assert.Equal((1000, 0), Purse);
        Assert.DoesNotContain(NameOf(ItemEnum.Kopi), Goods);
    }

    [Fact]
    public void A_toy_costs_twice_its_price()
    {
        QuestManager.takenChildGrowthQuest.Add(new() { questType = ChildGrowthQuestType.findRegularItem, itemToGet = (int)ItemEnum.BonekaPerca });
        // OnRequest gives the items with their prices in coupons and needs no open popup. The 40
        // is twice the toy's price.
        Assert.Equal([(ItemEnum.BonekaPerca, 40)], BuyMenuWarung.OnRequest());
    }

    [Fact]
    public void What_is_wanted_at_school_costs_what_it_always_does()
    {
        // Read from the library before the purchase, because this wish is paid in money at the
        // normal price and not in coupons.
        var price = itemLibrary.Get(ItemEnum.Kamus).GetBuyPrice();
        QuestManager.takenChildSchoolQuest.Add(new() { questType = ChildSchoolQuestType.giveTools, ItemToGet = stationaryItems.Kamus });
        Open(popupName.buyWarung);
        Buy(ItemEnum.Kamus);

        Assert.Equal((1000 - price, 10), Purse);
        Assert.DoesNotContain(NameOf(ItemEnum.Kamus), Goods);
    }

    [Fact]
    public void Flour_for_a_story_costs_money_too()
    {
        // With no stock left, the row for flour can only come from the quest. Its price is the
        // same 14.
        GameData.BuNoerExtraInventoryAmount = [0];
        QuestManager.takenCommonQuest.Add(new()
        {
            questType = CommonQuestType.BaskoroQuest3, ItemToGet = [ItemEnum.tepung],
            reqItemsAmountTarget = new() { [ItemEnum.tepung] = 1 },
        });
        Open(popupName.buyWarung);
        Buy(ItemEnum.tepung);

        Assert.Equal((986, 10), Purse);
    }

    [Theory]
    [InlineData(0, true), InlineData(2, false)]
    public void A_story_gets_its_things_until_they_are_handed_in(int handedIn, bool isOffered)
    {
        // Bakso is offered while fewer than the two pieces wanted are handed in. The
        // friendshipToken is still missing in both cases, yet it gets no row.
        QuestManager.takenCommonQuest.Add(new()
        {
            questType = CommonQuestType.BaskoroQuest3, ItemToGet = [ItemEnum.Bakso, ItemEnum.friendshipToken],
            reqItemsAmount = new() { [ItemEnum.Bakso] = handedIn },
            reqItemsAmountTarget = new() { [ItemEnum.Bakso] = 2, [ItemEnum.friendshipToken] = 1 },
        });
        Open(popupName.buyWarung);

        Assert.Equal(isOffered, Goods.Contains(NameOf(ItemEnum.Bakso)));
        Assert.DoesNotContain(NameOf(ItemEnum.friendshipToken), Goods);
    }
}
