using System.Text.Json;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Finds, makes and changes players' documents in the database.</summary>
public static class UserReferalInitialize
{
    public const string Database = "ReferalProgram";
    private const int Attempts = 6;
    private const float BetweenAttempts = 1, LongestTry = 15;
    private static readonly RequestPipeline players = new("UserReferal", Database);

    /// <summary>Finds the player's own document by his id, or another player's by his code; ids of others stay secret. A result without
    /// success and without an exception means that there is no such document.</summary>
    public static async Task<NetworkResult<UserReferalColletion>> Get(string codeReferal, string userID = "")
    {
        var isOwn = userID.Length > 0;
        if (!isOwn && codeReferal.Length == 0) return new();
        var found = await MongoHelper.FindOne(players with
        {
            filter = isOwn ? new() { ["UserID"] = userID } : new() { ["CodeReferal"] = codeReferal },
            projection = isOwn ? null : new() { ["UserID"] = 0 },
        });
        if (found.Data?["document"] is not JsonObject { Count: > 0 } document)
            return new() { IsError = found.IsError, Exception = found.Exception };
        try
        {
            var player = UserReferalColletion.Read(document);
            if (isOwn && player.UserID != userID) throw new JsonException("it is somebody else");
            return new(player) { Success = true };
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            Log.Warn($"The player with the code \"{codeReferal}\" cannot be read: {e.Message}");
            return new() { IsError = true, Exception = e };
        }
    }

    /// <summary>Creates the document of a player who has none yet.</summary>
    public static async Task<NetworkResult> Create(UserReferalColletion userReferal)
    {
        if (userReferal.UserID.Length == 0) return new();
        if (await Get("", userReferal.UserID) is { Success: true } or { Exception: not null }) return new();
        userReferal._id = Guid.NewGuid().ToString();
        return await MongoHelper.InsertOne(players with { document = userReferal });
    }

    /// <summary>Reads a document, changes it, and writes the members that `change` names, unless another program has changed them since. In
    /// that case, or without an answer, starts again, so `change` may run several times. If `change` returns null, nothing is written, and
    /// the result has neither success nor an exception.</summary>
    public static async Task<NetworkResult<UserReferalColletion>> Change(
        string codeReferal, string userID, Func<UserReferalColletion, string[]?> change, CancellationToken cancel)
    {
        var end = App.Time.Seconds + LongestTry;
        for (var attempt = 1; ; attempt++)
        {
            var found = await Get(codeReferal, userID).WaitAsync(cancel);
            var failure = found.Exception;
            if (found.Data is { } player)
            {
                if (change(player) is not { } members) return new();
                if (members.Length == 0) return found;
                var written = await Write(player, members).WaitAsync(cancel);
                if (written.Data?["matchedCount"]?.ToString() is not (null or "0")) return found;
                failure = written.Exception;
            }
            else if (failure == null) return found;
            if (attempt == Attempts || App.Time.Seconds > end)
                return new() { Exception = failure ?? new TimeoutException("Others write here all the time") };
            if (failure != null) await Wait.Seconds(BetweenAttempts, cancel);
        }
    }

    private static Task<NetworkResult<JsonNode>> Write(UserReferalColletion player, string[] members)
    {
        var now = JsonSerializer.SerializeToNode(player)!;
        var seen = members.ToDictionary(member => member, object? (member) => player.Stored[member]);
        seen["_id"] = player.Stored["_id"];
        return MongoHelper.UpdateOne(players with
        {
            filter = seen, update = RequestPipeline.Set(members.ToDictionary(member => member, object? (member) => now[member])),
        });
    }
}
