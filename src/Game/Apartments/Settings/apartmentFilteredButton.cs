/*
 * Writes a rule's number and its two permissions into the row's text once, at construction, so a
 * changed rule shows only after the list is filled with new rows.
 */
namespace CoreGame;

/// <summary>A rule for one neighbour, in the list of rules.</summary>
public sealed class apartmentFilteredButton(ApartmentFilteredSetting rule, float width, Action opened) : ShopRow(
    width, Icons.Get("key"), $"ID : {rule.ROOMID}",
    $"{Line("tX_apartment_sendMessage", rule.CAN_SEND_MESSAGE)}   {Line("tX_apartment_entering", rule.CAN_ENTERING_ROOM)}", opened)
{
    private static string Line(string key, bool may) =>
        $"{TextLibrary.showText(key)} : {TextDisplayHelper.DisplayUIText(may ? UITextDisplay.YES : UITextDisplay.NO)}";
}
