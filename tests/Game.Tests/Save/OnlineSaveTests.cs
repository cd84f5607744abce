/*
 * Plays saving and loading online against a service that lives in memory. The constructor puts the
 * Service into the static saveHelper.OnlineSaves, and Dispose puts a real SaveService back for the
 * tests that follow. Tests save through savingData or AutoSaveGame, then look into Service.Slots
 * or load the game again. Before an online slot is loaded, initializeOnlineServices has to fetch
 * the slots. Setting Broken makes one slot fail while the others go on answering.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class OnlineSaveTests : GameTest
{
    private readonly Service service = new();

    public OnlineSaveTests() => saveHelper.OnlineSaves = service;

    public override void Dispose()
    {
        saveHelper.OnlineSaves = new SaveService();
        base.Dispose();
    }

    private sealed class Service : IOnlineSaves
    {
        public readonly Dictionary<int, List<saveObject>> Slots = [];
        /// <summary>
        /// While this is null, no slot number equals it and nothing fails.
        /// </summary>
        public int? Broken;
        public bool IsAvailable => true;

        /// <summary>
        /// A slot that was never written answers with success and an empty list, so being empty is
        /// not a failure.
        /// </summary>
        public Task<AsyncResult<List<saveObject>>> Download(int slot) => Task.FromResult(slot == Broken
            ? AsyncResult<List<saveObject>>.Fail(ErrorCode.ServerFailure)
            : AsyncResult<List<saveObject>>.Success(Slots.GetValueOrDefault(slot, [])));

        public Task<AsyncResult<string>> Upload(int slot, bool isFbSlot, IReadOnlyList<saveObject> values)
        {
            if (slot == Broken) return Task.FromResult(AsyncResult<string>.Fail("no room", ErrorCode.ServerFailure));
            // The list is copied, so later changes to the one handed in don't reach the slot.
            Slots[slot] = [.. values];
            return Task.FromResult(AsyncResult<string>.Success(""));
        }

        public Task<AsyncResult<string>> Delete(int slot, bool isFbSlot)
        {
            Slots.Remove(slot);
            return Task.FromResult(AsyncResult<string>.Success(""));
        }
    }

    [Fact]
    public void Online_slots_come_back_whatever_the_others_answer()
    {
        GameData.coupon = 12;
        Assert.True(Finish(saveHelper.savingData(4, toLocalSave: false)));
        // Values of a slot carry its number in their key, whereas the gallery, shared by the
        // slots, has a bare key.
        Assert.Contains(new saveObject("COUPON_4", "12"), service.Slots[4]);
        Assert.Contains(service.Slots[4], value => value.key == "CGDATA");

        service.Broken = 2;
        var answered = 0;
        void Count() => answered++;
        saveHelper.onCloudComplete += Count;
        Finish(saveHelper.initializeOnlineServices());
        saveHelper.onCloudComplete -= Count;
        // Ten slots are asked and only slot 2 fails. The nine successes are slot 4 and eight empty
        // ones, and the completion is told once for the whole round.
        Assert.Equal((1, 10, 9, 1),
            (answered, GameData.connectionAttempt, GameData.serverResponseCountSuccess, GameData.serverResponseCountServerFail));
        Assert.Equal("online save connected:10,9,0,1", Mainmenu.MenuBoard.OnlineLine());

        GameData.Reset();
        Assert.True(saveHelper.Load(new("_4", isOfflineSave: false)));
        Assert.Equal(12, GameData.coupon);
        // Slot 5 answered, but with nothing in it, so there is no game to load.
        Assert.False(saveHelper.Load(new("_5", isOfflineSave: false)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Both_lists_show_and_hold_the_newer_of_the_games_that_saved_themselves(bool isOnlineNewer)
    {
        void Save(bool isOnline, int money)
        {
            // Time has to pass between the two saves, or neither would be the newer one.
            Host.Run(2);
            GameData.money = money;
            Finish(saveHelper.savingData(saveHelper.AutoSaveSlot, toLocalSave: !isOnline));
        }
        // The older game has 1 and the newer 2. With isOnlineNewer the first goes to the local
        // slot and the second to the service, otherwise the other way round.
        Save(!isOnlineNewer, money: 1);
        Save(isOnlineNewer, money: 2);
        Finish(saveHelper.initializeOnlineServices());
        foreach (var isHere in (bool[])[true, false])
        {
            Assert.Equal("2", saveHelper.getBasicDataStringKey("MONEY_9", isHere));
            // The money is cleared before the loading, so a 2 can only come from the slot.
            GameData.money = 0;
            Assert.True(saveHelper.Load(new("_9", isHere)));
            Assert.Equal(2, GameData.money);
        }
        // The online save may come from another computer, so the one that was here is kept
        Assert.Equal(isOnlineNewer, SlotFiles.Read(0).Values.Contains(new("MONEY", "1")));
    }

    [Theory]
    [InlineData("another life"), InlineData("a later day"), InlineData("a newer version")]
    public void What_would_be_lost_online_in_the_morning_goes_to_a_free_slot(string what)
    {
        Finish(GameManager.Initialize());
        (GameData.LIFE_ID, GameData.CURRENT_WEEK, GameData.money) = ("one", 30, 77);
        Finish(saveHelper.AutoSaveGame());
        // Each case makes the save in slot 9 something the current game must not simply replace:
        // it has another LIFE_ID, it is ten weeks ahead, or its version is newer.
        if (what == "another life") GameData.LIFE_ID = "another";
        else if (what == "a later day") GameData.CURRENT_WEEK = 20;
        else service.Slots[9] = saveHelper.With(service.Slots[9], "GameVersion", "99.0");
        // The first save moves the old game to slot 0 and takes slot 9. The second finds its own
        // game there and overwrites it, so no third slot is used.
        for (GameData.money = 1; GameData.money <= 2; GameData.money++) Finish(saveHelper.AutoSaveGame());
        Assert.Contains(new("MONEY", "77"), service.Slots[0]);
        Assert.Contains(new("MONEY_9", "2"), service.Slots[9]);
        Assert.Equal(2, service.Slots.Count);
    }

    /// <summary>Nobody is asked there, so otherwise it would never save itself again.</summary>
    [Fact]
    public void In_a_full_list_online_the_game_saves_itself_again_when_he_has_got_further_than_before()
    {
        Finish(GameManager.Initialize());
        (GameData.LIFE_ID, GameData.CURRENT_WEEK) = ("one", 5);
        // Slots 0 to 8 are filled, which leaves no free one to move an old game to.
        for (var slot = 0; slot < saveHelper.AutoSaveSlot; slot++) Finish(saveHelper.savingData(slot, toLocalSave: false));
        var saved = new List<string>();
        foreach (var day in (dayEnum[])[dayEnum.Wednesday, dayEnum.Tuesday, dayEnum.Wednesday, dayEnum.Thursday])
        {
            (GameData.DAY, GameData.money) = ((int)day, saved.Count);
            Finish(saveHelper.AutoSaveGame());
            saved.Add(service.Slots[9].Find(value => value.key == "MONEY_9").value);
        }
        // The money counts the attempts. Tuesday lies before the saved Wednesday and the second
        // Wednesday is no further, so both leave the 0 in place; Thursday gets further and writes
        // its 3.
        Assert.Equal(["0", "0", "0", "3"], saved);
    }

    [Fact]
    public void An_online_game_of_a_newer_version_is_opened_with_a_word()
    {
        Finish(saveHelper.savingData(1, toLocalSave: false));
        service.Slots[1] = saveHelper.With(service.Slots[1], "GameVersion", "99.0");
        Finish(saveHelper.initializeOnlineServices());
        Assert.True(saveHelper.Load(new("_1", isOfflineSave: false)));
        // The version doesn't prevent the loading. The player only finds a notice waiting in the
        // queue.
        Assert.Contains("newer version", ((noticePacket)Assert.Single(GameData.popupQueue).passedData!).whatToSay);
    }

    /// <summary>
    /// Auto saving must be enabled and the game must not be in testing, or the local slot is left
    /// alone.
    /// </summary>
    [Theory]
    [InlineData(1, false, true)]
    [InlineData(0, false, false)]
    [InlineData(1, true, false)]
    public void Waking_up_saves_here_even_when_the_service_fails(int isEnabled, bool isTesting, bool isSaved)
    {
        Finish(GameManager.Initialize());
        (GameData.AutoSaveEnabled, GameData.isTesting, service.Broken) = (isEnabled, isTesting, saveHelper.AutoSaveSlot);
        Finish(saveHelper.AutoSaveGame());
        (GameData.AutoSaveEnabled, GameData.isTesting) = (1, false);
        Assert.Equal(isSaved, SlotFiles.Read(saveHelper.AutoSaveSlot).Values.Contains(new("SAVE_TITLE", "AUTO SAVE")));
        // The failed upload leaves no packet behind for the next scene.
        Assert.Null(GameData.passedData);
    }

    [Fact]
    public void An_upload_that_fails_does_not_keep_the_player_awake()
    {
        service.Broken = 1;
        // The save reports false, yet with toSleepScreen the scene still changes and the reason
        // travels along in the packet.
        Assert.False(Finish(saveHelper.savingData(1, toLocalSave: false, toSleepScreen: true)));
        Host.Frame();
        Assert.Equal("breakScene", App.Scenes.Current!.Name);
        var packet = Assert.IsType<wakingUpPacket>(GameData.passedData);
        Assert.Equal(TextLibrary.showText("tX_onlineSaveWarning_databaseError") + "\nno room", packet.message);
    }
}
