namespace CoreGame;

/// A question whose answers run what the asker wants. Only the cross closes it by itself.
[Popup(popupName.ModularConfirmation)]
public sealed class ModularConfirmPopup : menuBase
{
    private readonly QuestionFrame frame;
    private readonly PushButton yesButton, noButton;

    public ModularConfirmPopup()
    {
        frame = Add(new QuestionFrame(""));
        frame.CloseButton.Visible = true;
        closeButton = frame.CloseButton;
        yesButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.YES), null);
        noButton = frame.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.NO), null, ButtonKind.Leave);
        (yesButton.Name, noButton.Name) = ("yes", "no");
    }

    public override void processStoredData(object? storedData)
    {
        if (storedData is not ModularConfirmPacket question) return;
        frame.Heading = question.title;
        frame.Text = question.largePicture == null && question.icon == null ? question.description : question.sure;
        frame.Note = question.largePicture == null && question.icon == null ? "" : question.description;
        if (question.largePicture != null) (frame.Picture, frame.PictureSize) = (Picture.Load(question.largePicture), new(760, 360));
        else if (question.icon != null) frame.Picture = Picture.Load(question.icon);
        if (question.yesTx.Length > 0) yesButton.Text = question.yesTx;
        if (question.noTx.Length > 0) noButton.Text = question.noTx;
        yesButton.OnClick(question.onYesAction ?? (() => { }));
        noButton.OnClick(question.onNoAction ?? (() => { }));
        closeButton!.OnClick(question.onNoAction);
    }
}
