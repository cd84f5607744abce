using System.Text.Json.Nodes;
using CoreGame;
using Tirovan.Engine;

namespace Tirovan.Tests.Referral;

/// <summary>Players whose games meet in a served stand-in. They take turns in this one.</summary>
public abstract class ReferralTest : ServedTest
{
    protected const string Ani = "a0000000", Budi = "b0000000", Cici = "c0000000", Dodi = "d0000000";
    private static readonly RequestPipeline players = new("UserReferal", UserReferalInitialize.Database);
    private readonly Dictionary<string, string> preferences = [];
    private readonly Dictionary<string, string[]> savedGames = [];
    private string now = "";

    protected ReferralTest() => Finish(GameManager.Initialize());

    protected static UserReferalColletion Own =>
        ReferalManager.UserReferal ?? throw new InvalidOperationException("The server has not told in time how the player stands");

    /// <summary>Fills the service with these players and no others.</summary>
    private protected void Meet(params UserReferalColletion[] all)
    {
        Finish(MongoHelper.DeleteMany(players));
        preferences.Clear();
        savedGames.Clear();
        App.Preferences.Remove("OPEN_CLAIMS");
        foreach (var player in all)
        {
            (player._id, player.UserID) = (player.CodeReferal, player.CodeReferal);
            Assert.True(Finish(MongoHelper.InsertOne(players with { document = player })).Success);
        }
    }

    /// <summary>A player by his code, with his active links.</summary>
    private protected static UserReferalColletion Player(
        string code, string mentor = "", string[]? students = null, int progress = 1) => new()
    {
        CodeReferal = code, PlayerName = $"Player {code[0]}",
        ListMentor = mentor.Length > 0 ? [new() { CodeReferal = mentor, Status = true }] : [],
        ListStudent =
        [
            .. (students ?? []).Select(student =>
                new UserReferalColletion.UserStatus { CodeReferal = student, Status = true, Rewards = [] }),
        ],
        PlayerProgress = [.. Enumerable.Range(0, 6).Select(i => i < progress)],
    };

    /// <summary>Saves the game of the present player in his only slot.</summary>
    protected void Save()
    {
        savedGames[now] = [.. GameData.CLAIMS_PAID];
        ClaimBook.GameSaved();
    }

    /// <summary>The program ends, and another player starts his, with the game that he has saved.</summary>
    protected void SitDown(string code)
    {
        if (now.Length > 0) preferences[now] = App.Preferences.Get("OPEN_CLAIMS", "[]");
        App.Preferences.Set("OPEN_CLAIMS", preferences.GetValueOrDefault(now = code, "[]"));
        SYSTEM.User.ID = code;
        GameData.CLAIMS_PAID = [.. savedGames.GetValueOrDefault(code, [])];
        ReferalManager.Forget();
        ClaimBook.GameStarted();
        Await(ReferalManager.Refresh(default));
    }

    protected JsonNode Stored(string code) =>
        Finish(MongoHelper.FindOne(players with { filter = new() { ["CodeReferal"] = code } })).Data!["document"]!;

    protected void Write(string code, Dictionary<string, object?> members) => Finish(MongoHelper.UpdateOne(players with
    {
        filter = new() { ["CodeReferal"] = code }, update = RequestPipeline.Set(members),
    }));

    /// <summary>Goes on as fast as the answers come; the pauses between two attempts are not sat out.</summary>
    protected T Await<T>(Task<T> work)
    {
        for (var i = 0; i < 20_000 && !work.IsCompleted; i++)
        {
            Host.Frame();
            // The game gives up after some of its own seconds, and the server needs real ones
            Thread.Sleep(1);
        }
        return Finish(work);
    }
}
