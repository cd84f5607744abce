/*
 * Puts a yes/no question on screen whose wording, pictures and actions come from a
 * ModularConfirmPacket. The constructor builds the frame and two buttons without actions, and
 * processStoredData then fills them in. Until that has run with such a packet, neither answer has
 * anything to do.
 */
namespace CoreGame;

/// <summary>A question whose answers run the actions of its packet. Only the cross closes the popup by itself.</summary>
[Popup(popupName.ModularConfirmation)]
public sealed class ModularConfirmPopup : menuBase
{
    private readonly QuestionFrame frame;
    private readonly PushButton yesButton, noButton;

    public ModularConfirmPopup()
    {
        frame = AddClosable(new QuestionFrame(""));
        yesButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), null);
        noButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), null, ButtonKind.Leave);
        (yesButton.Name, noButton.Name) = ("yes", "no");
        Confirmed += yesButton.Press;
    }

    public override void processStoredData(object? storedData)
    {
        // Other data, null included, leaves the frame blank. If both flags are set,
        // IsdescOnlyParent wins and only descOnlyTx is shown.
        if (storedData is not ModularConfirmPacket question) return;
        (frame.Heading, frame.Text, frame.Note) =
            question.IsdescOnlyParent ? ("", question.descOnlyTx, "")
            : question.IsdescWithSprite ? ("", question.sureSpriteTx, question.descSpriteTx)
            : (question.titleTx, question.sureTx, question.descTx);
        if (question.iconLargeImage != null) (frame.Picture, frame.PictureSize) = (Picture.Load(question.iconLargeImage), new(760, 360));
        else if (question.iconImage != null) frame.Picture = Picture.Load(question.iconImage);
        // An empty text keeps the YES or NO label from the constructor.
        if (question.yesTx.Length > 0) yesButton.Text = question.yesTx;
        if (question.noTx.Length > 0) noButton.Text = question.noTx;
        // A missing action becomes an empty one, so the press does nothing.
        yesButton.OnClick(question.onYesAction ?? (() => { }));
        noButton.OnClick(question.onNoAction ?? (() => { }));
        closeButton!.OnClick(question.onNoAction);
    }
}
