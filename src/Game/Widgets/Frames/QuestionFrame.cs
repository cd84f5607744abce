/*
 * Stacks an optional picture, things, heading, text, note and answers in one column. The setters
 * and `Answer` only change these parts. `Update` then hides the empty ones, measures the texts,
 * arranges the column and fits the panel around it, before the base class places ribbon, cross and
 * tabs by the new size. Callers thus need no layout call of their own.
 */
namespace CoreGame;

/// <summary>A message or a question with its answers below. The panel grows with what it says.</summary>
public class QuestionFrame : PanelFrame
{
    private const float Width = 980, TextWidth = 840, TallestText = 560;
    private readonly Column content;
    private readonly Row things, answers;
    private readonly Image picture;
    private readonly Label heading, text, note;

    public QuestionFrame(string text, string title = "") : base(title, new(Width, 400))
    {
        content = Add(new Column(20));
        picture = content.Add(new Image(null) { Size = new(150), Name = "picture" });
        things = content.Add(new Row(16) { Name = "things" });
        heading = content.Add(new Label("", Style.Name.Centered) { Name = "heading" });
        this.text = content.Add(new Label(text, Style.Speech.Centered) { Name = "text" });
        note = content.Add(new Label("", (Style.Note with { Size = 30 }).Centered) { Name = "note" });
        content.Add(new Widget { Size = new(0, 4) });
        answers = content.Add(new Row(28));
    }

    public string Text { get => text.Text; set => text.Text = value; }
    public string Heading { get => heading.Text; set => heading.Text = value; }
    public string Note { get => note.Text; set => note.Text = value; }
    public Picture? Picture { get => picture.Picture; set => picture.Picture = value; }
    /// <summary>The things that are asked for or given, side by side.</summary>
    public Row Things => things;
    public Widget PicturePlace => picture;
    public Vector2 PictureSize { get => picture.Size; set => picture.Size = value; }

    public IReadOnlyList<Widget> Answers => answers.Children;

    public PushButton Answer(string text, Action? pressed, ButtonKind kind = ButtonKind.Main) =>
        answers.Add(new PushButton(text, pressed, kind) { Size = new(280, 88) });

    /// <summary>Adds an answer that needs more than a word.</summary>
    public CardButton Answer(CardButton card) => answers.Add(card);

    /// <summary>Lifts the frame a little as it appears over a popup that is open already.</summary>
    public void Rise() => App.Tweens.Run(this, -36, 0, 0.18f, height => Position = new(0, height));

    public void ClearAnswers() => answers.Clear();

    protected override void Update()
    {
        picture.Visible = picture.Picture != null;
        things.Visible = things.Children.Count > 0;
        answers.Visible = answers.Children.Count > 0;
        foreach (var label in (ReadOnlySpan<Label>)[heading, text, note])
        {
            label.Visible = label.Text.Length > 0;
            if (!label.Visible) continue;
            // Wraps at 840 and takes the height that the text needs plus 4, up to 560: 300 becomes
            // 304, 700 becomes 560.
            var height = TextLayout.Of(label.Text, label.Style, new(TextWidth, 0)).Size.Y + 4;
            label.Size = new(TextWidth, Math.Min(TallestText, height));
        }
        content.Arrange();
        // Only a wide row of things pushes the panel past 980: a row of 1000 at scale 1 gives
        // 1100.
        var width = Math.Max(Width, MathF.Round(things.Size.X * things.Scale) + 100);
        // At least 300, rounded up to a multiple of 20: a content height of 215 needs 365 and gets
        // 380.
        Size = new(width, MathF.Ceiling(Math.Max(300, content.Size.Y + 150) / 20) * 20);
        // The ribbon reaches over the panel's upper edge, so with a title the content sits a
        // little lower.
        content.Position = new(0, Title.Length > 0 ? -8 : 2);
        base.Update();
    }
}
