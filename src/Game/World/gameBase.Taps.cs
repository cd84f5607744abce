namespace CoreGame;

/// Taps and keys that mean something in the world.
public sealed partial class gameBase
{
    private ClickMark mark = null!;

    /// The sign over the player on a way that the map has found for him.
    public Entity? _autoEffect;

    /// What the player is on his way to use.
    public ITappable? objectToInteract { get; private set; }

    /// Sends the player to a place or to the thing that lies there.
    public void ClickGameFunction(Vector2 hitLocation)
    {
        if (!CanUseThings) return;
        if (ThingAt(hitLocation) is { } thing) GoAndUse(thing);
        else if (!tutorialManager.IsStrict) WalkTo(hitLocation);
    }

    /// Whoever stands in front takes the tap; a tap on the sign over somebody is meant for him.
    public ITappable? ThingAt(Vector2 place)
    {
        (ITappable? Thing, float Depth) front = (null, float.MaxValue);
        var components = Scene.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Sign { IsActive: true } sign && sign.IsAt(place) && sign.Entity.Parent?.Get<ITappable>() is { } owner
                && tutorialManager.Allows(owner.Entity)) return owner;
            else if (components[i].IsActive && components[i] is ITappable { Entity: var entity } thing && entity.Get<Zone>()!.Contains(place)
                && DepthOf(entity) < front.Depth && tutorialManager.Allows(entity)) front = (thing, DepthOf(entity));
        return front.Thing;

        static float DepthOf(Entity entity) => entity.Get<PersonFigure>()?.Depth ?? entity.WorldPosition.Y;
    }

    /// The nearest thing within the player's reach. His family is always near, so it comes last and only when he stands.
    public ITappable? ThingInReach()
    {
        (ITappable? Thing, float Distance) nearest = (null, float.MaxValue);
        ITappable? companion = null;
        if (playerObject is not { } player) return null;
        var components = Scene.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is not ITappable { Entity.ActiveInScene: true } thing || !tutorialManager.Allows(thing.Entity)
                || !thing.testInteraction()) continue;
            else if (FamilyFollower.Follows(thing.Entity)) companion = thing;
            else if (Vector2.DistanceSquared(thing.Entity.WorldPosition, player.WorldPosition) is var distance
                && distance < nearest.Distance) nearest = (thing, distance);
        return nearest.Thing ?? (PlayerBody!.PlayerIsWalking() ? null : companion);
    }

    public void GoAndUse(ITappable thing)
    {
        if (!thing.testInteraction()) WalkTo(thing.GetEntryPoint());
        objectToInteract = thing;
    }

    public void StopPlayer()
    {
        ForgetTap();
        Steering?.Stop();
    }

    /// The player has changed his mind.
    public void ForgetTap()
    {
        objectToInteract = null;
        mark.Hide();
        _autoEffect?.Destroy();
        _autoEffect = null;
    }

    /// On an automatic way a sign over the player shows that he walks by himself.
    public void WalkTo(Vector2 place, bool isAutoPath = false)
    {
        ForgetTap();
        mark.Show(Scene.Paths?.Nearest(place) ?? place);
        Steering?.GoTo(place);
        if (isAutoPath && playerObject is { } player) _autoEffect = effectGenerator.addAutoIndicator(player);
    }

    private void UseWhatWasReached()
    {
        if (_autoEffect != null && Steering?.IsOnTheWay != true) ForgetTap();
        if (!CanUseThings || objectToInteract is not { } thing || !thing.testInteraction()) return;
        objectToInteract = null;
        // People leave when the day part changes, also while the player is on his way to them
        if (thing.Entity.ActiveInScene) thing.Use();
    }

    /// E, Enter or the space bar go to what a lesson points at, or else use what is in reach.
    private void ReactToKeys()
    {
        var input = App.Input;
        if (!CanWalk || (!input.Use(Key.E) && !input.Use(Key.Enter) && !input.Use(Key.Space))) return;
        if ((tutorialManager.instance?.NearestTarget() ?? ThingInReach()) is not { } thing) return;
        ForgetTap();
        GoAndUse(thing);
    }
}
