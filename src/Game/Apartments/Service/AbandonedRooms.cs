namespace CoreGame;

/// <summary>Rooms that were written into the database and then became nobody's. They are taken out again as soon as it answers.</summary>
internal static class AbandonedRooms
{
    private static readonly RememberedIds ids = new("ABANDONED_ROOMS");

    public static void Add(string id) => ids.Add(id);

    public static async Task TakeBack()
    {
        foreach (var id in ids.All)
        {
            var removed = await MongoHelper.DeleteOne(ApartmentManager.rooms with { filter = new() { ["_id"] = id } });
            if (!removed.Success) return;
            ids.Remove(id);
        }
    }
}
