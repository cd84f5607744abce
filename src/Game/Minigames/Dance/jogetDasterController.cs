namespace CoreGame;

/// <summary>The dance in house dresses: arrows fall one at a time, each faster than the last. When the player presses one in the
/// ring, the dancers take its pose.</summary>
[Minigame(sceneName.minigame_JogetDaster)]
public class jogetDasterController : IndependenceGame
{
    private const float RestSeconds = 1.25f, SpeedStep = 0.25f, BackRowDelay = 0.12f, OnStage = 2;
    private const int Streak = 5;
    private static readonly (Key Arrow, Key Letter)[] keys = [(Key.Left, Key.A), (Key.Down, Key.S), (Key.Up, Key.W), (Key.Right, Key.D)];
    private static readonly Vector2[] backRowPlaces = [new(-3.3f, 1.75f), new(3.3f, 1.75f)];
    private readonly List<Dancer> backRow = [];
    private danceButton[] directionIcon = [];
    private Dancer? player;
    private Crowd crowd = null!;
    private Vector2 place;
    private double LastAnimationPlayTime;
    private int next, hits;

    public IReadOnlyList<danceButton> Columns => directionIcon;
    public float currentArrowSpeed { get; private set; } = 7;
    public bool isAnyDirectionIconMove => Array.Exists(directionIcon, column => column.isMove);

    protected override int Seconds => 90;
    protected override string Tutorial => TextLibrary.showText("tX_jogetDaster_Tutorial");
    protected override string[] Keys => [KeyPicture.Left, KeyPicture.Down, KeyPicture.Up, KeyPicture.Right, KeyPicture.Mouse];
    /// <summary>The game goes on while the player is asked, because the music does not wait.</summary>
    protected override bool RestsWhileAsked => false;
    protected virtual string[] BackRowLooks => ["panitiaJogetDaster", "BuTuti/1"];

    protected override void SetUp()
    {
        directionIcon = Canvas.Add(new DanceBoard(this)).Columns;
        place = Scene.First<SceneLayout>()!.File.Points["dancer"];
        AddPlayer(Scene.Add("dancer", place));
        foreach (var (i, look) in BackRowLooks.Index())
            backRow.Add(Scene.Add("backRow", place + backRowPlaces[i]).Add(new Dancer(look) { Scale = 1.2f, Lift = OnStage }));
        crowd = Crowd.Gather(Scene, place);
    }

    protected virtual void AddPlayer(Entity entity) => player = entity.Add(new Dancer("player/daster") { Scale = 1.75f });
    /// <summary>Shows the player in the pose of an arrow, or in the pose for a missed one (`Dancer.Failed`).</summary>
    protected virtual void Strike(int direction) => player!.Strike(direction);

    protected override void Started() => Announce(0);
    protected override void Finale() => crowd.Cheer();

    protected override void Play()
    {
        if (!isAnyDirectionIconMove && App.Time.Seconds >= LastAnimationPlayTime)
            directionIcon[next].initializeDanceButton(currentArrowSpeed += SpeedStep);
        foreach (var column in directionIcon) column.Fall();
    }

    protected override void PlayFrame()
    {
        for (var direction = 0; direction < keys.Length; direction++)
        {
            if (!directionIcon[direction].IsLit || !(App.Input.Use(keys[direction].Arrow) || App.Input.Use(keys[direction].Letter))) continue;
            onDanceClick(direction);
            return;
        }
    }

    public void onDanceClick(int direction)
    {
        var column = directionIcon[direction];
        if (!IsRunning || !column.isMove) return;
        var isHit = column.IsLit;
        column.buttonGetTap();
        if (isHit) Hit(column);
        else Miss(column, rest: 0);
    }

    /// <summary>Called when an arrow has fallen through the ring and nobody has pressed it.</summary>
    public void arrowFail(int direction)
    {
        directionIcon[direction].buttonGetTap();
        Strike(Dancer.Failed);
        Miss(directionIcon[direction], RestSeconds);
    }

    private void Hit(danceButton column)
    {
        AddScore(1, column.Target);
        column.Flash();
        Strike(column.direction);
        foreach (var dancer in backRow) dancer.StrikeAfter(BackRowDelay, column.direction);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            Scatter.From(Scene, place + new Vector2(side, 0), "rose2", "sun2", "teal2", "white");
        crowd.Cheer(++hits % Streak == 0 ? int.MaxValue : 3);
        Announce(RestSeconds);
    }

    private void Miss(danceButton column, float rest)
    {
        hits = 0;
        AddScore(-1, column.Target);
        Announce(rest);
    }

    /// <summary>Chooses the next arrow and shows it before it falls.</summary>
    private void Announce(float rest)
    {
        LastAnimationPlayTime = App.Time.Seconds + rest;
        next = App.Random.Next(directionIcon.Length);
        directionIcon[next].IsNext = true;
    }
}
