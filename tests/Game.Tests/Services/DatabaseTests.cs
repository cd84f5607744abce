/*
 * Exercises the document store that answers database requests inside the game, then the reward and
 * profile code that relies on it. A RequestPipeline describes a request, MongoHelper sends it and
 * Finish waits for the reply. The documents lie in one SQLite file in the data folder, which some
 * tests open, spoil or look for directly. Listed reads a collection back as JSON text, so one
 * comparison covers content, field order and document order.
 */
using System.Text;
using CoreGame;
using Microsoft.Data.Sqlite;
using Tirovan.Engine;

namespace Tirovan.Tests;

/// <summary>The client and the stand-in inside the game, without any settings.</summary>
public sealed class DatabaseTests : ContentTest
{
    /// <summary>
    /// The arguments are collection and database, which the store joins the other way round, as in
    /// Tests/Rooms. Tests derive requests by "with", which copies the record, so these shared two
    /// stay bare.
    /// </summary>
    private static readonly RequestPipeline rooms = new("Rooms", "Tests"), profiles = new("UserProfile", "Analytics");

    private static string DataFile => App.Files.PathOf(Documents.FileName);

    [Fact]
    public void A_request_leaves_out_what_is_absent()
    {
        Assert.Equal("""{"collection":"Rooms","database":"Tests","dataSource":"TirovanStories"}""", rooms.ToJson());
        // A null is dropped inside the document too: B is missing while A stays.
        Assert.EndsWith("""Stories","filter":{"_id":"a"},"update":[{"$set":{"n":1}}],"document":{"A":true}}""", (rooms with
        {
            document = new { A = true, B = (string?)null }, update = RequestPipeline.Set(new() { ["n"] = 1 }),
            filter = new() { ["_id"] = "a" },
        }).ToJson());
    }

    [Fact]
    public void Documents_are_found_changed_drawn_and_deleted()
    {
        // The ids are not in alphabetical order, so the listing below tells insertion order from
        // sorting. The third would break an SQL statement pasted together from text.
        foreach (var (id, language) in new[] { ("c", 0), ("a", 1), ("b' OR 1=1 --", 1) })
            Assert.True(Finish(MongoHelper.InsertOne(rooms with { document = new { _id = id, Language = language, Name = "x" } })).Success);
        Assert.False(Finish(MongoHelper.InsertOne(rooms with { document = new { _id = "a" } })).Success);

        var rename = RequestPipeline.Set(new() { ["Name"] = "$5" });
        // Both a and the third document have Language 1, but UpdateOne stops at the first, so only
        // the second name listed changes. The dollar sign must stay plain text and not become a
        // field reference.
        Finish(MongoHelper.UpdateOne(rooms with { filter = new() { ["Language"] = 1 }, update = rename }));
        Assert.Equal("""[{"Name":"x"},{"Name":"$5"},{"Name":"x"}]""",
            Listed(rooms with { projection = new() { ["Name"] = 1, ["_id"] = 0 } }));

        // Chance decides which of the two matches is drawn, so only the count and the Language are
        // checked.
        var drawn = Finish(MongoHelper.FindByAggregate(rooms with
        {
            pipeline = [new() { ["$match"] = new() { ["Language"] = 1 } }, new() { ["$sample"] = new() { ["size"] = 1 } }],
        }));
        Assert.Equal(1, (int)Assert.Single(drawn.Data!["documents"]!.AsArray())!["Language"]!);

        Finish(MongoHelper.DeleteOne(rooms with { filter = new() { ["Name"] = "x" } }));
        Finish(MongoHelper.DeleteMany(rooms with { filter = new() { ["_id"] = new Dictionary<string, string> { ["$ne"] = "a" } } }));
        Assert.Equal("""[{"Language":1,"Name":"$5"}]""", Listed(rooms with { projection = new() { ["_id"] = 0 } }));
        Assert.Equal("[]", Listed(profiles));
        // The text "1" does not equal the number 1. Finding nothing still counts as success, only
        // without data.
        var nothing = Finish(MongoHelper.FindOne(rooms with { filter = new() { ["Language"] = "1" } }));
        Assert.Equal((true, false), (nothing.Success, nothing.hasData));
    }

    [Fact]
    public void What_is_not_understood_is_refused_and_changes_nothing()
    {
        Finish(MongoHelper.InsertOne(rooms with { document = new { _id = "a", n = 1 } }));
        // If an unknown operator were skipped instead of refused, the filter would match
        // everything and empty the collection.
        Assert.False(Finish(MongoHelper.DeleteMany(rooms with { filter = new() { ["$where"] = null } })).Success);
        // The refusal covers the whole update: n stays 1 although that part alone would be valid.
        var newId = RequestPipeline.Set(new() { ["n"] = 2, ["_id"] = "b" });
        Assert.False(Finish(MongoHelper.UpdateOne(rooms with { update = newId })).Success);
        Assert.Equal("""[{"_id":"a","n":1}]""", Listed(rooms));
    }

    [Theory]
    [InlineData("""{"_id":"a","x":{"y":1,"y":2}}"""), InlineData("""{"_id":"a","x":"\ud800"}""")]
    public void A_document_that_makes_no_sense_is_refused_and_one_from_before_hides_only_itself(string document)
    {
        // Written by hand, because serialising an ordinary object would not yield a repeated key
        // or half a surrogate pair.
        var request = Encoding.UTF8.GetBytes($$"""{"collection":"Rooms","database":"Tests","document":{{document}}}""");
        var address = new Uri($"{StandIn.Scheme}://x/database/action/insertOne");
        var reply = new StandIn(App.Files.Folder).Answer(address, request, null, App.Clock.Now);
        Assert.Equal(400, reply.Status);

        Finish(MongoHelper.InsertOne(rooms with { document = new { _id = "good", x = "y" } }));
        // The refused document now goes straight into the table, past the check. Without pooling,
        // disposing the connection also lets go of the file.
        using (var file = new SqliteConnection($"Data Source={DataFile};Pooling=False"))
        {
            file.Open();
            using var command = new SqliteCommand("INSERT INTO documents (collection, id, json) VALUES ('Tests/Rooms', 'a', @0)", file);
            command.Parameters.AddWithValue("@0", document);
            command.ExecuteNonQuery();
        }
        Assert.Equal("""[{"_id":"good","x":"y"}]""", Listed(rooms));
    }

    [Fact]
    public void A_damaged_file_is_put_aside_and_a_new_one_begun()
    {
        File.WriteAllText(DataFile, new string('x', 5000));
        // The first request fails on the spoiled file, and the second already finds an empty
        // store.
        Assert.False(Finish(MongoHelper.FindAll(rooms)).Success);
        Assert.Equal("[]", Listed(rooms));
        Assert.Single(Directory.GetFiles(App.Files.Folder, "*.damaged-*"));
    }

    [Fact]
    public void Every_cycle_and_every_prize_table_can_be_paid_and_comes_in_its_turn()
    {
        HashSet<string> cycles = [], tables = [];
        // Six weeks hold three cycles of 14 days and two rounds of three weekly tables, enough to
        // meet both cycles and all three tables.
        for (var week = 0; week < 6; week++)
        {
            // Each pass stands at 23:00 on a Sunday, the last hour of a week that begins on
            // Monday: 8 March 2026 less six days is Monday 2 March.
            App.Clock.Start = new DateTime(2026, 3, 8, 23, 0, 0).AddDays(7 * week);
            var entry = Finish(DailyRewardManager.instance.GetRewardEntryData()).entry!;
            Assert.InRange((App.Clock.Now - entry.startWeekDate).TotalDays, 0, 14);
            var cycle = Finish(DailyRewardManager.instance.GetCycleRewards()).rewards!;
            Assert.Equal(Enumerable.Range(1, 14), cycle.Where(reward => reward.CanBePaid).Select(reward => reward.day));
            cycles.Add(entry.currentCycle);

            var table = Assert.Single(Finish(new MiniGameRewardsManager().GetMiniGameRewards()).tables);
            Assert.Equal(App.Clock.Now.Date.AddDays(-6), table.StartWeekDate);
            Assert.Equal(5, table.Rewards.Count(prize => prize.CanBePaid));
            tables.Add(string.Join(' ', table.Rewards));
        }
        Assert.Equal((2, 3), (cycles.Count, tables.Count));
    }

    [Fact]
    public void The_profile_is_made_after_the_start_and_written_back_at_the_end()
    {
        Finish(GameManager.Initialize());
        AnalyticsHelper.InitUserProfile();
        Host.Run(5);
        Assert.False(File.Exists(DataFile));
        Host.Run(6);
        Assert.True(AnalyticsHelper.hasInitUserProfile);
        Assert.True(AnalyticsHelper.IsShowDateOfBirthOrGender());
        App.Preferences.Set("USER_GENDER", "f");
        AnalyticsHelper.IsShowDateOfBirthOrGender();
        Host.Run(60);
        // The clock does not move between here and App.End, so the LastOnline written there must
        // equal these ticks.
        var lastSeen = App.Clock.Now.Ticks;
        App.End();

        using var documents = new Documents(App.Files.Folder);
        var profile = Assert.Single(documents.All("Analytics/UserProfile"));
        Assert.Equal(($"{lastSeen}", "f", "0"), ($"{profile["LastOnline"]}", $"{profile["Gender"]}", $"{profile["DateOfBirth"]}"));
    }

    [Fact]
    public void A_stored_profile_is_taken_up_and_its_doubles_go()
    {
        Finish(GameManager.Initialize());
        // Two profiles belong to this player and one to somebody else: the first is kept, the
        // second must go and the third stay untouched.
        foreach (var (id, user) in new[] { ("first", SYSTEM.User.ID), ("second", SYSTEM.User.ID), ("other", "other") })
            Finish(MongoHelper.InsertOne(profiles with
            {
                document = new { _id = id, UserId = user, IsRecentlyActive = "False", Gender = "m" },
            }));
        // The preference contradicts the stored profile, and the stored "m" wins.
        App.Preferences.Set("USER_GENDER", "f");
        Finish(AnalyticsHelper.ReadOrCreate());
        AnalyticsHelper.IsShowDateOfBirthOrGender();
        Assert.Equal("m", App.Preferences.Get("USER_GENDER"));

        AnalyticsHelper.deserializeUserProfile(Finish(MongoHelper.FindAll(profiles)).Data);
        Assert.True(Finish(AnalyticsHelper.UpdateUserProfile(AnalyticsHelper.currentUserProfile!)).Success);
        Assert.Equal("""[{"_id":"first","IsChurned":true},{"_id":"other"}]""",
            Listed(profiles with { projection = new() { ["IsChurned"] = 1 } }));
    }

    private string Listed(RequestPipeline request) => Finish(MongoHelper.FindAll(request)).Data!["documents"]!.ToJsonString();
}
