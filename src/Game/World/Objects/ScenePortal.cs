namespace CoreGame;

/// <summary>An exit at the edge of a scene. A player who walks into it goes to the next scene.</summary>
public sealed class ScenePortal(SceneExit way) : Component, ITappable
{
    private const float Depth = 2.2f, Width = 2.6f, Margin = 0.9f, PushBack = 0.3f;
    private const float GateHeight = 1.8f;
    private const int LiesInBed = 2, RidesOff = 2;
    private bool activated, isLocked, hasBeenOutside;
    private Sign arrowObject = null!;

    public string SceneName => Target.To;
    public string Caption => TextDisplayHelper.DisplaySceneName(Target.To);
    /// <summary>The place of the exit's name, where it hides neither the exit nor a person on it.</summary>
    public Vector2 Top => Position + (HasTip ? new Vector2(0, 2) : new(1.1f, 0));
    public bool HasTip => Ahead.Y == 0;
    private gameBase _gamebase => gameBase.instance!;
    /// <summary>How near the player must be to the exit; nearer in a room, because other things stand close by there.</summary>
    private float ReadableFrom => _gamebase.isIndoor && !_gamebase.isInSpecialScene() ? 1.6f : 3;

    private Vector2 Ahead { get; } = way.Dir switch { "up" => new(0, 1), "left" => new(-1, 0), "right" => new(1, 0), _ => new(0, -1) };

    /// <summary>True on the first days, when the road from the village leads to town and not back home.</summary>
    private bool LeadsToTown => Scene.Name == nameof(sceneName.bojongLima_outdoorKiri)
        && way.To == nameof(sceneName.bojongLima_rumahOrangtua) && StoryFacts.IsOnWayToTown;

    private (string To, Vector2 Arrive) Target =>
        LeadsToTown ? (nameof(sceneName.area01), new(-9.5f, -5.5f)) : (way.To, way.Arrive ?? Vector2.Zero);

    public override void Created()
    {
        Entity.Tag = "ScenePortal";
        Entity.Add(new Zone(Ahead.X == 0 ? new(Width, Depth + Margin) : new(Depth + Margin, Width), Ahead * (Depth - Margin) / 2));
        // At the lower edge of a street a gate stands at the exit, so the arrow hangs higher
        var arrow = Scene.Add("arrow", _gamebase.isIndoor || Ahead.Y >= 0 ? Vector2.Zero : new(0, GateHeight), parent: Entity);
        arrowObject = arrow.Add(new Sign(Icons.Get("pointer"), bobs: true, Feet.Of(Ahead)) { ShownWithin = 5 });
    }

    public void SetActive(bool active) => (isLocked, arrowObject.Enabled) = (!active, active);

    public Vector2 GetEntryPoint() => Position + Ahead * 0.2f;
    public bool testInteraction() => !isLocked && !tutorialManager.IsRunning(tutorialEnum.roomInteraction)
        && _gamebase.playerObject is { } player && Vector2.Distance(player.WorldPosition, Position) < ReadableFrom;

    /// <summary>Also works when a cutscene has left the player standing in the exit.</summary>
    public void Use()
    {
        hasBeenOutside = true;
        _gamebase.Aim.WalkTo(GetEntryPoint());
    }

    /// <summary>A player who has just arrived here has to step out before the exit works again.</summary>
    public override void FixedStep()
    {
        if (gameBase.instance is not { CanUseThings: true, playerObject: { } player } || activated) return;
        var isInside = IsOnTheWayOut(player.WorldPosition - Position);
        // A player who only walks through on his way to another place does not leave
        if (isInside && player.Get<Walker>() is { HasGoal: true } walker && !IsOnTheWayOut(walker.Goal - Position)) return;
        if (isInside && hasBeenOutside) Enter();
        hasBeenOutside = !isInside;
    }

    private bool IsOnTheWayOut(Vector2 stand)
    {
        var (past, aside) = (Vector2.Dot(stand, Ahead), Math.Abs(stand.X * Ahead.Y - stand.Y * Ahead.X));
        // Streets are wider than their exits: whoever goes this far beside one would leave the picture
        var isBeside = !HasDoor && past is > 0 and < 5 && aside < 3.4f;
        return past > -0.2f && past < Depth && aside < Width / 2
            || isBeside && (past > 1.8f || Scene.Camera.Bounds?.Contains(Position + stand) == false);
    }

    private void Enter()
    {
        if (isLocked) Refuse(() => _gamebase.TellClosed(HasDoor ? "tX_notToday" : "tX_lockGate"));
        else if (WhyTheLessonKeepsHim() is { } reason) Refuse(() => _gamebase.startConversation(TextLibrary.showText(reason)));
        else if (SkipsDay() is { } text) _gamebase.SkipDay(text, gameBase.HomeScene, Vector2.Zero);
        else if (NeedsConfirmation) Refuse(_gamebase.confirmToLeave);
        else if (!tutorialManager.IsRunning(tutorialEnum.sepedaTutorial) || tutorialManager.currentStep == RidesOff) Leave();
    }

    private string? WhyTheLessonKeepsHim() =>
        tutorialManager.IsRunning(tutorialEnum.roomInteraction) ? "tX_SeeAllFurniture"
        : tutorialManager.IsRunning(tutorialEnum.Sleeping) && tutorialManager.currentStep < LiesInBed ? "tX_sleepTutorialBlock"
        : !tutorialManager.Allows(Entity) ? "tX_lockAccess"
        : null;

    private bool HasDoor => _gamebase.isInGarden() || Scene.Name == nameof(sceneName.garasi_rumah)
        || (_gamebase.isIndoor && !_gamebase.isInWeddingScene() && Scene.Name != nameof(sceneName.kampungHalaman));

    private void Leave()
    {
        activated = true;
        if (TutorialManagerGlobal.IsRunning(tutorialEnum.sepedaTutorial)) TutorialManagerGlobal.StartSepedaToArea04(1);
        GameData.minigameData = null;
        GameData.TutorialSepedaNextScene |= tutorialManager.IsRunning(tutorialEnum.sepedaTutorial);
        if (_gamebase.tutorialIsRunning) tutorialManager.checkForNextStep(Entity.Name);
        if (HasDoor && soundLibrary.isOkToPlay()) soundLibrary.playSound(soundEnum.door);
        var (to, arrive) = Target;
        // Exits to "home" lead to where the player lives
        if (to == "home") to = gameBase.HomeScene;
        GameData.passedData = new generalBreakPacket(Scene.Name, to, arrive, Feet.Of(Ahead), breakEnum.loadingArea, null);
        _gamebase.GoToScene(nameof(sceneName.breakScene));
    }

    /// <summary>Lets time pass if the story wants it when the player leaves. Returns the key of the text about it, or null.</summary>
    private string? SkipsDay()
    {
        if (Scene.Name == nameof(sceneName.area01) && GameData.LANDLORD_EVENT_FIRSTDAY
            && GameData.HasSeen(cutsceneTitleEnum.LandLordEvent))
        {
            (GameData.LANDLORD_EVENT_FIRSTDAY, GameData.Seen(cutsceneTitleEnum.LandLordEvent)) = (false, 1);
            StoryTime.SkipToEvening();
            return "tX_LandLord_skipDayText";
        }
        if (Scene.Name != nameof(sceneName.GraduationScene)) return null;
        StoryTime.PassUntil(21 * 60);
        var isWifes = GameData.IS_WIFE_GRADUATION;
        GameData.IS_WIFE_GRADUATION = false;
        return isWifes ? "tX_Wife_Graduation_skipDayText" : "tX_Graduation_skipDayText";
    }

    private bool NeedsConfirmation => Scene.Name == nameof(sceneName.StudioCutscene)
        || (_gamebase.isInSpecialScene() && Scene.Name != nameof(sceneName.kampungHalaman))
        || StoryFacts.IsFeast(Scene.Name);

    /// <summary>Moves the player back out of the exit and stops him, then runs `say`.</summary>
    private void Refuse(Action say)
    {
        _gamebase.playerObject!.WorldPosition -= Ahead * PushBack;
        _gamebase.playerObject.Get<PlayerSteering>()!.Stop();
        say();
    }
}
