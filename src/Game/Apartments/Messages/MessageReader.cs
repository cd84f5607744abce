/*
 * Builds on the confirmation panel, replacing its answers with actions on one message. `neighbour`
 * holds the number of the room on the other side, which the title and the visit use. Requests to
 * the database run through `ApartmentMessageManager` and `ApartmentManager`, and their outcomes
 * appear as notices on top of the reader. `isSent` decides which side's list a deletion affects
 * and whether a report is offered.
 */
namespace CoreGame;

/// <summary>Shows one message, with buttons to visit the other room, report the message or delete it.</summary>
public sealed class MessageReader : ConfirmationPanel
{
    private static readonly Vector2 purses = new(730, 440);
    private readonly ApartmentMessage message;
    private readonly bool isSent;
    private readonly string neighbour;

    public MessageReader(ApartmentMessage message, bool isSent) : base(message.Message)
    {
        (this.message, this.isSent, neighbour) = (message, isSent, isSent ? message.DestinationRoomId : message.SenderRoomId);
        frame.Title = apartmentMessageButton.Line(isSent ? "tX_To" : "tX_From", neighbour, message.Neighbour);
        // Removes the answers that the base panel set up; without this they would stand beside the
        // three added here.
        frame.ClearAnswers();
        frame.Answer(TextLibrary.showText("tX_apartmentGotoRoom"), gotoRoomExecute, ButtonKind.Other).Name = "visit";
        if (!isSent) frame.Answer(TextLibrary.showText("tX_message_sendReport"), reportMessage, ButtonKind.Other).Name = "report";
        frame.Answer(TextLibrary.showText("tX_deleteMessage"), deleteMessageCall, ButtonKind.Leave).Name = "delete";
        // Enter only closes what was read
        Confirmed += closeConfirmationFunction;
        TakeFocus(frame.CloseButton);
    }

    /// <summary>Marks the message as read and shows the coupons that the player gets for the first reading.</summary>
    public void MarkRead() => Run(async _ =>
    {
        // False covers a message already read as well as a failed request. `updateMessageToRead`
        // has by then credited the coupons, so what follows only shows them.
        if (!await ApartmentMessageManager.updateMessageToRead(message)) return;
        soundLibrary.playSound(soundEnum.money);
        frame.Things.Add(new Amount(Icons.Get("coupon"), GameData.READING_MESSAGE_COUPON_REWARD, signed: true));
        effectGenerator.generateEffectFromCanvas(purses,
            $"+{GameData.READING_MESSAGE_COUPON_REWARD} {TextDisplayHelper.DisplayUIText(UITextDisplay.COUPONS)}");
    });

    private void gotoRoomExecute() => Run(async _ =>
    {
        // The ban is asked for first, so a banned player's visit ends before the room is loaded.
        if (await WaitingPanel.Over(this, ApartmentManager.IsBanned()))
        {
            Tell(this, TextLibrary.showText("tX_apartmentPlayerGetBanned"));
            return;
        }
        var found = await WaitingPanel.Over(this, ApartmentManager.getOtherApartment(neighbour));
        // `WhyNot` gives null when nothing stands against the visit; otherwise its text is shown
        // and the reader stays open.
        if (RoomVisit.WhyNot(found) is { } reason) Tell(this, reason);
        else RoomVisit.EnterOther(neighbour);
    });

    private void reportMessage()
    {
        // Uses the flag of the loaded room, without a request. A player without a room passes this
        // check.
        if (ApartmentManager.OwnRoom?.isHaveBan == true) Tell(this, TextLibrary.showText("tX_apartmentPlayerGetBanned"));
        else Add(new ReportPanel(message));
    }

    private void deleteMessageCall() =>
        Add(new ConfirmationPanel(TextLibrary.showText("tX_deleteMessageConfirm"), () => Run(_ => deleteMessageExecute())).NoFirst());

    /// <summary>
    /// Only the player's own side loses the message. After a failure the reader stays open, so he
    /// can try again; after success it closes once he has dismissed the notice.
    /// </summary>
    private async Task deleteMessageExecute()
    {
        var isGone = await WaitingPanel.Over(this, ApartmentMessageManager.updateMessageToDelete(message, isSent));
        if (isGone) soundLibrary.playSound(soundEnum.garbageThrow);
        var notice = Tell(this, TextLibrary.showText(isGone ? "tX_message_hasDeleteInfo" : "tX_message_noAnswer"));
        if (isGone) notice.Declined += closeConfirmationFunction;
    }
}
