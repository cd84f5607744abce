/*
 * Drives DataLoader from the packet in GameData.passedData to the scene that opens, for a new
 * game, one that follows a finished game and one from a saved slot. Start hands over the packet,
 * waits for the loading and tells the scene, after which the tests compare the static GameData
 * with what they had put there. Tests that need a saved game write it to slot 5 with savingData
 * and name it "_5" when they open it. The last tests call addItem and WaitForLibraries directly.
 * Because the state of the game is static, some tests set values back before they end.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class DataLoaderTests : ContentTest
{
    /// <summary>
    /// The packet has to lie in passedData before CheckStartingData runs. A frame follows the
    /// loading, and only then is the current scene read.
    /// </summary>
    private string Start(IHandOver? packet)
    {
        GameData.passedData = packet;
        Finish(DataLoader.CheckStartingData());
        Host.Frame();
        return App.Scenes.Current!.Name;
    }

    [Fact]
    public void A_new_game_begins_fresh_in_the_village()
    {
        (GameData.money, GameData.DAY, GameData.KOSAN) = (500, 3, 2);
        QuestManager.takenCommonQuest.Add(new());
        // Null stands for a new game, so the money, days, lodging and quest set above must be gone
        // afterwards.
        Assert.Equal("kampungHalaman", Start(null));
        Assert.Equal((0, 0, 0), (GameData.money, GameData.DAY, GameData.KOSAN));
        Assert.Empty(QuestManager.takenCommonQuest);
        Assert.Equal(GameData.garbagePlaces.Length, GameData.activeGarbagePlaces.Count);
    }

    [Fact]
    public void A_finished_game_leaves_skills_and_things_to_the_next()
    {
        var finished = new newgamePacket { PLAYER_NAME = "Tono", MONEY = 900, LUCK = 3, LUCK_XP = 199, GOAT_IDUL_ADHA = true };
        finished.Backpack[0] = new((int)ItemEnum.Telur, 4);
        finished.Backpack[1] = new((int)ItemEnum.CincinNikah);
        (finished.INVENTORY_ITEM[(int)ItemEnum.Telur], finished.INVENTORY_ITEM_EXPIRED[(int)ItemEnum.Telur]) = (2, 7);
        // Twenty kinds of food are five more than the refrigerator of the next game leaves open,
        // which the checks on food below rely on.
        ItemEnum[] food = [.. itemLibrary.instance.ReferenceItemList.Where(item => item.type == itemTypeEnum.consumable).Take(20)
            .Select(item => (ItemEnum)item.libraryIndex)];
        foreach (var item in food) finished.REFRIGATOR_ITEM[(int)item] = 5;

        Assert.Equal("kampungHalaman", Start(finished));

        Assert.Equal(("Tono", 900, 3), (GameData.playerName, GameData.money, GameData.LUCK));
        // The egg in the backpack joins the two in the cupboard, and their days are averaged: (1 *
        // 4 + 2 * 7) / 3 = 6.
        Assert.Equal((3, 6), (GameData.INVENTORY_ITEM[(int)ItemEnum.Telur], GameData.INVENTORY_ITEM_EXPIRED[(int)ItemEnum.Telur]));
        // The ring lay in the backpack like the egg, but it is not handed on.
        Assert.Equal(0, GameData.INVENTORY_ITEM[(int)ItemEnum.CincinNikah]);
        // The first 15 kinds stay within reach and the other five move to the locked store, with
        // their amounts unchanged.
        Assert.Equal(food[..15], food.Where(item => GameData.REFRIGATOR_ITEM[(int)item] == 5));
        Assert.Equal(food[15..], food.Where(item => GameData.REFRIGATOR_ITEM_LOCKED[(int)item] == 5));
        // The packet only says that there was a goat, not which one, and then the first goat gets
        // the home.
        Assert.True(NPCDataLibrary.getPet("kambing01")!.hasHome);
        Assert.False(NPCDataLibrary.getPet("kambing02")!.hasHome);
        Assert.True(GameData.GAME_END);
        (GameData.GAME_END, GameData.playerName) = (false, "Ujang");
    }

    /// <summary>One is bought at the town's feast, the other given by the orphans. Both leave the same marks.</summary>
    [Theory, InlineData(true, false), InlineData(false, true), InlineData(true, true)]
    public void The_animals_of_the_holidays_come_along_into_the_next_game(bool isBought, bool isGiven)
    {
        (GameData.GOAT_IDUL_ADHA, GameData.BIGEVENT[(int)BigEventTypeName.EidAdha]) = (true, 2026);
        (NPCDataLibrary.getPet("kambing01")!.hasHome, NPCDataLibrary.getPet("kambing02")!.hasHome) = (isBought, isGiven);
        // This same object is read again after the next game has begun, so it shows what the start
        // did to the pet.
        var reindeer = NPCDataLibrary.getPet("rusa02")!;
        (reindeer.hasHome, reindeer.userGivenPetName) = (true, "Rudi");
        Finish(saveHelper.savingData(5, toLocalSave: true));
        saveHelper.loadLocalSave();
        // The way leads through a real slot, so the marks of the animals must survive saving and
        // reading before NewGamePlus makes a packet of them.
        Start(NewGamePlus.From(5, isLocal: true));
        Assert.Equal((isBought, isGiven), (NPCDataLibrary.getPet("kambing01")!.hasHome, NPCDataLibrary.getPet("kambing02")!.hasHome));
        // The reindeer keeps its name but loses its home, and REINDEER_UNLOCKED is what the next
        // game gets instead.
        Assert.Equal(("Rudi", false, true), (reindeer.userGivenPetName, reindeer.hasHome, GameData.REINDEER_UNLOCKED));
        GameData.GAME_END = false;
    }

    [Fact]
    public void What_lies_in_the_bank_is_paid_out_to_the_next_game()
    {
        (GameData.money, GameData.BANK_MONEY_SAVING) = (200, 500);
        Finish(saveHelper.savingData(5, toLocalSave: true));
        saveHelper.loadLocalSave();
        // The 200 in hand and the 500 in the bank make 700 in the packet.
        Assert.Equal(700, NewGamePlus.From(5, isLocal: true).MONEY);
    }

    /// <summary>
    /// An empty or unknown scene name falls back to the lodging, and KOSAN = 2 leads to
    /// inside_kosan02.
    /// </summary>
    [Theory]
    [InlineData("area03", "area03")]
    [InlineData("", "inside_kosan02")]
    [InlineData("a place of yore", "inside_kosan02")]
    public void A_slot_opens_where_it_was_saved_or_at_home(string savedIn, string openedIn)
    {
        (GameData.cachedLastSceneSaved, GameData.KOSAN, GameData.money) = (savedIn, 2, 77);
        Finish(saveHelper.savingData(5, toLocalSave: true));
        Assert.Equal(openedIn, Start(new gameSavePacket("_5")));
        // The money shows that the slot itself was loaded, even where its scene could not be used.
        Assert.Equal(77, GameData.money);
    }

    /// <summary>Earlier versions kept the story that follows the first save for ever when nothing was saved on the first night.</summary>
    [Theory, InlineData(0, "intro05"), InlineData(3, "")]
    public void Nobody_lives_his_second_morning_twice(int day, string story)
    {
        (GameData.afterSave, GameData.DAY) = (new("inside_parentHouse1", Story: "intro05"), day);
        Finish(saveHelper.savingData(5, toLocalSave: true));
        GameData.passedData = new gameSavePacket("_5");
        // Start isn't used here, so no frame runs between the loading and the look at afterSave.
        Finish(DataLoader.CheckStartingData());
        // On day 0 the story is still to come and stays. On day 3 it is emptied, while the scene
        // it belongs to is kept.
        Assert.Equal(new("inside_parentHouse1", Story: story), GameData.afterSave);
    }

    [Fact]
    public void A_day_before_all_days_leaves_nobody_speechless()
    {
        GameData.DAY = -3;
        Finish(saveHelper.savingData(5, toLocalSave: true));
        Start(new gameSavePacket("_5"));
        // With a negative day loaded, a choice from two words must still give one of them, here
        // the first.
        Assert.Equal("a", Turns.Next(["a", "b"], word => word));
    }

    [Fact]
    public void An_empty_slot_is_refused_with_a_word_and_leads_back_to_the_menu()
    {
        LoggedErrors.Expect("The game cannot start");
        GameData.passedData = new gameSavePacket("_8");
        // The task is held unfinished, because the texts shown during the countdown have to be
        // read while it runs.
        var start = DataLoader.CheckStartingData();
        Host.Run(0.5f);
        Assert.Equal(TextLibrary.showText("tX_savegame_saveMissingOrCorrupted"), DataLoader.LoadingText);
        // This makes 3.5 in all, when the countdown stands at 2. The 2 that follow let it run out.
        Host.Run(3);
        Assert.Equal("Returning to Main Menu in 2", DataLoader.LoadingText);
        Host.Run(2);
        Finish(start);
        Host.Frame();
        Assert.Equal("mainMenu", App.Scenes.Current!.Name);
    }

    [Fact]
    public void Things_go_into_the_bag_and_then_into_the_cupboard_with_the_days_they_have_left()
    {
        var items = itemLibrary.instance.ReferenceItemList;
        var egg = items[(int)ItemEnum.Telur];
        (GameData.BACKPACK_SLOT, GameData.Backpack[2]) = (3, new(egg.libraryIndex, 1));
        (GameData.INVENTORY_ITEM[egg.libraryIndex], GameData.INVENTORY_ITEM_EXPIRED[egg.libraryIndex]) = (2, 4);
        // This item must leave no trace: neither the bag nor the cupboard below has room for it in
        // the expected numbers.
        DataLoader.addItem(items[(int)ItemEnum.unused_456]);
        // The days -1 stand for the item's own expiredDay. Two eggs fill the three places of the
        // bag, and the third goes to the cupboard.
        foreach (var days in (int[])[-1, 2, 10]) DataLoader.addItem(egg, days);

        Assert.Equal([1, egg.expiredDay, 2], GameData.Backpack.Where(place => place.HasItem).Select(place => place.DaysLeft));
        // Two eggs with 4 days and one with 10 make three with (2 * 4 + 10) / 3 = 6.
        Assert.Equal((3, 6), (ItemStore.Cupboard.Count(egg), ItemStore.Cupboard.DaysLeft(egg)));
    }

    [Fact]
    public void A_library_that_is_missing_is_named()
    {
        LoggedErrors.Expect("as expected");
        // The patience is static, so it is shortened only for this test and set back to 60 below.
        Background.Patience = 0.1f;
        ContentLibrary[] libraries = [new GoodLibrary(), new BrokenLibrary(), new SilentLibrary()];
        var e = Assert.Throws<StartException>(() => Finish(DataLoader.WaitForLibraries(libraries, 0.3f)));
        // Both the library that throws and the one that never ends are named, in the order of the
        // list, and the good one is not.
        Assert.EndsWith("BrokenLibrary, SilentLibrary", e.Message);
        Background.Patience = 60;
    }

    private sealed class GoodLibrary : ContentLibrary
    {
        protected override void Load() { }
    }

    private sealed class BrokenLibrary : ContentLibrary
    {
        protected override void Load() => throw new InvalidDataException("as expected");
    }

    private sealed class SilentLibrary : ContentLibrary
    {
        protected override void Load() => Thread.Sleep(Timeout.Infinite);
    }
}
