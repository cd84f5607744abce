/*
 * Shows received and sent messages under two tabs that share one list. `showMessageList` selects
 * the tab, empties the list and fills it again from the database. A click on a row opens a
 * `MessageReader`, and the list is loaded again when that is declined.
 */
namespace CoreGame;

/// <summary>The messages of the player's room, those received and those sent.</summary>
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
        (inboxBtn, sentBtn) = (Tab("tX_inboxMessage", isSent: false), Tab("tX_messageSent", isSent: true));
    }

    public void showMessageList(bool isSent) => popup.Run(async _ =>
    {
        Open(isSent ? sentBtn : inboxBtn);
        list.Clear();
        (empty.Visible, empty.TextKey) = (false, isSent ? "tX_message_noneSent" : "tX_message_noneReceived");
        var messages = await WaitingPanel.Over(popup, ApartmentMessageManager.GetOwn(isSent));
        // Null means that the database did not answer; an empty list is a real answer and keeps
        // the text set above.
        if (messages == null) empty.TextKey = "tX_message_noAnswer";
        foreach (var message in messages ?? [])
            list.Add(new apartmentMessageButton(message, isSent, list.RowWidth, () => onMessageButtonClick(message, isSent)));
        empty.Visible = true;
    });

    private void onMessageButtonClick(ApartmentMessage message, bool isSent)
    {
        soundLibrary.playSound(soundEnum.popUp);
        var reader = popup.Add(new MessageReader(message, isSent));
        // Loading again drops a message deleted in the reader and updates its read state.
        reader.Declined += () => showMessageList(isSent);
        // Only the recipient's reading counts, so sent messages are not marked.
        if (!isSent) reader.MarkRead();
    }

    private TabButton Tab(string key, bool isSent) => Tab(TextLibrary.showText(key), () =>
    {
        soundLibrary.playSound(soundEnum.click01);
        showMessageList(isSent);
    });
}
