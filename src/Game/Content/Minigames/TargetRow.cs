namespace CoreGame;

/// <summary>One thing to shoot at, how often it comes and what it scores.</summary>
public readonly record struct TargetKind(Picture Picture, int Percentage, int Score);

/// <summary>A stretch of a target's path. The target goes straight up, down or sideways until it has reached the goal. `Turn` is its
/// angle on the way, in degrees.</summary>
public readonly record struct Waypoint(float Goal, bool IsUp, float Turn);

/// <summary>Targets that glide along a lane, evenly spaced, or one that follows a path.</summary>
public sealed record TargetRow(
    string Name, Vector2 At, int Count, bool IsRight, bool Bobs, IReadOnlyList<TargetKind> Kinds, IReadOnlyList<Waypoint> Path)
{
    /// <summary>Half the length of a lane. Its ends cannot be seen, even in a wide window.</summary>
    public const float LaneEnd = 11.4f;

    public Vector2 StartOf(int target) => Path.Count > 0 ? At : At + new Vector2(target * 2 * LaneEnd / Count - LaneEnd, 0);

    /// <summary>Draws one of the kinds; `Percentage` is its weight.</summary>
    public TargetKind GetRandomTarget()
    {
        var left = App.Random.Next(Kinds.Sum(kind => kind.Percentage));
        return Kinds.First(kind => (left -= kind.Percentage) < 0);
    }
}
