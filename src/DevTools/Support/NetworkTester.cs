namespace CoreGame;

/// Two quick questions to the database, for a developer who doubts his settings.
public static class NetworkTester
{
    private static readonly RequestPipeline profiles = new("UserProfile", "Analytics");

    public static Task<NetworkResult> testInsertOne() => MongoHelper.InsertOne(profiles with { document = new { Test = "aa" } });

    /// Writes, reads, and says what came of it.
    public static async Task<string> TestBoth() =>
        await testInsertOne() is { Success: false } refused ? refused.ErrorText
        : await testFindOne() == null ? "The database was written to, but not read"
        : "The database was written to and read";

    /// What was found, which also goes to the log.
    public static async Task<string?> testFindOne()
    {
        if (await MongoHelper.FindOne(profiles) is not { Success: true, Data: { } found }) return null;
        Log.Info(found.ToJsonString());
        return found.ToJsonString();
    }
}
