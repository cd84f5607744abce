namespace CoreGame;

/// Taps and keys that mean something in the world.
public sealed partial class gameBase
{
    private ClickMark mark = null!;

    /// What the player is on his way to use.
    public ITappable? objectToInteract { get; private set; }

    /// Sends the player to a place or to the thing that lies there.
    public void ClickGameFunction(Vector2 hitLocation)
    {
        if (!gameIsReady || PopUpObject is { IsQuickBelt: false } || noticeObject != null || cutSceneIsRunning) return;
        ForgetTap();
        if (ThingAt(hitLocation) is { } thing) GoAndUse(thing);
        else WalkTo(hitLocation);
    }

    /// Whoever stands in front takes the tap.
    public ITappable? ThingAt(Vector2 place)
    {
        (ITappable? Thing, float Depth) front = (null, float.MaxValue);
        var components = Scene.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is ITappable { Entity: { ActiveInScene: true } entity } thing && entity.WorldPosition.Y < front.Depth
                && entity.Get<Zone>()!.Contains(place)) front = (thing, entity.WorldPosition.Y);
        return front.Thing;
    }

    /// The nearest thing within the player's reach.
    public ITappable? ThingInReach()
    {
        (ITappable? Thing, float Distance) nearest = (null, float.MaxValue);
        if (playerObject is not { } player) return null;
        var components = Scene.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is ITappable { Entity.ActiveInScene: true } thing && thing.testInteraction()
                && Vector2.DistanceSquared(thing.Entity.WorldPosition, player.WorldPosition) is var distance && distance < nearest.Distance)
                nearest = (thing, distance);
        return nearest.Thing;
    }

    public void GoAndUse(ITappable thing)
    {
        objectToInteract = thing;
        if (!thing.testInteraction()) WalkTo(thing.GetEntryPoint());
    }

    /// The player has changed his mind.
    public void ForgetTap()
    {
        objectToInteract = null;
        mark.Hide();
        _autoEffect?.Destroy();
        _autoEffect = null;
    }

    public void WalkTo(Vector2 place)
    {
        mark.Show(Scene.Paths?.Nearest(place) ?? place);
        Steering?.GoTo(place);
    }

    private void UseWhatWasReached()
    {
        if (objectToInteract is not { } thing || !thing.testInteraction()) return;
        objectToInteract = null;
        thing.Use();
    }

    /// E, Enter or the space bar use what is in reach.
    private void ReactToKeys()
    {
        var input = App.Input;
        if (!CanWalk || (!input.Use(Key.E) && !input.Use(Key.Enter) && !input.Use(Key.Space)) || ThingInReach() is not { } thing) return;
        ForgetTap();
        objectToInteract = thing;
    }
}
