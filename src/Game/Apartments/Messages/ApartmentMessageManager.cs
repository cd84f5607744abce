using System.Text.Json.Nodes;

namespace CoreGame;

/// <summary>The words that players leave in each other's rooms: sending, reading, removing and reporting them.</summary>
public static class ApartmentMessageManager
{
    private const int FirstNotes = 5, FirstReportNotes = 30;
    private static readonly RequestPipeline messages = new("Messages", "Apartments");
    private static readonly Notepad notes = new("Notes", "Messages", FirstNotes);
    private static readonly Notepad reportNotes = new("Notes-report", "Messages-report", FirstReportNotes);
    /// <summary>Opened on this computer. The reward is due until the player's game knows of it: the answer may have got lost,
    /// or the coupons with a game that was not saved.</summary>
    private static readonly RememberedIds opened = new("MESSAGES-UNREWARDED");
    /// <summary>Nobody knows whether it has arrived. The same words again are the same message.</summary>
    private static ApartmentMessage? unanswered;

    /// <summary>Gives the player his first notes, if he has none. Goes on by itself.</summary>
    public static void createMessagingProfile() => Wait.Run(async () =>
    {
        await getNoteAmount();
        await getNoteReportAmount();
    });

    /// <summary>Nothing while the database is silent.</summary>
    public static Task<int?> getNoteAmount() => notes.Count();
    public static Task<int?> getNoteReportAmount() => reportNotes.Count();

    /// <summary>What the owner of the room allows is asked anew, since he may have changed it a moment ago.</summary>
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

    /// <summary>What the room has received or, on the sender's side, sent. Nothing when the database does not answer.</summary>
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

    /// <summary>The same list, with the names that the neighbours have given to their rooms.</summary>
    public static async Task<List<ApartmentMessage>?> getMessagesWithNames(string roomId, bool isSender)
    {
        var list = await getMessagesForRoom(roomId, isSender);
        if (list is not { Count: > 0 }) return list;
        var names = await ApartmentManager.getNames(list.Select(NumberOf).Distinct());
        foreach (var message in list) message.Neighbour = names.GetValueOrDefault(NumberOf(message), "");
        return list;

        string NumberOf(ApartmentMessage message) => isSender ? message.DestinationRoomId : message.SenderRoomId;
    }

    /// <summary>The letters of the player's own room. Its number is checked first, since under a wrong one he would read somebody else's
    /// letters.</summary>
    public static async Task<List<ApartmentMessage>?> GetOwn(bool isSender) =>
        ApartmentManager.OwnRoom is { } own && await ApartmentManager.Settle(own) ? await getMessagesWithNames(own.RoomId, isSender) : null;

    public static async Task<bool> checkHaveNewMessage() => ApartmentManager.OwnRoom is { } own && await ApartmentManager.Settle(own)
        && (await getMessagesForRoom(own.RoomId, isSender: false))?.Exists(message => message.IsUnread) == true;

    /// <summary>The first reading brings coupons, as soon as the database knows of it. True when it did.</summary>
    public static async Task<bool> updateMessageToRead(ApartmentMessage message)
    {
        if (!message.IsUnread) return false;
        var wasDue = IsDue(message);
        opened.Add(message._id);
        var marked = await Mark(message, nameof(ApartmentMessage.isRead));
        // Somebody who opens it twice in a hurry is rewarded by the first answer
        if (!marked.Success || !IsDue(message)) return false;
        message.isRead = ApartmentMessage.Yes;
        GameData.APARTMENT_LETTERS_PAID.Add(message._id);
        if (!wasDue && $"{marked.Data?["matchedCount"]}" == "0") return false;
        GameData.coupon += GameData.READING_MESSAGE_COUPON_REWARD;
        return true;
    }

    /// <summary>From one side's list; the other side keeps it. False when it is still there.</summary>
    public static async Task<bool> updateMessageToDelete(ApartmentMessage message, bool isSender) =>
        (await Mark(message, isSender ? nameof(ApartmentMessage.HistoryDeleted) : nameof(ApartmentMessage.isDeleted))).Success;

    /// <summary>A report that is sent again after a failure keeps its id, and so arrives once.</summary>
    public static async Task<LetterResult> sendReportToAdmin(ApartmentMessageReport report)
    {
        if (report._id.Length == 0) report._id = Guid.NewGuid().ToString();
        report.CreatedDate = DocumentFields.DateText((await timeTool.getCurrentTime()).date);
        return await reportNotes.Send(report._id, report);
    }

    private static bool IsDue(ApartmentMessage message) =>
        opened.Contains(message._id) && !GameData.APARTMENT_LETTERS_PAID.Contains(message._id);

    /// <summary>Only a flag that is not set yet.</summary>
    private static Task<NetworkResult<JsonNode>> Mark(ApartmentMessage message, string flag) => MongoHelper.UpdateOne(messages with
    {
        filter = new() { ["_id"] = message._id, [flag] = ApartmentMessage.No },
        update = RequestPipeline.Set(new() { [flag] = ApartmentMessage.Yes }),
    });
}
