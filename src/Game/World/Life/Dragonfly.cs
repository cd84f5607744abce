namespace CoreGame;

/// <summary>A dragonfly that flies fast to a point of its circle and stays there for a while.</summary>
public sealed class Dragonfly(PersonFigure figure, float radius) : Critter(figure, radius)
{
    private const float moveDelay = 5, There = 0.01f;
    private float restLeft;

    protected override float moveSpeed => 3;

    protected override void Steer()
    {
        if (Vector2.Distance(Position, target) > There || (restLeft -= App.Time.Delta) > 0) return;
        restLeft = moveDelay;
        Aim(App.Random.NextSingle() * MathF.Tau);
    }
}
