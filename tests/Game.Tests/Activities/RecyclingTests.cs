/*
 * Plays the exchange of three things from the bag for one prize, and checks how the worth of the
 * things decides which prizes can come. Swap fills the bag, offers the things and agrees to the
 * exchange, but leaves the prize untaken. The tests then either take it or break in with another
 * popup.
 */
using CoreGame;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Activities;

public sealed class RecyclingTests : BagTest
{
    private static readonly BagSlot[] things =
        [new((int)ItemEnum.Beras, 20), new((int)ItemEnum.Telur, 4), new((int)ItemEnum.Roti, 2), new((int)ItemEnum.Apel, 3)];

    [Theory]
    [InlineData(31, ItemEnum.KorekApi), InlineData(32, ItemEnum.Pensil), InlineData(125, ItemEnum.Pensil), InlineData(126, ItemEnum.Kain)]
    public void Dearer_things_bring_better_prizes(int value, ItemEnum prize) => Assert.Contains(prize, recycleManMenu.For(value).Prizes);

    [Fact]
    public void Three_things_become_one_when_the_prize_is_taken()
    {
        Swap();
        Press(Engine.Key.Escape);
        // Swap taps four things, but the fourth stays in the bag, so the worth is the sum of the
        // first three prices.
        var value = things[..3].Sum(thing => itemLibrary.instance.ReferenceItemList[thing.Item].buyPrice);
        Assert.Equal((2, things[3]), (Bag.Length, Bag[0]));
        Assert.Contains((ItemEnum)Bag[1].Item, recycleManMenu.For(value).Prizes);
        Assert.Contains(TextLibrary.showText("tX_atleast3items"), Seen);
        Assert.Equal(1, GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.scavengingTutorial]);
    }

    [Fact]
    public void A_swap_that_is_cut_off_leaves_the_bag_as_it_was()
    {
        Swap();
        // This popup comes before the prize is taken, so the three things must still be there.
        Popups.InstantiatePopup(popupName.generalNotice, "A letter has come");
        Assert.Equal(things, Bag);
    }

    private void Swap()
    {
        Fill(things);
        Open(popupName.recycleMan);
        foreach (var thing in things) Tap(itemLibrary.GetItemName((ItemEnum)thing.Item));
        Tap("make");
        Tap("yes");
    }
}
