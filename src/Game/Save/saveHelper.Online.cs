namespace CoreGame;

public static partial class saveHelper
{
    private const float OnlineLimit = 20, SecondLook = 5;
    private static readonly HashSet<int> answered = [];

    /// <summary>The service that keeps the online slots.</summary>
    public static IOnlineSaves OnlineSaves { get; set; } = new SaveService();

    /// <summary>Raised when every online slot has answered or failed, also when there is no save service.</summary>
    public static event Action? onCloudComplete;

    /// <summary>Asks for all online slots at once. The old values stay until all requests have ended, so two calls at a time do not disturb
    /// each other.</summary>
    public static async Task initializeOnlineServices()
    {
        (GameData.connectingToServers, GameData.connectionAttempt) = (true, 0);
        var slots = Enumerable.Range(0, GameData.onlineSlotToCheck);
        var replies = await Task.WhenAll(slots.Select(slot => Answer(OnlineSaves.Download(slot))));

        (GameData.connectionAttempt, GameData.serverResponseCountSuccess) = (0, 0);
        (GameData.serverResponseCountConnectionFail, GameData.serverResponseCountServerFail) = (0, 0);
        // If a request failed, the old values stay, so a game that the player has just chosen can still be loaded
        if (Array.TrueForAll(replies, reply => reply.IsSuccess)) online.Clear();
        var games = replies.Select((reply, slot) => TakeOnline(slot, reply)).ToArray();
        foreach (var (slot, values) in games.Index()) Count(slot, values, replies[slot].ErrorCode);
        await SyncAutoSaveGame(games[AutoSaveSlot]);
        GameData.connectingToServers = false;
        onCloudComplete?.Invoke();
    }

    /// <summary>True when the service has answered the last request for this slot; otherwise its content is unknown.</summary>
    internal static bool HasAnswered(int slot) => answered.Contains(slot);

    /// <summary>Asks for one slot again. Null when the service does not answer.</summary>
    internal static async Task<List<saveObject>?> AskOnline(int slot) => TakeOnline(slot, await Answer(OnlineSaves.Download(slot)));

    private static Task<List<saveObject>?> LookOnline(int slot) =>
        SlotRules.WhyLocked(slot, isLocal: false) == null ? AskOnline(slot) : Task.FromResult<List<saveObject>?>(null);

    private static List<saveObject>? TakeOnline(int slot, AsyncResult<List<saveObject>> reply)
    {
        if (reply is not { IsSuccess: true, Result: { } sent })
        {
            answered.Remove(slot);
            Log.Warn($"Online slot {slot}: {reply.Message}");
            return null;
        }
        answered.Add(slot);
        var values = sent.ConvertAll(value => value with { key = BareKey(value.key, slot) });
        online.Take(slot, values);
        if (values.Count > 0) ShareGallery(online, slot);
        return values;
    }

    private static void Count(int slot, List<saveObject>? values, ErrorCode failure)
    {
        GameData.connectionAttempt++;
        if (values != null) GameData.serverResponseCountSuccess++;
        else if (failure == ErrorCode.ServerFailure) GameData.serverResponseCountServerFail++;
        else GameData.serverResponseCountConnectionFail++;
        if (values is { Count: > 0 } && GameData.onlineSaveToUse == -1) GameData.onlineSaveToUse = slot;
    }

    private static async Task<string> DeleteOnline(int slot, bool isFbSlot)
    {
        var reply = await Answer(OnlineSaves.Delete(slot, isFbSlot));
        // The game may be deleted even if no answer came, so look at the slot once more
        if (reply.IsFail && await Wait.AtMost(AskOnline(slot), SecondLook, null) is not [])
        {
            Log.Warn($"Online slot {slot} was not deleted: {reply.Message}");
            // Show the player only messages of the service itself, not technical ones
            var reason = reply.ErrorCode == ErrorCode.ServerFailure ? reply.Message : TextLibrary.showText("tX_serviceIsSilent");
            return TextLibrary.showText(reply.IsCanceled ? "tX_deleteFail_overtime" : "tX_deleteFail", reason);
        }
        await initializeOnlineServices();
        return TextLibrary.showText("tX_deleteSuccess");
    }

    /// <summary>Waits for a request, but not for ever: a service that does not answer counts as one that cannot be reached.</summary>
    private static Task<AsyncResult<T>> Answer<T>(Task<AsyncResult<T>> request) =>
        Wait.AtMost(request, OnlineLimit, AsyncResult<T>.Fail("time out", ErrorCode.NoInternet));

    private static string BareKey(string key, int slot) =>
        getPrefixName(slot) is { Length: > 0 } suffix && key.EndsWith(suffix, StringComparison.Ordinal) ? key[..^suffix.Length] : key;

    /// <summary>Replaces the older of the two automatic saves, local and online, by the newer one, if this computer wrote both. They differ
    /// after a failed upload or on a full disk. The player may have written the online one on another computer, so the local game is first
    /// put into another slot. If that fails, both stay as they are.</summary>
    private static async Task SyncAutoSaveGame(List<saveObject>? there)
    {
        if (there is not { Count: > 0 } || LookHere(AutoSaveSlot) is not { Count: > 0 } here) return;
        var (mine, other) = (LifeMark.Of(here), LifeMark.Of(there));
        if (mine == other || mine.Player != other.Player) return;
        if (mine.Follows(other))
        {
            if (await SaveOnline(AutoSaveSlot, false, here) == null) online.Take(AutoSaveSlot, here);
        }
        else if (other.Follows(mine) && await PutAside(here, isLocal: true) == null && SaveHere(AutoSaveSlot, there) == null)
            local.Take(AutoSaveSlot, there);
    }
}
