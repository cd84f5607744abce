namespace CoreGame;

/// An obstacle or a coin on the track. It counts once, and only until it has passed the racer.
public sealed class RaceThing(Picture picture, Rect body, bool isCoin) : Sprite(picture)
{
    private const float Bob = 0.07f;

    public bool IsCoin => isCoin;
    public bool IsHit { get; private set; }
    /// Units a second.
    public float moveSpeed { get; set; }

    public void Step() => Position -= new Vector2(moveSpeed / App.StepsPerSecond, 0);

    /// True in the step in which the racer runs into it.
    public bool Meets(SackRacer racer)
    {
        if (IsHit) return false;
        if (Position.X < racer.Position.X)
        {
            IsHit = true;
            return false;
        }
        return IsHit = body.Move(Position).Overlaps(racer.Body);
    }

    public override void LateFrame()
    {
        var between = moveSpeed / App.StepsPerSecond * App.Time.BetweenSteps;
        Offset = new(-between, isCoin ? MathF.Sin((float)App.Time.Seconds * 6 + Entity.Position.Y) * Bob : 0);
    }
}
