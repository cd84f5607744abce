using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using static CoreGame.DocumentFields;

namespace CoreGame;

/// <summary>A room as the database keeps it. A document with missing or impossible values is refused.</summary>
internal static class RoomDocument
{
    private const int MostTiles = 100, MostRules = 1000, CodeLength = 3;

    /// <summary>The values that are written when a room is saved. The number is not one of them, because it never changes, nor is a
    /// ban, because it is decided outside the game.</summary>
    public static Dictionary<string, object?> Changes(Apartment room) => new()
    {
        ["Language"] = room.Language, ["Name"] = room.Name, ["Flooring"] = room.Flooring, ["Wallpaper"] = room.Wallpaper,
        ["Furnitures"] = room.Furnitures, ["Settings"] = room.Settings,
    };

    /// <summary>Reads the room from a reply with one document, or the first of several; null when it cannot be read.</summary>
    public static Apartment? Read(JsonNode? reply)
    {
        if (reply is not JsonObject answer) return null;
        var chosen = answer["documents"] is JsonArray several ? several.FirstOrDefault() : answer["document"];
        return DocumentFields.Read(chosen, ReadRoom);
    }

    public static Apartment? Read(string? reply)
    {
        try
        {
            return string.IsNullOrWhiteSpace(reply) ? null : Read(JsonNode.Parse(reply));
        }
        catch (JsonException)
        {
            return null;
        }
    }

    public static Dictionary<string, string> ReadNames(JsonNode? reply)
    {
        var names = new Dictionary<string, string>();
        foreach (var document in (reply?["documents"] as JsonArray ?? []).OfType<JsonObject>())
            names[Text(document, "RoomId", "")] = ForeignText.Name(Text(document, "Name", ""));
        return names;
    }

    private static Apartment ReadRoom(JsonObject document)
    {
        var room = new Apartment
        {
            _id = Text(document, "_id", ""), RoomId = Room(document, "RoomId"), Name = ForeignText.Name(Text(document, "Name")),
            Language = Whole(document, "Language"), Flooring = Tiles(document, "Flooring"), Wallpaper = Tiles(document, "Wallpaper"),
            Furnitures = [.. List(document, "Furnitures").Select(ReadPiece).Where(IsFurniture).Take(GameData.APARTMENT_FURNITURE_LIMIT)],
            isHaveBan = document.ContainsKey("isHaveBan") && Yes(document, "isHaveBan"),
        };
        if (document["Settings"] is { } settings) room.Settings = ReadSettings(settings);
        if (document.ContainsKey("isHaveBan")) room.BanExpiredDate = Text(document, "BanExpiredDate", "");
        return room;
    }

    private static ApartmentItems ReadPiece(JsonNode? piece) => new()
    {
        itemId = Whole(piece, "itemId"), positionX = Place(piece, "positionX"), positionY = Place(piece, "positionY"),
        rotation = Whole(piece, "rotation"),
    };

    /// <summary>True for every piece that the player's store has a place for. So furniture of a newer version stays in the room,
    /// although it is not seen.</summary>
    private static bool IsFurniture(ApartmentItems piece) => piece.itemId is >= 0 and < GameData.APARTMENT_INVENTORY_COUNT;

    private static ApartmentSetting ReadSettings(JsonNode settings) => new()
    {
        CAN_RECEIVE_MESSAGE = Yes(settings, "CAN_RECEIVE_MESSAGE"), CAN_ENTERING_ROOM = Yes(settings, "CAN_ENTERING_ROOM"),
        LIST_FILTERED = settings["LIST_FILTERED"] is JsonArray
            ? [.. List(settings, "LIST_FILTERED").Take(MostRules).Select(ReadRule)]
            : throw Missing("LIST_FILTERED"),
    };

    private static ApartmentFilteredSetting ReadRule(JsonNode? rule) => new()
    {
        ROOMID = Text(rule, "ROOMID"), CAN_SEND_MESSAGE = Yes(rule, "CAN_SEND_MESSAGE"), CAN_ENTERING_ROOM = Yes(rule, "CAN_ENTERING_ROOM"),
    };

    private static List<List<string>> Tiles(JsonObject document, string name) =>
    [
        .. List(document, name).Take(MostTiles).Select(column => (column as JsonArray ?? throw Missing(name)).Take(MostTiles)
            .Select(code => $"{code}" is { Length: CodeLength } tile ? tile : "")
            .ToList()),
    ];

    private static IEnumerable<JsonNode?> List(JsonNode? node, string name) => node?[name] switch
    {
        null => [],
        JsonArray list => list,
        _ => throw Missing(name),
    };

    private static float Place(JsonNode? node, string name) =>
        float.Parse(Text(node, name), CultureInfo.InvariantCulture) is var place && float.IsFinite(place)
            ? place
            : throw new FormatException($"\"{name}\" is no place");
}
