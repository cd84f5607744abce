namespace CoreGame;

/// <summary>The water in which the fight takes place, seen from the side.</summary>
public static class Fishing_Arena
{
    public const float Surface = 2.1f;
    /// <summary>The area in which the fish chooses its places.</summary>
    public static readonly Rect arenaBounds = new(-5.2f, -3.3f, 6.2f, 1.1f);
    /// <summary>The limits for the fish and the ring.</summary>
    public static readonly Rect Walls = arenaBounds.Grow(1) with { Top = Surface - 0.3f };

    public static Vector2 GetRandomPosition() => new(
        Randomizer.GetRandomBetween(arenaBounds.Left, arenaBounds.Right), Randomizer.GetRandomBetween(arenaBounds.Bottom, arenaBounds.Top));
}
