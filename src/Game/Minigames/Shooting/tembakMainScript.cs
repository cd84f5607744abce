namespace CoreGame;

/// <summary>The shooting gallery: a minute with the cork gun. Every hit makes all targets faster, every miss costs a point.</summary>
[Minigame(sceneName.minigame_Shooting)]
public sealed class tembakMainScript : ArcadeGame
{
    /// <summary>How far from the middle a target can be seen.</summary>
    public const float Sight = 9.2f;
    private const float maxSpeed = 6, multipleSpeed = 0.1f;
    private static readonly Vector2 waves = new(0, -1);
    private readonly List<targetShooting> targets = [];
    private shootingPacket packet = null!;
    private CorkGun gun = null!;

    /// <summary>The speed of all targets, in units a second.</summary>
    public float Speed { get; private set; } = 2;
    public aimCursorShooting Crosshair { get; private set; } = null!;
    public IReadOnlyList<targetShooting> Targets => targets;

    protected override int Seconds => 60;
    protected override string Tutorial => TextLibrary.showText("tX_ShootingMiniGameTutorial");
    protected override string[] Keys => ["W", "A", "S", "D", KeyPicture.Space, KeyPicture.Mouse];

    protected override void SetUp()
    {
        packet = GameData.minigameData as shootingPacket ?? StandBy();
        foreach (var row in GalleryLibrary.Rows)
            for (var i = 0; i < row.Count; i++)
                targets.Add(Scene.Add(row.Name, row.StartOf(i)).Add(new targetShooting(row, this)));
        Scene.Add("waves", waves).Add(new WaveRow());
        Crosshair = Scene.Add("crosshair").Add(new aimCursorShooting(Scene.First<SceneLayout>()!.File.Points["Border"]));
        gun = Scene.Add("gun").Add(new CorkGun(Crosshair));
        Scene.Pressed += ShootAt;
    }

    private static shootingPacket StandBy()
    {
        Log.Warn("Nobody has sent the player to the shooting gallery");
        var standBy = new shootingPacket();
        standBy.activateShooting(nameof(sceneName.inside_arcade), new(3.6f, 2), Direction.front);
        return standBy;
    }

    protected override void Started() => itemLibrary.TakeItems(ItemEnum.tiketTembakan, 1);

    protected override void PlayFrame()
    {
        Crosshair.MoveCorsair();
        if (App.Input.Use(Key.Space) || App.Input.Use(Key.Enter)) Shoot();
    }

    private void ShootAt(Vector2 place)
    {
        if (!IsRunning) return;
        Crosshair.Put(place);
        Shoot();
    }

    public void Shoot()
    {
        if (!IsRunning) return;
        soundLibrary.playSound(soundEnum.softgunSound);
        Crosshair.Kick();
        gun.Fire();
        var at = Crosshair.Position;
        var target = targets.Where(one => one.Covers(at)).MinBy(one => Vector2.DistanceSquared(one.Middle, at));
        if (target != null)
        {
            target.GetShot();
            AddSpeed();
        }
        AddScore(target?.Score ?? -1, Scene.Camera.ToCanvas(at + new Vector2(0, 0.6f)));
    }

    private void AddSpeed()
    {
        if (Speed < maxSpeed) Speed += multipleSpeed;
    }

    /// <summary>Hits and misses have no sound of their own: the gun and the tins make the noise.</summary>
    protected override soundEnum SoundOf(int points) => soundEnum.none;

    /// <summary>A round wins no prizes itself. They are given for the points of the whole week.</summary>
    protected override IReadOnlyList<int> Prizes() => [];

    /// <summary>All targets that still stand fall over.</summary>
    protected override void Finale()
    {
        foreach (var target in targets.Where(target => target.IsStanding)) target.GetShot();
    }

    protected override void ShowSummary(IReadOnlyList<ArcadePrize> prizes) =>
        Popups.queuePopup(new ShootingSummary(minigameScore, exitMiniGame));

    protected override void Remember() => GameData.MINIGAME_SHOOTER_POINT += minigameScore;

    protected override void GoBack() => Finish(packet, isWinning: gameIsFinished);
}
