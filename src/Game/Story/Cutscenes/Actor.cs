/*
 * Joins a walker and a figure on one entity, so that a cutscene can steer both through a single
 * component. Orders only set the walker or a pose; LateFrame then works out how the figure looks,
 * with a held pose going before the walker's movement. When there is neither, the figure keeps the
 * direction it last had.
 */
namespace CoreGame;

/// The body of somebody in a cutscene, who walks, looks and stands as he is told.
public sealed class Actor(Walker walker, PersonFigure figure) : Component
{
    private (Direction Facing, bool Walks)? pose;
    private int poses;

    public Walker Walker => walker;
    public Direction Facing => figure.Facing;

    public static Actor Embody(Entity entity, string look)
    {
        var (walker, figure) = (new Walker(), new PersonFigure(look) { ShowsThrough = true });
        entity.Add(walker);
        entity.Add(figure);
        return entity.Add(new Actor(walker, figure));
    }

    /// <summary>
    /// Stops the walk first, since LateFrame would otherwise turn the figure back to its heading.
    /// </summary>
    public void Face(Direction direction)
    {
        walker.Stop();
        figure.Facing = direction;
    }

    /// A later pose takes the place of this one.
    public async Task Hold(characterAnimation animation, float seconds, CancellationToken cancel)
    {
        // Each call takes a new number. If a second pose starts while the first still waits, the
        // first finds poses changed and leaves the newer pose alone.
        var number = ++poses;
        // The directions repeat in fours, so a value of 6 gives 6 % 4 = 2, which is left. Values
        // from walkfront upwards also move the legs, without moving the body.
        var facing = ((int)animation % 4) switch { 0 => Direction.front, 1 => Direction.back, 2 => Direction.left, _ => Direction.right };
        pose = (facing, animation >= characterAnimation.walkfront);
        await Wait.Seconds(seconds, cancel);
        if (number == poses) pose = null;
    }

    public override void LateFrame()
    {
        figure.IsWalking = walker.IsWalking;
        if (pose is { } held) (figure.Facing, figure.IsWalking) = held;
        else if (walker.IsWalking) figure.Facing = Feet.Of(walker.Heading);
    }
}
