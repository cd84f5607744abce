using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace CoreGame;

/// The rooms in the database: making, saving, finding and selling them.
public static partial class ApartmentManager
{
    private const float LongestCount = 3.5f;
    private static readonly RequestPipeline rooms = new("Rooms", "Apartments");

    /// Why the last request failed; empty when it did not.
    public static string resultString { get; private set; } = "";

    /// The player's own, if he has one.
    public static Apartment? OwnRoom => GameData.localApartments.FirstOrDefault();

    /// The player owns the room, and has paid for it, when this succeeds; otherwise nothing has changed.
    public static async Task<NetworkResult> createNewOnlineApartment(string name)
    {
        var number = await GetNextSequenceValue();
        if (number < 0) return new();
        var room = new Apartment
        {
            _id = Guid.NewGuid().ToString(), RoomId = number.ToString(CultureInfo.InvariantCulture), Name = name, Language = GameData.language,
        };
        var written = await MongoHelper.InsertOne(rooms with { document = room });
        resultString = written.Success ? "" : written.ErrorText;
        if (!written.Success) return written;
        GameData.onlineApartmentsReferences = [.. Enumerable.Range(0, GameData.APARTMENT_FRIEND_SLOT_MAX).Select(_ => new ApartmentReference())];
        GameData.localApartments = [room];
        return written;
    }

    /// The number of the next room; -1 when it cannot be had.
    public static async Task<long> GetNextSequenceValue()
    {
        var reply = await Web.Get(MongoHelper.SEQUENCE_FUNCTION_URL, LongestCount, MongoHelper.APIKEY);
        if (reply.IsSuccess && long.TryParse(Encoding.UTF8.GetString(reply.Result!), CultureInfo.InvariantCulture, out var number)
            && number > 0) return number;
        resultString = $"Get Sequence apartment Error {reply.Message}";
        Log.Warn(resultString);
        return -1;
    }

    /// Goes on by itself. What cannot be sent now is told to the player and sent later.
    public static void saveLocalApartmentToOnline(Apartment room) => Wait.Run(() => Send(room));

    /// Without its `_id`.
    public static Task<NetworkResult<Apartment>> getOtherApartment(string roomId) =>
        Find(rooms with { filter = new() { ["RoomId"] = roomId }, projection = new() { ["_id"] = 0 } });

    /// With its `_id`, for the player's own.
    public static Task<NetworkResult<Apartment>> getApartment(string roomId) => Find(rooms with { filter = new() { ["RoomId"] = roomId } });

    /// One whose owner speaks the player's language. It may be the player's own, or none.
    public static async Task<NetworkResult<Apartment>> getRandomApartment() => Read(await MongoHelper.FindByAggregate(rooms with
    {
        pipeline = [new() { ["$match"] = new() { ["Language"] = GameData.language } }, new() { ["$sample"] = new() { ["size"] = 1 } }],
    }));

    /// One for each favourite; a free place, or a room that cannot be had, is a room without a number.
    public static async Task<List<Apartment>> getAllApartmentByReference()
    {
        List<Apartment> found = [];
        foreach (var reference in GameData.onlineApartmentsReferences.ToArray())
            found.Add((string.IsNullOrEmpty(reference.roomId) ? null : (await getOtherApartment(reference.roomId)).Data)
                ?? new() { Language = GameData.language });
        return found;
    }

    public static async Task<bool> checkRoomExist(string roomId) =>
        adTool.CheckForInternetConnection() && (await getOtherApartment(roomId)).hasData;

    /// Gives up the player's room and his favourites. Its document stays.
    public static bool deleteApartment()
    {
        if (OwnRoom == null || !adTool.CheckForInternetConnection()) return false;
        (GameData.localApartments, GameData.onlineApartmentsReferences) = ([], []);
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

    private static async Task<bool> Send(Apartment room)
    {
        if (room._id.Length == 0) return false;
        var written = await MongoHelper.UpdateOne(rooms with
        {
            filter = new() { ["_id"] = room._id }, update = RequestPipeline.Set(RoomDocument.Changes(room)),
        });
        resultString = written.Success ? "" : written.ErrorText;
        return written.Success;
    }
}
