namespace CoreGame;

/// <summary>A panel over a game that has not begun, waits or is over: how to play, whether to leave, what was won. Enter and the
/// space bar press the first answer; the arrow keys lead to the others.</summary>
public sealed class ArcadePanel : Window
{
    private const float Dark = 0.6f, FadeSeconds = 1.25f;
    private readonly float opened = (float)App.Time.Seconds;
    private readonly float patience;
    private float darkness = Dark;

    /// <summary>For the first `patience` seconds the answers are disabled, since the player may still press keys for the game.</summary>
    public ArcadePanel(string name, string text, string title = "", float patience = 0)
    {
        (Name, Blocks, this.patience) = (name, true, patience);
        Frame = Add(new QuestionFrame(text, title));
        Frame.Rise();
        Confirmed += () => Frame.Answers.MinBy(answer => answer.FocusLast)!.Press();
    }

    /// <summary>Opens the panel that explains the game, with the button that begins it.</summary>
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
    /// <summary>True until the panel is answered. Then the game has the keys again, even while the darkness still fades.</summary>
    protected override bool HoldsKeys => Frame.Visible;
    private bool IsRead => App.Time.Seconds - opened >= patience;

    public PushButton Answer(string text, Action pressed, ButtonKind kind = ButtonKind.Main)
    {
        var answer = Frame.Answer(text, pressed, kind);
        answer.Enabled = IsRead;
        return answer;
    }

    /// <summary>Closes the panel at once. The darkness behind it fades slowly.</summary>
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
