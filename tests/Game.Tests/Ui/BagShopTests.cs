/*
 * Tests the window that sells bag places and the ways in which a tool is chosen or received. The
 * tests set the player's state in `GameData`, open a window through the base class, tap widgets by
 * name and then check `GameData` again.
 */
using CoreGame;

namespace Tirovan.Tests.Ui;

/// <summary>More pockets, and the choice between tools.</summary>
public sealed class BagShopTests : BagTest
{
    /// <summary>
    /// Rows hold five places, up to 15. From 5 places there are two offers, and the larger takes
    /// 2000 for both rows. With 999 the offer is still shown, but buying it changes nothing.
    /// </summary>
    [Theory]
    [InlineData(5, 2000, 2, 15, 0), InlineData(10, 1000, 1, 15, 0), InlineData(10, 999, 1, 10, 999), InlineData(15, 5000, 0, 15, 5000)]
    public void Pockets_are_sold_by_the_row(int places, int money, int offers, int placesAfter, int moneyAfter)
    {
        (GameData.BACKPACK_SLOT, GameData.money) = (places, money);
        // The size was set directly, so the bag has to be arranged anew to match it.
        itemLibrary.arrangeBackpack();
        Open(popupName.UpgradeBagPopup);
        var rows = Stage.PopUpObject!.Tree().OfType<ShopRow>().ToArray();
        Assert.Equal(offers, rows.Length);
        if (offers > 0)
        {
            // The last row is the largest offer.
            Tap(rows[^1].Name);
            Tap("yes");
        }

        Assert.Equal((placesAfter, moneyAfter, money - moneyAfter), (GameData.BACKPACK_SLOT, GameData.money, GameData.expenditure));
        Assert.Equal(placesAfter, GameData.Backpack.Count(slot => slot != BagSlot.Locked));
    }

    [Fact]
    public void A_tool_is_chosen_from_those_with_uses_left_and_the_bag_comes_back()
    {
        GameData.ABILITIES_DATA[(int)AbilityId.scavengingGlove] = 1;
        // Of three makes the second alone has uses left, yet two buttons are expected. The second
        // button selects index 1.
        GameData.gloveData = [0, 5, 0];
        Open(popupName.bagPopup);
        Tap(nameof(AbilityId.scavengingGlove));
        var makes = Stage.PopUpObject!.Tree().OfType<abilityPickerButton>().ToArray();
        Assert.Equal(2, makes.Length);

        Tap(makes[1].Name);
        Tap("close");

        Assert.Equal(1, GameData.currentGlove);
        Assert.IsType<bagPopUp>(Stage.PopUpObject);
    }

    [Fact]
    public void A_tool_from_the_story_belongs_to_the_player()
    {
        // This reward must open no window, and the check at the end shows that it adds no tool
        // either. `fishing` gives the tool called `fishingRod` in the other enum.
        Popups.InstantiatePopup(popupName.abilityReward, new AbilityItem(abilityEnum.babyShelf));
        Assert.Null(Stage.PopUpObject);
        Popups.InstantiatePopup(popupName.abilityReward, new AbilityItem(abilityEnum.fishing));

        Assert.Equal([(int)AbilityId.fishingRod], GameData.ABILITIES_DATA.Index().Where(tool => tool.Item > 0).Select(tool => tool.Index));
    }
}
