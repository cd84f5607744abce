using System.Text.Json.Serialization;

namespace CoreGame;

/// <summary>A message that a player has left in another room. Its text is already cleaned and can be shown.</summary>
public sealed class ApartmentMessage
{
    public const int LongestText = 240;
    internal const string Yes = "1", No = "0";

    public string _id = "";
    public string SenderRoomId = "";
    public string DestinationRoomId = "";
    public string Message = "";
    public string isRead = No;
    /// <summary>`Yes` when the sender has removed the message from his list.</summary>
    public string HistoryDeleted = No;
    /// <summary>`Yes` when the recipient has removed the message from his list.</summary>
    public string isDeleted = No;
    public string CreatedDate = "";

    /// <summary>The name of the other room; empty when it is unknown. Filled in when the message is listed.</summary>
    [JsonIgnore] public string Neighbour = "";

    public bool IsUnread => isRead == No;

    public bool SaysTheSameAs(ApartmentMessage other) =>
        (SenderRoomId, DestinationRoomId, Message) == (other.SenderRoomId, other.DestinationRoomId, other.Message);

    public static string CleanMessage(string text) => ForeignText.Letter(text, LongestText);
}

/// <summary>A report of a message to the moderators, who fill in the last two fields.</summary>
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
    /// <summary>The id of the last message that was paid for, so that the player does not pay for it twice.</summary>
    public string PaidFor { get; set; } = "";
}
