namespace CoreGame;

/// <summary>Two quick questions to the database, for a developer who doubts his settings.</summary>
public static class NetworkTester
{
    private static readonly RequestPipeline profiles = new("UserProfile", "Analytics");

    public static Task<NetworkResult> testInsertOne() => MongoHelper.InsertOne(profiles with { document = new { Test = "aa" } });

    /// <summary>Writes, reads, and says what came of it.</summary>
    public static async Task<string> TestBoth() =>
        await testInsertOne() is { Success: false } refused ? refused.ErrorText
        : await testFindOne() == null ? "The database was written to, but not read"
        : "The database was written to and read";

    /// <summary>What was found, which also goes to the log.</summary>
    public static async Task<string?> testFindOne()
    {
        if (await MongoHelper.FindOne(profiles) is not { Success: true, Data: { } found }) return null;
        Log.Info(found.ToJsonString());
        return found.ToJsonString();
    }
}
