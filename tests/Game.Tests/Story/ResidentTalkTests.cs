/*
 * Plays the talks between the player and the townspeople and checks who says what, in which order
 * and how often. A test sets the state of game and resident, then Place puts the resident into the
 * scene and has the talks generated. Use, startConversation or NextTalk bring out a line, which is
 * read from Talk or from the returned talk. HeardTalks keeps what was told between visits.
 * TownNews.Listen has to run before a change that should count as news, and PassDays moves the
 * calendar on.
 */
using System.Globalization;
using System.Numerics;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class ResidentTalkTests : StoryStage
{
    /// <summary>
    /// Looked up at each access, so a test reads what a talk has just changed in the resident's
    /// record.
    /// </summary>
    private static NPCData Tio => NPCDataLibrary.getCharacter(NPCAlias.Tio)!;

    [Fact]
    public void A_stranger_introduces_himself_and_the_first_talk_of_a_day_brings_both_closer()
    {
        var tio = Place("Tio");
        // A stranger has nothing but his introduction to offer. The list grows after it without
        // placing him again, so it follows the current state.
        Assert.Single(tio.ConversationList);
        tio.startConversation();
        Assert.Equal((1, 1, 1, 1), (Tio.friendshipStatus, Tio.relationshipXp, GameData.commGainToday, GameData.COMMUNICATION_SKILL_XP));
        // Now he has more to say
        Assert.True(tio.ConversationList.Count > 1);
        // A second talk on the same day must leave the points at 1.
        tio.startConversation();
        Assert.Equal((1, 1), (Tio.relationshipXp, GameData.commGainToday));
    }

    [Fact]
    public void Nobody_asks_who_it_was_that_brought_him_his_letter()
    {
        // Copied first, because marking a letter as delivered may change what Waiting yields
        // during the loop.
        foreach (var reader in LetterGuide.Waiting.ToArray())
        {
            var toStranger = Assert.Single(Place($"{reader}").ConversationList).Key;
            GameData.CITIZEN_LETTERS_NPC[(int)reader] = 1;
            // Still a single introduction, but a different one: the first no longer fits somebody
            // who has got his letter.
            Assert.NotEqual(toStranger, Assert.Single(Place($"{reader}").ConversationList).Key);
        }
    }

    [Fact]
    public void Whoever_has_had_his_letter_today_introduces_himself_tomorrow_and_says_no_second_hello()
    {
        QuestManager.Give(GuidanceQuestType.CitizenLetters02);
        var tio = Place("Tio");
        // Handing over the letter counts as today's meeting, so the next use brings the greeting
        // for a repeated visit and not the introduction.
        CitizenLetters.HandOver(Tio, ItemEnum.SuratWarga);
        tio.Use();
        // The greeting has several versions, so any of them is accepted.
        Assert.Contains(Talk.currentSentence, Tio.greetings.again.Versions.Select(line => line.TextByLanguage[0]));
        // Clearing both daily flags stands for a new day. He is then placed again, so that his
        // talks are generated from the cleared state.
        Tio.hasTalkedToday = Tio.hasReceivedGift = false;
        tio = Place("Tio");
        var introduction = Assert.Single(tio.ConversationList).Texts[0];
        tio.Use();
        Assert.Equal(introduction, Talk.currentSentence);
        tio.Use();
        Assert.Contains(Talk.currentSentence, Tio.greetings.again.Versions.Select(line => line.TextByLanguage[0]));
    }

    [Fact]
    public void Points_won_in_a_cutscene_do_not_spare_the_introduction()
    {
        (Tio.relationshipLevel, Tio.relationshipXp) = (1, 12);
        // Level and points are set but friendshipStatus is not, so the introduction must hang on
        // having talked and not on points.
        Assert.Equal("Tio/SawdustBiscuit", Assert.Single(Place("Tio").ConversationList).Key);
    }

    [Fact]
    public void A_resident_says_all_that_fits_before_he_repeats_himself_however_often_one_comes_back()
    {
        HeardTalks.SkipIntroduction(NPCAlias.Tio);
        // The number of talks open to him now is the length of one round; the loop below plays
        // two.
        var fitting = Place("Tio").ConversationList.Count;
        var heard = new List<string>();
        for (var visit = 0; visit < fitting * 2; visit++)
        {
            // Placed anew at each visit, so what he has said must be remembered outside the
            // interaction.
            Place("Tio").startConversation();
            heard.Add(Talk.currentSentence);
        }
        Assert.Equal(fitting, heard.Take(fitting).Distinct().Count());
        // Then the talks come in another order, without those that he has said just before
        Assert.NotEqual(heard[..fitting], heard[fitting..]);
        // Each line of the second round is compared with those just before it. With 7 fitting
        // talks, (7 - 1) / 2 = 3, so visit 7 must differ from visits 4, 5 and 6.
        for (var visit = fitting; visit < heard.Count; visit++)
            Assert.DoesNotContain(heard[visit], heard[(visit - (fitting - 1) / 2)..visit]);
    }

    [Fact]
    public void What_has_happened_in_town_comes_before_his_other_talks()
    {
        HeardTalks.SkipIntroduction(NPCAlias.Tio);
        var (tio, everyday) = (Place("Tio"), Place("Tio").ConversationList[0].Texts[0]);
        // Listening first takes note of the old home; otherwise the move to the last home in the
        // list would not stand out as news. His everyday talk was read before, to be expected once
        // the news is told.
        TownNews.Listen();
        GameData.KOSAN = GameData.HOME_SCENE_NAME.Length - 1;
        tio.startConversation();
        Assert.Equal(Tio.news["house"].TextByLanguage[0], Talk.currentSentence);
        tio.startConversation();
        Assert.Equal(everyday, Talk.currentSentence);
    }

    [Fact]
    public void While_the_player_s_wife_is_missing_he_has_only_one_subject()
    {
        HeardTalks.SkipIntroduction(NPCAlias.Tio);
        // Runs before the marriage and the kidnapping are set, so that the kidnapping counts as
        // news.
        TownNews.Listen();
        // They married only last week
        (GameData.MARRIED, GameData.WIFE_ID, GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped]) = (1, (int)NPCAlias.Isma, 1);
        var tio = Place("Tio");
        tio.startConversation();
        // The news is told once. After it comes the fixed line about the missing wife instead of
        // an everyday talk.
        Assert.Equal(Tio.news["kidnapped"].TextByLanguage[0], Talk.currentSentence);
        tio.startConversation();
        Assert.Equal(TextLibrary.showText("tX_wifeMissing"), Talk.currentSentence);
        // The text has a placeholder VAR1, which is filled in the answer, so only the part behind
        // it can be compared.
        Assert.Contains(TextLibrary.showText("tX_wifeMissing_call").Split("VAR1")[1], CallAnswer.Of(Tio, isOutsideTown: false).Text);
    }

    [Fact]
    public void Without_a_menu_he_greets_and_goes_on_talking()
    {
        HeardTalks.SkipIntroduction(NPCAlias.Tio);
        var tio = Place("Tio");
        // Read before he is used, because talking changes what stands first in his list.
        var talk = tio.ConversationList[0].Texts[0];
        tio.Use();
        var greeting = Talk.currentSentence;
        while (Talk.currentSentence == greeting) Tap();
        // The loop has tapped until the sentence changed, so this compares the greeting and the
        // first sentence after it.
        Assert.Equal((Tio.greetings.stranger.TextByLanguage[0], talk), (greeting, Talk.currentSentence));
    }

    [Fact]
    public void On_his_birthday_the_town_s_news_wait()
    {
        HeardTalks.SkipIntroduction(NPCAlias.Tio);
        // Listening comes before the move so that the new house is news. GameData.DAY counts from
        // 0 and birthDate[0] from 1, hence the subtraction.
        TownNews.Listen();
        (GameData.KOSAN, GameData.DAY, GameData.CURRENT_WEEK) = (GameData.HOME_SCENE_NAME.Length - 1, Tio.birthDate[0] - 1, Tio.birthDate[1]);
        var tio = Place("Tio");
        tio.Use();
        Assert.Equal(Tio.greetings.birthday.TextByLanguage[0], Talk.currentSentence);
        // The birthday greeting took the first use, and the news must still be there for the
        // second.
        tio.Use();
        Assert.Equal(Tio.news["house"].TextByLanguage[0], Talk.currentSentence);
    }

    [Fact]
    public void Milah_at_her_stall_remembers_what_she_has_told_her_husband()
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)NPCAlias.Milah);
        HeardTalks.SkipIntroduction(NPCAlias.Milah);
        GoTo("inside_warungMilah");
        Place("Milah").Use();
        var first = Talk.currentSentence;
        // This is a new interaction, so the first talk has to be remembered elsewhere if it is not
        // to come again.
        Place("Milah").Use();
        Assert.NotEqual(first, Talk.currentSentence);
    }

    /// <summary>This talk comes before all others, and at a feast it comes again each year.</summary>
    [Theory]
    [InlineData(Condition.expecting), InlineData(Condition.smallChild), InlineData(Condition.schoolchild), InlineData(Condition.wifeIsBack)]
    [InlineData(Condition.isLeader), InlineData(Condition.EidFitr, "2026-03-20"), InlineData(Condition.IndependenceDay, "2026-08-17")]
    public void The_wife_speaks_of_what_her_life_is_like_now(Condition now, string date = "2026-06-01")
    {
        var windy = NPCDataLibrary.getCharacter(NPCAlias.Windy)!;
        (GameData.MARRIED, GameData.WIFE_ID, GameData.daypart, GameData.CURRENT_WEEK) = (1, (int)windy.alias, dayPart.morning, 10);
        GoTo("inside_rumah");
        // Listening before the family or the town changes lets the change be noticed as new.
        TownNews.Listen();
        App.Clock.Start = DateTime.Parse(date, CultureInfo.InvariantCulture);
        (GameData.Seen(cutsceneTitleEnum.pregnant), GameData.WIFE_PREGNANTLEVEL) = now == Condition.expecting ? (1, 40) : (0, 0);
        if (now is Condition.smallChild or Condition.schoolchild) (GameData.BABY_NAME, GameData.BABY_GENDER) = ("Sari", 0);
        if (now == Condition.schoolchild) (GameData.CHILD_SCHOOL_STATUS, GameData.CHILD_GROWTHLEVEL) = (true, GameData.MAXCHILD_GROWTHLEVEL);
        // School talks need some days at school. Growth 100 with 0 days yields no talk of a
        // schoolchild, with 5 days it does.
        if (now == Condition.schoolchild) PassDays(5);
        if (now == Condition.wifeIsBack) GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.CabinRaided] = 1;
        if (now == Condition.isLeader)
            GameData.BRANDON_ARRESTED_EVENT[BrandonStep.MadeLeader] = GameData.Seen(cutsceneTitleEnum.BrandonArrested10) = 1;

        // Keeps the talks tied to a special state. Talks without a condition, and those that only
        // exclude a pregnancy, are everyday ones.
        var first = SceneDialogueManager.TalksOf(windy, "inside_rumah")
            .Where(talk => talk.If is not (null or Condition.notExpecting)).ToArray();
        Assert.NotEmpty(first);
        // Comparing the beginning of the name also admits finer conditions, such as
        // smallChildForDays for smallChild.
        Assert.All(first, talk => Assert.StartsWith($"{now}", $"{talk.If}", StringComparison.Ordinal));
        var keys = first.Select(talk => HeardTalks.KeyOf(windy.alias, talk)).ToHashSet();
        // The sets are compared without order: these talks must fill the front of the list, in
        // whatever sequence.
        Assert.Equal(keys, Place("Windy").ConversationList.Take(keys.Count).Select(talk => talk.Key).ToHashSet());
        foreach (var key in keys) HeardTalks.Note(key);
        // Once noted, the talks that are told once must be gone. The next check covers those that
        // may come again: they may no longer stand first.
        Assert.DoesNotContain(SceneDialogueManager.TalksOf(windy, "inside_rumah"), talk => talk.IsToldOnce && talk.If != null);
        Assert.DoesNotContain(Place("Windy").ConversationList[0].Key, keys);
    }

    [Fact]
    public void Only_once_a_week_the_wife_has_something_new_to_say_of_their_life()
    {
        GoTo("inside_rumah");
        (GameData.MARRIED, GameData.WIFE_ID, GameData.daypart, GameData.CURRENT_WEEK) = (1, (int)NPCAlias.Windy, dayPart.morning, 10);
        (GameData.Seen(cutsceneTitleEnum.pregnant), GameData.WIFE_PREGNANTLEVEL) = (1, 40);
        // Each number lets one day pass and then asks her three times, so the filter is itself the
        // calendar and must run in order. Exactly one of the three talks may be about their life,
        // on days 0 and 7; the third week brings none.
        Assert.Equal([0, 7], Enumerable.Range(0, 20).Where(_ =>
        {
            PassDays(1);
            return Enumerable.Range(0, 3).Count(_ => Place("Windy").NextTalk().IsOfTheirLife) == 1;
        }));
    }

    [Theory]
    [InlineData("", ""), InlineData("first", "afterFirstDate"), InlineData("first second", "afterSecondDate")]
    [InlineData("first refused", ""), InlineData("first deceived", ""), InlineData("first second engaged", "engaged afterSecondDate")]
    [InlineData("first second engagedToAnother", ""), InlineData("first second married", "")]
    [InlineData("first second married honeymoon", "afterHoneymoon"), InlineData("first second marriedToAnother", "")]
    public void She_remembers_what_they_have_been_through_together(string past, string expected)
    {
        // known is split into whole words, while past is searched as a string. So
        // "engagedToAnother" counts as engaged and as Another, but never as the word "engaged" in
        // known.
        var (windy, known) = (NPCDataLibrary.getCharacter(NPCAlias.Windy)!, past.Split(' '));
        (windy.firstDateCompleted, windy.secondDateCompleted) = (known.Contains("first"), known.Contains("second"));
        (windy.honeymoonCompleted, windy.secondDateAnswer) =
            (known.Contains("honeymoon"), known.Contains("refused") ? 2 : known.Contains("deceived") ? -1 : 0);
        (GameData.ENGAGED, GameData.MARRIED) = (past.Contains("engaged") ? 1 : 0, past.Contains("married") ? 1 : 0);
        // With neither an engagement nor a marriage the id is -1. Otherwise it is Windy, or Isma
        // when the past speaks of another.
        GameData.WIFE_ID = GameData.ENGAGED + GameData.MARRIED == 0 ? -1 : (int)(past.Contains("Another") ? NPCAlias.Isma : windy.alias);
        Condition[] memories = [Condition.engaged, Condition.afterFirstDate, Condition.afterSecondDate, Condition.afterHoneymoon];
        // The names are joined in the order of the array, so the expected string must follow it.
        // The second date replaces the memory of the first, and a marriage ends both.
        Assert.Equal(expected, string.Join(' ', memories.Where(memory => memory.IsTrue(windy.alias))));
    }

    /// <summary>The second talk about a date comes some days after the first. A bride speaks of the wedding first, on two days.</summary>
    [Theory, InlineData(false, new[] { 1, 4 }), InlineData(true, new[] { 1, 4, 7, 10 })]
    public void She_speaks_of_a_date_on_the_next_day(bool isBride, int[] days)
    {
        var windy = NPCDataLibrary.getCharacter(NPCAlias.Windy)!;
        (windy.firstDateCompleted, GameData.DAY, GameData.CURRENT_WEEK) = (true, (int)dayEnum.Sunday, 10);
        if (isBride) (GameData.ENGAGED, GameData.WIFE_ID) = (1, (int)windy.alias);
        // Called on the day of the date itself, so that she keeps silent about it until the next
        // day.
        SceneDialogueManager.WaitForTomorrow();
        HeardTalks.SkipIntroduction(windy.alias);
        // Day 0 is the day of the date and brings nothing. After that the talks come three days
        // apart: days 1 and 4, and for a bride days 7 and 10 as well.
        Assert.Equal(days, Enumerable.Range(0, 20).Where(day =>
        {
            if (day > 0) PassDays(1);
            return Enumerable.Range(0, 3).Count(_ => Place("Windy").NextTalk().IsOfTheirLife) == 1;
        }));
    }

    /// <summary>However often the player comes.</summary>
    [Theory, InlineData(NPCAlias.Lina, GameData.maxNormalNPCLevel), InlineData(NPCAlias.Joko, GameData.maxRelationshipLevel)]
    public void A_neighbour_tells_each_chapter_of_his_story_once_and_a_week_after_the_last(NPCAlias name, int hearts)
    {
        // The level is the highest given for this resident, so that no chapter is held back for
        // want of hearts.
        NPCDataLibrary.getCharacter(name)!.relationshipLevel = hearts;
        HeardTalks.SkipIntroduction(name);
        // The day is repeated once per chapter told, so two chapters on one day would show as 0, 0
        // and fail. Ten visits a day make sure that insisting does not help.
        Assert.Equal([0, 7, 14], Enumerable.Range(0, 30).SelectMany(day =>
        {
            if (day > 0) PassDays(1);
            return Enumerable.Repeat(day, Enumerable.Range(0, 10).Count(_ => Place($"{name}").NextTalk().IsChapter));
        }));
    }

    /// <summary>However often he comes.</summary>
    [Theory, InlineData(NPCAlias.Isma, true), InlineData(NPCAlias.Tasya, true), InlineData(NPCAlias.Windy, false)]
    public void A_woman_who_has_found_him_out_is_not_cheerful_for_a_week(NPCAlias name, bool wasThere)
    {
        (GameData.DAY, GameData.CURRENT_WEEK) = (2, 10);
        // Isma and Tasya have an entry here and Windy has none; that is the difference behind
        // wasThere.
        GameData.currentSpawnSecondDateNPC = new() { [(int)WifeAlias.Isma] = false, [(int)WifeAlias.Tasya] = false };
        CheatingFoundOut.Pay(Stage);
        var girl = NPCDataLibrary.getCharacter(name)!;
        // A day counts only if all three greetings are reproachful, so a single cheerful one drops
        // it. Days 0 to 6 make the expected 7.
        Assert.Equal(wasThere ? 7 : 0, Enumerable.Range(0, 20).Count(day =>
        {
            if (day > 0) PassDays(1);
            return Enumerable.Range(0, 3).Count(_ => girl.greetings.caught.Versions.Contains(Greeting.Of(girl))) == 3;
        }));
    }

    /// <summary>As a neighbour, as his wife, and when she also waits for an answer.</summary>
    [Theory, InlineData(false, false), InlineData(true, false), InlineData(false, true)]
    public void Whoever_has_waited_for_him_says_so_however_he_meets_her(bool isWife, bool asksAgain)
    {
        var windy = NPCDataLibrary.getCharacter(NPCAlias.Windy)!;
        (windy.friendshipStatus, GameData.CURRENT_WEEK, GameData.utilityBillIsPaid) = (1, 10, true);
        HeardTalks.SkipIntroduction(windy.alias);
        if (isWife) (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)windy.alias);
        // Set up before she is placed, so that the reproach and the open question are both waiting
        // at the first use.
        if (asksAgain) SecondDates.AskForSecondDate(windy.alias);
        HeardTalks.NoteDay("stoodUp/Windy");
        var her = Place("Windy");
        // The two uses run in order: the reproach comes at the first and must be gone at the
        // second.
        Assert.Equal([true, false], Enumerable.Range(0, 2).Select(_ =>
        {
            her.Use();
            return windy.greetings.stoodUp.Versions.Any(line => line.TextByLanguage[0] == Talk.currentSentence);
        }));
        // The sentence is now the one of the second use. The invitation question has been put off
        // by the reproach, but not lost.
        Assert.Equal(asksAgain, Talk.currentSentence == TextLibrary.showText("tX_secondDateDoneGiveOption"));
    }

    /// <summary>A newborn neither crawls nor speaks, and on the first morning of school there is nothing to tell of it.</summary>
    [Theory]
    [InlineData(0, 0, "smallChild"), InlineData(0, 2, "smallChild smallChildForDays")]
    [InlineData(20, 9, "smallChild smallChildForDays toddler"), InlineData(60, 9, "growingChild")]
    [InlineData(100, 0, ""), InlineData(100, 5, "schoolchild")]
    public void What_is_said_of_the_child_fits_its_age(int growth, int days, string expected)
    {
        TownNews.Listen();
        (GameData.WIFE_HASBABY, GameData.BABY_NAME, GameData.BABY_GENDER) = (true, "Sari", 0);
        (GameData.CHILD_GROWTHLEVEL, GameData.CHILDROOM_COMPLETE, GameData.CHILD_SCHOOL_STATUS) = (growth, growth > 50, growth == 100);
        // The state of the child is complete before the days pass, and PassDays listens first, so
        // the days are counted from the birth or from the first morning of school.
        PassDays(days);
        Condition[] ages =
        [
            Condition.smallChild, Condition.smallChildForDays, Condition.toddler, Condition.growingChild, Condition.schoolchild,
        ];
        // Joined in the order of the array. At growth 60 "growingChild" stands alone, since the
        // talks of the small child no longer fit.
        Assert.Equal(expected, string.Join(' ', ages.Where(age => age.IsTrue())));
    }

    [Theory, InlineData(5, Condition.smallChild), InlineData(20, Condition.toddler), InlineData(60, Condition.growingChild)]
    public void Of_each_age_before_school_every_wife_has_something_new_to_say(int growth, Condition age)
    {
        GoTo("inside_rumah");
        App.Clock.Start = new(2026, 6, 1);
        (GameData.MARRIED, GameData.BABY_NAME, GameData.BABY_GENDER, GameData.CURRENT_WEEK) = (1, "Sari", 0, 10);
        (GameData.CHILD_GROWTHLEVEL, GameData.CHILDROOM_COMPLETE) = (growth, growth > 50);
        foreach (var wife in NPCDataLibrary.NPCDataList.Where(one => one.isWifeCandidate))
        {
            // The family stays the same and only the wife changes, so a wife without a talk for
            // this age makes the test fail.
            GameData.WIFE_ID = (int)wife.alias;
            Assert.Contains(SceneDialogueManager.TalksOf(wife, "inside_rumah"),
                talk => $"{talk.If}".StartsWith($"{age}", StringComparison.Ordinal));
        }
    }

    /// <summary>A pregnant wife speaks of it, too. Jokes about it come only after some days.</summary>
    [Fact]
    public void On_the_night_of_her_rescue_every_wife_speaks_of_it_first()
    {
        GoTo("inside_rumah");
        // Listening comes before the raid on the cabin is recorded. The pregnancy is then set to
        // its highest level too, so the rescue has to win against it.
        TownNews.Listen();
        (GameData.MARRIED, GameData.daypart, GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.CabinRaided]) = (1, dayPart.night, 1);
        (GameData.Seen(cutsceneTitleEnum.pregnant), GameData.WIFE_PREGNANTLEVEL) = (1, GameData.wifeMaxPregnantLevel);
        foreach (var wife in NPCDataLibrary.NPCDataList.Where(one => one.isWifeCandidate))
        {
            GameData.WIFE_ID = (int)wife.alias;
            var first = Place($"{wife.alias}").ConversationList[0].Key;
            // The key is traced back to its talk to read the condition. It must be exactly
            // wifeIsBack, so a finer variant meant for later days does not pass.
            Assert.Equal(Condition.wifeIsBack, SceneDialogueManager.TalksOf(wife, "inside_rumah")
                .Single(talk => HeardTalks.KeyOf(wife.alias, talk) == first).If);
        }
    }

    /// <summary>On the next night she says something new or is asleep.
    /// After a week she may repeat what the player has already heard.</summary>
    [Fact]
    public void In_bed_every_wife_says_one_more_thing_and_is_asleep()
    {
        GoTo("inside_rumah");
        (GameData.MARRIED, GameData.daypart) = (1, dayPart.midnight);
        var asleep = TextLibrary.showText("tX_wifeSleeping");
        // The calendar runs on from one wife to the next, so LAST_TALK_IN_BED is set back to 0 for
        // each of them.
        foreach (var wife in NPCDataLibrary.NPCDataList.Where(one => one.isWifeCandidate))
        {
            (GameData.WIFE_ID, GameData.LAST_TALK_IN_BED) = ((int)wife.alias, 0);
            var said = new List<string>();
            // The pauses add up: with one day, none, one day and a week, she is visited on days 1,
            // 1, 2 and 9. The second visit falls into the same night and finds her asleep; the
            // last repeats the first line.
            foreach (var pause in (int[])[1, 0, 1, timeTool.DaysPerWeek])
            {
                PassDays(pause);
                Place($"{wife.alias}").Use();
                said.Add(Talk.currentSentence);
            }
            Assert.NotEqual(asleep, said[0]);
            Assert.Equal((asleep, said[0]), (said[1], said[3]));
            Assert.NotEqual(said[0], said[2]);
        }
    }

    /// <summary>Each everyday talk fits some place, some hour and some state of the heart and of the family, and in none of them is a
    /// resident without a talk.</summary>
    [Fact]
    public void Every_everyday_talk_can_be_heard()
    {
        // A set, because the same fault turns up at many moments and should be listed once.
        var faults = new HashSet<string>();
        // In Ramadan some talks wait for the sunset, so this is another month
        App.Clock.Start = new(2026, 6, 1);
        foreach (var talks in ConversationLibrary.instance.ReferenceConversationList)
        {
            // The gossips never stand in the street, and the widow's talks have their own time
            if (talks.name is "GengGosip" or "ImasJanda") continue;
            var resident = NPCDataLibrary.getCharacter(talks.dialogueFor)!;
            // Left out are introductions, talks tied to a special state and those that belong to
            // the course of a second date. What remains should be heard in the loops below.
            var unheard = talks.characterDialogues.Where(talk => talk.NPCCondition != DialogueBundle.NPCOption.FirstMeet
                && talk.If is null or Condition.notExpecting or Condition.beforeSecondDate
                && talk.otherCondition is not (>= DialogueBundle.specialConditionOption.SecondDateQuestStart
                    and <= DialogueBundle.specialConditionOption.HusbandRequest or DialogueBundle.specialConditionOption.SecondDateReject))
                .ToHashSet();
            // A full copy to check against, while unheard shrinks with each talk that turns up.
            var everyday = unheard.ToHashSet();
            HeardTalks.SkipIntroduction(resident.alias);
            // Tries the places that the talks name, the player's home and the resident's
            // workplace, or an empty name if there is none.
            var places = talks.characterDialogues.Select(talk => $"{talk.location}").Append("inside_rumah")
                .Append(NPCDataLibrary.getWorkplace(talks.name) ?? "");
            // One number stands for level, hour and day: 6 * 5 * 7 = 210 moments. Moment 100 is
            // level 100 % 6 = 4, hour 100 / 6 % 5 = 1 and day 100 / 30 = 3. Being single and three
            // possible wives, the resident among them, multiply this again.
            foreach (var scene in places.Distinct())
            foreach (var wife in (NPCAlias[])[NPCAlias.none, NPCAlias.Isma, NPCAlias.Nabila, resident.alias])
            for (var moment = 0; moment < 6 * 5 * 7; moment++)
            {
                (GameData.MARRIED, GameData.WIFE_ID) = (wife == NPCAlias.none ? 0 : 1, (int)wife);
                (resident.relationshipLevel, GameData.daypart, GameData.DAY) = (moment % 6, (dayPart)(moment / 6 % 5), moment / 30);
                var fitting = SceneDialogueManager.TalksOf(resident, scene).ToArray();
                if (fitting.Length == 0) faults.Add($"{talks.name} is speechless in {scene} when the wife is {wife}");
                // A talk is out of place if it is not an everyday one or is bound to another day.
                // A negative Day means that it is bound to none.
                faults.UnionWith(fitting.Where(talk => !everyday.Contains(talk) || (talk.Day >= 0 && (int)talk.Day != GameData.DAY))
                    .Select(talk => $"{talks.name}/{talk.Name} comes at the wrong time"));
                unheard.ExceptWith(fitting);
            }
            faults.UnionWith(unheard.Select(talk => $"{talks.name}/{talk.Name} is never heard"));
        }
        Faults.None(faults);
    }

    [Theory]
    [InlineData(false, "TheNeedle", "TwoCupsAgain")]
    [InlineData(true, "TwoCupsAgain", "TheNeedle")]
    public void In_her_mourning_Teh_Imas_has_talks_of_her_own(bool isWidow, string said, string kept)
    {
        // Written in both cases, so the result does not depend on what was stored before.
        GameData.EVENT_COMPLETED[(int)cutsceneTitleEnum.KakekSenDieEvent] = isWidow ? 1 : 0;
        HeardTalks.SkipIntroduction(NPCAlias.TehImas);
        var imas = NPCDataLibrary.getCharacter(NPCAlias.TehImas)!;
        var talks = SceneDialogueManager.TalksOf(imas, "area04").Select(talk => talk.Name).ToArray();
        // The rows mirror each other: the talk expected in one state must be absent in the other.
        Assert.Contains(said, talks);
        Assert.DoesNotContain(kept, talks);
    }

    [Theory]
    [InlineData(1, "HoneyMoon_Isma")]
    [InlineData(0, "")]
    public void The_honeymoon_begins_when_the_wife_has_her_dress(int dresses, string playing)
    {
        var isma = NPCDataLibrary.getCharacter(NPCAlias.Isma)!;
        (GameData.MARRIED, GameData.WIFE_ID, GameData.DAY, isma.scheduledForHoneymoon) = (1, (int)isma.alias, (int)dayEnum.Sunday, true);
        // The costumes are indexed by WifeAlias, while WIFE_ID holds an NPCAlias; the two must not
        // be exchanged.
        GameData.WIFE_COSTUMES[(int)WifeAlias.Isma, 6] = dresses;
        GoTo("inside_rumah");
        Place("Isma").Use();
        // Without the dress no scene plays and the honeymoon is not marked as completed, although
        // it is scheduled.
        Assert.Equal((playing, dresses == 1), (CutsceneManager.instance!.Playing, isma.honeymoonCompleted));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void With_a_newborn_the_honeymoon_waits_and_its_package_is_kept(bool isBorn)
    {
        var (isma, package) = (NPCDataLibrary.getCharacter(NPCAlias.Isma)!, itemLibrary.Get(ItemEnum.travelPaket));
        (GameData.MARRIED, GameData.WIFE_ID, isma.friendshipStatus) = (1, (int)isma.alias, 1);
        // Listening before the birth makes the child count as newborn.
        TownNews.Listen();
        GameData.WIFE_HASBABY = isBorn;
        GoTo("inside_rumah");
        // The package must be in the backpack first, because HandOver is given its index there.
        DataLoader.addItem(package);
        new HandOver(Stage, isma, package, itemLibrary.GetIndexBackpack(ItemEnum.travelPaket)).Give();
        // Exactly one of the two holds: either the journey is scheduled and the package used up,
        // or it stays in the backpack.
        Assert.Equal((!isBorn, isBorn), (isma.scheduledForHoneymoon, itemLibrary.checkBackpackItem(ItemEnum.travelPaket)));
    }

    [Fact]
    public void Before_his_first_coffee_Tio_says_nothing_and_stays_a_stranger()
    {
        // At this step of the opening the talk must not count as a meeting, so friendshipStatus
        // stays 0 and his introduction is still to come.
        GameData.OPENING = OpeningStep.FetchCoffee;
        Place("Tio").Use();
        Assert.Equal(("…", 0), (Talk.currentSentence, NPCDataLibrary.getCharacter(NPCAlias.Tio)!.friendshipStatus));
    }

    [Fact]
    public void The_menu_greets_and_is_chosen_from_by_number()
    {
        var tio = Place("Tio");
        Stage.InstantiatePopup(popupName.NPCOption, new NPCOptionPacket
        {
            NPCGameObject = tio.Entity,
            buttonIdentifierList =
            [
                new("", new conversationAspect(tio)), new("", new fridgeAspect()), new("", new popupAspect(popupName.itemRetrieval)),
            ],
        });
        Host.Run(5);
        // The fridge is not open to the player yet, so there is no button without a word on it
        Assert.Equal(["1", "2"], Answers.Select(answer => answer.Tree().OfType<Label>().Last().Text));
        // A tap that chooses nothing must leave the menu open.
        Tap();
        Assert.NotNull(Stage.PopUpObject);
        var greeting = tio.ConversationList[0].Texts[0];
        Press(Key.D1);
        Assert.Equal(greeting, Talk.currentSentence);
    }

    [Fact]
    public void An_invitation_must_be_answered()
    {
        GameData.currentSecondDateOwnerTalk = (int)NPCAlias.Isma;
        Stage.InstantiatePopup(popupName.NPCOption, new NPCOptionPacket
        {
            NPCGameObject = Place("Isma").Entity,
            buttonIdentifierList =
                [.. new[] { NPCOptionButtonFunctionsEnum.acceptSecondDate, NPCOptionButtonFunctionsEnum.declineSecondDate }
                    .Select(answer => new NPCOption("", new functionAspect(answer)))],
        });
        Host.Run(0.3f);
        // Escape must not get round the question: the popup and both answers have to remain.
        Press(Key.Escape);
        Assert.NotNull(Stage.PopUpObject);
        Assert.Equal(2, Answers.Length);
    }

    [Theory]
    [InlineData(cutsceneTitleEnum.Romance01_Isma, CGenum.marriedRomanceIsma)]
    [InlineData(cutsceneTitleEnum.Romance02_Imas, CGenum.marriedRomance2Imas)]
    public void A_romance_stays_in_the_gallery(cutsceneTitleEnum romance, CGenum picture)
    {
        // Cleared first, so that the 1 below can only come from the unlocking. It is cleared again
        // at the end because CGDATA is static.
        GameData.CGDATA[(int)picture] = 0;
        Gallery.unlockRomanceCGScene(romance);
        Assert.Equal(1, GameData.CGDATA[(int)picture]);
        GameData.CGDATA[(int)picture] = 0;
    }

    private static void PassDays(int days)
    {
        // Listening before the calendar moves dates a change to the day on which it was made. The
        // right side is worked out before anything is assigned, so the week still uses the old
        // day: day 5 plus 9 gives 14, which is day 0 two weeks later.
        TownNews.Listen();
        (GameData.DAY, GameData.CURRENT_WEEK) = ((GameData.DAY + days) % 7, GameData.CURRENT_WEEK + (GameData.DAY + days) / 7);
    }

    private static NPCInteraction Place(string name)
    {
        var interaction = NPCPlacer.instantiateNPC(new(Enum.Parse<NPCAlias>(name), Vector2.Zero, Direction.front)).Get<NPCInteraction>()!;
        // Runs after the resident has been created, so that the generated talks include his.
        // Parsing the name throws if no such alias exists.
        SceneDialogueManager.generateNPCDialogueForTheScene();
        return interaction;
    }
}
