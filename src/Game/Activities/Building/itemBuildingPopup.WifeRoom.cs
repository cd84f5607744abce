/*
 * Chooses what the wife's room popup offers. Without the family at home or without a car it closes
 * and a conversation tells why; a built room is offered one level higher, unless
 * WIFE_BUSINESS_ROOM_CHANGE asks for a new choice; otherwise the kinds are listed. The last two
 * ways meet in constructByOptionCall.
 */
namespace CoreGame;

/// <summary>The wife's room: first the kind of business is chosen, later it is enlarged.</summary>
public sealed partial class itemBuildingPopup
{
    private const int Columns = 3;

    private void constructWifeBusiness()
    {
        if (!gameBase.IsFamilyHere() || GameData.currentCarProfile == carProfileEnum.none)
        {
            closeMenu();
            _gamebase.startConversation(TextLibrary.showText(gameBase.IsWifeKidnapped() ? "tX_lockAccess" : "tX_unBuildWifeRoom"));
        }
        else if (WifeRoom.Built is { } room && !GameData.WIFE_BUSINESS_ROOM_CHANGE)
            constructByOptionCall(room with { Level = room.Level + 1 }, closeMenu);
        else showOptionMenu();
    }

    private void showOptionMenu()
    {
        var step = optionBuildButton.Cell + new Vector2(20);
        var size = step * new Vector2(Columns, 2) + new Vector2(100);
        var options = AddClosable(new PanelFrame(TextLibrary.showText("tX_buildOptionTitle"), size));
        options.Position = new(0, -20);
        foreach (var (i, kind) in Enum.GetValues<wifeBusinessRoom>().Index())
        {
            // A newly chosen business starts at level 1, also when it replaces another.
            var room = new WifeRoom(kind, 1);
            options.Add(new optionBuildButton(room, () =>
            {
                soundLibrary.playSound(soundEnum.click01);
                // The list is only hidden, so that declining the offer can bring it back instead
                // of closing the popup.
                options.Visible = false;
                constructByOptionCall(room, () => options.Visible = true);
            }) { Position = step * new Vector2(i % Columns - 1, 0.5f - i / Columns) - new Vector2(0, 8) });
        }
    }

    /// <summary>
    /// A room without a plan has nothing left to build, so the panel only says that it is done.
    /// </summary>
    private void constructByOptionCall(WifeRoom room, Action declined) =>
        Show(room.Plan is { } plan ? Offer(plan) : Telling(TextLibrary.showText("tX_constructionDone")), room.Name, declined);
}
