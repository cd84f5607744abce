namespace CoreGame;

/// <summary>Lets a figure move as its walker does.</summary>
public sealed class Feet(Walker walker, PersonFigure figure) : Component
{
    public override void LateFrame()
    {
        figure.IsWalking = walker.IsWalking;
        if (walker.IsWalking) figure.Facing = Of(walker.Heading);
    }

    /// <summary>The direction in which a figure faces on its way. Slanting ways are shown from the side.</summary>
    public static Direction Of(Vector2 heading) =>
        Math.Abs(heading.X) > Math.Abs(heading.Y) * 0.8f
            ? heading.X < 0 ? Direction.left : Direction.right
            : heading.Y > 0 ? Direction.back : Direction.front;
}
