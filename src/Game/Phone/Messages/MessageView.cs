/*
 * Lays out one message as a column of chat bubbles over a patterned background, with an optional
 * reply bar below. The constructor does all the work: it makes the list, then adds the text, the
 * terms of the quest and the last words through `Say`, which wraps each in a bubble. `Written` and
 * `Say` both measure against the list, so `chat` must be set before either is called.
 */
namespace CoreGame;

/// <summary>An opened message: its text, the things that the quest needs, the reward, and below them the buttons.</summary>
public sealed class MessageView : Widget
{
    private const float Edge = 18, BarHeight = 112, Pause = 0.09f;
    private const int MostFaces = 6;
    private static readonly TextStyle heading = Style.Name with { Color = Palette.Get("teal4"), LineHeight = 1.15f };
    private static readonly TextStyle body = Style.Text with { Weight = FontWeight.SemiBold, LineHeight = 1.25f };
    private readonly QuestMessage message;
    private readonly ScrollList chat;
    private readonly Picture paper;

    public MessageView(QuestMessage message, Vector2 size, ReplyBar? bar)
    {
        (this.message, Size, Name) = (message, size, "message");
        // With a bar, the paper starts 112 higher, and the list loses 112 in height and moves up
        // 56. Its top edge thus stays 18 below the top of the view, and its bottom edge 18 above
        // the paper's.
        var below = bar == null ? 0 : BarHeight;
        paper = Paper(new(-size.X / 2, below - size.Y / 2, size.X / 2, size.Y / 2));
        chat = Add(new ScrollList(gap: 4) { Size = size - new Vector2(Edge * 2, Edge * 2 + below), Position = new(0, below / 2) });
        if (bar != null) Add(bar).Position = new(0, (ReplyBar.Height - size.Y) / 2);

        var words = new Column(6) { Side = -1 };
        words.Add(Written(message.Title, heading));
        if (message.Text.Length > 0) words.Add(Written(WithPlaceMarked(message), body));
        Say(words, expressionOption.Normal);
        ShowTerms();
        if (message.Quest is GuidanceQuest { questType: GuidanceQuestType.CitizenLetters02 } && LetterGuide.Waiting.Any())
            Say(new Faces(TextLibrary.showText("tX_letterStillWaiting"), LetterGuide.Waiting.Take(MostFaces)));
        // A message without last words ends here, so it gets no closing bubble with a second face.
        if (message.LastWords.Length == 0) return;
        var last = new Column();
        last.Add(Written(message.LastWords, body));
        Say(last, message.Quest is Quest { status: QuestStatus.Failed } ? expressionOption.Sad : expressionOption.Happy);
    }

    private float Room => ChatBubble.RoomIn(chat.RowWidth);

    private void ShowTerms()
    {
        var needed = QuestTiles.Needed(message.Quest, isTaken: true);
        // An empty or missing `reqText` fails the pattern, and then neither the progress text nor
        // the bar appears.
        if (message.Quest is GuidanceQuest { reqText: { Length: > 0 } progress } step)
        {
            needed.Add(Written(progress, Style.Text with { Size = 30, LineHeight = 1.25f }));
            if (QuestProgress.ShareOf(step) is { } share) needed.Add(new ShareBar(share));
        }
        foreach (var row in QuestTiles.Rows(needed, QuestTiles.Reward(message.Quest))) Say(row);
    }

    /// <summary>
    /// Without an expression the bubble has no face and no tip, so it reads as a continuation of
    /// the one above.
    /// </summary>
    private void Say(Stack content, expressionOption? expression = null)
    {
        var face = expression is { } mood ? new SenderFace(message.Look, ChatBubble.Face, mood) : null;
        // The bubble is added before the delay is worked out and so counts itself: the first waits
        // 0 seconds, the third 2 * 0.09 = 0.18.
        chat.Add(new ChatBubble(chat.RowWidth, content, message.IsOwn, face)).Pop((chat.Children.Count - 1) * Pause);
    }

    /// <summary>
    /// Names and placeholders are filled in before measuring, because they change the length. The
    /// label needs its final size here, since the bubble is sized from its content.
    /// </summary>
    private Label Written(string text, TextStyle style)
    {
        text = ColorText.WithNames(TextDisplayHelper.replacePlaceholderText(text));
        return new(text, style) { Size = TextLayout.Of(text, style, new(Room, 0)).Size + new Vector2(4) };
    }

    /// <summary>
    /// Marks the place only where the text has its displayed name letter for letter; otherwise the
    /// text stays as it is.
    /// </summary>
    private static string WithPlaceMarked(QuestMessage message) =>
        message.Quest is GuidanceQuest { targetScene: not sceneName.none and var target }
        && gameBase.SceneToTx(target) is { Length: > 0 } place
            ? message.Text.Replace(place, ColorText.ToRed(place), StringComparison.Ordinal)
            : message.Text;

    /// <summary>A cloth with a light pattern of flowers, as the background.</summary>
    private static Picture Paper(Rect box) => Picture.Record(box, painter =>
    {
        const float pitch = 92;
        painter.Clip(box, 28);
        painter.Fill(box, Palette.Get("teal1").Mix(Style.Paper, 0.45f));
        var ink = Palette.Get("teal2").Fade(0.2f);
        // Rows are 46 apart and odd ones start 46 further right, so dots sit between the flowers.
        // Both loops run past the box, and the clip cuts off the surplus.
        for (var row = 0; row * pitch / 2 < box.Height + pitch; row++)
        for (var x = box.Left + row % 2 * pitch / 2; x < box.Right + pitch; x += pitch)
        {
            var middle = new Vector2(x, box.Top - row * pitch / 2);
            if (row % 2 == 1) painter.Circle(middle, 3, ink);
            else foreach (var petal in (Vector2[])[new(8, 0), new(-8, 0), new(0, 8), new(0, -8)]) painter.Circle(middle + petal, 5, ink);
        }
    });

    protected override void Paint(Painter painter) => painter.Draw(paper, Vector2.Zero);

    private sealed class ShareBar : Widget
    {
        private readonly float share;

        public ShareBar(float share) => (this.share, Size) = (share, new(400, 56));

        protected override void Paint(Painter painter) => Shapes.Bar(painter, Rect.Around(Vector2.Zero, new(Size.X, 34)), share, "leaf");
    }
}
