/*
 * Turns a message into a list row that names both rooms; isSent decides which of them gets the
 * neighbour's name, and only received messages can carry the badge.
 */
using System.Globalization;

namespace CoreGame;

/// <summary>A message in the list: how it begins, from which room to which, and whether it is new.</summary>
public sealed class apartmentMessageButton : ShopRow
{
    private const int Beginning = 25;

    public apartmentMessageButton(ApartmentMessage message, bool isSent, float width, Action opened)
        : base(width, Icons.Get("notes"), Shorten(message.Message),
            $"{Line("tX_From", message.SenderRoomId, isSent ? "" : message.Neighbour)}   "
            + Line("tX_To", message.DestinationRoomId, isSent ? message.Neighbour : ""), opened)
    {
        if (!isSent && message.IsUnread) Show(new Badge { Name = "new" });
    }

    /// <summary>
    /// Without a name only the room is shown, otherwise "name (room)".
    /// </summary>
    public static string Line(string key, string room, string name = "") =>
        $"{TextLibrary.showText(key)} : {(name.Length > 0 ? $"{name} ({room})" : room)}";

    private static string Shorten(string text)
    {
        var line = new StringInfo(ColorTags.Disarm(text.Replace('\n', ' ').Replace("\u200B", "", StringComparison.Ordinal)));
        // Counts text elements, not chars, so the cut never splits an emoji: 26 elements become 25
        // plus three dots.
        return line.LengthInTextElements <= Beginning ? line.String : line.SubstringByTextElements(0, Beginning) + "...";
    }
}
