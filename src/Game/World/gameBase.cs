namespace CoreGame;

/// <summary>The controller of a gameplay scene. Other classes reach the player, the open popup and the running story through it.</summary>
public sealed partial class gameBase : Component, IStage
{
    /// <summary>The controller of the open scene; null outside gameplay scenes.</summary>
    public static gameBase? instance { get; private set; }

    public PopUpManager _popupmanager = null!;
    public noticeManager _noticeManager = null!;
    public menuBase? PopUpObject;
    public noticeBase? noticeObject;

    /// <summary>The code that runs the cutscene, the picture scene or the tutorial sets its flag and clears it again.</summary>
    public bool cutSceneIsRunning, cgsceneIsRunning, tutorialIsRunning;
    /// <summary>True while the heads-up display is hidden and the clock stands still.</summary>
    public bool isDisableUI;
    public bool isIndoor;

    public Entity? wifeObject, childObject;
    public localScriptBase? localScript;
    /// <summary>The mini-game of this scene; null in the town. In it the town's clock, display, stories and queue of popups rest.</summary>
    public Minigame? minigame { get; init; }

    private bool gameInitiated;
    private FamilyOutings family = null!;

    /// <summary>Run when the scene is entered and whenever the day part changes.</summary>
    public event Action? onDaytimeChangeDelegate;
    /// <summary>Run when the scene is entered and whenever a minute has passed.</summary>
    public event Action? onTimeChangeDelegate;
    /// <summary>Run once, at the very end of the entry.</summary>
    public event Action? OnPostSceneStart;

    public Entity? playerObject { get; private set; }
    public PlayerAim Aim { get; private set; } = null!;
    public ITappable? objectToInteract => Aim.Target;
    internal MoveAndAnimateCharacter? PlayerBody => playerObject?.Get<MoveAndAnimateCharacter>();
    private PlayerSteering? Steering => playerObject?.Get<PlayerSteering>();

    /// <summary>True when something has the player's whole attention: the clock stands, and the player is not sent to bed.</summary>
    public bool IsBlocked => IsListening || tutorialIsRunning;
    public bool CanWalk => CanUseThings && !tutorialManager.WantsADrag;
    /// <summary>True when the player can use things, also in a tutorial, because he must do what it asks for.</summary>
    public bool CanUseThings => gameIsReady && !IsListening && minigame is null or { PlayerWalks: true };
    private bool IsListening => PopUpObject is { type: menuType.normal } || noticeObject != null || cutSceneIsRunning;

    public override void Created()
    {
        instance = this;
        _popupmanager = Entity.Add(new PopUpManager());
        _noticeManager = Entity.Add(new noticeManager());
        Entity.Add(new CutsceneManager());
        Entity.Add(new tutorialManager());
        Scene.RestsUnwatched = true;
        isIndoor = Entity.Get<SceneLayout>()?.File.Indoor ?? false;
        if (minigame == null) GameData.daypart = dayPart.none;
        (Aim, arrival) = (new(this), new(this));
        family = new(this);
        Scene.Pressed += ClickGameFunction;
        var edge = minigame == null ? new Hud(this) : null;
        // The banner lies behind everything that can be pressed
        if (edge != null) Scene.Interface.Hud.Add(new SceneBanner(this, edge));
        Scene.Add("outline").Add(new UsableOutline(Scene.Interface.Hud.Add(new Prompt(this))));
        if (edge != null) Scene.Interface.Hud.Add(edge);
        blackOverlay = Scene.Interface.Cover.Add(new BlackOverlay { Darkness = 1 });
        fade = new(blackOverlay);
        Scene.View.Visible = false;
    }

    protected override bool IsVital => true;

    protected override void Ended()
    {
        if (instance == this) instance = null;
        NPCPortraitLibrary.ReleaseAsset(false);
    }

    public override void Frame()
    {
        if (!gameInitiated || fade.Run()) return;
        if (App.Input.Pressed(Key.Escape) && isItSafeToExit() && minigame == null && !cutSceneIsRunning) backToMainMenu();
        Aim.ReactToKeys();
        if (minigame == null) AutomaticPopUp();
        Aim.UseWhatWasReached();
        var isGlance = PopUpObject is menuBase { IsGlance: true };
        if (PopUpObject is { type: menuType.normal } && !isGlance) Steering?.Stop();
        if (minigame != null || IsLeaving) return;
        // A player who looks at map, bag or phone while he walks goes on walking afterwards
        PlayerBody?.IsFrozen = isGlance;
        if (ShowsHud && !isIndoor) CheckDayPartChange(withPopup: true);
        checkNegativeEffectOrSave();
        family.CheckSchoolQuests();
    }

    /// <summary>Enters the scene in its first frame, when all components have started.</summary>
    public override void LateFrame()
    {
        if (gameInitiated) return;
        gameInitiated = true;
        playerObject = Scene.Find("/characters/player");
        if (minigame == null) sceneStart();
        else ShowScene();
        Scene.View.Visible = true;
    }

    /// <summary>Sends the player to a place or to the thing that lies there.</summary>
    public void ClickGameFunction(Vector2 hitLocation)
    {
        if (!CanUseThings) return;
        if (Aim.ThingAt(hitLocation) is { } thing) Aim.GoAndUse(thing);
        else if (tutorialManager.IsStrict) tutorialManager.instance!.Hints.CallAttention();
        else Aim.WalkTo(hitLocation);
    }

    private static void Call(Action? callbacks) => Call([.. Delegate.EnumerateInvocationList(callbacks)]);

    /// <summary>Calls one callback after another, also when one fails, but stops as soon as another scene is loading.</summary>
    private static void Call(params ReadOnlySpan<Action> callbacks)
    {
        foreach (var callback in callbacks)
            if (!App.Scenes.IsLoading) Log.Try(callback);
    }
}
