/*
 * Checks what residents say when the player comes to them. Greeting.Of chooses the line from the
 * day, the hour, the hearts, the town's news and what was said before, and TownNews.ToTell gives
 * the news alone. Both remember what they have told, so the number and order of calls matter in
 * these tests. TownNews.Listen takes note of how things stand, and only what changes after it
 * counts as news.
 */
using System.Globalization;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests;

public sealed class GreetingTests : ContentTest
{
    private static NPCData Tio => NPCDataLibrary.getCharacter(NPCAlias.Tio)!;

    /// <summary>
    /// Greets several times on the same day. The list is filled at once, so the greetings have been
    /// spoken when this returns.
    /// </summary>
    private static Dialogue[] Greet(NPCData resident, int times = 1) => [.. Enumerable.Range(0, times).Select(_ => Greeting.Of(resident))];

    [Theory]
    [InlineData(0, 1), InlineData(2, 2), InlineData(3, 5)]
    public void Residents_greet_by_how_well_they_know_the_player(int hearts, int more)
    {
        var (stranger, friend, close) = (Tio.greetings.stranger.Versions, Tio.greetings.friend.Versions, Tio.greetings.close.Versions);
        Dialogue[] expected = [Tio.NPCOptionDialogue, .. hearts switch { 0 => stranger, 2 => friend, _ => friend.Concat(close) }];
        // The greetings are spoken while the two lists are compared. Each falls in a new week,
        // since a second one on the same day would draw from the "again" lines. With 3 and 5 the
        // introduction is heard at level 3, and the friend and then the close lines at level 5.
        Assert.Equal(expected, expected.Index().Select(visit =>
        {
            (GameData.CURRENT_WEEK, Tio.relationshipLevel) = (visit.Index, visit.Index == 0 ? hearts : more);
            return Greeting.Of(Tio);
        }));
    }

    [Fact]
    public void The_second_time_on_a_day_late_at_night_and_on_his_birthday_he_says_something_else()
    {
        Assert.Contains(Greet(Tio, 2)[1], Tio.greetings.again.Versions);
        // A new day, so that the next greeting is again the first one and the hour can decide it.
        GameData.DAY = 1;
        GameData.daypart = dayPart.midnight;
        Assert.Equal([Tio.greetings.night], Greet(Tio));
        (GameData.DAY, GameData.CURRENT_WEEK) = (Tio.birthDate[0] - 1, Tio.birthDate[1]);
        // Birth dates count days from 1 and DAY from 0. The hour is still midnight, so this also
        // shows that the birthday goes before the night.
        Assert.Equal([Tio.greetings.birthday], Greet(Tio));
    }

    [Fact]
    public void A_loaded_game_knows_who_has_greeted_today_and_what_was_said_last()
    {
        var said = Greet(Tio)[0];
        // ToArray takes the texts now. Left as a lazy query, they would be read after the reset
        // and hold nothing of the greeting.
        var kept = GameData.All.Where(value => value.Key is "GREETED" or "LINES_SAID").Select(value => (value, value.ToText())).ToArray();
        GameData.Reset();
        foreach (var (value, text) in kept) Assert.True(value.FromText(text));
        Assert.Equal([said.TextByLanguage[0]], GameData.LINES_SAID);
        Assert.Contains(Greet(Tio)[0], Tio.greetings.again.Versions);
    }

    /// <summary>This holds however often the player comes, and at every hour.</summary>
    [Fact]
    public void Nobody_says_the_same_twice_running()
    {
        foreach (var resident in NPCDataLibrary.NPCDataList.Where(resident => resident.alias != NPCAlias.none))
        {
            Dialogue? last = null;
            // Three visits make a day and 21 a week: visit 22 falls on day 0 of week 2. The part
            // of the day changes with each visit, and the level rises every 40 visits from 0 to 4.
            for (var visit = 0; visit < 200; visit++)
            {
                (GameData.DAY, GameData.CURRENT_WEEK) = (visit / 3 % 7, 1 + visit / 21);
                GameData.daypart = (dayPart)(visit % 5);
                resident.relationshipLevel = visit / 40;
                var line = Greeting.Of(resident);
                Assert.NotEqual(last, line);
                last = line;
            }
        }
    }

    [Fact]
    public void The_town_speaks_once_of_what_has_happened_and_only_for_some_days()
    {
        NPCAlias[] friends = [NPCAlias.Tio, NPCAlias.Rara];
        foreach (var friend in friends) HeardTalks.SkipIntroduction(friend);
        TownNews.Listen();
        // Moving house after Listen makes it news. Tio tells it once and then falls back on his
        // usual words for a second visit.
        GameData.KOSAN = GameData.HOME_SCENE_NAME.Length - 1;
        Assert.Equal(Tio.news["house"], Greeting.Of(Tio));
        Assert.Contains(Greeting.Of(Tio), Tio.greetings.again.Versions);
        GameData.CURRENT_WEEK = 3;
        // Rara has not been asked before, so her silence in week 3 comes from the age of the news
        // and not from having told it.
        Assert.Null(TownNews.ToTell(NPCDataLibrary.getCharacter(NPCAlias.Rara)!));
    }

    [Fact]
    public void What_an_old_game_has_long_been_through_is_no_news()
    {
        HeardTalks.SkipIntroduction(NPCAlias.Tio);
        GameData.MARRIED = 1;
        // The marriage is there before Listen, so it counts as known and Tio begins with his
        // introduction.
        TownNews.Listen();
        Assert.Equal(Tio.NPCOptionDialogue, Greeting.Of(Tio));
    }

    [Fact]
    public void The_player_s_wife_mourns_for_Kakek_Sen_like_her_neighbours()
    {
        var isma = NPCDataLibrary.getCharacter(NPCAlias.Isma)!;
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)isma.alias);
        TownNews.Listen();
        // Set after Listen, or the death would be old news. Seen gives a reference, which is why
        // it can be assigned to.
        GameData.Seen(cutsceneTitleEnum.KakekSenDieEvent) = 1;
        Assert.Equal(isma.news["kakekSen"], Greeting.Of(isma));
        Assert.Contains(Greeting.Of(isma), isma.WifeOptionDialogue.Versions);
    }

    /// <summary>This holds however often the player comes, and on birthdays, too. Kakek Sen is dead by then.</summary>
    [Theory, InlineData(NPCAlias.Isma), InlineData(NPCAlias.Indah), InlineData(NPCAlias.Nissa)]
    public void Nobody_jokes_while_the_player_s_wife_is_missing(NPCAlias wife)
    {
        (GameData.MARRIED, GameData.WIFE_ID) = (1, (int)wife);
        TownNews.Listen();
        GameData.BASKORO_ARRESTED_EVENT[BaskoroStep.Kidnapped] = 1;
        foreach (var resident in NPCDataLibrary.NPCDataList.Where(one => one.alias is not (NPCAlias.none or NPCAlias.KakekSen) && one.alias != wife))
        {
            HeardTalks.SkipIntroduction(resident.alias);
            (GameData.DAY, GameData.CURRENT_WEEK) = (resident.birthDate[0] - 1, resident.birthDate[1]);
            // News may have a version for one particular wife under the key with her number or
            // name added, here as in "kidnapped_Isma". Without one the general line is expected.
            var line = resident.news.GetValueOrDefault($"kidnapped_{wife}") ?? resident.news["kidnapped"];
            var heard = Greet(resident, 6);
            Assert.Equal(line, heard[0]);
            // After the news come five more greetings on the same day, and no two may be alike.
            // The date is the resident's birthday, so congratulations must give way as well.
            Assert.Equal(5, heard[1..].Select(next => next.TextByLanguage[0]).Distinct().Count());
            Assert.All(heard[1..], next => Assert.Equal(expressionOption.Sad, next.expression));
        }
    }

    [Fact]
    public void On_a_feast_he_greets_with_it_once_a_year()
    {
        HeardTalks.SkipIntroduction(NPCAlias.Tio);
        string[] dates = ["2026-03-18", "2026-03-20", "2026-03-21", "2027-03-09", "2027-03-14"];
        // Of the five dates only the first of each feast passes. On 2026-03-21 he has already said
        // it, and in 2027 it is new again on 03-09 but not on 03-14.
        Assert.Equal(["2026-03-20", "2027-03-09"], dates.Where(date =>
        {
            App.Clock.Start = DateTime.Parse(date, CultureInfo.InvariantCulture);
            // Moving the clock alone doesn't begin a new day in the game, so DAY goes on with each
            // date.
            GameData.DAY++;
            return Greet(Tio, 3).Contains(Tio.news["EidFitr"]);
        }));
    }

    [Fact]
    public void Everybody_congratulates_on_the_engagement_but_the_bride()
    {
        (GameData.ENGAGED, GameData.WIFE_ID) = (1, (int)NPCAlias.Isma);
        foreach (var resident in NPCDataLibrary.NPCDataList.Where(one => one.news.ContainsKey("engaged")))
        {
            HeardTalks.SkipIntroduction(resident.alias);
            var congratulation = resident.news.GetValueOrDefault("engaged_Isma") ?? resident.news["engaged"];
            // The congratulation may come at any of three greetings. For Isma the expected value
            // is false, as she is the bride herself.
            Assert.Equal(resident.alias != NPCAlias.Isma, Greet(resident, 3).Contains(congratulation));
        }
    }

    /// <summary>Citra has a whole talk for Valentine's Day.</summary>
    [Theory]
    [InlineData(Condition.EidFitr, "2026-03-20"), InlineData(Condition.EidAdha, "2026-05-27")]
    [InlineData(Condition.IndependenceDay, "2026-08-17"), InlineData(Condition.Valentine, "2027-02-14")]
    public void On_a_feast_every_wife_has_a_word_for_it_and_what_she_says_to_others_is_not_for_him(Condition feast, string date)
    {
        App.Clock.Start = DateTime.Parse(date, CultureInfo.InvariantCulture);
        (GameData.MARRIED, GameData.daypart) = (1, dayPart.morning);
        foreach (var wife in NPCDataLibrary.NPCDataList.Where(one => one.isWifeCandidate))
        {
            GameData.WIFE_ID = (int)wife.alias;
            var greeting = TownNews.ToTell(wife);
            // The wife's line is looked up under her own key only. If she has none, ToTell must
            // give null and not the feast line meant for others.
            Assert.Equal(wife.news.GetValueOrDefault($"{feast}_{wife.alias}"), greeting);
            var talks = SceneDialogueManager.TalksOf(wife, "inside_rumah");
            // A wife without a greeting passes only if one of her talks at home is tied to the
            // feast.
            Assert.True(greeting != null || talks.Any(talk => talk.If == feast), $"{wife.alias} forgets {feast}");
        }
    }

    /// <summary>All long stories begin with that visit.</summary>
    [Fact]
    public void Kakek_Sen_invites_the_player_each_week_until_he_comes()
    {
        var sen = NPCDataLibrary.getCharacter(NPCAlias.KakekSen)!;
        HeardTalks.SkipIntroduction(sen.alias);
        TownNews.Listen();
        (GameData.KOSAN, GameData.ABILITIES_DATA[(int)AbilityId.junkCar]) = (GameData.HOME_SCENE_NAME.Length - 1, 1);
        // Runs through weeks 20, 21 and 22. In each the first call gives the invitation and the
        // second must not, because asking also marks it as told.
        for (GameData.CURRENT_WEEK = 20; GameData.CURRENT_WEEK < 23; GameData.CURRENT_WEEK++)
        {
            Assert.Equal(sen.news["penthouse"], TownNews.ToTell(sen));
            Assert.NotEqual(sen.news["penthouse"], TownNews.ToTell(sen));
        }
        GameData.PLAYER_HAS_VISIT_PENTHOUSE = true;
        Assert.Null(TownNews.ToTell(sen));
    }

    [Fact]
    public void Isma_s_father_speaks_of_her_as_such()
    {
        var didi = NPCDataLibrary.getCharacter(NPCAlias.UstadzDidi)!;
        HeardTalks.SkipIntroduction(didi.alias);
        TownNews.Listen();
        (GameData.MARRIED, GameData.WIFE_ID, GameData.WIFE_HASBABY) = (1, (int)NPCAlias.Isma, true);
        // Marriage and child are both new since Listen, yet the birth is what he tells first, in
        // the version for Isma.
        Assert.Equal(didi.news["birth_Isma"], TownNews.ToTell(didi));
    }
}
