namespace CoreGame;

/// Two quick questions to the database, for a developer who doubts his settings.
public static class NetworkTester
{
    private static readonly RequestPipeline profiles = new("UserProfile", "Analytics");

    public static Task<NetworkResult> testInsertOne() => MongoHelper.InsertOne(profiles with { document = new { Test = "aa" } });

    /// What was found, which also goes to the log.
    public static async Task<string?> testFindOne()
    {
        if (await MongoHelper.FindOne(profiles) is not { Success: true, Data: { } found }) return null;
        Log.Info(found.ToJsonString());
        return found.ToJsonString();
    }
}
