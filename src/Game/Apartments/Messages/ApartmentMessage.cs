using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>A few words that somebody has left in a room. What is written here is already fit to be shown.</summary>
public sealed class ApartmentMessage
{
    public const int LongestText = 240;
    internal const string Yes = "1", No = "0";

    public string _id = "";
    public string SenderRoomId = "";
    public string DestinationRoomId = "";
    public string Message = "";
    public string isRead = No;
    /// <summary>The sender has taken it out of his list.</summary>
    public string HistoryDeleted = No;
    /// <summary>The recipient has taken it out of his.</summary>
    public string isDeleted = No;
    public string CreatedDate = "";

    /// <summary>What the room at the other end is called; empty when nobody can say. It is asked for when the message is listed.</summary>
    [JsonIgnore] public string Neighbour = "";

    public bool IsUnread => isRead == No;

    public bool SaysTheSameAs(ApartmentMessage other) =>
        (SenderRoomId, DestinationRoomId, Message) == (other.SenderRoomId, other.DestinationRoomId, other.Message);

    public static string CleanMessage(string text) => ForeignText.Letter(text, LongestText);
}

/// <summary>What the moderators get to read. They fill in the last two fields.</summary>
public sealed class ApartmentMessageReport
{
    public string _id { get; set; } = "";
    public string SenderId { get; set; } = "";
    public string OffenderId { get; set; } = "";
    public string Message { get; set; } = "";
    public string Reason { get; set; } = "";
    public string CreatedDate { get; set; } = "";
    public string AdminHandleStatus { get; set; } = "";
    public string AdminHandleDate { get; set; } = "";
}

/// <summary>A player's notes. Each pays for one message or one report.</summary>
public sealed class ApartmentNoteData
{
    public string _id { get; set; } = "";
    public DateTime LastMessageNoteGiven { get; set; }
    public int noteAmount { get; set; }
    /// <summary>The message for which the latest was given, so that none is paid for twice.</summary>
    public string PaidFor { get; set; } = "";
}
