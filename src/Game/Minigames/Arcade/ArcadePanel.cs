namespace CoreGame;

/// <summary>A panel over a game that stands still or is over: how it goes, whether to leave, what was won.
/// Enter and the space bar give the answer that the keyboard finds first, the arrows lead to the others.</summary>
public sealed class ArcadePanel : Window
{
    private const float Dark = 0.6f, FadeSeconds = 1.25f;
    private readonly float opened = (float)App.Time.Seconds;
    private readonly float patience;
    private float darkness = Dark;

    /// <summary>With some `patience`, in seconds, keys that were still meant for the game do not answer it.</summary>
    public ArcadePanel(string name, string text, string title = "", float patience = 0)
    {
        (Name, Blocks, this.patience) = (name, true, patience);
        Frame = Add(new QuestionFrame(text, title));
        Frame.Rise();
        Confirmed += () => Frame.Answers.MinBy(answer => answer.FocusLast)!.Press();
    }

    /// <summary>How the game goes, and the button that begins it.</summary>
    public static ArcadePanel Start(Minigame game, string title, string tutorial, string[] keys, Action begun)
    {
        var panel = game.Canvas.Add(new ArcadePanel("start", tutorial, title));
        panel.Answer(TextLibrary.showText("tX_START"), () =>
        {
            soundLibrary.playSound(soundEnum.click01);
            panel.Clear(begun);
        });
        foreach (var (turn, key) in keys.Index()) panel.Frame.Things.Add(new KeyPicture(key, turn, keys.Length));
        panel.Back += game.exitGame;
        game.closeButton.BringToFront();
        return panel;
    }

    public QuestionFrame Frame { get; }
    /// <summary>Once it is answered the game has the keys again, even while the dark still goes.</summary>
    protected override bool HoldsKeys => Frame.Visible;
    private bool IsRead => App.Time.Seconds - opened >= patience;

    public PushButton Answer(string text, Action pressed, ButtonKind kind = ButtonKind.Main)
    {
        var answer = Frame.Answer(text, pressed, kind);
        answer.Enabled = IsRead;
        return answer;
    }

    /// <summary>The panel goes at once, the dark behind it slowly.</summary>
    private void Clear(Action done)
    {
        Frame.Visible = false;
        App.Tweens.Run(this, Dark, 0, FadeSeconds, left => darkness = left, Ease.Linear).Then(() =>
        {
            Remove();
            done();
        });
    }

    protected override bool Key(Key key) => HoldsKeys && base.Key(key);

    protected override void Update()
    {
        Size = App.Screen.Visible.Size;
        if (!IsRead) return;
        foreach (var answer in Frame.Answers) answer.Enabled = true;
    }

    protected override void Paint(Painter painter) => painter.Fill(Box, Style.Ink.Fade(darkness));
}
