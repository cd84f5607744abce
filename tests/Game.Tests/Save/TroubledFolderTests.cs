/*
 * Spoils the data folder in one way per test and checks that starting, saving and reading settings
 * go on, or that the trouble is told. A folder placed under the name of a file is the usual means,
 * since it blocks reading or writing there without any change of permissions. App.Begin is called
 * again where a test needs a fresh start on the spoiled folder.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Whatever is wrong with the data folder, the game goes on and the player learns what he needs to know.</summary>
public sealed class TroubledFolderTests : GameTest
{
    [Fact]
    public void A_full_disk_ends_only_the_log()
    {
        // Where the system has no such device the test ends here and checks nothing.
        if (!File.Exists("/dev/full")) return;
        // With a folder of this name the old log cannot be moved away
        Directory.CreateDirectory(App.Files.PathOf("log-before.txt"));
        App.Files.Delete("log.txt");
        // Every write to /dev/full fails as on a full disk, while opening it succeeds.
        File.CreateSymbolicLink(App.Files.PathOf("log.txt"), "/dev/full");
        App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true });
        Assert.Null(Record.Exception(() => Log.Info("Good morning")));
        // A second start meets the same log and must not fail on it either.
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
        // The key is there but holds null, which is a different case from a missing key. Begin has
        // to follow for the file to be read.
        App.Files.WriteText("preferences.json", """{"default.userId": null}""");
        App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true });
        Assert.True(Finish(saveHelper.savingData(0, toLocalSave: true)));
        Assert.NotEmpty(GameData.DeviceID);
    }

    [Fact]
    public void Damaged_preferences_give_way_to_those_before()
    {
        var me = UserSystem.Anonymous().ID;
        // Two changes are needed so that the file before the last one also holds the player's ID;
        // that is the one to fall back on.
        foreach (var volume in (int[])[1, 2]) App.Preferences.Set("volume", volume);
        App.Files.Write("preferences.json", new byte[300]);
        // The second round matters: the Set after the first recovery must not push the damaged
        // file over the good one before it.
        for (var start = 0; start < 2; start++)
        {
            App.Begin(new() { DataFolder = App.Files.Folder, Quiet = true });
            Assert.Equal(me, UserSystem.Anonymous().ID);
            App.Preferences.Set("volume", 3 + start);
        }
    }

    [Fact]
    public void One_wrong_letter_makes_nobody_else_of_the_player()
    {
        var me = UserSystem.Anonymous().ID;
        GameData.AutoSaveEnabled = 1;
        // The save comes before Correct, which is given saveHelper.LastPlayer to compare with.
        Finish(saveHelper.AutoSaveGame());
        // The first ID differs from the real one in its first letter only and is put right. The
        // second is unlike it altogether and counts as another player.
        foreach (var (id, expected) in new[] { ("x" + me[1..], me), ("somebody else", "somebody else") })
        {
            App.Preferences.Set("default.userId", id);
            UserSystem.Correct(saveHelper.LastPlayer);
            Assert.Equal(expected, UserSystem.Anonymous().ID);
        }
    }

    [Fact]
    public void A_folder_that_takes_nothing_is_told_with_its_name()
    {
        // Nothing may be wrong yet, so that the message below can only come from the blocked trial
        // file.
        Assert.Null(FolderTrouble.Find());
        Directory.CreateDirectory(App.Files.PathOf("trial.new"));
        Assert.Equal($"Tirovan may not write in this folder: {App.Files.Folder}", FolderTrouble.Find());
    }

    [Fact]
    public void An_auto_save_that_fails_is_told()
    {
        LoggedErrors.Expect("cannot be written");
        // Blocks the temporary file of slot 9, which the auto save writes.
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
        // Strip removes the tags that would be obeyed. What is left of this one afterwards is
        // therefore plain text.
        Assert.Contains("color=red", ColorTags.Strip(SlotSummary.Of(0, isLocal: true)!.Title));
    }
}
