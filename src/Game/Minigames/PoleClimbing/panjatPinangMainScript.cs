/*
 * Ties the climber, the things on the pole, the rivals, the crowd and the meter together. SetUp
 * builds them from points in the scene layout; after that each Play step moves the player, lets
 * the spawner add and drop things around his new height, and then tests for touches and for the
 * top. Keys and presses reach the player through Move. Touching a parcel adds a point, while mud
 * or grass starts a slip and holds back the spawner until the lost height is regained.
 */
namespace CoreGame;

/// <summary>The climbing pole: the player goes up by himself and swings between the pole and its two ropes, to the parcels and past
/// the mud. The height brings points only when he reaches the top.</summary>
[Minigame(sceneName.minigame_PanjatPinang)]
public sealed class panjatPinangMainScript : IndependenceGame
{
    private const float Lane = 1.5f, CameraAhead = 2.6f;
    private static readonly string[] rivalLooks = ["panitiaPanjatPinang", "PakTatang"];
    private panjatPinangSpawner spawner = null!;
    private Crowd crowd = null!;
    private float playerOffset, finishPoint;

    public panjatPinangPlayer playerObj { get; private set; } = null!;
    public IReadOnlyList<panjatPinangStuff> Stuff => spawner.Stuff;
    public int bonusScore { get; private set; }
    public int TotalScore => minigameScore + bonusScore;
    /// <summary>How far the player still has to climb.</summary>
    public int jarakTempuh => (int)MathF.Round(MathF.Abs(playerObj.Position.Y - finishPoint));
    public float ShareClimbed => Math.Clamp((playerObj.Position.Y - playerOffset) / (finishPoint - playerOffset), 0, 1);
    /// <summary>
    /// Half a point for each unit climbed above the start, and 0 below it: 25 units give 12.5,
    /// which the casts cut to 12.
    /// </summary>
    private float actualPlayerPos => Math.Max(0, (playerObj.Position.Y - playerOffset) * 0.5f);

    protected override int Seconds => 60;
    protected override string Tutorial => string.Join('\n', TextLibrary.showText("tX_PanjatPinangTutorialGoal"),
        TextLibrary.showText("tX_PanjatPinangTutorialLeft"), TextLibrary.showText("tX_PanjatPinangTutorialRight"));
    protected override string[] Keys => [KeyPicture.Left, KeyPicture.Right, KeyPicture.Mouse];
    /// <summary>
    /// Counts the height as it stands now, whereas TotalScore takes it in only once ReachTop has
    /// set bonusScore. Without reaching the top, the height on show earns nothing there.
    /// </summary>
    protected override int ShownScore => minigameScore + (int)actualPlayerPos;
    protected override string ScorePart => Written.Entry(TextLibrary.showText("tX_scoreCaption"), $"{TotalScore} ({minigameScore} + {bonusScore})");

    protected override IReadOnlyList<int> Prizes() => [itemLibrary.getMiniGameRandomRewards(TotalScore)];

    protected override void SetUp()
    {
        var file = Scene.First<SceneLayout>()!.File;
        (playerOffset, finishPoint) = (file.Start.Y, file.Points["finishPoint"].Y);
        playerObj = Scene.Add("climber", file.Start)
            .Add(new panjatPinangPlayer(MoveAndAnimateCharacter.LookOf(GameData.CURRENT_COSTUME), -Lane, Lane) { Scale = 1.15f });
        foreach (var (i, look) in rivalLooks.Index()) Scene.Add("rival", file.Points[$"rival{i}"]).Add(new RivalClimber(look, this));
        spawner = new(Scene, [-Lane, 0, Lane], finishPoint);
        crowd = Crowd.Gather(Scene, file.Start);
        Scene.Add("camera").Add(new panjatPinangcamera(playerObj, CameraAhead));
        Canvas.Add(new ClimbMeter(this));
        Scene.Pressed += at => Move(at.X < 0);
    }

    protected override void Started() => crowd.Cheer();
    protected override void Finale() => crowd.Cheer();

    protected override void PlayFrame()
    {
        if (App.Input.Use(Key.Left) || App.Input.Use(Key.A)) Move(toLeft: true);
        if (App.Input.Use(Key.Right) || App.Input.Use(Key.D)) Move(toLeft: false);
    }

    protected override void Play()
    {
        playerObj.Climbs = true;
        playerObj.Step();
        spawner.Step(playerObj.Position.Y);
        // Runs backwards because Touch removes the thing from this same list; going forwards would
        // skip the one after it.
        for (var i = Stuff.Count - 1; i >= 0; i--)
            if (Stuff[i] is var thing && thing.Body.Overlaps(playerObj.Body)) Touch(thing);
        if (playerObj.Position.Y >= finishPoint) ReachTop();
    }

    private void Move(bool toLeft)
    {
        if (!IsRunning) return;
        if (toLeft) playerObj.MoveLeft();
        else playerObj.MoveRight();
    }

    private void Touch(panjatPinangStuff thing)
    {
        spawner.Remove(thing);
        if (thing.isScore)
        {
            AddScore(1, Scene.Camera.ToCanvas(playerObj.Position + new Vector2(0, 2.2f)));
            crowd.Cheer(4);
            return;
        }
        playerObj.Slip();
        // Nothing new appears until he climbs above the height of this slip, so the stretch he
        // repeats is not filled twice.
        spawner.PauseControl(playerObj.Position.Y);
    }

    private void ReachTop()
    {
        // Fixed before finishGame, so that TotalScore includes the height when the game ends.
        bonusScore = (int)actualPlayerPos;
        playerObj.Rejoice();
        finishGame();
    }
}
