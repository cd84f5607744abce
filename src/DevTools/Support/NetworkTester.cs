namespace CoreGame;

/// <summary>Two quick requests to the database, to check its settings.</summary>
public static class NetworkTester
{
    private static readonly RequestPipeline profiles = new("UserProfile", "Analytics");

    public static Task<NetworkResult> testInsertOne() => MongoHelper.InsertOne(profiles with { document = new { Test = "aa" } });

    /// <summary>Writes and then reads a record, and says in words whether that worked.</summary>
    public static async Task<string> TestBoth() =>
        await testInsertOne() is { Success: false } refused ? refused.ErrorText
        : await testFindOne() == null ? "The database was written to, but not read"
        : "The database was written to and read";

    /// <summary>The record that was found, or null. It is also logged.</summary>
    public static async Task<string?> testFindOne()
    {
        if (await MongoHelper.FindOne(profiles) is not { Success: true, Data: { } found }) return null;
        Log.Info(found.ToJsonString());
        return found.ToJsonString();
    }
}
