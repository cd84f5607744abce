namespace CoreGame;

/// A panel over a game that stands still or is over: how it goes, whether to leave, what was won. Enter or the space bar answers it.
public sealed class ArcadePanel : Widget
{
    private const float Dark = 0.6f, FadeSeconds = 1.25f;
    private readonly float opened = (float)App.Time.Seconds;
    private readonly float patience;
    private float darkness = Dark;

    /// With some `patience`, in seconds, keys that were still meant for the game do not answer it.
    public ArcadePanel(string name, string text, string title = "", float patience = 0)
    {
        (Name, Blocks, this.patience) = (name, true, patience);
        Frame = Add(new QuestionFrame(text, title));
        Frame.Rise();
    }

    public QuestionFrame Frame { get; }
    /// What Enter presses: the first answer.
    public PushButton Main => (PushButton)Frame.Answers[0];
    private bool IsRead => App.Time.Seconds - opened >= patience;

    public void Answer(string text, Action pressed, ButtonKind kind = ButtonKind.Main) =>
        Frame.Answer(text, pressed, kind).Enabled = IsRead;

    public void ShowKeys(string[] keys)
    {
        foreach (var (turn, key) in keys.Index()) Frame.Things.Add(new KeyPicture(key, turn, keys.Length));
    }

    /// The panel goes at once, the dark behind it slowly.
    public void Clear(Action done)
    {
        Frame.Visible = false;
        App.Tweens.Run(this, Dark, 0, FadeSeconds, left => darkness = left, Ease.Linear).Then(() =>
        {
            Remove();
            done();
        });
    }

    protected override void Update()
    {
        Size = App.Screen.Visible.Size;
        if (!Main.Enabled && IsRead)
            foreach (var answer in Frame.Answers) answer.Enabled = true;
    }

    protected override void Paint(Painter painter) => painter.Fill(Box, Style.Ink.Fade(darkness));
}
