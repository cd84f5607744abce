/*
 * Plays out nights and loads, then checks which game lies in which slot. Live puts a named life
 * into the static GameData, WakeUp runs the automatic save to its end, and In reads one value back
 * from a slot's file. Automatic saves go to AutoSaveSlot, the last one; the slots before it take
 * what the player saves himself and the games that are put aside. Since GameData is shared, values
 * that Live does not set, such as money and saveTitle, carry over from one step to the next.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>Automatic saves lose neither the game of another life nor the last Sunday of the same one.</summary>
public sealed class AutoSaveTests : GameTest
{
    /// <summary>
    /// The life's id by the name of the player, so that a name which returns within a test means
    /// the same life and not a new one.
    /// </summary>
    private readonly Dictionary<string, string> lives = [];

    /// <summary>
    /// Sets changingDay, so the save that follows counts as one made overnight. A test that wants a
    /// save during the day must clear it afterwards.
    /// </summary>
    private void Live(string name, int week = 1, dayEnum day = dayEnum.Monday)
    {
        GameData.LIFE_ID = lives.TryGetValue(name, out var life) ? life : lives[name] = $"{Guid.NewGuid()}";
        (GameData.playerName, GameData.CURRENT_WEEK, GameData.DAY, GameData.changingDay) = (name, week, (int)day, true);
    }

    private void WakeUp() => Finish(saveHelper.AutoSaveGame());

    /// <summary>
    /// Gives null both for an empty slot and for a key that the slot does not have, so a null name
    /// in the assertions means that the slot is free.
    /// </summary>
    private static string? In(int slot, string key = "PLAYER_NAME") => SlotFiles.Read(slot).Values.Find(value => value.key == key).value;

    [Fact]
    public void A_new_life_leaves_the_old_one_a_slot()
    {
        // Budi's week 25 is in the automatic slot and, under a title of his own, in slot 0. Siti
        // can therefore take the automatic slot without anything moving to slot 1.
        Live("Budi", week: 25);
        WakeUp();
        GameData.saveTitle = "A good moment";
        Finish(saveHelper.savingData(0, toLocalSave: true));
        Live("Siti");
        WakeUp();
        Assert.Equal(("Siti", null), (In(saveHelper.AutoSaveSlot), In(1)));

        // Budi's first slot already has his game; Siti has only this automatic save, so it moves to a slot
        Live("Budi", week: 26);
        WakeUp();
        Assert.Equal(("Budi", "Siti", null), (In(saveHelper.AutoSaveSlot), In(1), In(2)));

        // However often they take turns, each needs one slot
        for (var day = dayEnum.Tuesday; day < dayEnum.Saturday; day++)
            foreach (var name in (string[])["Siti", "Budi"])
            {
                // Slot 0 keeps what Budi saved himself, so his week 26 gets slot 2 when Siti
                // returns. Later turns use slots 1 and 2 again, which leaves slot 3 empty.
                Live(name, week: 26, day);
                WakeUp();
            }
        Assert.Equal(["Budi", "Siti", "Budi", null], Enumerable.Range(0, 4).Select(slot => In(slot)));
    }

    [Fact]
    public void Whoever_looks_back_at_an_old_day_finds_his_newest_again()
    {
        // Week 34 moves to slot 0 when week 25 is saved over it. The second day in week 25 needs
        // no further slot, and neither does the return to week 34.
        Live("Budi", week: 34);
        WakeUp();
        foreach (var day in (dayEnum[])[dayEnum.Monday, dayEnum.Tuesday])
        {
            Live("Budi", week: 25, day);
            WakeUp();
        }
        Assert.Equal(("25", "34"), (In(saveHelper.AutoSaveSlot, "CURRENT_WEEK"), In(0, "CURRENT_WEEK")));
        Live("Budi", week: 34, dayEnum.Tuesday);
        WakeUp();
        Assert.Equal(("34", null), (In(saveHelper.AutoSaveSlot, "CURRENT_WEEK"), In(1)));
    }

    /// <summary>This also holds when both versions of his life end on the same day.</summary>
    [Theory]
    [InlineData(33)]
    [InlineData(34)]
    public void Weeks_that_were_lived_once_more_are_not_lost_to_a_night_in_the_older_game(int week)
    {
        // Week 34 is put aside first; then week 32 and the week of the test case are lived with
        // 777 in hand. Loading the older game and sleeping must move the richer one to slot 1,
        // even if both are in week 34.
        Live("Budi", week: 34);
        WakeUp();
        foreach (var lived in (int[])[32, week])
        {
            // Lets two seconds pass, so that the saves differ in age and not only in content.
            Host.Run(2);
            Live("Budi", lived);
            GameData.money = 777;
            WakeUp();
        }
        Host.Run(2);
        Assert.True(saveHelper.Load(new("")));
        WakeUp();
        Assert.Equal(("34", "777"), (In(saveHelper.AutoSaveSlot, "CURRENT_WEEK"), In(1, "MONEY")));
        Assert.NotEqual("777", In(saveHelper.AutoSaveSlot, "MONEY"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void However_often_somebody_goes_back_to_an_old_week_all_that_he_has_lived_from_there_is_kept(bool othersPlay)
    {
        // Each round returns to week 25 and then jumps ahead to a new week, so four later games
        // must survive beside the first one.
        Live("Budi", week: 25);
        GameData.saveTitle = "mine";
        Finish(saveHelper.savingData(0, toLocalSave: true));
        for (var week = 34; week < 38; week++)
        {
            Assert.True(saveHelper.Load(new("")));
            WakeUp();
            Live("Budi", week);
            WakeUp();
            // Without Siti, the last week stays in the automatic slot; with her, it has to be put
            // aside too. The range of ten slots below covers both.
            if (!othersPlay) continue;
            Live("Siti", week);
            WakeUp();
        }
        var kept = Enumerable.Range(0, 10).Where(slot => In(slot) == "Budi").Select(slot => In(slot, "CURRENT_WEEK"));
        // Sorted, because only the set of weeks counts and not their slots. A game kept twice
        // would also break the equality.
        Assert.Equal(["25", "34", "35", "36", "37"], kept.Order());
    }

    /// <summary>Of what he has left behind and got past, the latest three games are enough.</summary>
    [Fact]
    public void Whoever_now_and_then_goes_back_by_a_few_days_does_not_fill_his_list()
    {
        for (var week = 2; week < 12; week++)
        {
            // Each round leaves a Thursday behind by going back to Monday. The Thursdays take
            // slots 1 to 3 in turn: week 8 goes to slot 1, 9 to slot 2, 10 to slot 3, and 11 to
            // slot 1 again in place of 8.
            Live("Budi", week);
            GameData.saveTitle = "mine";
            Finish(saveHelper.savingData(0, toLocalSave: true));
            Live("Budi", week, dayEnum.Thursday);
            WakeUp();
            Assert.True(saveHelper.Load(new("")));
            WakeUp();
        }
        Assert.Equal(["11", "9", "10", null], Enumerable.Range(1, 4).Select(slot => In(slot, "CURRENT_WEEK")));
        Assert.Empty(GameData.popupQueue);

        // Another life takes the place of none of them
        Live("Siti");
        WakeUp();
        Live("Budi", week: 12);
        WakeUp();
        // Slot 4 has the game of week 11 that was in the automatic slot when Siti began, and slot
        // 5 has Siti's week 1.
        Assert.Equal(["11", "9", "10", "11", "1"], Enumerable.Range(1, 5).Select(slot => In(slot, "CURRENT_WEEK")));
    }

    [Fact]
    public void In_a_full_list_only_the_player_can_say_that_a_game_is_not_needed_any_more()
    {
        // With all slots before the automatic one taken, Wednesday's game has nowhere to go. The
        // save after the load is held back, and money stays at 0 instead of 1.
        FillList("Budi", week: 5);
        Live("Budi", week: 5, dayEnum.Wednesday);
        WakeUp();
        Assert.True(saveHelper.Load(new("")));
        GameData.money = 1;
        WakeUp();
        Assert.Equal("0", In(saveHelper.AutoSaveSlot, "MONEY"));

        var question = Assert.Single(GameData.popupQueue);
        Assert.Equal(popupName.keptGame, question._popupName);
        // Answers the question in the player's place: the values that came with it are saved over
        // the kept game. The next night must then save without asking again.
        saveHelper.SaveOverKept((List<saveObject>)question.passedData!);
        GameData.popupQueue.Clear();
        (GameData.DAY, GameData.money) = (GameData.DAY + 1, 2);
        WakeUp();
        Assert.Equal(("2", 0), (In(saveHelper.AutoSaveSlot, "MONEY"), GameData.popupQueue.Count));
    }

    /// <summary>The evening's save is some seconds older than the automatic one of the next morning.</summary>
    [Fact]
    public void Whoever_saves_every_evening_is_asked_nothing_in_a_full_list()
    {
        FillList("Budi", week: 5);
        // The automatic save comes five seconds after the same game was saved by hand. It must
        // count as already kept, or Siti's first night would raise a question.
        Host.Run(5);
        WakeUp();
        Live("Siti");
        WakeUp();
        Assert.Equal(("Siti", 0), (In(saveHelper.AutoSaveSlot), GameData.popupQueue.Count));
    }

    /// <summary>
    /// Fills the slots before the automatic one with the same game and leaves this life as the
    /// present one. The automatic slot is not touched.
    /// </summary>
    private void FillList(string name, int week)
    {
        GameData.saveTitle = "mine";
        Live(name, week);
        for (var slot = 0; slot < saveHelper.AutoSaveSlot; slot++) Finish(saveHelper.savingData(slot, toLocalSave: true));
    }

    [Fact]
    public void In_a_full_list_a_week_that_was_paid_for_is_not_lost_to_a_second_try_that_ends_badly()
    {
        // The save on the Sunday of week 4 is the one from which week 5 can begin again. All other
        // slots hold a Friday of week 5, so nothing can be put aside when the second try ends.
        Live("Budi", week: 4, dayEnum.Sunday);
        WakeUp();
        GameData.saveTitle = "mine";
        for (var slot = 0; slot < saveHelper.AutoSaveSlot; slot++)
        {
            Live("Budi", week: 5, dayEnum.Friday);
            Finish(saveHelper.savingData(slot, toLocalSave: true));
        }
        Live("Budi", week: 5, dayEnum.Sunday);
        GameData.money = 777;
        WakeUp();
        Assert.True(saveHelper.Load(new("")));
        GameData.DAY++;
        WakeUp();
        GameData.DAY++;
        Finish(saveHelper.specialSaveEnding());
        // Static, so it would reach the next test. It is cleared before the assertion, which may
        // throw.
        LostWeek.Offered = null;
        Assert.Equal("777", In(saveHelper.AutoSaveSlot, "MONEY"));
    }

    [Fact]
    public void A_new_life_needs_one_slot_whatever_was_loaded_before()
    {
        // Budi's loaded game is also in slot 0, so Siti's first night may replace it, and her
        // later nights replace only her own.
        Live("Budi", week: 25);
        Finish(saveHelper.savingData(0, toLocalSave: true));
        Assert.True(saveHelper.Load(new("")));
        for (var day = dayEnum.Monday; day < dayEnum.Friday; day++)
        {
            Host.Run(2);
            Live("Siti", week: 1, day);
            WakeUp();
        }
        Assert.Null(In(1));
    }

    /// <summary>Otherwise the automatic saves would soon fill all slots.</summary>
    [Fact]
    public void Whoever_always_goes_on_with_what_he_has_saved_himself_needs_no_other_slot()
    {
        // The automatic save is made from the same game as the one in slot 0, so each new round
        // may overwrite it without putting it aside.
        GameData.saveTitle = "mine";
        for (var day = dayEnum.Monday; day < dayEnum.Friday; day++)
        {
            Live("Budi", week: 2, day);
            Finish(saveHelper.savingData(0, toLocalSave: true));
            Host.Run(2);
            WakeUp();
            Assert.True(saveHelper.Load(new("")));
        }
        Assert.Null(In(1));
    }

    [Fact]
    public void Where_no_slot_is_free_the_old_life_stays_and_the_new_one_is_told()
    {
        // Nine different lives take the slots, and Budi has the automatic one. Siti's night then
        // writes nothing over him and leaves a question in the queue instead.
        for (var slot = 0; slot < saveHelper.AutoSaveSlot; slot++)
        {
            Live($"number {slot}");
            Finish(saveHelper.savingData(slot, toLocalSave: true));
        }
        Live("Budi", week: 25);
        WakeUp();
        Live("Siti");
        WakeUp();
        Assert.Equal("Budi", In(saveHelper.AutoSaveSlot));
        Assert.Equal(popupName.keptGame, Assert.Single(GameData.popupQueue)._popupName);
    }

    [Fact]
    public void A_life_that_cannot_be_put_aside_stays_and_the_reason_is_told()
    {
        LoggedErrors.Expect("cannot be written");
        Live("Budi");
        WakeUp();
        // A folder with the name of the file that is to be written for slot 0 makes the write
        // fail, so Budi's game cannot be moved there.
        Directory.CreateDirectory(App.Files.PathOf("save00.sav.new"));
        Live("Siti");
        WakeUp();
        Assert.Equal("Budi", In(saveHelper.AutoSaveSlot));
        Assert.Contains("may not write in this folder", ((noticePacket)Assert.Single(GameData.popupQueue).passedData!).whatToSay);
    }

    [Fact]
    public void A_game_from_a_newer_version_is_kept_as_it_is()
    {
        Live("Budi");
        // Raises the version and adds a key that this program does not know. Both must still be
        // there after the move to slot 0, so the game may not be collected anew on the way.
        var newer = saveHelper.With(saveHelper.Collect(), "GameVersion", "99.0");
        SlotFiles.Write(saveHelper.AutoSaveSlot, [.. newer, new("NEW_GARDEN", "precious")]);
        WakeUp();
        Assert.Equal((SlotState.Newer, "precious"), (SlotFiles.Read(0).State, In(0, "NEW_GARDEN")));
    }

    [Fact]
    public void After_the_bad_ending_the_week_can_begin_once_more()
    {
        // A game that is saved in the morning still has the date of the day before
        foreach (var (day, money) in new[] { (dayEnum.Sunday, 900), (dayEnum.Monday, 500), (dayEnum.Friday, 80), (dayEnum.Saturday, 60) })
        {
            // The Sunday belongs to week 4 and its save, with 900, is the beginning of week 5. The
            // other three days are in week 5 itself.
            Live("Budi", week: day == dayEnum.Sunday ? 4 : 5, day);
            GameData.money = money;
            WakeUp();
        }
        Assert.Equal("60", In(saveHelper.AutoSaveSlot, "MONEY"));
        // Earlier versions kept the week in this file
        App.Files.Move(SlotFiles.NameOf(SlotFiles.BeginningOf(5)), "week.sav");
        // The ending brings the 900 of that Sunday back into the automatic slot in place of
        // Saturday's 60, and offers the week to the player.
        Finish(saveHelper.specialSaveEnding());
        Assert.Equal(("900", true), (In(saveHelper.AutoSaveSlot, "MONEY"), LostWeek.Offered != null));

        // The offered week is still there after another life was played, beside a save of a later day that is lost anyway
        Live("Budi", week: 5, dayEnum.Saturday);
        Finish(saveHelper.savingData(0, toLocalSave: true));
        Host.Run(2);
        Finish(saveHelper.specialSaveEnding());
        Live("Siti", week: 5);
        WakeUp();
        // Siti's night puts the offered week aside in slot 1, although slot 0 has a Saturday of
        // the same life.
        Assert.Equal(("Siti", "Budi", "900"), (In(saveHelper.AutoSaveSlot), In(1), In(1, "MONEY")));
        // It is also there when the player has only looked at an older game
        Live("Budi", week: 3, dayEnum.Wednesday);
        WakeUp();
        Live("Budi", week: 5, dayEnum.Saturday);
        Finish(saveHelper.specialSaveEnding());
        Assert.Equal("900", In(saveHelper.AutoSaveSlot, "MONEY"));
        LostWeek.Offered = null;

        // Neither a save during the day nor a second try of the same week replaces it, and it needs no free slot
        (GameData.changingDay, GameData.money) = (false, 7);
        // Two saves that must not become the beginning of week 5: one with 7 during the day, and
        // one with 1000 on the Sunday that ends the week.
        WakeUp();
        Live("Budi", week: 5, dayEnum.Sunday);
        GameData.money = 1000;
        WakeUp();
        // Includes the automatic slot, so the offered week can only come from its own file.
        for (var slot = 0; slot <= saveHelper.AutoSaveSlot; slot++)
        {
            Live($"number {slot}");
            Finish(saveHelper.savingData(slot, toLocalSave: true));
        }
        Live("Budi", week: 5, dayEnum.Sunday);
        Finish(saveHelper.specialSaveEnding());
        // The slot still has a stranger's game, yet loading it while the week is offered brings
        // back Budi with his 900 and ends the offer.
        Assert.Equal((false, "number 9"), (LostWeek.IsInSlot, In(saveHelper.AutoSaveSlot)));
        Assert.True(saveHelper.Load(new("_9")));
        Assert.Equal(("Budi", 900, null), (GameData.playerName, GameData.money, LostWeek.Offered));
        // Whoever is asked whether he still needs the game in that slot must read which one it is
        Assert.Equal("number 9", saveHelper.LifeIn(saveHelper.AutoSaveSlot, isLocal: true).Name);

        // The last week in the table of debts has no week after it; a single file with the
        // beginning of a week may be left in the folder.
        Live("Budi", week: GameData.weeklyDebt.Length, dayEnum.Sunday);
        WakeUp();
        Assert.Single(Directory.GetFiles(App.Files.Folder, "week-*.sav"));
    }
}
