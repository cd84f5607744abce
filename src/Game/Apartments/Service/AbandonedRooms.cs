namespace CoreGame;

/// <summary>Rooms in the database that have no owner any more. As soon as the database answers, rooms that were never paid for are deleted,
/// and sold ones no longer take messages.</summary>
internal static class AbandonedRooms
{
    private static readonly RememberedIds unpaid = new("ABANDONED_ROOMS"), sold = new("SOLD_ROOMS");

    public static void Add(string id) => unpaid.Add(id);
    public static void AddSold(string id) => sold.Add(id);

    public static async Task TakeBack()
    {
        foreach (var id in unpaid.All)
        {
            if (!(await MongoHelper.DeleteOne(RoomWith(id))).Success) return;
            unpaid.Remove(id);
        }
        // After loading an older saved game, the player may own a room again that he sold later. That one stays open
        foreach (var id in sold.All.Where(id => id != ApartmentManager.OwnRoom?._id))
        {
            if (!await CloseMailbox(RoomWith(id))) return;
            sold.Remove(id);
        }
    }

    private static async Task<bool> CloseMailbox(RequestPipeline room)
    {
        var found = await MongoHelper.FindOne(room);
        if (RoomDocument.Read(found.Data) is not { Settings: var settings }) return found.Success;
        settings.CAN_RECEIVE_MESSAGE = false;
        return (await MongoHelper.UpdateOne(room with { update = RequestPipeline.Set(new() { ["Settings"] = settings }) })).Success;
    }

    private static RequestPipeline RoomWith(string id) => ApartmentManager.rooms with { filter = new() { ["_id"] = id } };
}
