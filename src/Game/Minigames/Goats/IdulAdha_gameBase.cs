namespace CoreGame;

/// <summary>Three goats have run out of their pen, and the player must catch them: in the story for Haji Mamat's receipt, at the
/// town's feast for tickets.</summary>
[Minigame(sceneName.minigame_IdulAdha)]
public sealed class IdulAdha_gameBase : ArcadeGame
{
    public const int targetGoal = GameData.GOATS_TO_CATCH;
    private const float RunsAt = 4.4f, Grip = 1.6f, BleatsAfter = 0.5f;
    private const double GripRests = 0.9;
    private static readonly Vector2 gate = new(0, 3), manger = new(-1.3f, 4.5f), nextManger = new(1.3f, 0), overHead = new(0, 1.6f);
    private RunawayGoat[] goats = [];
    private Onlooker[] village = [];
    private goatChasePacket? story;
    private double gripReadyAt;
    private bool wasSpaceHeld;

    protected override int Seconds => 60;
    protected override string Tutorial =>
        $"{TextLibrary.showText("tX_IdulAdhaMiniGameTutorial")}\n{TextLibrary.showText("tX_goatHoldOn")}";
    protected override string[] Keys => ["W", "A", "S", "D", KeyPicture.Space, KeyPicture.Mouse];
    public override bool PlayerWalks => IsRunning;
    private bool AreAllCaught => minigameScore >= targetGoal;

    protected override void SetUp()
    {
        story = GameData.minigameData as goatChasePacket;
        // What the player has caught at the town's feast does not count here
        if (story != null) GameData.idulAdhaMinigameScore = 0;
        var places = coordinateLibrary.collectAllPossibleCoordinates(Scene.First<SceneLayout>()!.File);
        goats = [.. GoatNature.All.Select(nature => Scene.Add(nature.Look, parent: Scene.Reach("/characters"))
            .Add(new RunawayGoat(this, nature, places)))];
        village = Onlooker.Gather(Scene);
        Scene.Pressed += place =>
        {
            if (IsRunning && Array.Exists(goats, goat => Vector2.Distance(goat.Position, place) <= Grip)) HoldOn();
        };
        Player!.speed = RunsAt;
        Canvas.Add(new GoatBoard(goats, Entity.Add(new PointerSteering(this)
        {
            Runaways = () => goats.Where(goat => !goat.IsCaught), RunsStraightFrom = float.MaxValue,
        })));
    }

    protected override void Play()
    {
        foreach (var goat in goats)
            if (IsRunning && !goat.IsCaught && goat.Flee(Player!.Position)) successChasingGoat(goat);
    }

    /// <summary>Reads the space bar without using it up, because the town's own code has already taken the key press.</summary>
    protected override void PlayFrame()
    {
        var isHeld = App.Input.Held(Key.Space);
        if (isHeld && !wasSpaceHeld) HoldOn();
        wasSpaceHeld = isHeld;
    }

    /// <summary>Grabs a goat that rears within reach. After a miss the player must wait for a moment, so that constant pressing does
    /// not help.</summary>
    private void HoldOn()
    {
        if (App.Time.Seconds < gripReadyAt || Array.Find(goats, goat => !goat.IsCaught && goat.IsInReachOf(Player!.Position)) == null) return;
        gripReadyAt = App.Time.Seconds + GripRests;
        if (Array.Find(goats, goat => goat.IsRearing && goat.IsInReachOf(Player!.Position)) is not { } goat)
        {
            soundLibrary.playSound(soundEnum.scrape);
            return;
        }
        gripReadyAt = 0;
        goat.HoldOn();
        soundLibrary.playSound(soundEnum.itemPickup);
        Scatter.From(Scene, goat.Position + new Vector2(0, 0.5f), "sun1", "white");
    }

    private void successChasingGoat(RunawayGoat goat)
    {
        goat.GoHome(gate, manger + nextManger * minigameScore);
        AddScore(1, Scene.Camera.ToCanvas(goat.Position + overHead));
        effectGenerator.generateEffectFromPlayer(TextLibrary.showText($"tX_tangkapKambing_player0{minigameScore}"));
        effectGenerator.generateEffectFromTarget(goat.Entity, TextLibrary.showText("tX_tangkapKambing"), BleatsAfter);
        soundLibrary.playSound(soundEnum.goat);
        Scatter.From(Scene, goat.Position + new Vector2(0, 0.5f), "sun1", "rose2", "leaf2", "white");
        foreach (var neighbour in village) neighbour.Cheer();
        if (AreAllCaught) finishGame();
    }

    /// <summary>What the player wins. In the story he gets nothing here: the seller gives him the receipt when he is back.</summary>
    protected override IReadOnlyList<int> Prizes() =>
        !AreAllCaught ? []
        : story != null ? GameData.IdulAdha2025_MinigameReward
        : itemLibrary.getBigEventReward(BigEventTypeName.EidAdha, minigameScore)!;

    protected override ArcadePrize PrizeOf(int item) => story == null ? base.PrizeOf(item)
        : new("", new Image(PortraitArt.Icon(GoatNature.All[^1].Look, expressionOption.Happy)) { Size = new(170) }, () => { });

    protected override string SummaryText(string prizes) =>
        !AreAllCaught ? TextLibrary.showText("tX_goatsGotAway")
        : story != null ? TextLibrary.showText("tX_IdulAdhaGetReward2025")
        : TextLibrary.showText("tX_IdulAdhaGetReward", $"{minigameScore}", prizes);

    /// <summary>Notes the score. The player may try again as often as he likes until he has caught all goats.</summary>
    protected override void Remember()
    {
        GameData.idulAdhaMinigameScore = minigameScore;
        if (story == null && AreAllCaught) Feast.EndGame(BigEventTypeName.EidAdha);
    }

    protected override void GoBack() =>
        Leave(story?.backToScene ?? nameof(sceneName.IdulAdhaScene), story?.backToPosition ?? Vector2.Zero);
}
