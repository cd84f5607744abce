/*
 * Offers saving, going on without it, or the cross, which also goes on. The stored data is either
 * a SaveConfirmPacket, with its own texts and next action, or a bare Action. Saving hands the same
 * data to the savegame popup, which uses it to reopen this question when the player leaves without
 * saving.
 */
namespace CoreGame;

/// <summary>Offers to save before a part of the story that cannot be undone. After saving the player is back where he stood.</summary>
[Popup(popupName.SaveConfirm)]
public sealed class SaveConfirmMinigamePopup : menuBase
{
    private readonly QuestionFrame frame;
    private readonly PushButton savecontinueBtn, continueBtn;

    public SaveConfirmMinigamePopup()
    {
        frame = Add(new QuestionFrame(TextLibrary.showText("tX_SaveConfirmInfo2")) { Note = TextLibrary.showText("tX_SaveConfirmInfo1") });
        frame.CloseButton.Visible = true;
        savecontinueBtn = frame.Answer(TextLibrary.showText("tX_SaveConfirmSaveAndContinue"), SaveFirst);
        continueBtn = frame.Answer(TextLibrary.showText("tX_Continue"), GoOn, ButtonKind.Other);
        (savecontinueBtn.Name, continueBtn.Name) = ("save", "continue");
        closeButton = frame.CloseButton;
        Confirmed += savecontinueBtn.Press;
    }

    public override void processStoredData(object? storedData)
    {
        base.processStoredData(storedData);
        if (storedData is not SaveConfirmPacket texts) return;
        // An empty or null text keeps the one from the constructor, so a packet may replace just
        // some of them. Here info1 is the note and info2 the question.
        if (!string.IsNullOrEmpty(texts.info1Text)) frame.Note = texts.info1Text;
        if (!string.IsNullOrEmpty(texts.info2Text)) frame.Text = texts.info2Text;
        if (!string.IsNullOrEmpty(texts.savecontinueText)) savecontinueBtn.Text = texts.savecontinueText;
        if (!string.IsNullOrEmpty(texts.continueText)) continueBtn.Text = texts.continueText;
    }

    public override void Start()
    {
        base.Start();
        // The cross does not cancel the story: it runs the next action just as continue does.
        closeButton!.OnClick(GoOn);
    }

    /// <summary>Goes on with the story without saving.</summary>
    private void GoOn()
    {
        // Closes first, so that the close cannot hit a popup that the next action opens.
        closeMenu();
        // A packet supplies btnNoAction; otherwise the data itself is the action. With neither,
        // the popup just closes.
        var next = storedData is SaveConfirmPacket texts ? texts.btnNoAction : storedData as Action;
        next?.Invoke();
    }

    private void SaveFirst()
    {
        // Notes the place to return to before the savegame popup opens; without a string in the
        // packet an empty one is passed.
        _gamebase.ComeBackHere((storedData as SaveConfirmPacket)?.passedData as string ?? "");
        _popupmanager.InstantiatePopup(popupName.savegame, storedData);
    }
}
