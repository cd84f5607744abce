/*
 * Checks cooking and station building as a player meets them: a test fills the bag, opens a popup,
 * taps widgets by name or presses keys, then reads the outcome. Cooking goes through the cooking
 * menu, building through the crafting menu with a packet that carries the index of the station.
 * Bag, clock, energy and tools are static state, so a test sets what it relies on before it opens
 * the popup.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Activities;

public sealed class CraftingTests : BagTest
{
    private const int egg = (int)ItemEnum.Telur, rice = (int)ItemEnum.Beras;
    private const int bricks = (int)ItemEnum.TumpukanBata, cement = (int)ItemEnum.SakSemen;

    public CraftingTests() => GameData.ABILITIES_DATA[(int)AbilityId.toolbox] = 1;

    /// <summary>What is cooked in the afternoon can still be eaten on the next day.</summary>
    [Fact]
    public void Every_dish_outlasts_its_first_night() =>
        Assert.All(itemData.cookingRecipes.SelectMany(recipe => recipe.recipeResults).Distinct(), dish =>
        {
            // The dish starts with its full expiredDay, so the single call of SpoilFood stands for
            // its first night.
            Fill(new BagSlot(dish, itemLibrary.instance.ReferenceItemList[dish].expiredDay));
            Spoilage.SpoilFood();
            Assert.Equal(dish, Bag.Single().Item);
        });

    [Fact]
    public void What_lies_in_the_pan_stays_in_the_bag_until_it_is_cooked()
    {
        // The second number of a slot is its remaining days, not an amount: the bag holds one rice
        // and one egg.
        Fill(new(rice, 20), new(egg, 4));
        Open(popupName.cookingMenu);
        Tap("Rice");
        Tap("Egg");
        Assert.False(Named("make").Enabled);

        // Whatever comes in between, nothing is lost
        Popups.InstantiatePopup(popupName.generalNotice, "A letter has come");
        Assert.Equal([new(rice, 20), new(egg, 4)], Bag);

        Open(popupName.cookingMenu);
        Tap("Egg");
        Tap("Rice");
        ((Button)Named("ingredients").Children[0]).Press();
        // The press on the first place took the egg out again and the rice moved up, so rice alone
        // is cooked.
        Assert.Equal("Rice", Named("ingredients").Children[0].Name);
        (GameData.currentCraftingTool, GameData.craftingToolData) = (1, [0, 1, 0]);
        // Tool 1 has one use left; cooking spends it and sets the current tool back to 0.
        Tap("make");
        Tap("yes");

        Assert.Equal([new(egg, 4)], Bag);
        Assert.Equal(
            (368, GameData.maxEnergy - 5, 0, 0),
            (GameData.currentTime, GameData.energy, GameData.currentCraftingTool, GameData.craftingToolData[1]));
        // The three results travel in the packet and are not yet in the bag, which holds only the
        // egg.
        Assert.Equal(
            [343, 343, 343],
            Assert.IsType<craftingResultPacket>(GameData.passedData).rewards!.rewards.Select(reward => reward.itemID));
    }

    [Fact]
    public void The_key_that_lays_out_a_dish_cooks_it()
    {
        Fill(new(egg, 4), new(rice, 20));
        Open(popupName.cookingMenu);
        Press(Key.S, Key.S, Key.E, Key.E);
        Assert.Contains(Stage.PopUpObject!.Tree(), part => part.Name == "yes");
    }

    /// <summary>Flour and an egg are a dish, too.</summary>
    [Fact]
    public void A_key_lays_out_a_dish_that_begins_like_a_smaller_one()
    {
        // Flour and egg already make a dish, so laying out must go on to the banana before the
        // focus moves to the make button.
        Fill(new((int)ItemEnum.tepung, 20), new(egg, 4), new((int)ItemEnum.pisang, 4));
        Open(popupName.cookingMenu);
        Press(Key.E, Key.E, Key.E, Key.E);
        Assert.All(Named("ingredients").Children.Take(3), place => Assert.NotEmpty(place.Name));
        Assert.Same(Named("make"), App.Scenes.Current!.Interface.Focus);
    }

    [Fact]
    public void A_station_is_built_and_improved_with_things_from_everywhere()
    {
        // One pile of bricks is in the bag and one in the inventory, but without cement the popup
        // only gives a notice.
        Fill(new BagSlot(bricks, 0));
        GameData.INVENTORY_ITEM[bricks] = 1;
        OpenWorkbench();
        Tap("OK");
        Assert.Null(Stage.PopUpObject);

        GameData.INVENTORY_ITEM[cement] = 1;
        // Building costs 50 energy and may go below zero: 10 becomes -40.
        GameData.energy = 10;
        OpenWorkbench();
        Tap("yes");

        Assert.Equal((1, -40, 660), (GameData.CRAFTING_PLACE[0], GameData.energy, GameData.currentTime));
        Assert.Equal((0, 0), (itemLibrary.getTotalItemCount(bricks), itemLibrary.getTotalItemCount(cement)));
        Assert.Equal(breakEnum.building, Assert.IsType<generalBreakPacket>(GameData.passedData).breakMode);
    }

    /// <summary>What the question lists is there in all languages, with the longest list of materials.</summary>
    [Fact]
    public void The_question_before_building_fits()
    {
        for (GameData.language = 0; GameData.language < 8; GameData.language++)
            foreach (var level in (int[])[0, 1])
            {
                (GameData.CRAFTING_PLACE, GameData.TUTORIAL_COMPLETED[9]) = ([level, level, level], 1);
                Popups.InstantiatePopup(popupName.craftingMenu, new craftingObjectPacket(1));
                Host.Run(0.3f);
                // The longer question for an improvement appears only after this tap.
                if (level > 0) Tap("upgrade");
                Faults.None(TextFits.Faults(Stage.PopUpObject!));
            }
    }

    private void OpenWorkbench()
    {
        Popups.InstantiatePopup(popupName.craftingMenu, new craftingObjectPacket(0));
        Host.Run(0.3f);
    }
}
