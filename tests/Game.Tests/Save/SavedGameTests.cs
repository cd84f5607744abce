/*
 * Tests local slots from saving through the files to loading, including backups, the early file
 * with three slots and damaged data. Most tests change the static GameData, save it to Slot, wipe
 * it with resetData and load it again through packet, which names the same slot. The damage tests
 * write broken bytes or nonsense values into the slot and check which game comes back and what the
 * player is told. loadLocalSave returns these notices, and Load tells whether a game was opened.
 */
using System.Diagnostics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class SavedGameTests : ContentTest
{
    private const int Slot = 3;
    /// <summary>
    /// The prefix must name the same number as Slot, since saving uses the one and loading the
    /// other.
    /// </summary>
    private static readonly gameSavePacket packet = new("_3");

    private readonly AnyGame anything = new();

    public SavedGameTests() => DataLoader.resetData();

    public override void Dispose()
    {
        anything.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Everything_that_is_kept_comes_back_from_a_slot()
    {
        for (var i = 0; i < 20; i++)
        {
            anything.Fill();
            Assert.True(Finish(saveHelper.savingData(Slot, toLocalSave: true)));
            // The game is described after the saving, so whatever saving itself changes belongs to
            // what must come back.
            var saved = anything.Describe();

            anything.Forget();
            Assert.True(saveHelper.Load(packet));
            // Only lines that are missing or different after the loading are reported, cut to 200
            // characters to stay readable.
            Faults.None(saved.Except(anything.Describe()).Select(lost => lost[..Math.Min(lost.Length, 200)]));
        }
    }

    [Fact]
    public void A_slot_saved_on_the_way_to_bed_begins_with_a_fresh_day()
    {
        (GameData.energy, GameData.currentTime, GameData.coupon, GameData.changingDay) = (3, 1500, 7, true);
        Finish(saveHelper.savingData(Slot, toLocalSave: true));
        DataLoader.resetData();
        saveHelper.Load(packet);
        // With changingDay set, the 3 energy and the time 1500 give way to full energy and 360,
        // while the coupons stay as they were.
        Assert.Equal((GameData.maxEnergy, 360, 7), (GameData.energy, GameData.currentTime, GameData.coupon));
    }

    [Fact]
    public void Loading_keeps_the_settings_of_the_player()
    {
        (GameData.MUSIC_STATE, GameData.AutoSaveEnabled) = (true, 1);
        Finish(saveHelper.savingData(Slot, toLocalSave: true));
        (GameData.MUSIC_STATE, GameData.AutoSaveEnabled) = (false, 0);
        DataLoader.resetData();
        saveHelper.Load(packet);
        // The slot holds true and 1, but the later choice of false and 0 outlasts both the reset
        // and the loading.
        Assert.Equal((false, 0), (GameData.MUSIC_STATE, GameData.AutoSaveEnabled));
    }

    [Fact]
    public void A_new_game_and_one_in_full_swing_lie_within_all_bounds()
    {
        foreach (var begin in (Action[])[DataLoader.resetData, DataLoader.adjustTestingSceneData])
        {
            begin();
            // The array fixes the texts now. A lazy query would be run only after KeepInBounds and
            // find no difference.
            var before = saveHelper.Kept.Select(value => $"{value.Key} {value.ToText()}").ToArray();
            foreach (var value in saveHelper.Kept) value.KeepInBounds();
            Faults.None(before.Except(saveHelper.Kept.Select(value => $"{value.Key} {value.ToText()}")));
        }
    }

    [Fact]
    public void A_message_stays_unread_until_it_is_opened()
    {
        QuestManager.Give(CommonQuestType.PlayerAccused, showReminder: false);
        QuestManager.Give(CommonQuestType.QuestKulkasBuNoer, showReminder: false);
        UnreadQuests.Remove(QuestManager.takenCommonQuest[0]);
        Finish(saveHelper.savingData(Slot, toLocalSave: true));
        DataLoader.resetData();
        saveHelper.Load(packet);
        // Only the first quest was opened, and both the order of the quests and this mark must
        // survive the slot.
        Assert.Equal([false, true], QuestManager.takenCommonQuest.Select(UnreadQuests.IsNew));
    }

    [Fact]
    public void Slots_share_the_gallery_and_the_end_of_the_story()
    {
        void Save(int slot, CGenum seen, bool isEnded)
        {
            (GameData.CGDATA, GameData.GAME_END) = (new int[GameData.CGDATA_length], isEnded);
            GameData.CGDATA[(int)seen] = 1;
            Finish(saveHelper.savingData(slot, toLocalSave: true));
        }

        // No slot marks Milah's scene as seen, so it can open only through this completed event.
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.MilahHeartEvent2] = 1;
        Save(0, CGenum.IdulAdha2025, isEnded: true);
        Save(7, CGenum.badEnding, isEnded: false);
        (GameData.CGDATA, GameData.GAME_END) = (new int[GameData.CGDATA_length], false);
        Assert.Empty(saveHelper.loadLocalSave());

        // Slot 0 has ended and slot 7 has not; one ended game is enough.
        Assert.True(GameData.GAME_END);
        Assert.True(saveHelper.getBoolKey("GAME_END", false, true));
        CGenum[] open = [.. GameData.CGDATA.Index().Where(scene => scene.Item == 1).Select(scene => (CGenum)scene.Index)];
        // The scenes of both slots are joined with that of the event, in the order of their
        // numbers.
        Assert.Equal([CGenum.badEnding, CGenum.HeartEvent2_Milah, CGenum.IdulAdha2025], open);
    }

    [Fact]
    public void Lists_of_slots_show_summaries_and_deleted_slots_are_gone()
    {
        (GameData.playerName, GameData.money) = ("Tono", 250);
        Finish(saveHelper.savingData(Slot, toLocalSave: true));
        // The values are forgotten first, so the summary has to be fetched anew.
        saveHelper.ForgetValues();
        Assert.Equal("250", saveHelper.getBasicDataStringKey("MONEY_3", true));
        Assert.True(saveHelper.isSafeslotDataExist(Slot, true));

        Assert.Equal("Delete Fail , File not found", Finish(saveHelper.deleteSaveGame(new("_4"))));
        Assert.Equal(TextLibrary.showText("tX_deleteSuccess"), Finish(saveHelper.deleteSaveGame(packet)));
        Assert.False(saveHelper.isSafeslotDataExist(Slot, true));
    }

    [Fact]
    public void The_three_slots_of_the_early_file_are_taken_apart_once()
    {
        // Bare keys belong to the first slot and the endings _1 and _2 to the others, except
        // GAME_END, which holds for all three.
        SlotFiles.Write(SlotFiles.Legacy,
            [new("GAME_END", "1"), new("MONEY", "3"), new("PLAYER_NAME_1", "Tono"), new("PLAYER_NAME_2", "Sari"), new("MONEY_2", "7")]);
        // With the file itself gone, only its backup is left, and the loading has to say so.
        App.Files.Move("save.sav", "save.bak");
        Assert.Equal([TextLibrary.showText("tX_savegameIsMIssing_loadingFromBackup")], saveHelper.loadLocalSave());
        // The first slot has money but no player's name, and no file is made for it.
        Assert.Equal([false, true, true], Enumerable.Range(0, 3).Select(SlotFiles.Exists));
        Assert.Equal([new("GAME_END", "1"), new("PLAYER_NAME", "Sari"), new("MONEY", "7")], SlotFiles.Read(2).Values);
        Assert.True(GameData.GAME_END);

        foreach (var prefix in (string[])["_1", "_2"]) Finish(saveHelper.deleteSaveGame(new(prefix)));
        // If the early file were taken apart again, the two deleted slots would return here.
        Assert.False(saveHelper.isSavegameExist());
    }

    [Fact]
    public void Damaged_slots_never_stop_the_game() => DamageSlots(times: 200);

    [LongFact]
    public void Many_damaged_slots_never_stop_the_game() => DamageSlots(times: 5000);

    /// <summary>A damaged slot opens as it was, falls back to its backup and says so, or stays closed and says so.</summary>
    private void DamageSlots(int times)
    {
        DataLoader.adjustTestingSceneData();
        // The second save turns the first into the backup. A loaded coupon of 2 thus means the
        // slot itself, and 1 its backup.
        for (var coupon = 1; coupon <= 2; coupon++)
        {
            GameData.coupon = coupon;
            Finish(saveHelper.savingData(Slot, toLocalSave: true));
        }
        var (good, backup) = (App.Files.Read("save03.sav")!, App.Files.Read("save03.bak")!);
        var (fromBackup, refused) = (0, 0);
        for (; times > 0; times--)
        {
            // In about two of three rounds the backup is left whole, so both the fallback and the
            // refusal come up.
            var isBackupWhole = App.Random.Next(3) > 0;
            App.Files.Write("save03.sav", Damage(good));
            App.Files.Write("save03.bak", isBackupWhole ? backup : Damage(backup));
            // Other code may have read the slot before
            SlotFiles.Read(Slot);
            var notices = saveHelper.loadLocalSave();
            DataLoader.resetData();
            if (saveHelper.Load(packet))
            {
                DataLoader.conformData();
                // Without a notice the slot must have opened as last saved. With one, the game is
                // that of the backup, complete with its money.
                Assert.Equal((notices.Count == 0 ? 2 : 1, 100_000), (GameData.coupon, GameData.money));
                if (notices.Count > 0) Assert.EndsWith(TextLibrary.showText("tX_savegame_loadingFromBackup"), Assert.Single(notices));
                fromBackup += notices.Count;
                continue;
            }
            // As long as the backup is whole, refusing the slot would be an error.
            Assert.False(isBackupWhole);
            // Slot 3 is called 4 here, since the player counts from one.
            Assert.StartsWith("[save slot 4]\nThis saved game is damaged.", Assert.Single(notices));
            refused++;
        }
        // Without this, the test would also pass if the damage never led to a fallback or a
        // refusal.
        Assert.True(fromBackup > 0 && refused > 0, "The damage did no harm");
    }

    /// <summary>No checksum guards what comes from an early version or from the save service.</summary>
    [Fact]
    public void Nonsense_in_a_readable_slot_stops_neither_the_loading_nor_the_next_morning()
    {
        string[] nonsense = ["", "x", "-7", "2147483647", "1,,x,-3", "9-9,9-", "[]", "null", "{\"array\":null}", "{\"array\":[{}]}"];
        var failures = new List<string>();
        // An exception that is caught and only logged counts as a failure too.
        void Note(string line) => failures.AddRange(line.Contains("Exception") ? [line] : []);
        DataLoader.adjustTestingSceneData();
        GameData.changingDay = false;
        var whole = saveHelper.Collect();
        Log.Written += Note;
        for (var i = 0; i < 150; i++)
        {
            // About one value in ten is replaced. The copy made by "with" leaves the whole game
            // intact for the next round.
            saveObject Spoil(saveObject one) => App.Random.Next(10) > 0 ? one : one with { value = App.Random.GetItems(nonsense, 1)[0] };
            // The slot is written in the regular way, so the file is readable and only its values
            // are nonsense.
            SlotFiles.Write(Slot, whole.ConvertAll(Spoil));
            DataLoader.resetData();
            Assert.True(saveHelper.Load(packet));
            DataLoader.conformData();
            DataLoader.dayStartCheck();
        }
        Log.Written -= Note;
        Faults.None(failures.Distinct());
    }

    private static byte[] Damage(byte[] file)
    {
        var random = App.Random;
        // The good bytes are used again in later rounds, so only a copy may be changed.
        var damaged = file.ToArray();
        switch (random.Next(5))
        {
            // The upper bound is exclusive, so at least one byte is cut off, and nothing at all
            // may remain.
            case 0: return damaged[..random.Next(damaged.Length)];
            case 1: return [.. damaged, .. new byte[random.Next(1, 100)]];
            case 2:
                // The start lies in the first half and half the length is cleared, so the range
                // never passes the end.
                Array.Clear(damaged, random.Next(damaged.Length / 2), damaged.Length / 2);
                return damaged;
            case 3:
                random.NextBytes(damaged);
                return damaged;
            default:
                // The value is never 0, so a single step does change its byte, though two steps
                // may meet at the same place.
                for (var i = random.Next(1, 5); i > 0; i--) damaged[random.Next(damaged.Length)] ^= (byte)random.Next(1, 256);
                return damaged;
        }
    }

    [Fact]
    public void Saving_and_loading_take_no_time_to_speak_of()
    {
        DataLoader.adjustTestingSceneData();
        Assert.InRange(Fastest(() => Finish(saveHelper.savingData(Slot, toLocalSave: true))), 0, 50);
        // The local slots are filled first, so the loading is timed with a full list.
        for (var slot = 0; slot < GameData.offlineSlotToCheck; slot++) Finish(saveHelper.savingData(slot, toLocalSave: true));
        Assert.InRange(Fastest(() =>
        {
            DataLoader.resetData();
            saveHelper.Load(packet);
            DataLoader.conformData();
        }), 0, 300);
    }

    /// <summary>Milliseconds of the fastest of several runs, since the machine may be busy with something else.</summary>
    private static double Fastest(Action work) => Enumerable.Range(0, 5).Min(_ =>
    {
        var watch = Stopwatch.StartNew();
        work();
        return watch.Elapsed.TotalMilliseconds;
    });
}
