/*
 * Types text letter by letter: SetText starts a line at zero letters, and Update reveals more as
 * time passes. Several lines wait in a queue, from which the button takes the next until none is
 * left, and then it closes the box. NextSentence and Close both spend a call on completing a line
 * that is still being typed.
 */
namespace CoreGame;

/// <summary>A small box in front of a popup that types its lines. Given several, it has a button that leads through them.</summary>
public sealed class ConversationBox : Widget
{
    private const float SecondsPerLetter = 0.02f;
    private readonly Label tx;
    private readonly IconButton closeBtn;
    private readonly Queue<string> listText = [];
    private float typed;

    /// <summary>Runs once, when the player closes the box. The owner has to remove the box himself.</summary>
    public Action? onClose;

    public ConversationBox()
    {
        (Name, Size) = ("conversationBox", new(1120, 104));
        Position = new(0, App.Screen.Visible.Bottom + 16 + Size.Y / 2);
        tx = Add(new Label("", Style.Text.Centered with { LineHeight = 1.12f }) { Size = Size - new Vector2(150, 16) });
        closeBtn = Add(new IconButton("next", null, 76) { Position = new(Size.X / 2 - 28, 0), Visible = false });
        // An impatient player needs four clicks for two lines: complete the first, start the
        // second, complete it, close.
        closeBtn.Clicked += () =>
        {
            if (listText.Count > 0) NextSentence();
            else Close();
        };
    }

    public bool stillTalking => tx.Letters < tx.Text.Length;

    public void SetText(string? text)
    {
        // Null or empty text leaves the current line standing.
        if (!string.IsNullOrEmpty(text)) (tx.Text, tx.Letters, typed) = (text, 0, 0);
    }

    public void SetText(IEnumerable<string> lines)
    {
        listText.Clear();
        foreach (var line in lines) listText.Enqueue(line);
        closeBtn.Visible = true;
        NextSentence();
    }

    public void NextSentence()
    {
        if (stillTalking) tx.Letters = int.MaxValue;
        else if (listText.TryDequeue(out var line)) SetText(line);
    }

    public void Close()
    {
        if (stillTalking)
        {
            tx.Letters = int.MaxValue;
            return;
        }
        (var callback, onClose) = (onClose, null);
        // The field is already cleared here, so a callback that calls Close again does not run
        // twice.
        callback?.Invoke();
    }

    protected override void Update()
    {
        // After 0.5 seconds, 0.5 / 0.02 gives 25 letters.
        if (stillTalking) tx.Letters = (int)((typed += App.Time.Delta) / SecondsPerLetter);
    }

    protected override void Paint(Painter painter) => painter.Draw(Shapes.Pill(Size), Vector2.Zero);
}
