using System.Text.Json.Nodes;

namespace CoreGame;

/// The residents write to players as well: some when a room is taken, and each once in answer to the first words left with them.
internal static class NeighbourLetters
{
    private const string Messages = "Apartments/Messages";
    private static readonly int[] welcoming = [2, 5, 4];

    private static readonly Lazy<JsonNode> letters = new(() => JsonNode.Parse(Assets.Read("server/letters.json"))!);

    /// After something has been written into the database.
    public static void React(string collection, JsonObject written, Documents documents, DateTime now)
    {
        if (collection == TownRooms.Rooms && ApartmentManager.deserializeApartment(new JsonObject { ["document"] = written.DeepClone() }) is { } room)
            foreach (var door in welcoming) Write("welcome", TownRooms.NumberOf(room.Language, door - 1), door, room.RoomId, room.Language, documents, now);
        else if (collection == Messages) Answer($"{written["DestinationRoomId"]}", $"{written["SenderRoomId"]}", documents, now);
    }

    private static void Answer(string resident, string player, Documents documents, DateTime now)
    {
        if (!long.TryParse(resident, out var number) || !TownRooms.IsTaken(number)) return;
        var home = documents.All(TownRooms.Rooms).Find(room => $"{room["RoomId"]}" == player);
        if (ApartmentManager.deserializeApartment(new JsonObject { ["document"] = home })?.TakesWordsFrom(resident) != true) return;
        var (language, door) = TownRooms.PlaceOf(number);
        Write("answer", resident, door, player, language, documents, now);
    }

    private static void Write(string occasion, string from, int door, string to, int language, Documents documents, DateTime now)
    {
        var id = $"{occasion}-{door}-{to}";
        if (documents.Get(Messages, id) != null) return;
        documents.Put(Messages, new()
        {
            ["_id"] = id, ["SenderRoomId"] = from, ["DestinationRoomId"] = to,
            ["Message"] = $"{letters.Value[$"{occasion} {door}"]![BuiltInTexts.LanguageTags[language]]}",
            ["isRead"] = "0", ["HistoryDeleted"] = "0", ["isDeleted"] = "0", ["CreatedDate"] = ApartmentMessage.DateText(now),
        });
    }
}
