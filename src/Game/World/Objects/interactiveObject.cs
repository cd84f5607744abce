namespace CoreGame;

/// <summary>A door, a counter, a bed: something in the scene that does its one thing when the player uses it.</summary>
public abstract class interactiveObject(SceneThing thing) : Component, ITappable
{
    private const float entryRange = 0.5f;
    private Vector2 entryLocation;
    private Zone collider = null!;

    protected SceneThing Thing => thing;
    protected gameBase _gamebase => gameBase.instance!;
    /// <summary>True while the object cannot be used, as when a tutorial leads elsewhere.</summary>
    public bool IsLocked { get; private set; }
    /// <summary>The arrow above the object while it can be used; null when the object has none.</summary>
    protected Sign? arrowObject { get; private set; }
    /// <summary>The exit that the scene file gives to the object; null when the object leads nowhere.</summary>
    protected SceneExit? Way { get; private set; }
    public bool LeadsElsewhere => Way != null;
    public virtual bool IsBed => false;

    /// <summary>The drawing that stands for the object: its own, or the one that lies nearest; null when there is none.</summary>
    public Still? Look => OwnLook?.Stills.MaxBy(still => still.Bounds.Width * still.Bounds.Height) ?? NearestLook;

    public virtual string Caption =>
        TextDisplayHelper.DisplaySceneName(Entity.Name) is { Length: > 0 } name ? name : TextDisplayHelper.DisplayUIText("LOOK");
    /// <summary>The place of the caption. At a counter it is above the person who serves, so that it does not hide his face.</summary>
    public Vector2 Top => Attendant?.Top ?? new(collider.Bounds.Center.X, Math.Min(collider.Bounds.Top, Position.Y + 2.2f));
    protected NPCInteraction? Attendant => NPCInteraction.Behind(Entity);

    public override void Created()
    {
        Entity.Tag = "interactiveObject";
        Way = Array.Find(Scene.First<SceneLayout>()!.File.Exits, exit => exit.Object == Entity.Name);
        var piece = Shape;
        collider = Entity.Add(new Zone(piece.Size, piece.Center - Position));
    }

    public override void Start() => entryLocation = Way?.At ?? Scene.Paths?.Nearest(Position + StandsAt) ?? Position;

    /// <summary>Chooses which of the object's exits is used when the story changes it.</summary>
    public void LeadTo(string scene) =>
        Way = Scene.First<SceneLayout>()!.File.Exits.First(exit => exit.Object == Entity.Name && exit.To == scene);

    /// <summary>What happens when the player uses the object.</summary>
    public abstract void interactWithBuilding();

    /// <summary>True when the building is lit after dark; null when the time of day decides.</summary>
    public virtual bool? HasLight => null;

    /// <summary>The name of the scene behind the object.
    /// Empty for work and stalls, which are locked with the doors when only one way is open; null for objects that are not.</summary>
    public virtual string? LeadsTo => null;

    public Vector2 GetEntryPoint() => entryLocation;

    public float GetDistanceFrom(Entity other) => Vector2.Distance(other.WorldPosition, entryLocation);

    /// <summary>True when the player is near the place from which the object is used, or between that place and the object.</summary>
    public virtual bool testInteraction()
    {
        if (_gamebase.playerObject is not { } player) return false;
        var (way, stand) = (Position - entryLocation, player.WorldPosition - entryLocation);
        var along = Math.Clamp(Vector2.Dot(stand, way) / Math.Max(way.LengthSquared(), 0.01f), 0, 1);
        return Vector2.Distance(stand, way * along) <= entryRange;
    }

    /// <summary>Uses the object, unless it is locked. At home most things do not work while the electricity bill is unpaid.</summary>
    public void Use()
    {
        _gamebase.playerObject!.Get<PlayerSteering>()!.Stop();
        if (!GameData.utilityBillIsPaid && !WorksWithoutPower && gameBase.IsFamilyHome(Scene.Name))
            _gamebase.startConversation(TextLibrary.showText("tX_IshouldPayBills"));
        else if (IsLocked) TellLocked();
        else interactWithBuilding();
    }

    public virtual void SetActive(bool active)
    {
        IsLocked = !active;
        arrowObject?.Enabled = active;
    }

    /// <summary>The box in which a click hits the object. `StandsAt` is the place to use it from, relative to the object.</summary>
    protected virtual Rect Shape => PieceHere();
    protected virtual Vector2 StandsAt => new(0, -0.5f);
    protected virtual bool WorksWithoutPower => false;
    /// <summary>The key of what the player says while a tutorial locks the object.</summary>
    protected virtual string NotYet => LeadsTo == gameBase.HomeScene ? "tX_notToday" : "tX_lockGate";
    protected virtual void TellLocked() => _gamebase.TellClosed(NotYet);

    /// <summary>While the player is shown round his first room he only says what a thing is for. False at any other time.</summary>
    protected bool IsShownRound(string textKey)
    {
        if (!tutorialManager.IsRunning(tutorialEnum.roomInteraction)) return false;
        _gamebase.startConversation(TextLibrary.showText(textKey));
        tutorialManager.checkForNextStep(Entity.Name);
        return true;
    }

    /// <summary>Takes the player through the door, unless he is leaving the scene already.</summary>
    protected void GoThrough()
    {
        if (Way == null || _gamebase._blackscreenPhase != blackScreenPhase.none) return;
        GameData.minigameData = null;
        if (soundLibrary.isOkToPlay()) soundLibrary.playSound(soundEnum.door);
        _gamebase.GoToScene(Way.To, Way.Arrive ?? Vector2.Zero);
    }

    /// <summary>Adds an arrow above the object, which shows when the player comes near.</summary>
    protected void AddArrow()
    {
        var arrow = Scene.Add("arrow", parent: Entity);
        arrow.WorldPosition = Position + new Vector2(0, 2.3f);
        arrowObject = arrow.Add(new Sign(Icons.Get("pointer"), bobs: true) { ShownWithin = 6, HiddenWithin = 3.8f });
    }

    /// <summary>The box of the drawing that stands for the object.</summary>
    private Rect PieceHere() => OwnLook?.Bounds ?? NearestLook?.Bounds ?? Rect.Around(Position + new Vector2(0, 0.5f), new(1.2f));

    private Dressing? OwnLook => Scene.All<Dressing>().Where(part => part.Entity.Name == Entity.Name && part.Stills.Count > 0)
        .MaxBy(part => part.IsActive);

    private Still? NearestLook =>
        Scene.Find("/scenery")?.Get<Dressing>()?.Stills.Where(still => still.Layer > Layer.Floor)
            .MinBy(still => Vector2.Distance(still.Position, Position)) is { } nearest
        && Vector2.Distance(nearest.Position, Position) < 0.8f ? nearest : null;
}
