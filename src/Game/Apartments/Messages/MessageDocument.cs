/*
 * Turns database replies into message and note objects. `ReadAll` takes the array `documents` and
 * gives an empty list when it is absent, while `ReadNotes` takes the single `document`. Both pass
 * a field-by-field reader to `Read`.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using static CoreGame.DocumentFields;

namespace CoreGame;

/// <summary>Reads messages and notes from the database's replies.</summary>
internal static class MessageDocument
{
    /// <summary>Reads all messages, and skips documents that are no valid message.</summary>
    public static List<ApartmentMessage> ReadAll(JsonNode? reply) =>
        [.. (reply?["documents"] as JsonArray ?? []).Select(document => Read(document, ReadMessage)).OfType<ApartmentMessage>()];

    public static ApartmentNoteData? ReadNotes(JsonNode? reply) => Read(reply?["document"], ReadNotes);

    /// <summary>
    /// The text is cleaned here as well as before sending, because a stored text may come from
    /// elsewhere. The two removal flags fall back to `No`.
    /// </summary>
    private static ApartmentMessage ReadMessage(JsonObject document) => new()
    {
        _id = Text(document, "_id", ""),
        SenderRoomId = Room(document, "SenderRoomId"), DestinationRoomId = Room(document, "DestinationRoomId"),
        Message = ApartmentMessage.CleanMessage(Text(document, "Message")), CreatedDate = Text(document, "CreatedDate"),
        isRead = Text(document, "isRead"), isDeleted = Text(document, "isDeleted", ApartmentMessage.No),
        HistoryDeleted = Text(document, "HistoryDeleted", ApartmentMessage.No),
    };

    /// <summary>
    /// The invariant culture keeps the player's language from changing how the date is read, and
    /// `RoundtripKind` keeps a time marked as UTC in UTC.
    /// </summary>
    private static ApartmentNoteData ReadNotes(JsonObject document) => new()
    {
        _id = Text(document, "_id", ""), noteAmount = Whole(document, "noteAmount"), PaidFor = Text(document, "PaidFor", ""),
        LastMessageNoteGiven =
            DateTime.Parse(Text(document, "LastMessageNoteGiven"), CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind),
    };
}
