using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>The residents write to players as well: some when a room is taken,
/// and each once in answer to the first words left with them.</summary>
internal static class NeighbourLetters
{
    private const string Messages = "Apartments/Messages";
    private static readonly int[] welcoming = [2, 5, 4];

    private static readonly Lazy<JsonNode> letters = new(() => JsonNode.Parse(Assets.Read("server/letters.json"))!);

    /// <summary>Writes the letters that are due. To be called after something has been written into the database.</summary>
    public static void React(string collection, JsonObject written, Documents documents, DateTime now)
    {
        if (collection == TownRooms.Rooms && Read(written) is { } home)
            foreach (var door in welcoming) Write("welcome", TownRooms.NumberOf(home.Language, door), home, documents, now);
        else if (collection == Messages && long.TryParse($"{written["DestinationRoomId"]}", out var resident)
            && Read(documents.All(TownRooms.Rooms).Find(room => $"{room["RoomId"]}" == $"{written["SenderRoomId"]}")) is { } writer)
            Write("answer", resident, writer, documents, now);
    }

    private static Apartment? Read(JsonObject? room) =>
        RoomDocument.Read(new JsonObject { ["document"] = room?.DeepClone() });

    private static void Write(string occasion, long resident, Apartment home, Documents documents, DateTime now)
    {
        if (!TownRooms.IsTaken(resident) || !home.TakesWordsFrom($"{resident}")) return;
        var (language, door) = TownRooms.PlaceOf(resident);
        var id = $"{occasion}-{door}-{home.RoomId}";
        if (documents.Get(Messages, id) != null) return;
        documents.Put(Messages, new()
        {
            ["_id"] = id, ["SenderRoomId"] = $"{resident}", ["DestinationRoomId"] = home.RoomId,
            ["Message"] = $"{letters.Value[$"{occasion} {door}"]![BuiltInTexts.LanguageTags[language]]}",
            ["isRead"] = "0", ["HistoryDeleted"] = "0", ["isDeleted"] = "0", ["CreatedDate"] = DocumentFields.DateText(now),
        });
    }
}
