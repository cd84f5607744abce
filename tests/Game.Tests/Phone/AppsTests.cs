/*
 * Checks the apps of the player's phone: calls, calendar, rides, town book, status and family.
 * Most tests set GameData and the residents first, then open an app or ask the class behind it,
 * and compare the visible text or the changed data. Some go through whole libraries in all eight
 * languages or all areas and collect every entry that breaks a rule.
 */
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Phone;

public sealed class AppsTests : PhoneTest
{
    private static NPCData Resident(NPCAlias alias) => NPCDataLibrary.getCharacter(alias)!;

    [Fact]
    public void A_call_is_answered_after_five_seconds_unless_the_player_hangs_up()
    {
        (Resident(NPCAlias.Tio).friendshipStatus, GameData.daypart, GameData.DAY) = (1, dayPart.morning, 0);
        Open<callScreen>(popupName.hapeCall);
        Tap("Tio");
        // Four seconds are too short for an answer. After Escape, two more would pass the
        // five-second mark, so a call that wasn't really ended would be answered.
        Host.Run(4);
        Press(Key.Escape);
        Host.Run(2);
        Tap("Tio");
        Host.Run(4);
        // An impatient key does not hang up
        Press(Key.E);
        // After four seconds of the second call the screen must still be there despite the key.
        // Three more seconds bring the answer.
        Assert.IsType<callScreen>(Stage.PopUpObject);

        Host.Run(3);

        Assert.Contains("…Hm? Ah, young man… Melati Village. I was holding it upside down.", Seen);
        // A call doesn't count as the day's talk, so he can still be spoken to in person.
        Assert.False(Resident(NPCAlias.Tio).hasTalkedToday);
    }

    /// <summary>
    /// In the last row she is on the trip and follows him as well, and following decides the
    /// answer.
    /// </summary>
    [Theory]
    [InlineData(false, false, false, "Hello, love!")]
    [InlineData(true, false, false, "doesn't answer")]
    [InlineData(false, true, false, "Come and find me")]
    [InlineData(false, true, true, "right behind me")]
    public void The_wife_answers_in_her_own_way(bool isKidnapped, bool isOnTrip, bool follows, string expected)
    {
        // Comes first because it prepares the marriage. The flags of the row are then set on top
        // of it.
        LateGame.Begin();
        (GameData.BASKORO_ARRESTED_EVENT[5], GameData.BRING_FAMILY[0], GameData.WIFE_FOLLOW_STATUS, GameData.daypart) =
            (isKidnapped ? 1 : 0, isOnTrip ? 1 : 0, follows, dayPart.morning);
        Assert.Contains(expected, CallAnswer.Of(Resident(NPCAlias.Nabila), isOnTrip).Text);
    }

    /// <summary>
    /// Day 6 at 1470 minutes is half past midnight after Sunday. The calendar must still show the
    /// given week, so the birthday of week 14 may not appear in week 13.
    /// </summary>
    [Theory]
    [InlineData(3, dayEnum.Monday, "Rent is due", true)]
    [InlineData(14, dayEnum.Wednesday, "Nabila's birthday", true)]
    [InlineData(13, dayEnum.Wednesday, "Nabila's birthday", false)]
    [InlineData(8, dayEnum.Monday, "Joko", false)]
    public void The_calendar_shows_this_week_even_after_midnight_on_Sunday(int week, dayEnum day, string text, bool isShown)
    {
        (GameData.CURRENT_WEEK, GameData.KOSAN, GameData.DAY, GameData.currentTime) = (week, 1, 6, 1470);
        Assert.Equal(isShown, CalendarEvent.On(day).Any(one => one.Text.Contains(text, StringComparison.Ordinal)));
    }

    /// <summary>The money goes on Sunday morning.</summary>
    [Theory, InlineData(2, dayEnum.Saturday, true), InlineData(2, dayEnum.Sunday, false), InlineData(11, dayEnum.Saturday, false)]
    public void The_calendar_asks_for_the_parents_money_until_it_has_been_sent(int week, dayEnum today, bool isDue)
    {
        (GameData.CURRENT_WEEK, GameData.DAY) = (week, (int)today);
        // The entry is always looked up on Sunday, while today varies. On Saturday of week 2 it is
        // still due, on Sunday it is already gone, and in week 11 it isn't asked for.
        Assert.Equal(isDue, CalendarEvent.On(dayEnum.Sunday).Any(one => one.Text == "Send Rv 250 to my parents"));
    }

    /// <summary>Each in the week in which she waits for him.</summary>
    [Theory]
    [InlineData("a date", "Cempaka Street"), InlineData("a second date", "second date"), InlineData("a honeymoon", "honeymoon")]
    public void The_calendar_knows_every_plan_that_may_be_missed(string plan, string text)
    {
        // Each row sets exactly one of the three plans, so a text can't come from another one.
        var sarah = Resident(NPCAlias.Sarah);
        (sarah.scheduledForDating, sarah.scheduledForDating_SecondDate, sarah.scheduledForHoneymoon) =
            (plan == "a date", plan == "a second date", plan == "a honeymoon");
        Assert.Contains(CalendarEvent.On(dayEnum.Sunday), one => one.Who == sarah && one.Text.Contains(text, StringComparison.Ordinal));
    }

    [Fact]
    public void A_ride_takes_a_quarter_of_an_hour_to_the_place_chosen_last()
    {
        (GameData.KOSAN, GameData.currentTime) = (2, 600);
        Open<RideMenu>(popupName.hapeGojek);
        Tap("Melati Village");
        Tap("no");
        Tap("Home");
        // Read after the first choice was refused, so only the ride that is really taken is
        // counted. It adds 15 minutes and leads to Home, not to Melati Village.
        var before = GameData.currentTime;
        Tap("yes");

        var ride = Assert.IsType<generalBreakPacket>(GameData.passedData);
        Assert.Equal(("breakScene", before + 15), (App.Scenes.Current!.Name, GameData.currentTime));
        Assert.Equal(("area04", new System.Numerics.Vector2(23.5f, -17.5f)), (ride.sceneToMoveTo, ride.playerPosition));
    }

    [Fact]
    public void Rides_end_on_free_ground_and_only_before_houses_that_stand()
    {
        // Has to run before LateGame.Begin, which changes the town: at the start the pet shop may
        // not be offered as a stop.
        Assert.DoesNotContain(RideStop.In(sceneName.area06), stop => stop.NameKey == "DSN_inside_petshop");
        LateGame.Begin();
        var stops = TownPlan.Areas.SelectMany(area => RideStop.In(area).Append(RideStop.Of(area))).ToArray();
        // Takes every door from the scene files and builds the same key as the stops use. What is
        // left after Except are houses to which no ride goes.
        var doors = from area in TownPlan.Areas
                    from exit in TownPlan.FileOf(area).Exits
                    where exit.By == "door"
                    select $"DSN_{TextDisplayHelper.KnownAs(exit.To)}";
        // The only doors that may lack a stop. The result is sorted before the comparison, so this
        // list has to be kept in order too.
        string[] leftOut = ["DSN_garasi_rumah", "DSN_inside_laundry", "DSN_inside_secretStore"];
        Assert.Equal(leftOut, doors.Except(stops.Select(stop => stop.NameKey)).Order());
        // Grouped by area, so each scene is built once for all its stops. A stop is a fault if it
        // has no name or lies on blocked ground after the scene is dressed.
        Faults.None(stops.GroupBy(stop => stop.Area).SelectMany(area =>
        {
            var scene = new Scene($"{area.Key}");
            new SceneDresser(scene, SceneFile.Load(scene.Name)).Dress();
            return area.Where(stop => stop.Name.Length == 0 || scene.Paths!.IsBlocked(stop.Position)).Select(stop => stop.NameKey);
        }));
    }

    [Fact]
    public void The_town_book_notes_a_birthday_as_seen_when_its_page_is_opened()
    {
        (Resident(NPCAlias.Isma).friendshipStatus, Resident(NPCAlias.Tio).friendshipStatus, Resident(NPCAlias.Tio).relationshipXp) =
            (1, 1, 5);
        GameData.listBirthDayNPCStatus[(int)NPCAlias.Tio] = true;
        Open<tirovaners>(popupName.hapeTirovaners);
        // The birthday is still unseen when the app opens, and only opening Tio's page may clear
        // it. His 5 points show as 5/9.
        Assert.True(NPCDataLibrary.checkAnyBirthDayNPC());

        Tap("Tio");

        Assert.False(NPCDataLibrary.checkAnyBirthDayNPC());
        Assert.Contains("5/9", Seen);
    }

    [Fact]
    public void Every_page_of_the_town_book_fits_in_every_language()
    {
        LateGame.MeetEverybody();
        Faults.None(Enumerable.Range(0, 8).SelectMany(language =>
        {
            // Language and fonts are switched together, because whether a text fits depends on
            // both.
            GameData.language = language;
            TextLibrary.UseFontsOf((languageCode)language);
            return NPCDataLibrary.NPCDataList.SelectMany(resident => new ResidentPage(resident, new(726, 752)).Tree().OfType<Label>())
                .Where(label => !label.Layout.Fits).Select(label => label.Text).ToArray();
        }));
        // The fonts are shared, so English is put back for whatever runs next.
        TextLibrary.UseFontsOf(languageCode.English);
    }

    [Fact]
    public void The_wife_keeps_the_stories_that_were_seen_and_gets_those_of_the_marriage()
    {
        (GameData.MARRIED, GameData.WIFE_ID, GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.IsmaHeartEvent2]) = (1, (int)NPCAlias.Isma, 1);
        var stories = ResidentStory.Of(Resident(NPCAlias.Isma)).ToArray();
        Assert.Equal(["IsmaHeartEvent2", "HoneyMoon_Isma", "Romance01_Isma", "Romance02_Isma"], stories.Select(story => story.Scene.name));
        // The honeymoon and both romances come with the marriage. The romances haven't been seen,
        // so they show how to unlock them instead of a story.
        Assert.Equal([TextLibrary.showText("tX_info_unlockRomance6"), TextLibrary.showText("tX_info_unlockRomance7")],
            stories[2..].Select(story => story.Text));
    }

    [Fact]
    public void The_notes_of_the_town_book_call_outfits_as_the_boutique_does()
    {
        var outfits = WifeCostumeLibrary.instance.CostumesOf(NPCAlias.Isma).Select(outfit => outfit.CostumeName).ToArray();
        // A note passes if a single outfit of Isma is named in it in all eight languages, so a
        // name that is right in only some of them is reported. Titles without a note are skipped.
        Faults.None(
            from title in Enum.GetNames<cutsceneTitleEnum>()
            where title.Split('_')[0] is "HoneyMoon" or "Romance02"
            let note = CutsceneLibrary.GetCustsceneFromList(title)?.cutsceneInfo
            where note != null && !outfits.Any(names => Enumerable.Range(0, 8).All(i => Plain(note[i]).Contains(Plain(names[i]))))
            select title);

        // Removes zero-width spaces and differences of case, which would otherwise hide an equal
        // name.
        static string Plain(string text) => text.Replace("\u200B", "").ToUpperInvariant();
    }

    [Fact]
    public void The_status_shows_stats_courses_and_why_a_tool_is_missing()
    {
        (GameData.LUCK, GameData.LUCK_XP, GameData.CONSTRUCTION_SKILL_XP) = (0, 150, 60);
        Open<playerStatusScript>(popupName.hapePlayerStatus);
        // LUCK is 0 here, yet level 2 is shown, so the level must come from the 150 points.
        // Superset only asks that these texts are among those seen.
        Assert.Superset(new HashSet<string> { "Luck (2)", "150/199" }, Seen.ToHashSet());
        Tap("Skills");
        Assert.Superset(new HashSet<string> { "Lv. 1/3", "60 / 100" }, Seen.ToHashSet());
        Tap("fishingRod");
        Host.Run(1);
        Assert.Contains("I don't have a fishing rod yet.", Seen);
    }

    [Fact]
    public void The_family_app_follows_pregnancy_child_and_courses()
    {
        LateGame.Begin();
        (GameData.WIFE_SKILL[0], GameData.WIFE_SKILL_XP[1], GameData.playerName) = (5, 120, "Ujang");
        Open<wifeChildMenu>(popupName.hapePregnancy);
        Assert.Contains("Pregnancy: 25%", Seen);
        Tap("Child");
        Assert.Superset(new HashSet<string> { "Daughter of Ujang and Nabila", "Growth: 45%" }, Seen.ToHashSet());
        Tap("Her skills");
        // The app corrects the stored levels: the 5 is limited to 3 with 200 points, and 120
        // points make level 2 although only the points were set.
        Assert.Equal([3, 2, 1], GameData.WIFE_SKILL[..3]);
        Assert.Equal([200, 120, 25], GameData.WIFE_SKILL_XP[..3]);
    }
}
