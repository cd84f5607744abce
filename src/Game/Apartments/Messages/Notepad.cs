namespace CoreGame;

/// <summary>The result of an attempt to send something.</summary>
public enum LetterResult { Sent, NoAnswer, NoNotes, Refused, Banned }

/// <summary>The notes that a player needs for messages or reports; the database counts them. Each message that arrives costs exactly one,
/// even if the connection fails in between.</summary>
internal sealed class Notepad(string notes, string letters, int first)
{
    private readonly RequestPipeline notes = new(notes, "Apartments"), letters = new(letters, "Apartments");
    /// <summary>Ids of messages that were sent, but may not be paid for yet.</summary>
    private readonly RememberedIds open = new($"{letters}-UNPAID");

    private static string Player => SYSTEM.User.ID is { Length: > 0 } id ? id : UserSystem.Anonymous().ID;
    private RequestPipeline Own => notes with { filter = new() { ["_id"] = Player } };

    /// <summary>How many notes are left; null when the database does not answer.</summary>
    public async Task<int?> Count()
    {
        foreach (var id in open.All)
            if (!await Settle(id, await HasArrived(id))) return null;
        return (await Read())?.noteAmount;
    }

    /// <summary>Sends a message and pays for it. A message that is sent again with the same id arrives and costs only once.</summary>
    public async Task<LetterResult> Send(string id, object letter)
    {
        if (await Count() is not { } left) return LetterResult.NoAnswer;
        if (left < 1) return await HasArrived(id) == true ? LetterResult.Sent : LetterResult.NoNotes;
        open.Add(id);
        var hasArrived = (await MongoHelper.InsertOne(letters with { document = letter })).Success ? true : await HasArrived(id);
        await Settle(id, hasArrived);
        return hasArrived == true ? LetterResult.Sent : LetterResult.NoAnswer;
    }

    /// <summary>Null when the database does not answer.</summary>
    private async Task<bool?> HasArrived(string id)
    {
        var found = await MongoHelper.FindOne(letters with { filter = new() { ["_id"] = id } });
        return found.Success ? found.hasData : null;
    }

    private async Task<bool> Settle(string id, bool? hasArrived)
    {
        if (hasArrived == null || (hasArrived == true && !await Pay(id))) return false;
        open.Remove(id);
        return true;
    }

    private async Task<bool> Pay(string id)
    {
        if (await Read() is not { } own) return false;
        if (own.PaidFor == id) return true;
        var left = Math.Max(0, own.noteAmount - 1);
        var lastGiven = left == 0 ? (await timeTool.getCurrentTime()).date : own.LastMessageNoteGiven;
        return (await MongoHelper.UpdateOne(Own with
        {
            update = RequestPipeline.Set(new() { ["noteAmount"] = left, ["LastMessageNoteGiven"] = lastGiven, ["PaidFor"] = id }),
        })).Success;
    }

    /// <summary>Reads the player's notes. A player who has no record yet gets his first notes.</summary>
    private async Task<ApartmentNoteData?> Read()
    {
        var found = await MongoHelper.FindOne(Own);
        if (!found.Success) return null;
        if (found.hasData) return MessageDocument.ReadNotes(found.Data);
        var now = (await timeTool.getCurrentTime()).date;
        var given = new ApartmentNoteData { _id = Player, LastMessageNoteGiven = now, noteAmount = first };
        return (await MongoHelper.InsertOne(notes with { document = given })).Success ? given : null;
    }
}
