namespace CoreGame;

public static partial class saveHelper
{
    private const float OnlineLimit = 20;
    private static readonly HashSet<int> answered = [];

    /// <summary>Where the online slots lie.</summary>
    public static IOnlineSaves OnlineSaves { get; set; } = new SaveService();

    /// <summary>Every online slot has answered, if only to say that there is no service.</summary>
    public static event Action? onCloudComplete;

    /// <summary>Asks for all online slots at once. What was known of them stays until all have answered, so two askers cannot
    /// disturb each other.</summary>
    public static async Task initializeOnlineServices()
    {
        (GameData.connectingToServers, GameData.connectionAttempt) = (true, 0);
        var slots = Enumerable.Range(0, GameData.onlineSlotToCheck);
        var replies = await Task.WhenAll(slots.Select(slot => Answer(OnlineSaves.Download(slot))));

        (GameData.connectionAttempt, GameData.serverResponseCountSuccess) = (0, 0);
        (GameData.serverResponseCountConnectionFail, GameData.serverResponseCountServerFail) = (0, 0);
        online.Clear();
        foreach (var (slot, reply) in replies.Index()) TakeOnline(slot, reply);
        SyncAutoSaveGame();
        GameData.connectingToServers = false;
        onCloudComplete?.Invoke();
    }

    /// <summary>Otherwise nobody here knows what the slot holds.</summary>
    internal static bool HasAnswered(int slot) => answered.Contains(slot);

    private static void TakeOnline(int slot, AsyncResult<List<saveObject>> reply)
    {
        GameData.connectionAttempt++;
        if (reply is { IsSuccess: true, Result: { } values })
        {
            GameData.serverResponseCountSuccess++;
            answered.Add(slot);
            if (values.Count == 0) return;
            online.Take(slot, values.Select(value => value with { key = BareKey(value.key, slot) }));
            ShareGallery(online, slot);
            if (GameData.onlineSaveToUse == -1) GameData.onlineSaveToUse = slot;
            return;
        }
        answered.Remove(slot);
        Log.Warn($"Online slot {slot}: {reply.Message}");
        if (reply.ErrorCode == ErrorCode.ServerFailure) GameData.serverResponseCountServerFail++;
        else GameData.serverResponseCountConnectionFail++;
    }

    private static async Task<string> DeleteOnline(int slot, bool isFbSlot)
    {
        var reply = await Answer(OnlineSaves.Delete(slot, isFbSlot));
        if (reply.IsFail)
        {
            Log.Warn($"Online slot {slot} was not deleted: {reply.Message}");
            // Only the service's own words are for the player
            var reason = reply.ErrorCode == ErrorCode.ServerFailure ? reply.Message : TextLibrary.showText("tX_serviceIsSilent");
            return TextLibrary.showText(reply.IsCanceled ? "tX_deleteFail_overtime" : "tX_deleteFail", reason);
        }
        await initializeOnlineServices();
        return TextLibrary.showText("tX_deleteSuccess");
    }

    /// <summary>A service that keeps silent counts as one that cannot be reached.</summary>
    private static Task<AsyncResult<T>> Answer<T>(Task<AsyncResult<T>> request) =>
        Wait.AtMost(request, OnlineLimit, AsyncResult<T>.Fail("time out", ErrorCode.NoInternet));

    private static string BareKey(string key, int slot) =>
        getPrefixName(slot) is { Length: > 0 } suffix && key.EndsWith(suffix, StringComparison.Ordinal) ? key[..^suffix.Length] : key;

    /// <summary>Both lists show the newer of the two games that saved themselves, if this computer wrote them.</summary>
    private static void SyncAutoSaveGame()
    {
        var time = "SaveTime" + getPrefixName(AutoSaveSlot);
        if (!local.Summaries.TryGetValue(time, out var here) || !online.Summaries.TryGetValue(time, out var there)) return;
        if (local.Summaries.GetValueOrDefault("DeviceID") != online.Summaries.GetValueOrDefault("DeviceID")) return;
        var isNewerThere = timeTool.convertSaveGameDateString(there) > timeTool.convertSaveGameDateString(here);
        var (from, to) = isNewerThere ? (online, local) : (local, online);
        foreach (var (key, value) in from.Summaries)
            if (key.EndsWith(getPrefixName(AutoSaveSlot), StringComparison.Ordinal)) to.Summaries[key] = value;
    }
}
