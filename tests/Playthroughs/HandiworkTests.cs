/*
 * Learns and does the handiwork of the game through its own windows: searching heaps, growing
 * plants, crafting and building. Tests prepare static GameData first, then act through Habits or
 * through short scripts run by Play. Give puts things into his hands one by one, while Store
 * raises the counts in INVENTORY_ITEM directly. Build, Make and Enter wrap the steps that several
 * tests repeat, and Look can leave a picture at each stage.
 */
using CoreGame;
using Tirovan.Tools;

namespace Tirovan.Tests;

/// <summary>Searching, gardening, cooking and building, learnt and done through the interface.</summary>
public sealed class HandiworkTests : IDisposable
{
    private readonly Player player = Habits.AfterTheOpening();
    private readonly Habits he;

    public HandiworkTests()
    {
        // Habits needs the player, which exists by now because field initialisers run before the
        // constructor body.
        he = new(player);
        (GameData.BACKPACK_SLOT, GameData.Backpack) = (15, BagSlot.Make(15, GameData.MAX_BACKPACK_SLOT));
    }

    public void Dispose() => player.Dispose();

    [Fact]
    public void What_Pak_Tatang_teaches_him_to_find_goes_to_the_recycle_man()
    {
        GameData.TUTORIAL_COMPLETED[(int)tutorialEnum.scavengingTutorial] = 0;
        // The friendship is put at level 1 with exactly the experience that the first level asks
        // for, before the scene with him is started.
        var friend = NPCDataLibrary.getCharacter(NPCAlias.PakTatang)!;
        (friend.relationshipLevel, friend.relationshipXp) = (1, GameData.m_requiredXP[0]);
        he.GoTo("area01");
        gameBase.instance!.instantiateCutscene("PakTatangHeartEvent1");
        he.ReadOn(() => tutorialManager.IsRunning(tutorialEnum.scavengingTutorial));
        player.Wait(1);
        Play("expect glitters");
        Look("heap-lesson");
        // Taken before the lesson's own find, so that one counts too. It also serves below as the
        // index of the first new slot, since finds are added behind what is already in the bag.
        var before = itemLibrary.countBackpackItem();
        Play("tap hand", "until \"I got\"", "wait 0.5");
        Look("find");
        he.Press("OK");
        Look("find-flies");
        Assert.False(gameBase.instance.tutorialIsRunning);
        // Both heaps are fixed in an array before the first is searched, because searching may
        // change which ones glitter. With the find from the lesson that makes three.
        foreach (var heap in scavengingManager.instance!.Spots.Where(spot => spot.Glitters).Take(2).ToArray()) he.Use(heap.Entity.Name);
        Assert.Equal(before + 3, itemLibrary.countBackpackItem());

        he.Visit(popupName.recycleMan);
        Play("expect Choose three things");
        // Two finds may be alike, and what lies on the table already has the same name
        foreach (var thing in GameData.Backpack[before..(before + 3)])
        {
            Habits.Popup!.Tree().First(slot => slot.CanClick && slot.Name == itemLibrary.GetItemName((ItemEnum)thing.Item)).Press();
            player.Wait(0.5f);
        }
        Look("recycle");
        he.Press("make");
        he.Press("yes");
        Look("recycle-prize");
        Play("expect I got", "tap OK", "wait 0.3", "tap close");
        // Three finds are handed over and one thing comes back, which leaves one more than at the
        // start.
        Assert.Equal(before + 1, itemLibrary.countBackpackItem());
    }

    [Fact]
    public void Pak_Solehs_pot_grows_tomatoes_for_a_burger()
    {
        // Enough for the debt that is due on the day of the harvest
        (GameData.TUTORIAL_COMPLETED[GardeningLesson.Flag], GameData.money) = (0, 500);
        Give((ItemEnum.benih_tomat, 1));
        he.GoTo("garden_gudang");
        Assert.True(tutorialManager.IsRunning(tutorialEnum.gardeningTutorial));
        player.Wait(0.5f);
        Look("garden-lesson");
        Play("tap hand", "until \"Choose a pot\"");
        // There is no way out before the plant has had its water
        Play("wait 0.5", "key Escape", "expect Choose a pot", "key Enter", "wait 0.3", "key Enter", "wait 0.3", "key Escape");
        he.Press(itemLibrary.GetItemName(ItemEnum.benih_tomat));
        Look("seeds");
        he.Press("next");
        Play("wait 0.6", "key Escape", "expect Plants get thirsty");
        Look("thirsty");
        he.Press("water");
        Look("watering");
        Play("until \"Come back every day\"", "wait 0.2");
        Look("watered");
        Play("tap close", "until \"My first plant\"");
        // Finishing the lesson also brings one biji_random.
        Assert.Equal(1, itemLibrary.getTotalItemCount(ItemEnum.biji_random));

        var plot = Plot.Seen(0, isLandPatch: false);
        for (var day = 1; day <= 5; day++)
        {
            he.Sleep();
            he.GoTo("garden_gudang");
            Look($"day-{day}");
            he.Use("/gardenSlots/gardenSlot01");
            // The start of the loop waits for the window, and each press is followed by a second's
            // pause before the plant is looked at again. Water comes before weeding, so a plant
            // that is thirsty and overgrown takes two rounds, and one that needs nothing takes
            // none.
            for (player.Wait(0.5f); plot.IsThirsty || plot.HasWeeds; player.Wait(1)) he.Press(plot.IsThirsty ? "water" : "weed");
        }
        he.Press("harvest");
        Look("harvest");
        he.ReadOn();
        Assert.InRange(itemLibrary.getTotalItemCount(ItemEnum.Tomat), 3, 5);
        // The harvest empties the plot but leaves the pot standing.
        Assert.Equal((PlotState.Empty, ItemEnum.pot_chipped), (plot.State, plot.PotItem));

        MoveIntoTheHouse("inside_rumah");
        Give((ItemEnum.Roti, 1), (ItemEnum.daging, 1));
        Make("kompor", ItemEnum.Tomat, ItemEnum.Roti, ItemEnum.daging);
        // One tomato, one bread and one piece of meat make three burgers.
        Assert.Equal(3, itemLibrary.getTotalItemCount(ItemEnum.Burger));
    }

    [Fact]
    public void A_seedbed_is_built_used_and_improved_and_its_seed_goes_into_a_new_bed()
    {
        const string seedbed = "/craftingPlaces/seedbed", bed = "/gardenSlots/gardenSlot02";
        (GameData.ABILITIES_DATA[(int)AbilityId.toolbox], GameData.ABILITIES_DATA[(int)AbilityId.wateringCan]) = (1, 1);
        GameData.TUTORIAL_COMPLETED[9] = 0;
        // The materials for all levels of the station, with those for the bed, are stored in the
        // exact amount. That is why the sum of the store must be 0 at the end.
        Store([.. CraftingPlace.Stations[2].Costs.SelectMany(cost => cost.Things), (ItemEnum.batuHias, 2), (ItemEnum.SakSemen, 1)]);
        Give((ItemEnum.Bayam, 1));
        MoveIntoTheHouse("garden_rumah");
        Build(seedbed);
        // The spinach goes in on the first day and its seed is ready after the night; the station
        // is then improved to level 2.
        Make(seedbed, ItemEnum.Bayam);
        he.Sleep();
        he.GoTo("garden_rumah");
        he.Use(seedbed);
        player.Wait(0.5f);
        he.Press("upgrade");
        he.Press("yes");
        he.ReadOn();
        Assert.Equal(2, GameData.CRAFTING_PLACE[2]);

        Build(bed);
        he.Use(bed);
        Play("wait 0.5", "key Enter", "key Enter", "wait 0.5", "expect Spinach", "key Escape", "wait 0.5");
        Assert.Equal(PlotState.Growing, Plot.Seen(19, isLandPatch: true).State);
        // Harvesting the station gave more than the one seed that went into the bed, for one is
        // still left, and the store is used up.
        Assert.Equal((1, 0), (itemLibrary.getTotalItemCount(ItemEnum.benih_bayam), GameData.INVENTORY_ITEM.Sum()));
    }

    [Fact]
    public void The_parents_house_is_built_with_the_last_strength_of_the_day()
    {
        (GameData.CONSTRUCTION_SKILL, GameData.energy) = (1, 40);
        // Just the materials of this house are stored, so a sum of 0 afterwards shows that the
        // work took all of them.
        Store(Construction.Of(itemToBuild.parentHouse1)!.Materials.Things);
        Enter("bojongLima_rumahOrangtua");
        he.Use("rumahBangun");
        player.Wait(0.5f);
        Look("construction");
        he.Press("yes");
        // Building uses up the day, so reading on ends when the next one, Wednesday, has come.
        he.ReadOn(() => GameData.DAY == (int)dayEnum.Wednesday);
        Assert.Equal((true, 0), (GameData.PARENT_HOUSE_COMPLETE[0], GameData.INVENTORY_ITEM.Sum()));
    }

    private void Build(string place)
    {
        he.Use(place);
        player.Wait(0.5f);
        he.Press("yes");
        he.ReadOn();
    }

    private void Make(string place, params ItemEnum[] things)
    {
        he.Use(place);
        player.Wait(0.6f);
        // Ingredients are pressed by the names shown on screen, so each must already be in his
        // possession when the window opens.
        foreach (var thing in things) he.Press(itemLibrary.GetItemName(thing));
        Look($"make-{things[0]}");
        he.Press("make");
        he.Press("yes");
        he.ReadOn();
    }

    private void MoveIntoTheHouse(string scene)
    {
        (GameData.KOSAN, GameData.utilityBillIsPaid) = (3, true);
        Enter(scene);
    }

    private void Enter(string scene)
    {
        // The move goes through the running scene's gameBase, so some scene has to be loaded
        // already.
        gameBase.instance!.GoToScene(scene, default);
        player.Until(() => player.IsFreeIn(scene), scene, 10);
        he.ReadOn();
    }

    private static void Give(params (ItemEnum Item, int Count)[] things)
    {
        // Adds a single piece per call, so a count of 0 adds nothing.
        foreach (var (item, count) in things)
            for (var i = 0; i < count; i++) DataLoader.addItem(itemLibrary.Get(item));
    }

    private static void Store((ItemEnum Item, int Count)[] things)
    {
        foreach (var (item, count) in things) GameData.INVENTORY_ITEM[(int)item] += count;
    }

    private void Play(params string[] lines)
    {
        var output = new StringWriter();
        // A script that fails makes the test fail, and what the script wrote until then becomes
        // the message.
        Assert.True(Script.Run(player, new StringReader(string.Join('\n', lines)), output), output.ToString());
    }

    /// <summary>Saves a picture when the variable TIROVAN_SHOTS names a folder.</summary>
    private void Look(string name)
    {
        if (Environment.GetEnvironmentVariable("TIROVAN_SHOTS") is { } folder) player.Shot(Path.Combine(folder, $"{name}.png"));
    }
}
