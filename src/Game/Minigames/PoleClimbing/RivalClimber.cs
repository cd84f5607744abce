/*
 * Picks a new speed every 1.5 to 5 seconds from the height difference to the player, and moves by
 * it on each fixed step while the game runs.
 */
namespace CoreGame;

/// <summary>A neighbour on the next pole. He climbs and slips at random, but always stays near the player.</summary>
public sealed class RivalClimber(string look, panjatPinangMainScript game) : PersonFigure(look, Direction.back)
{
    private const float Top = 39.4f, Near = 2.5f, LeastSeconds = 1.5f, MostSeconds = 5;
    private float velocity, untilChange;

    public override void Created()
    {
        base.Created();
        (Pose, Lift, NeverHidden) = ("climb", 100, true);
    }

    public override void FixedStep()
    {
        if (!game.IsRunning) return;
        // untilChange starts at 0, so the first running step already picks a speed.
        if ((untilChange -= 1f / App.StepsPerSecond) <= 0)
        {
            untilChange = Randomizer.GetRandomBetween(LeastSeconds, MostSeconds);
            var ahead = Position.Y - game.playerObj.Position.Y;
            // More than 2.5 ahead he slips at 0.7; more than 2.5 behind he climbs at 1.7, faster
            // than the player's 1.1, and so catches up.
            velocity = ahead > Near ? -0.7f : ahead < -Near ? 1.7f : Randomizer.GetRandomBetween(0.6f, 1.6f);
        }
        Pose = velocity < 0 ? "slip" : "climb";
        Position = Position with { Y = Math.Clamp(Position.Y + velocity / App.StepsPerSecond, -1.9f, Top) };
    }
}
