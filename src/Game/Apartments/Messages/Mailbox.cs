namespace CoreGame;

/// The messages of the player's room, those received and those sent.
public sealed class Mailbox : PanelFrame
{
    private readonly Window popup;
    private readonly TabButton inboxBtn, sentBtn;
    private readonly ScrollList list;
    private readonly EmptyNote empty;

    public Mailbox(Window popup) : base(TextLibrary.showText("tX_listOfMessage"), new(1190, 820))
    {
        this.popup = popup;
        list = Add(new ScrollList { Name = "messages", Size = new(1090, 700), Position = new(0, -16) });
        empty = Add(new EmptyNote(list));
        (inboxBtn, sentBtn) = (Tab("tX_inboxMessage", isSent: false, 460), Tab("tX_messageSent", isSent: true, 210));
    }

    public void showMessageList(bool isSent) => popup.Run(async _ =>
    {
        (inboxBtn.Open, sentBtn.Open) = (!isSent, isSent);
        list.Clear();
        (empty.Visible, empty.TextKey) = (false, isSent ? "tX_message_noneSent" : "tX_message_noneReceived");
        var room = ApartmentManager.OwnRoom?.RoomId ?? "";
        var messages = await WaitingPanel.Over(popup, ApartmentMessageManager.getMessagesWithNames(room, isSent));
        if (messages == null) empty.TextKey = "tX_message_noAnswer";
        foreach (var message in messages ?? [])
            list.Add(new apartmentMessageButton(message, isSent, list.RowWidth, () => onMessageButtonClick(message, isSent)));
        empty.Visible = true;
    });

    private void onMessageButtonClick(ApartmentMessage message, bool isSent)
    {
        soundLibrary.playSound(soundEnum.popUp);
        var reader = popup.Add(new MessageReader(message, isSent));
        reader.Declined += () => showMessageList(isSent);
        if (!isSent) reader.MarkRead();
    }

    private TabButton Tab(string key, bool isSent, float fromRight) =>
        Add(new TabButton(TextLibrary.showText(key), () =>
        {
            soundLibrary.playSound(soundEnum.click01);
            showMessageList(isSent);
        }, 230) { Position = new(Size.X / 2 - fromRight, Size.Y / 2 + 26) });
}
