/*
 * Checks the garden on three levels: plots and their slots directly, the random yield of plants,
 * and the popup of a garden place with its buttons. The garden is shared static state, which the
 * constructor resets for each test. Most popup tests call Grow to put a tomato into slot 0, then
 * Visit to open the place that shows this slot, and Press to work there.
 */
using CoreGame;
using Tirovan.Engine;
using static CoreGame.ItemEnum;
using static CoreGame.plantLibrary;

namespace Tirovan.Tests.Activities;

public sealed class GardeningTests : SceneTest
{
    private const int Tomato = 2, Apple = 8;

    public GardeningTests()
    {
        plantLibrary.resetGarden();
        (GameData.ABILITIES_DATA[(int)AbilityId.wateringCan], GameData.TUTORIAL_COMPLETED[GardeningLesson.Flag]) = (1, 1);
    }

    /// <summary>
    /// Asks for the plot anew at each use, so a check after some work sees the present state of
    /// slot 0.
    /// </summary>
    private static Plot First => Plot.Worked(0, isLandPatch: false);

    [Fact]
    public void Looking_at_a_place_leaves_the_garden_as_it_is_and_working_there_fills_it_up()
    {
        Open("garden_kosan01");
        Assert.Empty(plantLibrary.instance.plantSlotList);
        Find<gardenSlotObject>("/gardenSlots/gardenSlot02").Use();
        // Using one place creates the slots of all six, while opening the scene created none.
        Assert.Equal(6, plantLibrary.instance.plantSlotList.Count);
    }

    [Theory, InlineData(polybag, 1), InlineData(pot, 3), InlineData(potBesar_cracked, 2)]
    public void A_pot_lasts_for_some_harvests(ItemEnum item, int harvests)
    {
        First.SetDown(item);
        for (var i = 0; i < harvests; i++)
        {
            // The pot must be empty again before each further sowing; only the last harvest breaks
            // it, and its type becomes -1.
            Assert.Equal(PlotState.Empty, First.State);
            First.Sow(benih_tomat);
            First.Harvest();
        }
        Assert.Equal((PlotState.NoPot, -1), (First.State, First.Slot.potType));
    }

    [Fact]
    public void A_tree_bears_again_and_leaves_its_bed_behind()
    {
        var plot = Plot.Worked(0, isLandPatch: true);
        plot.LayOutBed();
        plot.Sow(benih_apel);
        // Set to ripe by hand, because a harvest puts the tree back to maxGrowth: it has to ripen
        // again but not to grow from seed.
        plot.Slot.plantAge = plot.RipeAge;
        plot.Harvest();
        Assert.Equal((PlotState.Growing, plot.Plant!.maxGrowth), (plot.State, plot.Slot.plantAge));
        plot.PullOut();
        // Empty and not NoPot: the laid-out bed outlives the tree.
        Assert.Equal(PlotState.Empty, plot.State);
    }

    /// <summary>
    /// The last two numbers are the fewest and the most pieces. An apple tree gives one twig at age
    /// 3, two or three at 9 and three or four at 10; a tomato gives none.
    /// </summary>
    [Theory]
    [InlineData(Apple, 0, RantingDaun, 0, 0), InlineData(Apple, 3, RantingDaun, 1, 1), InlineData(Apple, 9, RantingDaun, 2, 3)]
    [InlineData(Apple, 9, kayuGelondongan, 1, 1), InlineData(Apple, 10, RantingDaun, 3, 4), InlineData(Apple, 12, kayuGelondongan, 2, 2)]
    [InlineData(Banana, 9, daunPisang, 2, 3), InlineData(MoneyTree, 1, biji_Aneh, 1, 1), InlineData(Tomato, 3, RantingDaun, 0, 0)]
    public void What_is_pulled_out_gives_wood_by_its_size(int plant, int age, ItemEnum item, int least, int most) =>
        Assert.Equal((least, most), Range(() => Yield.OfPullingOut(Plant(plant), age, none), item));

    [Theory]
    [InlineData(Tomato, Tomat, 3, 5), InlineData(Tomato, RantingDaun, 1, 2), InlineData(Apple, RantingDaun, 2, 2)]
    [InlineData(Banana, benih_Pisang, 1, 1), InlineData(Banana, jantungPisang, 1, 1), InlineData(SugarCane, rumputKering, 2, 3)]
    public void A_harvest_gives_crop_and_leaves(int plant, ItemEnum item, int least, int most) =>
        Assert.Equal((least, most), Range(() => Yield.OfHarvest(Plant(plant)), item));

    [Fact]
    public void The_money_tree_bears_money() => Assert.Equal(1000, Yield.OfHarvest(Plant(MoneyTree)).Sum(reward => reward.money));

    [Fact]
    public void A_seed_needs_a_pot_of_its_size_and_an_empty_pot_can_be_taken_back()
    {
        First.SetDown(pot_cracked);
        GameData.INVENTORY_ITEM[(int)benih_melon] = 1;
        Visit();
        Press(itemLibrary.GetItemName(benih_melon));
        // The melon seed can be chosen, but the small cracked pot blocks the next step.
        Assert.False(Part("next").CanClick);
        Press("take pot");
        Assert.Equal((PlotState.NoPot, 1), (First.State, itemLibrary.getTotalItemCount(pot_cracked)));
    }

    /// <summary>
    /// The cans start with 0, 2 and 2 charges, four together. Can 0 leaves all four, while can 1 or
    /// 2 spends one, although water is pressed twice.
    /// </summary>
    [Theory, InlineData(costume.normal, 0, 60, 10), InlineData(costume.normal, 1, 44, 10), InlineData(costume.Petani, 2, 30, 4)]
    public void One_charge_of_a_can_lasts_for_the_whole_visit(costume clothes, int can, int minutes, int energy)
    {
        (GameData.CURRENT_COSTUME, GameData.currentGardenTool, GameData.gardenToolData) = ((int)clothes, can, [0, 2, 2]);
        Grow().weedCondition = 1;
        Visit();
        Press("water", "water", "weed");
        Assert.Equal((360 + minutes, 100 - energy), (GameData.currentTime, GameData.energy));
        Assert.Equal((7, 0, can == 0 ? 4 : 3), (First.Slot.plantCondition, First.Slot.weedCondition, GameData.gardenToolData.Sum()));
    }

    [Theory, InlineData("water", 1), InlineData("harvest", 5)]
    public void Work_that_is_cut_off_costs_and_changes_nothing(string chore, int age)
    {
        var slot = Grow(age);
        Visit();
        Part(chore).Press();
        // Shorter than the 1.1 that Press waits, so the notice arrives while the work is still
        // going on. Energy, plant, water and pot may change only when it is finished.
        Host.Run(0.4f);
        Controller.summonNotice("A letter has come");
        Host.Run(2);
        Assert.Equal((100, Tomato, false, 3), (GameData.energy, slot.plantID, slot.isWatered, slot.potCondition));
    }

    [Fact]
    public void A_harvest_that_ends_the_day_is_brought_in_and_no_commercial_comes_between()
    {
        // Age 5 is ripe, and the harvest uses up the 5 energy that are left, so the day ends with
        // it.
        Grow(age: 5);
        (GameData.energy, GameData.commercialCount, adTool.offlineInternet) = (5, 9, true);
        try
        {
            Visit();
            Press("harvest");
            Assert.Null(GameData.minigameData);
            Until(() => Popup == "multipleRewards");
            Assert.True(itemLibrary.getTotalItemCount(Tomat) >= 3);
        }
        finally
        {
            // The flag is static; without the finally block a failed assertion would leave it set
            // for later tests.
            adTool.offlineInternet = false;
        }
    }

    [Fact]
    public void The_last_strength_ends_the_visit_also_for_one_who_was_never_taught()
    {
        Grow();
        Visit();
        (GameData.energy, GameData.TUTORIAL_COMPLETED[GardeningLesson.Flag]) = (5, 0);
        Press("water");
        // The watering that takes the last energy still counts before the player is sent home.
        Assert.True(First.Slot.isWatered);
        UntilIn(gameBase.HomeScene);
    }

    /// <summary>
    /// Condition 0 is a dead plant, thrown away without a question. With condition 5 the first
    /// answer is no, which costs nothing: both rows end at 85 energy.
    /// </summary>
    [Theory, InlineData(0, "throw away"), InlineData(5, "pull out", "no", "pull out", "yes")]
    public void Only_a_living_plant_is_asked_about_and_the_pot_comes_back(int condition, params string[] buttons)
    {
        Grow().plantCondition = condition;
        Visit();
        Press(buttons);
        Until(() => Popup == "multipleRewards");
        Assert.Equal((PlotState.NoPot, 1, 85), (First.State, itemLibrary.getTotalItemCount(pot), GameData.energy));
    }

    [Fact]
    public void The_lesson_lets_go_of_somebody_who_has_nothing_to_plant()
    {
        Open("garden_gudang");
        tutorialManager.startTutorial(tutorialEnum.gardeningTutorial, 0);
        Find<gardenSlotObject>("/gardenSlots/gardenSlot01").Use();
        Host.Run(0.3f);
        Press("yes");
        Assert.Equal((false, null), (Controller.tutorialIsRunning, Popup));
    }

    [Fact]
    public void A_bed_is_laid_out_before_anything_is_planted()
    {
        Open("garden_rumah");
        var bed = App.Scenes.Current!.All<gardenSlotObject>().First(place => place.isLandPatch);
        Assert.Equal("Build", bed.Caption);
        Plot.Worked(bed.Number, isLandPatch: true).LayOutBed();
        // The same object now shows another caption, so it reads the state of its plot each time.
        Assert.Equal("Plant", bed.Caption);
    }

    private static plantData Plant(int id) => plantLibrary.instance.ReferencePlantList[id];

    /// <summary>
    /// Draws 60 times and returns the smallest and largest number of rewards with this item. With
    /// three equally likely counts, a given one is missed with a chance of (2/3)^60, so both ends
    /// turn up in practice.
    /// </summary>
    private static (int, int) Range(Func<List<QuestReward>> draw, ItemEnum item)
    {
        var counts = Enumerable.Range(0, 60).Select(_ => draw().Count(reward => reward.itemID == (int)item)).ToArray();
        return (counts.Min(), counts.Max());
    }

    /// <summary>
    /// Returns the slot itself, so a test can go on changing the plant. The default age of 1 is
    /// unripe.
    /// </summary>
    private static plantSlot Grow(int age = 1)
    {
        First.SetDown(pot);
        First.Sow(benih_tomat);
        First.Slot.plantAge = age;
        return First.Slot;
    }

    /// <summary>
    /// Place 01 of this scene works on slot 0, so whatever First has prepared is what the popup
    /// shows.
    /// </summary>
    private void Visit()
    {
        Open("garden_gudang");
        Find<gardenSlotObject>("/gardenSlots/gardenSlot01").Use();
        Host.Run(0.3f);
    }

    /// <summary>
    /// Takes the last widget of that name in the tree, and throws if there is none.
    /// </summary>
    private static Widget Part(string name) => Controller.PopUpObject!.Tree().Last(widget => widget.Name == name);

    private void Press(params string[] buttons)
    {
        foreach (var button in buttons)
        {
            Part(button).Press();
            Host.Run(1.1f);
        }
    }
}
