namespace CoreGame;

/// <summary>Puts what moves into the order of what stands still.</summary>
public static class Nearness
{
    private const float Step = 0.004f;

    /// <summary>Just before a piece and behind all that stands before that.
    /// On a wall even what touches the wall stands before it.</summary>
    public static void StandBefore(this Visual visual, Still piece)
    {
        visual.Entity.WorldPosition = piece.Position;
        visual.Lift = piece.Lift + (piece.Layer == Layer.Standing ? Step : -Step);
    }
}
