namespace CoreGame;

/// <summary>How hard a goat is to catch. It runs at `Pace` units a second and breaks away `Leaps` times before it gives in.</summary>
public sealed record GoatNature(string Look, float Size, float Pace, int Leaps, Vector2 Start)
{
    /// <summary>The goats are called the Mayor, Mother-in-Law and the little one.</summary>
    public static readonly GoatNature[] All =
    [
        new("kambing01", 1.2f, 3.3f, 2, new(-4, 2.2f)),
        new("kambing03", 1.1f, 3.7f, 3, new(7.5f, -2.4f)),
        new("kambing02", 0.85f, 4.1f, 4, new(1.5f, 0.6f)),
    ];
}
