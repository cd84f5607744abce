namespace CoreGame;

/// <summary>Something small that flies about one place, by day only.</summary>
public abstract class Critter(PersonFigure figure, float radius) : Component
{
    private Vector2 center;

    /// <summary>The point of its circle towards which it flies.</summary>
    public Vector2 target { get; private set; }
    protected abstract float moveSpeed { get; }
    /// <summary>The sideways speed above which the figure turns round, in units a second.</summary>
    protected virtual float TurnsAt => 0;

    public override void Created()
    {
        (figure.IsWalking, figure.Speed, figure.Lift) = (true, 0.9f, 1);
        target = center = Position;
    }

    public override void Frame()
    {
        figure.Visible = !Scene.View.Scenery.Light.LampsOn;
        Steer();
        var (way, reach) = (target - Position, moveSpeed * App.Time.Delta);
        var step = way.Length() <= reach ? way : Vector2.Normalize(way) * reach;
        Position += step;
        if (Math.Abs(step.X) > TurnsAt * App.Time.Delta) figure.Facing = step.X > 0 ? Direction.right : Direction.left;
    }

    protected abstract void Steer();

    /// <summary>Sets the target on the circle. An angle of 0 is straight up, and the angle grows clockwise.</summary>
    protected void Aim(float angle) => target = center + radius * new Vector2(MathF.Sin(angle), MathF.Cos(angle));
}
