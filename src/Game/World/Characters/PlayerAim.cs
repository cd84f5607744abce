namespace CoreGame;

/// <summary>What the player wants to use, and his way there.</summary>
public sealed class PlayerAim(gameBase stage)
{
    private const float Touch = 0.4f, HalfAStep = 1, JustIn = 0.5f;
    private readonly ClickMark mark = stage.Scene.Reach("/mouseClickIndicator").Add(new ClickMark());
    private Entity? autoSign;
    private Vector2? arrival;
    private readonly bool wasDriven = GameData.passedData is generalBreakPacket { originScene: generalBreakPacket.Ride },
        hasGotUp = GameData.passedData is wakingUpPacket or gameSavePacket;
    private bool hasSetOut;
    /// <summary>The companion whom he has spoken to last by key. Next time it is the other's turn.</summary>
    private ITappable? spokenTo;

    /// <summary>The thing that the player is on his way to use; null when there is none.</summary>
    public ITappable? Target { get; private set; }

    private PlayerSteering? Steering => stage.playerObject?.Get<PlayerSteering>();

    /// <summary>The foremost usable thing at this place. A click on a sign counts for its owner.
    /// People come before houses, whose roofs and shadows reach far.</summary>
    public ITappable? ThingAt(Vector2 place)
    {
        (ITappable? Thing, float Depth) front = (null, float.MaxValue), person = front;
        var components = stage.Scene.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Sign { IsActive: true } sign && sign.IsAt(place) && sign.Entity.Parent?.Get<ITappable>() is { } owner
                && tutorialManager.Allows(owner.Entity)) return owner;
            else if (components[i].IsActive && components[i] is ITappable { Entity: var entity } thing && entity.Get<Zone>()!.Contains(place)
                && tutorialManager.Allows(entity))
            {
                var figure = entity.Get<PersonFigure>();
                var found = (Thing: thing, Depth: figure?.Depth ?? entity.WorldPosition.Y);
                if (found.Depth < front.Depth) front = found;
                if (figure != null && found.Depth < person.Depth) person = found;
            }
        return front.Thing is interactiveObject { LeadsElsewhere: true } ? person.Thing ?? front.Thing : front.Thing;
    }

    /// <summary>The nearest thing within the player's reach, or else the nearest that he touches from another side or stands half a step
    /// before. A companion comes last and only while the player stands still, because the family is always near.</summary>
    public ITappable? ThingInReach()
    {
        ITappable? nearest = null, touched = null, companion = null;
        if (stage.playerObject is not { } player) return null;
        if (stage.CanWalk) arrival ??= player.WorldPosition;
        hasSetOut |= arrival is { } place && Vector2.Distance(player.WorldPosition, place) >= JustIn;
        var components = stage.Scene.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is not ITappable { Entity.ActiveInScene: true } thing || !tutorialManager.Allows(thing.Entity)
                || IsBehindHim(thing)) continue;
            else if (!thing.testInteraction()) touched = Touches(player, thing) ? Nearer(touched, thing) : touched;
            else if (FamilyFollower.Follows(thing.Entity)) companion = companion == null || companion == spokenTo ? thing : companion;
            else nearest = Nearer(nearest, thing);
        return nearest ?? touched ?? (player.Get<MoveAndAnimateCharacter>()!.PlayerIsWalking() ? null : companion);

        ITappable Nearer(ITappable? one, ITappable other) => one != null
            && Vector2.Distance(PlaceOf(one), player.WorldPosition) <= Vector2.Distance(PlaceOf(other), player.WorldPosition) ? one : other;
    }

    /// <summary>True when something that he can use lies right ahead. He may mean it, so he does not step aside for it.</summary>
    public bool IsBeforeAThing(Vector2 ahead) => ThingInReach() is { } thing
        && Vector2.Distance(thing.Entity.WorldPosition, stage.playerObject!.WorldPosition + ahead / 2) < 1;

    /// <summary>Things are measured from where they are used, so that of two beds the player gets the one in front of him, and a counter
    /// rather than the person behind it.</summary>
    private static Vector2 PlaceOf(ITappable thing) => thing is interactiveObject ? thing.GetEntryPoint() : thing.Entity.WorldPosition;

    /// <summary>True for exits until the player moves after his arrival, because he has just come through one. After a ride, only the exits
    /// to other streets are ignored, not the doors of houses. By day the same holds for the bed from which he has got up, also when the game
    /// has been loaded.</summary>
    private bool IsBehindHim(ITappable thing) => !hasSetOut && thing switch
    {
        ScenePortal => true,
        interactiveObject { LeadsElsewhere: true } => !wasDriven,
        interactiveObject { IsBed: true } => hasGotUp && GameData.daypart < dayPart.night,
        _ => false,
    };

    /// <summary>True when the player touches the object from another side, or stands half a step before it, unless it is a door.
    /// Never in mini-games, and never from behind a building.</summary>
    private bool Touches(Entity player, ITappable thing) =>
        stage.minigame == null && thing is interactiveObject { IsLocked: false } touched
        && (!touched.LeadsElsewhere || player.WorldPosition.Y <= thing.Entity.WorldPosition.Y)
        && thing.Entity.Get<Zone>()!.Bounds is var box
        && (box.Grow(Touch) with { Bottom = box.Bottom - (touched.LeadsElsewhere ? Touch : HalfAStep) }).Contains(player.WorldPosition);

    public void GoAndUse(ITappable thing)
    {
        if (!thing.testInteraction()) WalkTo(thing.GetEntryPoint());
        Target = thing;
    }

    /// <summary>Sends the player to a place. On an automatic way a sign over him shows that he walks by himself.</summary>
    public void WalkTo(Vector2 place, bool isAutoPath = false)
    {
        Forget();
        mark.Show(stage.Scene.Paths?.Nearest(place) ?? place);
        Steering?.GoTo(place);
        hasSetOut |= isAutoPath;
        if (isAutoPath && stage.playerObject is { } player) autoSign = effectGenerator.addAutoIndicator(player);
    }

    public void Stop()
    {
        Forget();
        Steering?.Stop();
    }

    /// <summary>Clears the target and the marks that show it. The player walks on.</summary>
    public void Forget()
    {
        Target = null;
        mark.Hide();
        HideAutoSign();
    }

    public void HideAutoSign()
    {
        autoSign?.Destroy();
        autoSign = null;
    }

    public void UseWhatWasReached()
    {
        if (autoSign != null && Steering?.IsOnTheWay != true) Forget();
        if (!stage.CanUseThings || Target is not { } thing || !thing.testInteraction()) return;
        Target = null;
        // People leave when the day part changes, also while the player is on his way to them
        if (thing.Entity.ActiveInScene) Log.Try(thing.Use);
    }

    /// <summary>E, Enter or the space bar go to what a lesson points at, or else use what is in reach.</summary>
    public void ReactToKeys()
    {
        var input = App.Input;
        if (!stage.CanWalk || (!input.Use(Key.E) && !input.Use(Key.Enter) && !input.Use(Key.Space))) return;
        if ((tutorialManager.instance?.NearestTarget() ?? ThingInReach()) is not { } thing) return;
        Forget();
        if (FamilyFollower.Follows(thing.Entity)) spokenTo = thing;
        GoAndUse(thing);
    }
}
