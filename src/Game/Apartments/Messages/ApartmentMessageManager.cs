using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>Sends, reads, removes and reports the messages that players leave in each other's rooms.</summary>
public static class ApartmentMessageManager
{
    private const int FirstNotes = 5, FirstReportNotes = 30;
    private static readonly RequestPipeline messages = new("Messages", "Apartments");
    private static readonly Notepad notes = new("Notes", "Messages", FirstNotes);
    private static readonly Notepad reportNotes = new("Notes-report", "Messages-report", FirstReportNotes);
    /// <summary>Messages opened on this computer. The reward is due until the player's saved game contains it, because the database's
    /// answer may be lost, or the player may not save the game.</summary>
    private static readonly RememberedIds opened = new("MESSAGES-UNREWARDED");
    /// <summary>The last message if it got no answer, otherwise null. If the player sends the same text again, it counts as the same
    /// message.</summary>
    private static ApartmentMessage? unanswered;

    /// <summary>Gives the player his first notes, if he has none. Runs in the background.</summary>
    public static void createMessagingProfile() => Wait.Run(async () =>
    {
        await getNoteAmount();
        await getNoteReportAmount();
    });

    /// <summary>Null when the database does not answer.</summary>
    public static Task<int?> getNoteAmount() => notes.Count();
    public static Task<int?> getNoteReportAmount() => reportNotes.Count();

    /// <summary>Sends a message to another room. Loads that room's settings first, because its owner may have changed just now who may
    /// write to him.</summary>
    public static async Task<LetterResult> sendNewMessagesToRoom(string senderRoomId, string destinationRoomId, string text)
    {
        if (await ApartmentManager.IsBanned()) return LetterResult.Banned;
        var found = await ApartmentManager.getOtherApartment(destinationRoomId);
        if (!found.Success) return LetterResult.NoAnswer;
        if (senderRoomId == destinationRoomId || found.Data?.TakesWordsFrom(senderRoomId) != true) return LetterResult.Refused;
        var message = new ApartmentMessage
        {
            _id = Guid.NewGuid().ToString(), SenderRoomId = senderRoomId, DestinationRoomId = destinationRoomId,
            Message = ApartmentMessage.CleanMessage(text), CreatedDate = DocumentFields.DateText((await timeTool.getCurrentTime()).date),
        };
        if (unanswered?.SaysTheSameAs(message) == true) message = unanswered;
        var result = await notes.Send(message._id, message);
        unanswered = result == LetterResult.NoAnswer ? message : null;
        return result;
    }

    /// <summary>The messages that the room has received or, with `isSender`, sent. Null when the database does not answer.</summary>
    public static async Task<List<ApartmentMessage>?> getMessagesForRoom(string roomId, bool isSender)
    {
        var found = await MongoHelper.FindAll(messages with
        {
            filter = isSender
                ? new() { ["HistoryDeleted"] = ApartmentMessage.No, ["SenderRoomId"] = roomId }
                : new() { ["isDeleted"] = ApartmentMessage.No, ["DestinationRoomId"] = roomId },
        });
        if (!found.Success) return null;
        var list = MessageDocument.ReadAll(found.Data);
        foreach (var message in list.Where(message => !isSender && IsDue(message))) message.isRead = ApartmentMessage.No;
        return list;
    }

    /// <summary>Like `getMessagesForRoom`, with the names of the other rooms.</summary>
    public static async Task<List<ApartmentMessage>?> getMessagesWithNames(string roomId, bool isSender)
    {
        var list = await getMessagesForRoom(roomId, isSender);
        if (list is not { Count: > 0 }) return list;
        var names = await ApartmentManager.getNames(list.Select(NumberOf).Distinct());
        foreach (var message in list) message.Neighbour = names.GetValueOrDefault(NumberOf(message), "");
        return list;

        string NumberOf(ApartmentMessage message) => isSender ? message.DestinationRoomId : message.SenderRoomId;
    }

    /// <summary>The messages of the player's own room. Checks the room's number first: with a wrong one he would read another player's
    /// messages.</summary>
    public static async Task<List<ApartmentMessage>?> GetOwn(bool isSender) =>
        ApartmentManager.OwnRoom is { } own && await ApartmentManager.Settle(own) ? await getMessagesWithNames(own.RoomId, isSender) : null;

    public static async Task<bool> checkHaveNewMessage() => ApartmentManager.OwnRoom is { } own && await ApartmentManager.Settle(own)
        && (await getMessagesForRoom(own.RoomId, isSender: false))?.Exists(message => message.IsUnread) == true;

    /// <summary>Marks a message as read. The first time, the player gets coupons; returns true when he got them.</summary>
    public static async Task<bool> updateMessageToRead(ApartmentMessage message)
    {
        if (!message.IsUnread) return false;
        var wasDue = IsDue(message);
        opened.Add(message._id);
        var marked = await Mark(message, nameof(ApartmentMessage.isRead));
        // If the player opens the message twice quickly, only the first answer gives the reward
        if (!marked.Success || !IsDue(message)) return false;
        message.isRead = ApartmentMessage.Yes;
        GameData.APARTMENT_LETTERS_PAID.Add(message._id);
        if (!wasDue && $"{marked.Data?["matchedCount"]}" == "0") return false;
        GameData.coupon += GameData.READING_MESSAGE_COUPON_REWARD;
        return true;
    }

    /// <summary>Removes a message from one side's list; it stays in the other one's. False when that failed.</summary>
    public static async Task<bool> updateMessageToDelete(ApartmentMessage message, bool isSender) =>
        (await Mark(message, isSender ? nameof(ApartmentMessage.HistoryDeleted) : nameof(ApartmentMessage.isDeleted))).Success;

    /// <summary>Sends a report. It keeps its id when it is sent again after a failure, so that the moderators get it only once.</summary>
    public static async Task<LetterResult> sendReportToAdmin(ApartmentMessageReport report)
    {
        if (report._id.Length == 0) report._id = Guid.NewGuid().ToString();
        report.CreatedDate = DocumentFields.DateText((await timeTool.getCurrentTime()).date);
        return await reportNotes.Send(report._id, report);
    }

    private static bool IsDue(ApartmentMessage message) =>
        opened.Contains(message._id) && !GameData.APARTMENT_LETTERS_PAID.Contains(message._id);

    /// <summary>Sets a flag of a message, if it is not set yet.</summary>
    private static Task<NetworkResult<JsonNode>> Mark(ApartmentMessage message, string flag) => MongoHelper.UpdateOne(messages with
    {
        filter = new() { ["_id"] = message._id, [flag] = ApartmentMessage.No },
        update = RequestPipeline.Set(new() { [flag] = ApartmentMessage.Yes }),
    });
}
