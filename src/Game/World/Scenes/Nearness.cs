namespace CoreGame;

/// <summary>Puts moving things at the right depth among the pieces that stand still.</summary>
public static class Nearness
{
    private const float Step = 0.004f;

    /// <summary>Puts a thing just in front of a piece and behind all that is in front of that piece.
    /// A thing on a wall is behind everything that stands at the wall.</summary>
    public static void StandBefore(this Visual visual, Still piece)
    {
        visual.Entity.WorldPosition = piece.Position;
        visual.Lift = piece.Lift + (piece.Layer == Layer.Standing ? Step : -Step);
    }
}
