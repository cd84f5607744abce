namespace CoreGame;

/// <summary>A game against the clock: a panel explains it, then it is played, and a summary shows the prize. The prize is given once,
/// whether time runs out or the player stops early. Leaving before the start costs nothing.</summary>
public abstract class ArcadeGame : Minigame
{
    private const int StepsASecond = 50, LastSeconds = 10;
    /// <summary>`Patience`: for so many seconds the summary ignores keys that were still meant for the game.</summary>
    private const float Patience = 0.7f, FinaleSeconds = 1.2f;
    private ArcadeBoard board = null!;
    private readonly ExitQuestion question;
    private ArcadePanel start = null!;
    private int steps;

    protected ArcadeGame() => question = new(this, () => End(0));

    /// <summary>Whole seconds left.</summary>
    public int expiredTime { get; private set; }
    public int minigameScore { get; private set; }
    /// <summary>True when the start panel is gone.</summary>
    public bool gameIsReady { get; private set; }
    public bool gameIsFinished { get; private set; }

    /// <summary>True while time passes and the player's actions count.</summary>
    public bool IsRunning => gameIsReady && !gameIsFinished && !(IsAsked && RestsWhileAsked);
    private bool IsAsked => question.Panel != null;

    protected abstract int Seconds { get; }
    protected virtual string Title => TextDisplayHelper.DisplaySceneName(Scene.Name);
    /// <summary>What to do, in a sentence or two.</summary>
    protected abstract string Tutorial { get; }
    /// <summary>The keys that are shown with the tutorial: letters, or the constants of `KeyPicture`.</summary>
    protected virtual string[] Keys => [];
    /// <summary>True when the game waits while the player is asked if he wants to leave.</summary>
    protected virtual bool RestsWhileAsked => true;
    /// <summary>The text that floats up where points are won or lost.</summary>
    protected virtual string PointText(int points) => $"{points:+0;-0}";
    /// <summary>The sound for points that are won or lost.</summary>
    protected virtual soundEnum SoundOf(int points) => points > 0 ? soundEnum.success : soundEnum.zonk;
    /// <summary>The score on the board, for games that add something to the points.</summary>
    protected virtual int ShownScore => minigameScore;
    protected virtual string ScorePart => Written.Entry(TextLibrary.showText("tX_scoreCaption"), $"{minigameScore}");

    /// <summary>Sets up the scene, before the score and the panels are added.</summary>
    protected abstract void SetUp();
    /// <summary>One fixed step of the game.</summary>
    protected virtual void Play() { }
    /// <summary>One frame of the game, for its keys.</summary>
    protected virtual void PlayFrame() { }
    /// <summary>Called when the player starts the game. From now on it counts as played.</summary>
    protected virtual void Started() { }
    /// <summary>Called when the game is over, shortly before the summary covers it; not when the player leaves early.</summary>
    protected virtual void Finale() { }

    /// <summary>The items that the score wins. With a -1 at the end there is no summary, and the player leaves at once.</summary>
    protected abstract IReadOnlyList<int> Prizes();
    protected virtual ArcadePrize PrizeOf(int item) => ArcadePrize.Of(item);
    protected virtual string SummaryText(string prizes) => TextLibrary.showText("tX_miniGameGetReward_default", ScorePart, prizes);
    /// <summary>Notes that the game has been played.</summary>
    protected virtual void Remember() { }
    protected abstract void GoBack();

    protected sealed override void Begin()
    {
        expiredTime = Seconds;
        SetUp();
        board = Canvas.Add(new ArcadeBoard());
        board.ShowTime(expiredTime);
        board.ShowScore(0);
        start = ArcadePanel.Start(this, Title, Tutorial, Keys, startMiniGame);
    }

    private void startMiniGame()
    {
        gameIsReady = true;
        Started();
    }

    public sealed override void FixedStep()
    {
        if (!IsRunning) return;
        Play();
        board.ShowScore(ShownScore);
        if (!IsRunning || ++steps % StepsASecond != 0) return;
        board.ShowTime(--expiredTime);
        if (expiredTime <= 0) finishGame();
        else if (expiredTime <= LastSeconds) soundLibrary.playSound(soundEnum.click02);
    }

    public sealed override void Frame()
    {
        if (IsRunning) PlayFrame();
    }

    /// <summary>Counts points, never below 0, and shows them at a place of the canvas.</summary>
    public void AddScore(int points, Vector2 at)
    {
        if (gameIsFinished) return;
        minigameScore = Math.Max(0, minigameScore + points);
        board.ShowScore(ShownScore);
        effectGenerator.generateEffectFromCanvas(at, PointText(points), Palette.Get(points > 0 ? "sun1" : "rose1"));
        if (points > 0) Canvas.Add(new StarBurst(at));
        soundLibrary.playSound(SoundOf(points));
    }

    /// <summary>Called by the close button. During the game it asks first; pressed again, the game goes on.</summary>
    public sealed override void exitGame()
    {
        if (gameIsFinished) return;
        if (gameIsReady)
        {
            question.Toggle();
            return;
        }
        start.Remove();
        GoBack();
    }

    public void exitMiniGame()
    {
        if (IsLeaving) return;
        Remember();
        GoBack();
    }

    public void finishGame() => End(FinaleSeconds);

    /// <summary>Ends the game. The prize belongs to the player at once; after a moment he reads what it is.</summary>
    private void End(float moment)
    {
        if (gameIsFinished) return;
        (gameIsFinished, closeButton.Visible) = (true, false);
        question.Close();
        soundLibrary.playSound(soundEnum.success);
        var won = Prizes();
        var prizes = won.TakeWhile(item => item != -1).Select(PrizeOf).ToArray();
        foreach (var prize in prizes) prize.Give();
        Run(async cancel =>
        {
            if (moment > 0) Finale();
            await Wait.Seconds(moment, cancel);
            if (prizes.Length < won.Count) exitMiniGame();
            else ShowSummary(prizes);
        });
    }

    protected virtual void ShowSummary(IReadOnlyList<ArcadePrize> prizes)
    {
        var names = TextDisplayHelper.List(prizes.Select(prize => prize.Name));
        var summary = Canvas.Add(new ArcadePanel("summary", SummaryText(names), Title, Patience));
        foreach (var prize in prizes) summary.Frame.Things.Add(prize.Icon).Add(new Sparkles());
        summary.Back += summary.Answer(TextDisplayHelper.DisplayUIText(UITextDisplay.OK), exitMiniGame).Press;
    }
}
