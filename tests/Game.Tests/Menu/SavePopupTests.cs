/*
 * Plays the save popups and the questions around them with taps and keys, then compares the scene,
 * GameData and the stored slots with what the player was promised. Open shows a popup and SaveAs
 * types a title and confirms it; most tests are a chain of these with taps between them.
 * GameData.afterSave and GameData.changingDay carry the plan for the time after saving, so several
 * tests set them before the list opens and read them after it closes. Cards count from 1 but slots
 * from 0: "slot 7" is slot 6. Online cases put PlayedAccounts in place of the services before the
 * list opens.
 */
using CoreGame;
using Tirovan.Engine;
using Tirovan.Tests.Ui;

namespace Tirovan.Tests.Menu;

public sealed class SavePopupTests : PopupTest
{
    /// <summary>
    /// xUnit builds a new instance for each test, so this has finished before any test body begins.
    /// </summary>
    public SavePopupTests() => Finish(GameManager.Initialize());

    private void Open(popupName popup, object? data = null)
    {
        Popups.InstantiatePopup(popup, data);
        Host.Run(0.3f);
    }

    /// <summary>
    /// The letters are added to what the title field already holds, they do not replace it: "old"
    /// and then "er" gives "older".
    /// </summary>
    private void SaveAs(string title)
    {
        foreach (var letter in title) App.Input.Text($"{letter}");
        Tap("OK");
        Host.Run(0.1f);
    }

    [Fact]
    public void A_saved_game_gets_its_title_and_ends_in_a_waking_up()
    {
        GameData.money = 77;
        Open(popupName.savegame);
        // Nothing comes of this tap: slot 7 can be chosen right after it, and that is where the
        // game ends up.
        Tap("slot 10");
        Tap("slot 7");
        SaveAs("ab");
        // Two letters are not enough, so the popup stays open. Going back to the field and adding
        // "c" makes "abc", which is accepted.
        Assert.IsType<savegamePopup>(Stage.PopUpObject);
        Tap("saveName");
        SaveAs("c");

        Assert.Equal("breakScene", App.Scenes.Current!.Name);
        Assert.IsType<wakingUpPacket>(GameData.passedData);
        var game = SlotSummary.Of(6, isLocal: true)!;
        Assert.Equal(("abc", 77), (game.Title, game.Money));
    }

    [Fact]
    public void Without_a_title_it_is_called_after_the_day()
    {
        Open(popupName.savegame);
        Tap("slot 7");
        SaveAs("");
        // An empty title is accepted, unlike one of two letters, and the date of the current day
        // takes its place.
        Assert.Equal(LifeMark.Now.Date, SlotSummary.Of(6, isLocal: true)!.Title);
    }

    [Theory, InlineData(0, "AUTO SAVE"), InlineData(1, "The game saves here by itself every morning.")]
    public void The_list_promises_only_what_the_game_does(int autoSave, string says)
    {
        GameData.AutoSaveEnabled = autoSave;
        Open(popupName.savegame);
        // Put back before the assertion, so that a failing one cannot leave the setting changed
        // for later tests.
        GameData.AutoSaveEnabled = 1;
        Assert.Contains(says, Seen);
    }

    [Fact]
    public void A_game_is_only_replaced_after_a_question()
    {
        GameData.saveTitle = "old";
        Finish(saveHelper.savingData(2, toLocalSave: true));
        Open(popupName.savegame);
        Tap("slot 3");
        // After "no" the list is still there and the same card asks again, so a refusal costs the
        // player nothing.
        Tap("no");
        Tap("slot 3");
        Tap("yes");
        SaveAs("er");
        Assert.Equal("older", SlotSummary.Of(2, isLocal: true)!.Title);
    }

    [Fact]
    public void Before_a_chapter_the_player_saves_and_comes_back_or_goes_on()
    {
        // Counts instead of remembering a yes, because both halves share it: 1 after "continue",
        // and still 1 after "save", which must not go on with the chapter.
        var wentOn = 0;
        // The popup takes either a bare callback, as here, or a whole packet with its own title,
        // as below.
        Open(popupName.SaveConfirm, () => { wentOn++; });
        Tap("continue");
        Assert.Equal((1, null), (wentOn, Stage.PopUpObject));

        Open(popupName.SaveConfirm, new SaveConfirmPacket("", "Big day", "", "", null, () => wentOn++));
        Assert.Contains("Big day", Seen);
        Assert.Contains("A long chapter is about to begin.", Seen);
        Tap("save");
        // Choosing to save notes the current scene as the place to return to, and the day is not
        // to change.
        Assert.Equal(("area03", false), (GameData.afterSave?.Scene, GameData.changingDay));
        // There is no way back from here
        App.Input.KeyDown(Key.Escape);
        Assert.IsType<savegamePopup>(Stage.PopUpObject);
        Assert.Equal(1, wentOn);
    }

    [Fact]
    public void Full_slots_force_nobody_to_give_one_up()
    {
        // Fills the slots 0 to AutoSaveSlot - 1, which are the ones the player can choose, so no
        // free one is left.
        for (var slot = 0; slot < saveHelper.AutoSaveSlot; slot++) Finish(saveHelper.savingData(slot, toLocalSave: true));
        (GameData.afterSave, GameData.changingDay) = (new("area03"), false);
        Open(popupName.savegame);
        Tap("close");
        // Closing without a save drops the planned return and sets changingDay back to true.
        // Either value left over would steer the next save.
        Assert.Equal((null, null, true), (Stage.PopUpObject, GameData.afterSave, GameData.changingDay));
    }

    [Fact]
    public void Whoever_was_brought_home_to_save_and_closes_the_list_is_back_where_he_was()
    {
        for (var slot = 0; slot < saveHelper.AutoSaveSlot; slot++) Finish(saveHelper.savingData(slot, toLocalSave: true));
        // This plan names another scene and a position, so closing the list has to load that scene
        // and put the player at (4, 2).
        GameData.afterSave = new("outdoor_kampus", new(4, 2));
        Open(popupName.savegame);
        Tap("close");
        Until(() => App.Scenes.Current!.Name == "outdoor_kampus");
        Assert.Equal((null, new(4, 2)), (GameData.afterSave, GameData.playerPosition));
    }

    /// <summary>Nothing that cannot be undone begins after a save that has failed.</summary>
    [Theory, InlineData("intro05", "area03"), InlineData("", "breakScene")]
    public void Without_a_connection_the_day_goes_on_but_no_story(string story, string scene)
    {
        using var online = new PlayedAccounts();
        // With a story waiting, the failed save leads back to area03 and the story does not begin.
        // With an empty one the day ends in breakScene as usual.
        GameData.afterSave = new("area03", Story: story);
        Open(popupName.savegame);
        Tap("Online");
        Tap("online 1");
        // Broken only now, because the slot must first answer to be opened. A failing download
        // would already stop the player at the card.
        online.IsBroken = true;
        SaveAs("lost");
        var words = TextLibrary.showText("tX_onlineSaveWarning_connectionError");
        // The warning may stand on the screen or travel to the next scene in the packet, depending
        // on the case, so either place will do.
        Assert.Equal((scene, true), (App.Scenes.Current!.Name, Seen.Contains(words) || GameData.passedData is wakingUpPacket { message: var told } && told == words));
    }

    [Fact]
    public void A_damaged_slot_says_so_and_is_only_replaced_after_a_question()
    {
        // The file number counts from 0, so save03 belongs to the card "slot 4".
        App.Files.WriteText("save03.sav", "no game at all, but perhaps somebody can still help");
        Open(popupName.savegame);
        Assert.Contains("This saved game is damaged.", Seen);
        Tap("slot 4");
        Assert.Contains("There is a saved game here. Replace it?", Seen);
    }

    [Fact]
    public void Who_closes_the_window_in_a_game_is_asked_once()
    {
        // The first call refuses to close and puts the question on the screen.
        Assert.False(ClosingWindow.IsMeant());
        // Nothing is saved before the first night
        Assert.Contains(App.Scenes.Current!.Interface.All, widget => widget.VisibleText == TextLibrary.showText("tX_quitFirstDay"));
        // The game's clock must stand still while the question is open, although the host runs on
        // for a second.
        var now = App.Time.Seconds;
        Host.Run(1);
        Assert.Equal(now, App.Time.Seconds);
        Tap("no");
        Assert.False(ClosingWindow.IsMeant());
        // The second half of a double click on the cross
        Host.Run(0.2f);
        Assert.False(ClosingWindow.IsMeant());
        Host.Run(1);
        // Having been asked once, the player is not asked again: 1.2 s after the last answer the
        // same call lets the window close.
        Assert.True(ClosingWindow.IsMeant());
    }

    [Theory]
    [InlineData(true, "-LOADING DATA-"), InlineData(false, "No answer. Try again later.")]
    public void An_online_slot_that_has_not_answered_cannot_be_overwritten(bool isStillAsked, string notice)
    {
        // While silent, the download waits and the card shows that it is loading. When it is not
        // silent, the broken service answers with a failure, which gives the other notice.
        using var online = new PlayedAccounts { IsSilent = isStillAsked, IsBroken = true };
        Open(popupName.savegame);
        Tap("Online");
        Tap("online 1");
        Assert.DoesNotContain("Give this moment a name", Seen);
        Assert.Contains(notice, Seen);
    }

    [Fact]
    public void What_another_computer_has_saved_in_the_meantime_is_not_replaced_without_a_question()
    {
        using var online = new PlayedAccounts();
        Open(popupName.savegame);
        Tap("Online");
        Tap("online 1");
        (GameData.saveTitle, GameData.money) = ("theirs", 5);
        // Goes straight to the service, past the popup, which still takes the slot for empty.
        // Collect gathers the values just set, so the slot now holds "theirs".
        Finish(online.Upload(0, false, saveHelper.Collect()));
        SaveAs("mine");
        Assert.Contains("There is a saved game here. Replace it?", Seen);
        Tap("yes");
        SaveAs("!");
        // "mine" was never stored. After the "yes" the title field began with "theirs", and the
        // "!" was added to it.
        Assert.Contains(new("SAVE_TITLE", "theirs!"), Finish(online.Download(0)).Result!);
    }

    [Fact]
    public void A_disk_that_takes_nothing_does_not_lock_the_player_in()
    {
        LoggedErrors.Expect("cannot be written");
        // A folder with this name keeps a file of the same name from being created, so saving to
        // slot 0 fails.
        Directory.CreateDirectory(App.Files.PathOf(SlotFiles.NameOf(0) + ".new"));
        var wentOn = false;
        Open(popupName.SaveConfirm, () => { wentOn = true; });
        Tap("save");
        Tap("slot 1");
        SaveAs("lost");
        Assert.Contains(Seen, text => text.StartsWith("The game could not be saved. Tirovan may not write"));
        Tap("OK");
        // The failed save leaves the list open, and closing it leads back to the first question,
        // where "continue" still works.
        Tap("close");
        Tap("continue");
        Assert.Equal((true, null), (wentOn, GameData.afterSave));

        // After a failed save in a bed away from home, nothing may bring the player back there later
        GameData.changingDay = false;
        Open(popupName.savegame);
        Tap("slot 1");
        SaveAs("lost");
        Assert.Null(GameData.afterSave);
    }

    [Fact]
    public void A_bad_ending_keeps_the_game_as_it_was_saved_but_not_what_was_seen()
    {
        GameData.money = 500;
        Finish(saveHelper.savingData(4, toLocalSave: true));
        (GameData.money, GameData.offlineSaveToUse) = (0, -1);
        // Changed after the save, like the money, to tell the two apart: in slot 4 the money stays
        // 500 from before, while the picture becomes 1.
        GameData.CGDATA[(int)CGenum.badEnding] = 1;
        Open(popupName.saveBadEnding);

        Assert.Equal("mainMenu", App.Scenes.Current!.Name);
        var values = SlotFiles.Read(4).Values.ToDictionary(value => value.key, value => value.value);
        Assert.Equal(("500", "1"), (values["MONEY"], values["CGDATA"].Split(',')[(int)CGenum.badEnding]));
    }

    [Theory]
    [InlineData("mainMenu", "mainMenu", false), InlineData("exitGame", "area03", true)]
    public void Leaving_the_game_is_asked_first(string where, string scene, bool quits)
    {
        Open(popupName.exitToMainMenu, new popupOriginPacket((popupName)(-1), where));
        // Enter alone means no: the question goes away, and it has to be opened again before "yes"
        // can be tapped.
        Press(Key.Enter);
        Assert.Null(Stage.PopUpObject);
        Open(popupName.exitToMainMenu, new popupOriginPacket((popupName)(-1), where));
        Tap("yes");
        // Quitting loads no other scene. It only sets QuitRequested, and area03 stays where it is.
        Assert.Equal((scene, quits), (App.Scenes.Current!.Name, App.QuitRequested));
    }
}
