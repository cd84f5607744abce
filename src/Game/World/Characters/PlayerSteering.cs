namespace CoreGame;

/// <summary>The player walks where the keys point or to the place that was clicked.</summary>
public sealed class PlayerSteering(MoveAndAnimateCharacter body) : Component
{
    private const int StepsBetweenWays = 25;
    private int steps = StepsBetweenWays;
    private Vector2? next;

    public bool IsOnTheWay => next != null || body.Walker.HasGoal;

    /// <summary>Walks to a place.
    /// After several quick clicks only the last one counts, because ways are searched only now and then.</summary>
    public void GoTo(Vector2 place)
    {
        next = place;
        SetOut();
    }

    public void Stop()
    {
        next = null;
        body.stopCharacter();
    }

    public override void FixedStep()
    {
        steps++;
        SetOut();
    }

    public override void Frame()
    {
        if (gameBase.instance is not { CanWalk: true } scene) return;
        var keys = App.Input.Direction;
        if (keys == Vector2.Zero) return;
        next = null;
        body.Walker.Push(keys, stepsAside: !scene.Aim.IsBeforeAThing(keys));
        scene.Aim.Forget();
    }

    private void SetOut()
    {
        if (next is not { } place || steps < StepsBetweenWays) return;
        (next, steps) = (null, 0);
        body.startPathfind(place);
    }
}
