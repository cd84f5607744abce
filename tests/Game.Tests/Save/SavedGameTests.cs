using System.Diagnostics;
using System.Text.RegularExpressions;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed partial class SavedGameTests : ContentTest
{
    private const int Slot = 3;
    private static readonly gameSavePacket packet = new("_3");

    public SavedGameTests() => DataLoader.resetData();

    /// Gives everything that is kept a value that it can really have.
    private static void FillWithAnything()
    {
        GameData.localApartments = [new() { Flooring = [["004", "005"]], Furnitures = [new() { itemId = 3, positionX = 1.5f }] }];
        GameData.onlineApartmentsReferences = [new() { guid = "a-b", roomName = "Rumah, \"kita\"" }];
        GameData.PLAYER_LOGS_LIST = [new() { SequenceId = 1 }];
        QuestManager.QUEST_DAILY = [AnyQuest(false), AnyQuest(true)];
        QuestManager.QUEST_BABYROOM = QuestManager.QUEST_NGIDAM = QuestManager.QUEST_ABILITYTOY = [AnyQuest(true)];
        QuestManager.takenChildGrowthQuest = [new() { deliveryCoordinate = new(2, 7) }];
        QuestManager.AvailableChildSchoolQuest = [new() { status = QuestStatus.Failed }];
        QuestManager.takenSecondDateQuest = [new() { linkName = "three \\ fish", ItemToGet = [ItemEnum.JaketSweater], ItemsAmount = { [ItemEnum.JaketSweater] = 0 } }];
        QuestManager.takenGuidanceQuest = [new() { questType = GuidanceQuestType.BuyingHouse }];
        QuestManager.takenCommonQuest = [new() { reqItemsAmount = { [ItemEnum.Telur] = 2 } }];
        foreach (var value in saveHelper.Kept)
        {
            if (value.FromText($"น้ำ, \"{App.Random.Next()}\"\\\n")) continue;
            var text = value.ToText();
            text = (text.StartsWith('{') ? NumberInRecord() : Number()).Replace(text, _ => $"{App.Random.Next(4)}");
            Assert.True(value.FromText(Flag().Replace(text, _ => App.Random.Next(2) == 0 ? "True" : "False")), value.Key);
        }
        var isma = NPCDataLibrary.getCharacter(NPCAlias.Isma)!;
        (isma.relationshipLevel, isma.relationshipXp, isma.secondDateAnswer) = (App.Random.Next(5), App.Random.Next(900), -1);
        isma.hasTalkedToday = isma.scheduledForHoneymoonNextWeek = true;
        var cat = NPCDataLibrary.getPet("cat01")!;
        (cat.userGivenPetName, cat.hasHome, cat.trustXp, cat.itemKitType) = ("Si Manis", true, App.Random.Next(100), (int)ItemEnum.itemKit);
        plantLibrary.instance.plantSlotList = [new(), new() { isLandPatch = true, plantID = App.Random.Next(16), isWatered = true }];
        GameData.changingDay = false;

        static Quest AnyQuest(bool isActive) => new()
        {
            isActive = isActive, rewards = [new(100, 3, 2)], requirement = [new(NPCAlias.Isma)], childQuestID = ["a", "b"],
        };
    }

    [GeneratedRegex(@"(?<!\d)-?\d+")]
    private static partial Regex Number();

    [GeneratedRegex(@"(?<=[:,[])-?\d+(?=[],}])")]
    private static partial Regex NumberInRecord();

    [GeneratedRegex("True|False")]
    private static partial Regex Flag();

    /// But for the gallery, which other slots have a part in.
    private static string[] Everything() =>
        [.. saveHelper.Kept.Where(value => value.Key != "CGDATA").Select(value => $"{value.Key} {value.ToText()}")];

    [Fact]
    public void Everything_that_is_kept_comes_back_from_a_slot()
    {
        for (var i = 0; i < 20; i++)
        {
            FillWithAnything();
            Assert.True(Finish(saveHelper.savingData(Slot, toLocalSave: true)));
            var before = Everything();

            DataLoader.resetData();
            Assert.NotEqual(before, Everything());
            saveHelper.loadLocalSave();
            Assert.True(saveHelper.Load(packet));
            Assert.Equal([], Everything().Except(before));
        }
    }

    [Fact]
    public void A_slot_saved_on_the_way_to_bed_begins_with_a_fresh_day()
    {
        (GameData.energy, GameData.currentTime, GameData.coupon, GameData.changingDay) = (3, 1500, 7, true);
        Finish(saveHelper.savingData(Slot, toLocalSave: true));
        DataLoader.resetData();
        saveHelper.Load(packet);
        Assert.Equal((GameData.maxEnergy, 360, 7), (GameData.energy, GameData.currentTime, GameData.coupon));
    }

    [Fact]
    public void Loading_keeps_the_settings_of_the_player()
    {
        GameData.MUSIC_STATE = true;
        Finish(saveHelper.savingData(Slot, toLocalSave: true));
        GameData.MUSIC_STATE = false;
        saveHelper.Load(packet);
        Assert.False(GameData.MUSIC_STATE);
        GameData.MUSIC_STATE = true;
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

        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.MilahHeartEvent2] = 1;
        Save(0, CGenum.IdulAdha2025, isEnded: true);
        Save(7, CGenum.badEnding, isEnded: false);
        (GameData.CGDATA, GameData.GAME_END) = (new int[GameData.CGDATA_length], false);
        Assert.Empty(saveHelper.loadLocalSave());

        Assert.True(GameData.GAME_END);
        Assert.True(saveHelper.getBoolKey("GAME_END", false, true));
        CGenum[] open = [.. GameData.CGDATA.Index().Where(scene => scene.Item == 1).Select(scene => (CGenum)scene.Index)];
        Assert.Equal([CGenum.badEnding, CGenum.HeartEvent2_Milah, CGenum.IdulAdha2025], open);
        GameData.GAME_END = false;
    }

    [Fact]
    public void Lists_of_slots_show_summaries_and_deleted_slots_are_gone()
    {
        (GameData.playerName, GameData.money) = ("Tono", 250);
        Finish(saveHelper.savingData(Slot, toLocalSave: true));
        saveHelper.ForgetValues();
        Assert.Equal("250", saveHelper.getBasicDataStringKey("MONEY_3", true));
        Assert.True(saveHelper.isSafeslotDataExist(Slot, true));

        Assert.Equal("Delete Fail , File not found", Finish(saveHelper.deleteSaveGame(new("_4"))));
        Assert.Equal(TextLibrary.showText("tX_deleteSuccess"), Finish(saveHelper.deleteSaveGame(packet)));
        Assert.False(saveHelper.isSafeslotDataExist(Slot, true));
        GameData.playerName = "Ujang";
    }

    [Fact]
    public void Damaged_slots_never_stop_the_game() => DamageSlots(times: 200);

    [LongFact]
    public void Many_damaged_slots_never_stop_the_game() => DamageSlots(times: 5000);

    /// A damaged slot opens as it was, falls back to its backup and says so, or stays closed and says so.
    private void DamageSlots(int times)
    {
        FillWithAnything();
        for (var coupon = 1; coupon <= 2; coupon++)
        {
            GameData.coupon = coupon;
            Finish(saveHelper.savingData(Slot, toLocalSave: true));
        }
        var (good, backup) = (App.Files.Read("save03.sav")!, App.Files.Read("save03.bak")!);
        for (; times > 0; times--)
        {
            App.Files.Write("save03.sav", Damage(good));
            App.Files.Write("save03.bak", App.Random.Next(3) == 0 ? Damage(backup) : backup);
            var notices = saveHelper.loadLocalSave();
            DataLoader.resetData();
            if (saveHelper.Load(packet)) Assert.Equal(notices.Count == 0 ? 2 : 1, GameData.coupon);
            else Assert.StartsWith("[save slot 4]\nThis saved game is damaged.", Assert.Single(notices));
        }
    }

    private static byte[] Damage(byte[] file)
    {
        var random = App.Random;
        var damaged = file.ToArray();
        switch (random.Next(5))
        {
            case 0: return damaged[..random.Next(damaged.Length)];
            case 1: return [.. damaged, .. new byte[random.Next(1, 100)]];
            case 2:
                Array.Clear(damaged, random.Next(damaged.Length / 2), damaged.Length / 2);
                return damaged;
            case 3:
                random.NextBytes(damaged);
                return damaged;
            default:
                for (var i = random.Next(1, 5); i > 0; i--) damaged[random.Next(damaged.Length)] ^= (byte)random.Next(1, 256);
                return damaged;
        }
    }

    [Fact]
    public void Saving_and_loading_take_no_time_to_speak_of()
    {
        FillWithAnything();
        Assert.InRange(Fastest(() => Finish(saveHelper.savingData(Slot, toLocalSave: true))), 0, 50);
        for (var slot = 0; slot < GameData.offlineSlotToCheck; slot++) Finish(saveHelper.savingData(slot, toLocalSave: true));
        Assert.InRange(Fastest(() =>
        {
            DataLoader.resetData();
            saveHelper.Load(packet);
            DataLoader.conformData();
        }), 0, 300);
    }

    /// Milliseconds; the machine may be busy with something else now and then.
    private static double Fastest(Action work) => Enumerable.Range(0, 5).Min(_ =>
    {
        var watch = Stopwatch.StartNew();
        work();
        return watch.Elapsed.TotalMilliseconds;
    });
}
