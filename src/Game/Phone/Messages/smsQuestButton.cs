/*
 * Draws one inbox row: a card that opens the message and, if the message can be deleted, a
 * separate bin button to its right. The constructor places everything by hand from the row's
 * centre and reads the unread state once, so a change shows only when the list is built anew.
 */
namespace CoreGame;

/// <summary>A message in the inbox: who has written, what about, and whether it is unread or over.</summary>
public sealed class smsQuestButton : Widget
{
    private const float Height = 128, Face = 104, Bin = 96, Text = 146;
    private readonly CardButton card;

    public smsQuestButton(QuestMessage message, float width, Action openDetail, Action deleteQuest)
    {
        Size = new(width, Height);
        // The card gives up 108 for the bin and shifts left by half of that. In a row 1000 wide it
        // is 892 wide with its centre at -54, so its left edge stays at -500.
        var cardWidth = width - (message.Delete == null ? 0 : Bin + 12);
        card = Add(new CardButton(new(cardWidth, Height), openDetail) { Name = message.Title, Position = new((cardWidth - width) / 2, 0) });
        var (left, isNew) = (-cardWidth / 2, UnreadQuests.IsNew(message.Quest));
        card.Add(new SenderFace(message.Look, Face) { Position = new(left + 16 + Face / 2, 2), Opacity = message.IsDone ? 0.55f : 1 });
        // The last 100 are kept free for the mark at the right end.
        var room = cardWidth - Text - 100;
        card.Add(new Label(message.Sender, Style.Name with { MaxLines = 1 })
        {
            Size = new(room, 48), Position = new(left + Text + room / 2, 26), Color = message.IsDone ? Style.Soft : null,
        });
        card.Add(new Label(ColorText.WithNames(message.Title), Style.Text with { Size = 32, SmallestSize = 22, MaxLines = 1 })
        {
            Size = new(room, 44), Position = new(left + Text + room / 2, -22),
            Color = isNew && !message.IsDone ? Palette.Get("teal4") : Style.Soft,
        });
        // Unread wins over every other state, so a finished message shows its tick only after it
        // has been opened.
        var mark = card.Add(isNew ? new Badge { Name = "new" } : Sign(message));
        mark.Position = new(cardWidth / 2 - 52, 2);
        if (message.Delete == null) return;
        Add(new PushButton("", deleteQuest, ButtonKind.Leave)
        {
            Name = $"delete {message.Title}", Icon = Icons.Get("bin"), Size = new(Bin - 8, 88), Position = new(width / 2 - Bin / 2, 0),
        });
    }

    public Button DetailButton => card;

    /// <summary>
    /// Failure is tested first, because a failed quest can also be done and would otherwise get the
    /// tick. It yields an empty widget, since the caller adds and positions the result in any case.
    /// </summary>
    private static Widget Sign(QuestMessage message) => message switch
    {
        { Quest: Quest { status: QuestStatus.Failed } or FamilyQuest { status: QuestStatus.Failed } } => new Widget(),
        { IsDone: true } => new Image(Icons.Get("tick")) { Name = "done", Size = new(48) },
        _ => new Image(Icons.Get("next")) { Size = new(44) },
    };
}
