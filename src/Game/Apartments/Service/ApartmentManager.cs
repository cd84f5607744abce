using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>The rooms in the database: making, saving, finding and selling them.</summary>
public static partial class ApartmentManager
{
    private const float LongestCount = 3.5f;
    internal static readonly RequestPipeline rooms = new("Rooms", "Apartments");

    /// <summary>Why the last request failed; empty when it did not.</summary>
    public static string resultString { get; private set; } = "";

    /// <summary>The player's own room; null when he has none.</summary>
    public static Apartment? OwnRoom => GameData.localApartments.FirstOrDefault();

    /// <summary>Buys a room. Only when this succeeds does the player own it and pay for it. `wanted` is cancelled when he closes the popup;
    /// then no room is sold.</summary>
    public static async Task<NetworkResult> createNewOnlineApartment(string name, CancellationToken wanted = default)
    {
        var number = await GetNextSequenceValue();
        if (number < 0 || wanted.IsCancellationRequested) return new();
        var room = new Apartment
        {
            _id = Guid.NewGuid().ToString(), RoomId = number.ToString(CultureInfo.InvariantCulture),
            Name = CleanName(name), Language = GameData.language,
        };
        var written = await MongoHelper.InsertOne(rooms with { document = room });
        resultString = written.Success ? "" : written.ErrorText;
        if (written.Success && !wanted.IsCancellationRequested && OwnRoom == null && RoomPrice.Pay())
        {
            GameData.localApartments = [room];
            GameData.onlineApartmentsReferences =
                [.. Enumerable.Range(0, GameData.APARTMENT_FRIEND_SLOT_MAX).Select(_ => new ApartmentReference())];
            return written;
        }
        // Also after a failure: the database may have created the room although its answer was lost
        AbandonedRooms.Add(room._id);
        Wait.Run(AbandonedRooms.TakeBack);
        return new() { Exception = written.Exception, IsError = written.IsError };
    }

    /// <summary>Removes a "$" at the beginning, which the database would take for a command.</summary>
    public static string CleanName(string typed) => ForeignText.Name(typed).TrimStart('$', ' ');

    /// <summary>The number for a new room; -1 when the database gives none.</summary>
    public static async Task<long> GetNextSequenceValue()
    {
        var reply = await Web.Get(MongoHelper.SEQUENCE_FUNCTION_URL, LongestCount, MongoHelper.APIKEY);
        if (reply.IsSuccess && long.TryParse(Encoding.UTF8.GetString(reply.Result!), CultureInfo.InvariantCulture, out var number)
            && number > 0) return number;
        resultString = $"Get Sequence apartment Error {reply.Message}";
        Log.Warn(resultString);
        return -1;
    }

    /// <summary>Without the `_id`, for somebody else's room.</summary>
    public static Task<NetworkResult<Apartment>> getOtherApartment(string roomId) =>
        Find(rooms with { filter = new() { ["RoomId"] = roomId }, projection = new() { ["_id"] = 0 } });

    /// <summary>With its `_id`, for the player's own.</summary>
    public static Task<NetworkResult<Apartment>> getApartment(string roomId) => Find(rooms with { filter = new() { ["RoomId"] = roomId } });

    /// <summary>A random room whose owner speaks the player's language. It may be the player's own, and there may be none.</summary>
    public static async Task<NetworkResult<Apartment>> getRandomApartment() => Read(await MongoHelper.FindByAggregate(rooms with
    {
        pipeline = [new() { ["$match"] = new() { ["Language"] = GameData.language } }, new() { ["$sample"] = new() { ["size"] = 1 } }],
    }));

    /// <summary>One room for each favourite. A free place, or a room that cannot be loaded, gets a room without a number. After the first
    /// request without an answer, no more are sent.</summary>
    public static async Task<List<Apartment>> getAllApartmentByReference()
    {
        List<Apartment> found = [];
        var answers = true;
        foreach (var reference in GameData.onlineApartmentsReferences.ToArray())
        {
            Apartment? room = null;
            if (answers && !string.IsNullOrEmpty(reference.roomId))
            {
                var reply = await getOtherApartment(reference.roomId);
                (answers, room) = (reply.Success, reply.Data);
            }
            found.Add(room ?? new() { Language = GameData.language });
        }
        return found;
    }

    /// <summary>The names of rooms by their numbers. Rooms that are not found are missing.</summary>
    public static async Task<Dictionary<string, string>> getNames(IEnumerable<string> roomIds)
    {
        var found = await MongoHelper.FindAll(rooms with
        {
            filter = new() { ["RoomId"] = new Dictionary<string, string[]> { ["$in"] = [.. roomIds] } },
            projection = new() { ["RoomId"] = 1, ["Name"] = 1 },
        });
        return RoomDocument.ReadNames(found.Data);
    }

    /// <summary>Null when the database does not answer.</summary>
    public static async Task<bool?> checkRoomExist(string roomId) =>
        await getOtherApartment(roomId) is { Success: true } found ? found.hasData : null;

    /// <summary>Removes the player's room and his favourites from the game. The room stays in the database, but no longer takes
    /// messages.</summary>
    public static bool deleteApartment()
    {
        if (OwnRoom is not { } room || !adTool.CheckForInternetConnection()) return false;
        AbandonedRooms.AddSold(room._id);
        (GameData.localApartments, GameData.onlineApartmentsReferences, GameData.APARTMENT_UNSENT) = ([], [], false);
        Wait.Run(AbandonedRooms.TakeBack);
        return true;
    }

    public static Apartment? deserializeApartment(JsonNode? reply) => RoomDocument.Read(reply);
    public static Apartment? deserializeApartment(string? reply) => RoomDocument.Read(reply);

    private static async Task<NetworkResult<Apartment>> Find(RequestPipeline pipeline) => Read(await MongoHelper.FindOne(pipeline));

    private static NetworkResult<Apartment> Read(NetworkResult<JsonNode> found)
    {
        resultString = !found.Success ? found.ErrorText : found.hasData ? "" : "Error response no have data!";
        return new(RoomDocument.Read(found.Data)) { Success = found.Success, IsError = found.IsError, Exception = found.Exception };
    }
}
