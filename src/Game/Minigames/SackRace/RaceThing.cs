namespace CoreGame;

/// <summary>An obstacle or a coin on the track. It counts once, and only until it has passed the racer.</summary>
public sealed class RaceThing(Picture picture, Rect body, bool isCoin) : Sprite(picture)
{
    private const float Bob = 0.07f, ShadowSize = 0.7f;

    public bool IsCoin => isCoin;
    public bool IsHit { get; private set; }
    /// <summary>Units a second.</summary>
    public float moveSpeed { get; set; }
    /// <summary>How high it flies over the track.</summary>
    public float Height { get; init; }

    public override Rect Bounds => Height > 0 ? base.Bounds.Union(base.Bounds.Move(new(0, -Height))) : base.Bounds;

    public void Step() => Position -= new Vector2(moveSpeed / App.StepsPerSecond, 0);

    /// <summary>True in the step in which the racer runs into it.</summary>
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

    /// <summary>A coin has a shadow on the track, which shows where it can be caught.</summary>
    public override void Draw(Painter painter)
    {
        if (isCoin) painter.DrawInWorld(SackRacer.Shadow, Position + new Vector2(Offset.X, -Height), ShadowSize);
        base.Draw(painter);
    }
}
