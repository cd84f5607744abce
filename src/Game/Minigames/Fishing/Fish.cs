namespace CoreGame;

/// <summary>How the fish on the hook swims: it makes for a place, rests, and chooses another. The more difficult the fish, the less
/// it rests.</summary>
public sealed class Fish
{
    private readonly fishDifficulty kind;
    private readonly float spirit;
    private float moveSpeed, rotateSpeed, responseTime, time;
    private Vector2 target;

    public Fish(fishDifficulty kind)
    {
        (this.kind, difficulty) = (kind, Math.Clamp(kind.difficulty, 1, 10));
        spirit = difficulty / 11f;
        Position = Fishing_Arena.GetRandomPosition();
        _generateState();
    }

    public int difficulty { get; }
    public Vector2 Position { get; private set; }
    /// <summary>In radians; 0 is to the right.</summary>
    public float Heading { get; private set; }
    /// <summary>Units a second.</summary>
    public float Speed { get; private set; }

    /// <summary>Raised when the fish sets off for a new place.</summary>
    public event Action? Dashed;

    public void Swim(float seconds)
    {
        time += seconds * spirit * 5;
        if (time > responseTime) _generateState();
        if (!Fishing_Arena.Walls.Contains(Position))
            (Position, target) = (Fishing_Arena.Walls.Clamp(Position), Fishing_Arena.arenaBounds.Center);
        var way = target - Position;
        var turn = MathF.IEEERemainder(MathF.Atan2(way.Y, way.X) - Heading, MathF.Tau);
        Heading += turn * Math.Min(1, seconds * rotateSpeed);
        Speed = Math.Min(way.Length() * 20 / kind.maxFishMoveSpeed, moveSpeed);
        Position += new Vector2(MathF.Cos(Heading), MathF.Sin(Heading)) * Speed * seconds;
    }

    private void _generateState()
    {
        var rests = Randomizer.GetRandomBetween(-2 * (1 - spirit), 2) < 0;
        responseTime = spirit * Randomizer.GetRandomBetween(kind.maxFishMoveSpeed / 2, kind.maxFishResponse);
        (time, target, moveSpeed) = (0, Fishing_Arena.GetRandomPosition(), 0);
        if (rests) return;
        (rotateSpeed, moveSpeed) = (Vigour(), Vigour());
        Dashed?.Invoke();
    }

    private float Vigour() => spirit * kind.maxFishRotateSpeed * Randomizer.GetRandomBetween(0.5f, 1);
}
