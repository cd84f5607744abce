/*
 * Builds a form for reporting one message. The constructor fills a single report object from the
 * message, and each click on a reason card overwrites its reason. The yes button opens a second
 * confirmation, and agreeing there sends the report through ApartmentMessageManager. The
 * LetterResult that comes back selects the notice; only after a success does declining that notice
 * close the form as well, so a failed report can be sent again.
 */
namespace CoreGame;

/// <summary>Tells the moderators what is wrong with a message.</summary>
public sealed class ReportPanel : ConfirmationPanel
{
    private const int PerColumn = 3;
    private const float Width = 856;
    private readonly ApartmentMessageReport report = new();
    private readonly List<CardButton> reasons = [];

    public ReportPanel(ApartmentMessage message)
    {
        report.SenderId = ApartmentManager.OwnRoom?.RoomId ?? "";
        (report.OffenderId, report.Message) = (message.SenderRoomId, message.Message);
        frame.Title = TextLibrary.showText("tX_message_sendReport");
        var page = frame.Things.Add(new Column(18));
        page.Add(Written(apartmentMessageButton.Line("tX_message_offender", message.SenderRoomId, message.Neighbour), Style.Name));
        page.Add(Written(message.Message, Style.Text));
        page.Add(Written(TextLibrary.showText("tX_message_reason_caption"), Style.Name));
        var columns = page.Add(new Row(16) { Side = 1 });
        // Seven reasons, for example, give columns of 3, 3 and 1 cards.
        foreach (var part in GameData.ReportReasonTypeNames.Values.Select(TextLibrary.showText).Chunk(PerColumn))
        {
            var cards = columns.Add(new Column(10));
            foreach (var reason in part) cards.Add(Offer(reason));
        }
        // Must follow the loop that fills the list, and needs at least one reason. It gives the
        // report a reason even if the player clicks no card.
        Choose(reasons[0]);
        yesButton.Text = TextLibrary.showText("tX_message_sendReport");
        yesButton.OnClick(sendReportMessageConfirm);
        noButton.Visible = false;
    }

    /// <summary>
    /// Measures the wrapped text at the fixed width, so that a long message gets a taller label.
    /// </summary>
    private static Label Written(string text, TextStyle style) =>
        new(text, style) { Size = new(Width, TextLayout.Of(text, style, new(Width, 0)).Size.Y + 4) };

    private CardButton Offer(string reason)
    {
        var card = new CardButton(new(420, 76)) { Name = reason };
        card.Add(new Label(reason, Style.Text.Centered with { MaxLines = 1 }) { Size = new(380, 50), Position = new(0, 2) });
        card.OnClick(() =>
        {
            soundLibrary.playSound(soundEnum.click01);
            Choose(card);
        });
        reasons.Add(card);
        return card;
    }

    private void Choose(CardButton chosen)
    {
        foreach (var card in reasons) card.Chosen = card == chosen;
        report.Reason = chosen.Name;
    }

    private void sendReportMessageConfirm() =>
        Add(new ConfirmationPanel(TextLibrary.showText("tX_message_SendReportConfirm"), () => Run(_ => sendReportMessageExecute())));

    private async Task sendReportMessageExecute()
    {
        var result = await WaitingPanel.Over(this, ApartmentMessageManager.sendReportToAdmin(report));
        // Refused and Banned also end in the text for no answer.
        var notice = Tell(this, TextLibrary.showText(result switch
        {
            LetterResult.Sent => "tX_message_SendReportSuccess",
            LetterResult.NoNotes => "tX_message_reportLimit",
            _ => "tX_message_noAnswer",
        }));
        if (result == LetterResult.Sent) notice.Declined += closeConfirmationFunction;
    }
}
