using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// Whatever is wrong with the data folder, the game goes on and the player learns what he needs to know.
public sealed class TroubledFolderTests : GameTest
{
    [Fact]
    public void A_full_disk_ends_only_the_log()
    {
        if (!File.Exists("/dev/full")) return;
        App.Files.Delete("log.txt");
        File.CreateSymbolicLink(App.Files.PathOf("log.txt"), "/dev/full");
        App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true });
        Assert.Null(Record.Exception(() => Log.Info("Good morning")));
        Assert.Null(Record.Exception(() => App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true })));
    }

    [Fact]
    public void Settings_that_cannot_be_read_are_no_settings()
    {
        Directory.CreateDirectory(App.Files.PathOf("settings.json"));
        Assert.Null(Settings.Get("save_service"));
    }

    [Fact]
    public void A_preference_without_a_value_does_not_stop_saving()
    {
        App.Files.WriteText("preferences.json", """{"default.userId": null}""");
        App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true });
        Assert.True(Finish(saveHelper.savingData(0, toLocalSave: true)));
        Assert.NotEmpty(GameData.DeviceID);
    }

    [Fact]
    public void An_auto_save_that_fails_is_told()
    {
        LoggedErrors.Expect("cannot be written");
        Directory.CreateDirectory(App.Files.PathOf("save09.sav.new"));
        GameData.AutoSaveEnabled = 1;
        Finish(saveHelper.AutoSaveGame());
        Assert.Contains("could not save", Assert.IsType<noticePacket>(Assert.Single(GameData.popupQueue).passedData).whatToSay);
    }

    [Fact]
    public void Colour_tags_in_the_title_of_a_slot_are_shown_and_not_obeyed()
    {
        GameData.saveTitle = "<color=red>Rich";
        Finish(saveHelper.savingData(0, toLocalSave: true));
        Assert.Contains("color=red", ColorTags.Strip(SlotSummary.Of(0, isLocal: true)!.Title));
    }
}
