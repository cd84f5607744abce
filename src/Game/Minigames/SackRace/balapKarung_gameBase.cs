/*
 * Runs a ninety-second sack race in which one racer jumps while coins and obstacles come towards
 * him. SetUp builds the racer, the obstacles and the crowd from the scene's layout, so it must run
 * before anything else here. PlayFrame and screen presses only ask for a jump; Play then moves the
 * racer and the track by one step and passes what he meets to Touch, which scores it and takes it
 * off the track.
 */
namespace CoreGame;

/// <summary>The sack race: the track comes along by itself, and the player jumps over what lies on it and into the coins.</summary>
[Minigame(sceneName.minigame_BalapKarung)]
public sealed class balapKarung_gameBase : IndependenceGame
{
    private static readonly Key[] jumpKeys = [Key.S, Key.Space, Key.Up, Key.W];
    private Crowd crowd = null!;

    public SackRacer playerController { get; private set; } = null!;
    public ObstacleGenerator Obstacles { get; private set; } = null!;

    public int SecondsPlayed => Seconds - expiredTime;

    protected override int Seconds => 90;
    protected override string Tutorial => TextLibrary.showText("tX_BalapKarung_Tutorial");
    protected override string[] Keys => ["S", KeyPicture.Space, KeyPicture.Mouse];
    protected override soundEnum SoundOf(int points) => points > 0 ? soundEnum.money : base.SoundOf(points);

    protected override void SetUp()
    {
        // The scene must hold a SceneLayout whose file has a point called "spawnPoint"; without
        // them the set-up fails here.
        var file = Scene.First<SceneLayout>()!.File;
        Obstacles = new(Scene, file.Points["spawnPoint"]);
        playerController = Scene.Add("racer", file.Start)
            .Add(new SackRacer(MoveAndAnimateCharacter.LookOf(GameData.CURRENT_COSTUME)) { Scale = 1.2f });
        crowd = Scene.Add("show").Add(new RaceShow(this)).Crowd;
        Canvas.Add(new JumpSign());
        Scene.Pressed += _ => Jump();
    }

    protected override void Started() => crowd.Cheer();
    protected override void Finale() => crowd.Cheer();

    protected override void PlayFrame()
    {
        foreach (var key in jumpKeys)
            if (App.Input.Use(key)) Jump();
    }

    protected override void Play()
    {
        // Both move before the check, so Meets compares places that belong to the same step.
        playerController.Step();
        Obstacles.Step();
        // Counts down because Touch removes the thing from the track, which would make a rising
        // index skip its neighbour.
        for (var i = Obstacles.OnTheWay.Count - 1; i >= 0; i--)
            if (Obstacles.OnTheWay[i] is var thing && thing.Meets(playerController)) Touch(thing);
    }

    private void Jump()
    {
        // Presses reach this handler from SetUp onwards, so jumps before the start and after the
        // end are dropped here.
        if (IsRunning) playerController.JumpAction();
    }

    private void Touch(RaceThing thing)
    {
        var at = Scene.Camera.ToCanvas(playerController.Head);
        if (thing.IsCoin)
        {
            AddScore(1, at);
            crowd.Cheer(4);
        }
        else
        {
            AddScore(-1, at);
            playerController.OnHit();
            Scatter.From(Scene, thing.Position, "wood1", "rose2", "sun2");
        }
        Obstacles.Remove(thing);
    }
}
