/*
 * Tests the popups that hand out rewards, alone, one after another or as one parcel. Each test
 * passes a packet to InstantiatePopup and then compares the texts shown with the money, coupons
 * and items in GameData. The item library is loaded first because names and counts depend on it.
 */
using CoreGame;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Shops;

public sealed class RewardTests : PopupTest
{
    private const int egg = (int)ItemEnum.Telur, bread = (int)ItemEnum.Roti;

    public RewardTests() => Finish(itemLibrary.instance.getLibrary());

    /// <summary>Items come first, equal ones together. One entry may hold both money and an item.</summary>
    [Fact]
    public void Rewards_are_the_players_at_once_and_told_one_kind_after_another()
    {
        // The three numbers are money, item and coupons, with -1 for no item. The money adds up to
        // 100 + 50 = 150.
        Popups.InstantiatePopup(popupName.multipleRewards, new multipleRewardPacket(
            [new(100, egg, 0), new(0, bread, 0), new(0, -1, 5), new(0, egg, 0), new(50, -1, 0), new(0, bread, 0)], ["Well done"]));
        Host.Run(0.3f);

        // Checked before the first "OK", because payment must not depend on the player reading to
        // the end.
        Assert.Equal(
            (150, 5, 2, 2),
            (GameData.money, GameData.coupon, itemLibrary.getTotalItemCount(bread), itemLibrary.getTotalItemCount(egg)));
        foreach (var line in (string[])["Egg", "Bread", "Rv 150", "5 coupons"])
        {
            Assert.Contains(Seen, text => text.Contains(line));
            Tap("OK");
        }
        Assert.Null(Stage.PopUpObject);
        Assert.Contains("Well done", Seen);
    }

    [Fact]
    public void A_parcel_is_opened_once()
    {
        Popups.InstantiatePopup(popupName.multipleRewards, new multipleRewardPacket(
            [new(250, -1, 0), new(0, egg, 0), new(0, bread, 0), new(0, egg, 0)]) { IsOneParcel = true });
        Host.Run(0.3f);

        // Two eggs are named once but counted twice, and a single "OK" closes the parcel.
        Assert.Contains(Seen, text => text.Contains("Egg, Bread, Rv 250"));
        Tap("OK");
        Assert.Null(Stage.PopUpObject);
        Assert.Equal((250, 2), (GameData.money, itemLibrary.getTotalItemCount(egg)));
    }

    [Fact]
    public void A_single_reward_gives_one_piece_and_goes_into_the_cupboard_when_the_bag_is_full()
    {
        // Bread goes into the free slots only, so the egg finds no room.
        GameData.Backpack = [.. GameData.Backpack.Select(slot => slot == BagSlot.Free ? new(bread, 3) : slot)];

        // Although the amount says 4, one piece is given.
        Popups.InstantiatePopup(popupName.generalReward, new RewardItem(itemLibrary.instance.ReferenceItemList[egg]) { itemAmmount = 4 });

        Assert.Equal((1, 1), (GameData.INVENTORY_ITEM[egg], itemLibrary.getTotalItemCount(egg)));
    }
}
