namespace CoreGame;

/// Rooms that were written into the database and then became nobody's. They are taken out again as soon as it answers.
internal static class AbandonedRooms
{
    private const string Key = "ABANDONED_ROOMS";

    private static string[] Ids
    {
        get => App.Preferences.Get(Key).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        set => App.Preferences.Set(Key, string.Join(' ', value));
    }

    public static void Add(string id) => Ids = [.. Ids, id];

    public static async Task TakeBack()
    {
        foreach (var id in Ids)
        {
            var removed = await MongoHelper.DeleteOne(ApartmentManager.rooms with { filter = new() { ["_id"] = id } });
            if (!removed.Success) return;
            Ids = [.. Ids.Where(other => other != id)];
        }
    }
}
