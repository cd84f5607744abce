/*
 * Lets the player write to the owner of a visited room. `Begin` decides whether the form can be
 * used or is replaced by a reason. Sending goes from `newMessageCall` through a confirmation to
 * `sendMessageExecute`, which leaves the request to `ApartmentMessageManager`. Panels and
 * background work are attached to `popup`, not to this sheet, and `TextOf` words each outcome in
 * one place.
 */
namespace CoreGame;

/// <summary>The form for a message to the owner of the room that the player is visiting.</summary>
public sealed class LetterSheet : PanelFrame
{
    private const float Width = 1000;
    private readonly apartmentMessagePopup popup;
    private readonly Apartment room;
    private readonly TextField newMessageInput;
    private readonly PushButton sendBtn;
    private readonly Label notesLeft;

    public LetterSheet(apartmentMessagePopup popup, Apartment room) : base(TextLibrary.showText("tX_message"), new(1100, 640))
    {
        (this.popup, this.room) = (popup, room);
        Add(new Label(apartmentMessageButton.Line("tX_To", room.Name), Style.Name with { MaxLines = 1 })
        {
            Size = new(Width, 56), Position = new(0, 226),
        });
        newMessageInput = Add(new TextField(Style.Text with { Size = 36, SmallestSize = 36 })
        {
            Name = "message", Wraps = true, Size = new(Width, 330), Position = new(0, 24), MaxLength = ApartmentMessage.LongestText,
            Hint = TextLibrary.showText("tX_messageFillHere"),
        });
        // Submitting from the text field takes the same path as the button, confirmation included.
        newMessageInput.Submitted += _ => newMessageCall();
        notesLeft = Add(new Label("", Style.Text with { MaxLines = 1 }) { Size = new(660, 60), Position = new(-170, -222), Color = Style.Soft });
        sendBtn = Add(new PushButton(TextLibrary.showText("tX_sendMessage"), newMessageCall)
        {
            Name = "send", Size = new(300, 88), Position = new(350, -222),
        });
    }

    /// <summary>
    /// Read anew at each use; null when the player has no room.
    /// </summary>
    private static Apartment? Own => ApartmentManager.OwnRoom;

    /// <summary>Checks whether the player may write here before he starts to type.</summary>
    public void Begin()
    {
        // A ban is checked before the owner's settings, so a banned player is told about the ban
        // even if the room takes no messages. This uses data already loaded;
        // `sendNewMessagesToRoom` checks both again when the message is sent.
        if (Own?.isHaveBan == true) Close(LetterResult.Banned);
        else if (!room.TakesWordsFrom(Own?.RoomId)) Close(LetterResult.Refused);
        else
        {
            popup.TakeFocus(newMessageInput);
            CountNotes();
        }
    }

    private void Close(LetterResult reason)
    {
        (newMessageInput.Visible, sendBtn.Visible) = (false, false);
        Add(new Label(TextOf(reason), Style.Speech.Centered) { Size = new(Width - 80, 300) });
    }

    private void CountNotes() => popup.Run(async _ =>
    {
        // The popup may have been closed during the wait, so it is checked before the label is
        // touched. Without an answer the count is null and the label stays empty.
        if (await ApartmentMessageManager.getNoteAmount() is { } left && popup.IsAlive)
            notesLeft.Text = TextLibrary.showText("tX_message_notesLeft", $"{left}");
    });

    private void newMessageCall()
    {
        // Tests the cleaned text, since that is what gets sent: a text of which nothing remains
        // counts as empty.
        if (ApartmentMessage.CleanMessage(newMessageInput.Text).Length == 0)
            ConfirmationPanel.Tell(popup, TextLibrary.showText("tX_message_entryAlert"));
        else popup.Add(new ConfirmationPanel(TextLibrary.showText("tX_sendMessageConfirm"), () => popup.Run(_ => sendMessageExecute())));
    }

    /// <summary>Sends the message. If that fails, the text stays in the form.</summary>
    private async Task sendMessageExecute()
    {
        var result = await WaitingPanel.Over(popup,
            ApartmentMessageManager.sendNewMessagesToRoom(Own?.RoomId ?? "", room.RoomId, newMessageInput.Text));
        // Every outcome gets a notice, but only `Sent` goes on to the sound and the closing.
        var notice = ConfirmationPanel.Tell(popup, TextOf(result));
        if (result != LetterResult.Sent) return;
        soundLibrary.playSound(soundEnum.success);
        // The popup closes when the player dismisses the notice, so that he can read it first.
        notice.Declined += popup.closeMenu;
    }

    /// <summary>
    /// `NoAnswer` falls to the last case, as would a result added later without a text of its own.
    /// </summary>
    private static string TextOf(LetterResult result) => result switch
    {
        LetterResult.Sent => TextLibrary.showText("tX_message_hasSentInfo"),
        LetterResult.NoNotes => TextLibrary.showText("tX_message_hasLimit", $"{GameData.APARTMENT_DAILY_MESSAGE_MAX}"),
        LetterResult.Refused => TextLibrary.showText("tX_apartment_disableMessage"),
        LetterResult.Banned => TextLibrary.showText("tX_apartmentPlayerGetBanned"),
        _ => TextLibrary.showText("tX_message_noAnswer"),
    };
}
