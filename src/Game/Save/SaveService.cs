using System.Text;
using System.Text.Json;

namespace CoreGame;

/// <summary>The save service on the web. The setting "save_service" is its https address up to "/saveGame/", "serverKey" its key;
/// without the two, nothing is sent and the online slots stay closed.</summary>
public sealed class SaveService : IOnlineSaves
{
    private const float TransferLimit = 15;

    /// <summary>Seconds that the player waits for a deletion.</summary>
    internal float DeleteLimit { get; init; } = 5;

    /// <summary>The id of the player whose slots are used, for the game's support; null for the player at this computer.</summary>
    internal string? Owner { get; init; }

    /// <summary>False while the game uses its built-in replacement for the service, which would keep "online" slots on this same
    /// disk.</summary>
    public bool IsAvailable => Service.Saves.IsOutside && GameData.serverKey.Length > 0;

    public async Task<AsyncResult<List<saveObject>>> Download(int slot)
    {
        if (!IsAvailable || !SYSTEM.User.IsSignedIn) return AsyncResult<List<saveObject>>.Success([]);
        var reply = await Post("download", slot, SlotRules.IsSocial(slot), TransferLimit);
        if (reply.Result is not { Length: > 0 } body) return Unreachable<List<saveObject>>(reply);
        // Look for a list first: the title of a game may contain any text, even the service's "not found"
        if (SlotFormat.FromJson(body) is { Count: > 0 } values) return AsyncResult<List<saveObject>>.Success(values);
        return IsNotFound(body) ? AsyncResult<List<saveObject>>.Success([]) : Rejected<List<saveObject>>(body);
    }

    public async Task<AsyncResult<string>> Upload(int slot, bool isFbSlot, IReadOnlyList<saveObject> values)
    {
        var reply = await Post("upload", slot, isFbSlot, TransferLimit, ("data", Encoding.UTF8.GetString(SlotFormat.ToJson(values))));
        if (reply.Result is not { Length: > 0 } body) return Unreachable<string>(reply);
        return MessageIn(body) is { } message ? AsyncResult<string>.Success(message) : Rejected<string>(body);
    }

    public async Task<AsyncResult<string>> Delete(int slot, bool isFbSlot)
    {
        var reply = await Post("deleteOneSaveGame", slot, isFbSlot, DeleteLimit);
        // The reply to a deletion has no fixed form, so check that the service no longer finds the slot
        if (reply.IsSuccess) reply = await Post("download", slot, isFbSlot, DeleteLimit);
        if (reply.Message == Web.TimeOut) return AsyncResult<string>.Cancel(reply.Message);
        if (reply.Result is not { Length: > 0 } body) return Unreachable<string>(reply);
        return SlotFormat.FromJson(body) == null && IsNotFound(body) ? AsyncResult<string>.Success("") : Rejected<string>(body);
    }

    private Task<AsyncResult<byte[]>> Post(string operation, int slot, bool isFbSlot, float seconds, params (string, string)[] more) =>
        IsAvailable
            ? Web.Post(Service.Saves.At($"/{operation}"), seconds,
            [
                ("keyID", GameData.serverKey), ("appID", GameData.appID),
                ("userUniqueID", (Owner ?? PlayerId(isFbSlot)) + saveHelper.getPrefixName(slot)), .. more,
            ])
            : Task.FromResult(AsyncResult<byte[]>.Fail("There is no save service"));

    /// <summary>The id that owns a slot: some slots belong to the login with a social network. Developers can use another player's
    /// id.</summary>
    private static string PlayerId(bool isFbSlot)
    {
        static string Own(string id, string instead) => GameData.isTesting && instead.Length > 0 ? instead : id;
        GameData.Username = Own(SYSTEM.User.ID, GameData.userOverride);
        return isFbSlot && Own(FBHelper.myFbId, GameData.userFBOverride) is { Length: > 0 } social ? social : GameData.Username;
    }

    private static bool IsNotFound(byte[] body) => Encoding.UTF8.GetString(body).Contains("Savegame Not Found", StringComparison.Ordinal);

    private sealed record _msg_(string? message);

    private static string? MessageIn(byte[] body)
    {
        try
        {
            return JsonSerializer.Deserialize<_msg_>(body)?.message;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>The result when the service did not answer, or answered with an error status.</summary>
    private static AsyncResult<T> Unreachable<T>(AsyncResult<byte[]> reply) =>
        AsyncResult<T>.Fail(reply.IsSuccess ? "no data" : reply.Message, ErrorCode.NoInternet);

    /// <summary>The result when the service has refused the request. The message is the beginning of its reply, as a notice has little
    /// room, without the key, which an error page may quote.</summary>
    private static AsyncResult<T> Rejected<T>(byte[] body)
    {
        var text = Encoding.UTF8.GetString(body);
        foreach (var key in (string[])[GameData.serverKey, Uri.EscapeDataString(GameData.serverKey)])
            if (key.Length > 0) text = text.Replace(key, "***", StringComparison.Ordinal);
        return AsyncResult<T>.Fail(text[..Math.Min(text.Length, 80)], ErrorCode.ServerFailure);
    }
}
